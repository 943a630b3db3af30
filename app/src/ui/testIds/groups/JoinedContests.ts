import type { IdValue } from '../IdValue';

export const JoinedContests = {
  rank: (userTeamId: IdValue) => `rank-${userTeamId}`,
  rankValue: (userTeamId: IdValue) => `rank-value-${userTeamId}`,
  team: (userTeamId: IdValue) => `team-${userTeamId}`,
  points: (userTeamId: IdValue) => `points-${userTeamId}`,
  boosterInfo: (userTeamId: IdValue) => `booster-info-${userTeamId}`,
  boosterStatus: 'booster-status',
  totalWinning: (contestId: IdValue) => `total-winning-${contestId}`,
  totalWinningAmount: (contestId: IdValue) => `total-winning-amt-${contestId}`,
  winners: (contestId: IdValue) => `winners-${contestId}`,
  winnersCount: (contestId: IdValue) => `winners-amt-${contestId}`,
  entryFee: (contestId: IdValue) => `entry-fee-${contestId}`,
  entryFeeAmnt: (contestId: IdValue) => `entry-fee-amt-${contestId}`,
  congratulationsTextHdr: (matchId: IdValue) => `congrats-msg-${matchId}`,
  congratulationsTextSubHdr: (matchId: IdValue) => `congrats-msg-sub-hdr-${matchId}`,
  boosterEarning: (matchId: IdValue) => `booster-earning-${matchId}`,
} as const;
