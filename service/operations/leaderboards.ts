/*
 * Serves the standings page of a contest and the leaderboard cards of one sport or of all three. A
 * contest is looked up together with its match, so a pair that doesn't belong together is refused
 * before standings are built. Cards for one sport depend on the user; the list across sports is
 * the same for everybody.
 */
import type { Sport } from '@/core/records/matches';
import { type Answers, operation } from '../http/operation';
import { number, oneOf, optional, text } from '../http/shape';
import { leaderboardCard, leaderboardSummary } from '../world/leaderboards';
import { leaderboardPage } from '../world/standings';
import type { World } from '../world/World';
import { contestOfMatch } from './lookups';

const named = (world: World, sport: Sport) =>
  world.leaderboards(sport).map((leaderboard) => {
    // Picking two members keeps the rest of the summary out of the reply.
    const { lbId, lbDName } = leaderboardSummary(leaderboard);
    return { lbId, lbDName };
  });

export const leaderboardAnswers = {
  '/api/lobbyApi/contests/v1/getLeaderBoard': operation(
    { matchId: number, contestId: number, pagingToken: optional(text) },
    ({ world, user, body: { matchId, contestId, pagingToken } }) =>
      leaderboardPage(world, contestOfMatch(world, matchId, contestId), user, pagingToken),
  ),
  '/api/lobbyApi/lb/v1/getLBCards': operation(
    { sportsType: oneOf<Sport>(1, 2, 3) },
    ({ world, user, body }) =>
      world.leaderboards(body.sportsType).map((leaderboard) => leaderboardCard(world, leaderboard, user)),
  ),
  '/api/lobbyApi/lb/v1/getAllLBCards': operation({}, ({ world }) => ({
    1: named(world, 1),
    2: named(world, 2),
    3: named(world, 3),
  })),
} satisfies Answers;
