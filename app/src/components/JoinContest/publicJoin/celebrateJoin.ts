import { Contest } from '@/core/constants/Contest';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import type { JoinConfirmResponse } from '@/core/records/joins';
import type { AppStore } from '@/core/store/appStore';
import { takeContests, takePrivateContest } from '../takeContests';
import { tellSuccess } from '../tellSuccess';
import { isMarquee, type JoinAttempt } from './joinRequests';

const { CONTEST_CATEGORY, ENTRY_TYPE, PRIZE_TYPE } = Contest;

export type Joined = {
  /** Absent when the reply was lost and the join found afterwards. */
  list?: JoinConfirmResponse;
  /** With the user's teams. */
  contest?: ContestRecord;
  hasBooster: boolean;
};

export function celebrateJoin(store: AppStore, attempt: JoinAttempt, { list, contest, hasBooster }: Joined) {
  const { matchId } = attempt;
  const { contestId, contestCategoryType, entryType, prizeType } = attempt.contest;
  // First, so that no list shows the old price while it is asked for again.
  if (contest?.isPrivate) takePrivateContest(store, matchId, contest);
  // A private contest's list isn't that of the match.
  else void takeContests(store, matchId, list?.isPrivate ? undefined : list, contest && [contest]);
  tellSuccess(store, matchId, hasBooster);
  if (contestCategoryType === CONTEST_CATEGORY.BEAT_THE_SCORE) {
    Events.emit(EventNames.JOIN_BTS_CONTEST_SUCCESS);
  }
  if (contest && contest.contestId !== contestId) {
    Events.emit(EventNames.JOINED_SIMILAR_CONTEST, { matchId, fullId: contestId, contest });
  }
  const isPaidForCash = entryType !== ENTRY_TYPE.FREE && prizeType === PRIZE_TYPE.CASH;
  const isFirstTeam = contest?.contestId === contestId && contest.userJoinedTeams.length === 1;
  if (isPaidForCash && isFirstTeam && !isMarquee(attempt)) {
    Events.emit(EventNames.BUNDLE_JOIN_SUCCESS_TRIGGER, { matchId });
  }
}
