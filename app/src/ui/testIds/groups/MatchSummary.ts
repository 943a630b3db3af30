import type { IdValue } from '../IdValue';

export const MatchSummary = {
  team1Name: (matchId: IdValue) => `team-a-name-${matchId}`,
  team2Name: (matchId: IdValue) => `team-b-name-${matchId}`,
  team1Score: (matchId: IdValue) => `team-a-score-${matchId}`,
  team2Score: (matchId: IdValue) => `team-b-score-${matchId}`,
  matchStatus: (matchId: IdValue) => `duration-${matchId}`,
  team1Flag: (matchId: IdValue) => `team-a-flag-${matchId}`,
  team2Flag: (matchId: IdValue) => `team-b-flag-${matchId}`,
} as const;
