/*
 * Builds contest records and joined teams for tests. The given fields are spread last, so they win
 * over the defaults, and nested values are created afresh on each call.
 */
import type { ContestRecord } from '@/core/records/contests';

/** An ordinary contest for cash with room for more teams. */
export const sampleContest = (fields: Partial<ContestRecord> = {}): ContestRecord => ({
  contestId: 7,
  contestTemplateId: 507,
  matchId: 5,
  contestCategoryType: 1,
  prizeType: 2,
  entryType: '1',
  entryFee: 49,
  totalPrizeAmount: 1000,
  noOfWinners: 10,
  prizeStructure: [{ rank: '1', amount: 100 }],
  joinedTeamCount: 3,
  maxJoinees: 20,
  maxJoinTeamCount: 3,
  multiTeamJoinAllowed: true,
  userJoinedTeams: [],
  displayAttributes: {},
  ...fields,
});

/**
 * Ids start at 0 but names at 1: a count of 2 gives ids 0 and 1, named Team 1 and Team 2.
 */
export const joinedTeams = (count: number) =>
  Array.from({ length: count }, (_, at) => ({
    userTeamId: at,
    userTeamName: `Team ${at + 1}`,
    uName: 'asha',
  }));
