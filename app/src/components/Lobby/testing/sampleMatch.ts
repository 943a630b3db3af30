import type { MatchRecord } from '@/core/records/matches';

/** An upcoming cricket match whose contests are open. */
export const sampleMatch = (matchId: number, fields: Partial<MatchRecord> = {}): MatchRecord => ({
  matchId,
  seriesId: 1,
  sportsType: 1,
  matchStatus: 1,
  matchSubStatus: 14,
  matchStartTime: 0,
  matchFreezeTime: 0,
  regHoursInMillis: 0,
  team1: { id: 1, dName: 'Arv' },
  team2: { id: 2, dName: 'Him' },
  seriesDname: 'Monsoon T20',
  isJoined: false,
  joinedContests: 0,
  restrictSeriesLeaderboard: false,
  ...fields,
});
