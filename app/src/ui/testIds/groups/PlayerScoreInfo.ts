import type { IdValue } from '../IdValue';

export const PlayerScoreInfo = {
  actionId: (playerId: IdValue) => `action-id-${playerId}`,
  statsId: (playerId: IdValue) => `stats-id-${playerId}`,
  pointsId: (playerId: IdValue) => `points-id-${playerId}`,
  playerName: (playerId: IdValue) => `player-name-${playerId}`,
  teamName: 'team-name',
  close: 'close',
  statsHeader: 'stats-hdr',
  actionHeader: 'action-hdr',
  totalLabel: 'total-label',
  totalCount: 'total-count',
} as const;
