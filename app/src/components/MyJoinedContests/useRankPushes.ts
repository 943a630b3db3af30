/*
 * Turns leader-board socket messages into store updates for one match. A message passes through
 * readRankPush, is dropped when it belongs to another match, and may then lead to two dispatches,
 * one for the expert's standing and one for the contest.
 */
import { updateContestDetailInList } from '@/core/actions/contestActions';
import { updateExpertStanding } from '@/core/actions/joinedContestActions';
import { Ws } from '@/core/constants/Ws';
import { getContestById } from '@/core/helpers/getContestById';
import { useAppStore } from '@/core/store/hooks';
import { inCrowds } from '@/core/store/inCrowds';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { readRankPush, withRank } from './rankPush';

/** Keeps the ranks and points of the stored joined contests as the live match moves them. */
export function useRankPushes(matchId: number) {
  const { dispatch, getState } = useAppStore();
  useSocketMessage(Ws.EVENTS.LEADER_BOARD, (message) => {
    const push = readRankPush(message);
    if (push?.matchId !== matchId) return;
    const { contestId, expert } = push;
    if (expert) dispatch(inCrowds(updateExpertStanding(contestId, expert.rank, expert.totalScore)));
    const contest = getContestById(contestId, getState().joinedcontests.list);
    const ranked = contest && withRank(contest, push);
    // When withRank hands back the same object nothing has moved, and a contest absent from the
    // list has nothing to update.
    if (ranked && ranked !== contest) dispatch(inCrowds(updateContestDetailInList(ranked)));
  });
}
