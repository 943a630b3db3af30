/** The one table of sport ids that knows carrom. */
export const BaseConstants = {
  SPORTS_TYPE: { CRICKET: 1, KABADDI: 2, FOOTBALL: 3, CARROM: 100 },
} as const;
