/*
 * Answers three requests about a single leaderboard: its details with ranks, the matches that
 * count for it, and one user's score breakup. Each handler first resolves `lbId` through
 * `leaderboardOf`, which turns an unknown id into a 404 refusal, so the functions called after it
 * get a leaderboard that exists.
 */
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, number, optional, text } from '../http/shape';
import {
  associatedLeaderboards,
  findLeaderboard,
  leaderboardDetails,
  leaderboardMatches,
  leaderboardRanks,
  scoreBreakup,
  standingOf,
} from '../world/leaderboards';
import type { World } from '../world/World';

function leaderboardOf(world: World, lbId: number) {
  const leaderboard = findLeaderboard(world, lbId);
  if (!leaderboard) throw new Refusal(404, 'This leaderboard is not available');
  return leaderboard;
}

export const leaderboardPageAnswers = {
  '/api/lobbyApi/lb/v1/getLBDetails': operation(
    { lbId: number, pagingToken: optional(text), pageSize: number, onlyStaticData: flag },
    ({ world, user, body: { lbId, pagingToken, onlyStaticData } }) => {
      const leaderboard = leaderboardOf(world, lbId);
      const lbDetails = leaderboardDetails(leaderboard);
      // Static details need neither ranks nor the user's standing, so the reply ends before those
      // are computed.
      if (onlyStaticData) return { lbDetails };
      // A missing or non-numeric paging token counts as 0, because `Number(undefined)` is NaN; the
      // token "20" becomes 20.
      return {
        lbDetails,
        ...leaderboardRanks(world, leaderboard, Number(pagingToken) || 0),
        userdata: standingOf(world, leaderboard, user.id),
        associatedLBs: associatedLeaderboards(world, leaderboard),
      };
    },
  ),
  '/api/lobbyApi/lb/v1/getLBMatches': operation({ lbId: number }, ({ world, body }) => {
    const leaderboard = leaderboardOf(world, body.lbId);
    return {
      lbMatchDetailsList: leaderboardMatches(leaderboard),
      txtOnTopOfMatchesPage: `All matches that count for ${leaderboard.name}`,
    };
  }),
  '/api/lobbyApi/lb/v1/getScoreBreakup': operation({ lbId: number, userId: number }, ({ world, body }) => {
    const breakup = scoreBreakup(world, leaderboardOf(world, body.lbId), body.userId);
    if (!breakup) throw new Refusal(404, 'This user has no points here');
    return breakup;
  }),
} satisfies Answers;
