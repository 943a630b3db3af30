export const HMS = {
  ERRORS: {
    API: "HMS ERROR: Couldn't fetch data, please try again later",
    EXCEPTION: 'HMS ERROR: Exception Occurred',
  },
  /** Which app-switch tooltip: to the rummy sibling, or back to it. */
  SWITCH_TO_TQ: { FANTASY_FIRST: 1, TQ_FIRST: 2 },
} as const;
