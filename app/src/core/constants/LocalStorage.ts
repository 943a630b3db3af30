export const LocalStorage = {
  /** A sport id that the series leaderboard leaves for the lobby, which reads it once. */
  SERIES_LB_SPORTS_TYPE: 'seriesLBSportstype',
} as const;
