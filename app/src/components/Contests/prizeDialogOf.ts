/*
 * Turns a contest and the kind of its tile into an entry for the modal queue: which dialog, its
 * priority and its props. Opening it is left to the caller. Kinds with a case of their own return
 * from the switch, and the rest share the last return, the one whose closing is reported.
 */
import { Contest } from '@/core/constants/Contest';
import { vipData } from '@/core/helpers/UserDataHelpers';
import type { ContestRecord } from '@/core/records/contests';
import type { VipClubInfo } from '@/core/records/money';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { MatchOfContests } from './contestPlace';
import type { TileKind } from './olderCards/chooseTile';

type Surroundings = {
  matchId: number;
  match: MatchOfContests | null;
  vipInfo: Partial<VipClubInfo>;
};

const priority = ModalPriority.HIGH;

/** How the user stands in a contest over several matches, and what its prizes are. */
export const superMegaDialog = (contestData: ContestRecord, matchId: number): ModalQueueEntry => ({
  modalType: ModalTypes.BTESuperMegaPrizeStructure,
  priority,
  viewProps: { matchId, contestData },
});

/** What can be won, in the form that the contest has. */
export function prizeDialogOf(contest: ContestRecord, kind: TileKind, place: Surroundings): ModalQueueEntry {
  // The prop names differ by dialog: the contest goes as contestData, contest or modalData, so
  // changing a modalType means checking the props too.
  const { matchId, match, vipInfo } = place;
  switch (kind) {
    case 'expertParent':
      return superMegaDialog(contest, matchId);
    case 'expertVipSpecial': {
      // vipInfo may be partial; vipData derives from it the amounts and the flag that this dialog
      // gets.
      const { amountToSpendToBecomeVip, amountSpentByNonVip, isVip } = vipData(vipInfo);
      const progress = { toPlayAmount: amountToSpendToBecomeVip, progressPercentage: amountSpentByNonVip };
      const viewProps = { contest, matchId, isVip, ...progress };
      return { modalType: ModalTypes.VipBTEPrizeStructure, priority, viewProps };
    }
    case 'expert':
    case 'expertVip':
      return { modalType: ModalTypes.BTEPrizeStructure, priority, viewProps: { modalData: contest } };
    case 'score':
      return { modalType: ModalTypes.BTSPrizeStructure, priority, viewProps: { contestData: contest } };
  }
  // Reached by normal, parent and vipPromotion, and by a later kind that gets no case above.
  const viewProps = { modalData: contest, matchData: match };
  return {
    modalType: kind === 'vipPromotion' ? ModalTypes.VipNormalPrizeStructure : ModalTypes.PrizeStructure,
    priority,
    viewProps,
    // Runs at closing, not now. contestFlag stays undefined unless isParent is set.
    onClose: () =>
      Taxonomy.queue(TaxonomyEvents.CONTESTS.T_PRIZE_STRUCTURE_CLOSE, {
        matchId,
        contestId: contest.contestId,
        contestFlag: contest.isParent ? Contest.CONTEST_FLAG_FOR_TAXONOMY.SUPER_MEGA : undefined,
      }),
  };
}
