/**
 * Codes for whose team it is and whether a player plays.
 */
export const Team = {
  TEAM_TYPE: { MY_TEAM: 'M', OTHER_TEAM: 'O', ULTIMATE_TEAM: 'U' },
  PLAYER_SELECTION_STATUS: { PLAYING: 1, NOT_PLAYING: 2, ON_BENCH: 3 },
} as const;
