import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import type { JoinChoice, JoinContext } from '../JoinContest/joinCall';
import { useContestPlace } from './contestPlace';

const { CONTEST_DETAILS, CONTEST_LIST } = Contest.JOIN_FROM;

/** The join of a card's contest. The service counts those from a contest's page apart from the others. */
export function useJoinCall(contest: ContestRecord) {
  const { matchId: shown, actions } = useContestPlace();
  const { matchId = shown } = contest;
  return (isOnPage: boolean, joinData: JoinContext, ...choice: [JoinChoice?]) =>
    actions.validateJoin?.(
      matchId,
      contest,
      isOnPage ? CONTEST_DETAILS : CONTEST_LIST,
      Contest.FORCE_JOIN.FALSE,
      joinData,
      ...choice,
    );
}
