import type { Sport } from '@/core/records/matches';
import { type Answers, operation } from '../http/operation';
import { oneOf } from '../http/shape';
import { leaderboardCard, leaderboardSummary } from '../world/leaderboards';
import type { World } from '../world/World';

const named = (world: World, sport: Sport) =>
  world.leaderboards(sport).map((leaderboard) => {
    const { lbId, lbDName } = leaderboardSummary(leaderboard);
    return { lbId, lbDName };
  });

export const leaderboardAnswers = {
  '/api/lobbyApi/lb/v1/getLBCards': operation({ sportsType: oneOf<Sport>(1, 2, 3) }, ({ world, body }) =>
    world.leaderboards(body.sportsType).map(leaderboardCard),
  ),
  '/api/lobbyApi/lb/v1/getAllLBCards': operation({}, ({ world }) => ({
    1: named(world, 1),
    2: named(world, 2),
    3: named(world, 3),
  })),
} satisfies Answers;
