import type { IdValue } from '../IdValue';

export const TeamPreview = {
  setPlayerId: (playerId: IdValue) => `team-preview-${playerId}`,
  roleHeader: (roleKey: IdValue) => `player-role-${roleKey}`,
  setPlayerName: (playerId: IdValue) => `player-name-${playerId}`,
  setPlayerPoints: (playerId: IdValue) => `player-points-${playerId}`,
  subsOrder: 'subs-order-nbr',
} as const;
