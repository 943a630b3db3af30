/*
 * Makes leaderboard records for tests. Each builder starts from fixed values and spreads the
 * caller's fields last, so a test names only what matters to it. Points fall as ids rise: team 3
 * has rank 3 and 997 points.
 */
import type { ContestLeaderboardPage, ExpertTeam, LeaderboardEntry } from '@/core/records/scores';

/** Ranked by its id, unless a test moves it. */
export const sampleTeam = (teamId: number, fields: Partial<LeaderboardEntry> = {}): LeaderboardEntry => ({
  teamId,
  rank: teamId,
  totalScore: 1000 - teamId,
  username: `user${teamId}`,
  teamName: 'Team 1',
  perkIds: [],
  ...fields,
});

/**
 * Has id 900 and so 100 points, but rank 12 in place of the 900 that sampleTeam would give.
 */
export const sampleExpert = (fields: Partial<ExpertTeam> = {}): ExpertTeam => ({
  ...sampleTeam(900, { rank: 12 }),
  loginid: 'Ziva Korran',
  leaderboardImgUrl: 'https://pictures/expert',
  userId: 3,
  ...fields,
});

/** Teams from one id to another, both included. */
export const teamsFrom = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, at) => sampleTeam(first + at));

export const samplePage = (
  leaderboard: LeaderboardEntry[],
  fields: Partial<ContestLeaderboardPage> = {},
): ContestLeaderboardPage => ({ contestId: 7, leaderboard, myTeam: [], ...fields });
