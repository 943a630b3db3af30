/*
 * Turns a request for prizes into an entry for the modal queue, or into null when there is nothing
 * to show. The contest is looked up by its id, then the kind of request picks the modal and its
 * props. State comes in as arguments and is only read; the request ends through the hide function
 * the caller supplies.
 */
import { Contest } from '@/core/constants/Contest';
import { getContestById } from '@/core/helpers/getContestById';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppState } from '@/core/store/appStore';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const { PRIZE_MODAL_TYPE, CONTEST_FLAG_FOR_TAXONOMY } = Contest;

type Asked = {
  request: AppState['prizeModal'];
  contests: AppState['contests']['list'] | null;
  joined: AppState['joinedcontests']['list'] | null;
  matches: AppState['match']['list'] | null;
  hide: () => void;
};

/** The dialog that a request asks for; nothing while its contest is in neither list. */
export function prizeDialog({ request, contests, joined, matches, hide }: Asked): ModalQueueEntry | null {
  const { currentContestId: contestId, modalVisibleType } = request;
  const matchId = contests?.matchId;
  // The match id is taken from the contest list even if the contest is found among the joined
  // ones, so nothing opens before that list has a match.
  if (contestId <= 0 || !matchId) return null;
  const contest = getContestById(contestId, contests) ?? getContestById(contestId, joined);
  if (!contest) return null;

  const priority = ModalPriority.HIGH;
  const onClose = () => {
    Taxonomy.queue(TaxonomyEvents.CONTESTS.T_PRIZE_STRUCTURE_CLOSE, {
      matchId,
      contestId,
      contestFlag: contest.isParent ? CONTEST_FLAG_FOR_TAXONOMY.SUPER_MEGA : undefined,
    });
    hide();
  };
  switch (modalVisibleType) {
    case PRIZE_MODAL_TYPE.NORMAL: {
      const viewProps = { matchData: getMatchDetailById(matchId, matches), modalData: contest };
      return { modalType: ModalTypes.NormalPrizeStructure, priority, viewProps, onClose };
    }
    case PRIZE_MODAL_TYPE.WC:
      return { modalType: ModalTypes.WCPrizeStructure, priority, viewProps: { modalData: contest }, onClose };
    case PRIZE_MODAL_TYPE.BTE_WC: {
      // This entry has no onClose, so the event above isn't queued through it. The dialog gets
      // hide as a prop instead.
      const viewProps = { matchId, contestData: contest, setModalVisible: hide };
      return { modalType: ModalTypes.BTESuperMegaPrizeStructure, priority, viewProps };
    }
    // Any other kind, such as 'NONE', leaves the queue without an entry.
    default:
      return null;
  }
}
