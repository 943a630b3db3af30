/**
 * Holds the ids of sports, match statuses and headers, with the texts that go with them. The name
 * tables are keyed by the same ids, so `MATCH_STATUS.LIVE`, 2, leads to 'Live' in
 * `MATCH_STATUS_ID`.
 */
const SPORTS_TAB_ID_DETAIL: Readonly<Record<number, string>> = { 1: 'Cricket', 2: 'Kabaddi', 3: 'Football' };

/**
 * A new status needs an entry here as well, or its lookup gives undefined.
 */
const MATCH_STATUS_ID: Readonly<Record<number, string>> = {
  1: 'Upcoming',
  2: 'Live',
  3: 'Completed',
  4: 'Abandoned',
};

export const Match = {
  SPORTS_TAB_ID: { CRICKET: 1, KABADDI: 2, FOOTBALL: 3 },
  SPORTS_TAB_ID_DETAIL,
  MATCH_STATUS: { UPCOMING: 1, LIVE: 2, COMPLETED: 3, ABANDONED: 4 },
  MATCH_STATUS_ID,
  MATCH_SUB_STATUS: { REG_OPEN: 14, UNDER_REVIEW: 20 },
  MATCH_STATUS_TEXT: {
    UNDER_REVIEW: 'UNDER REVIEW',
    LIVE: 'LIVE',
    COMPLETED: 'COMPLETED',
    ABANDONED: 'ABANDONED',
  },
  MATCH_STATUS_STRINGS: { UPCOMING: 'upcoming', LIVE: 'live', COMPLETED: 'completed' },
  HEADER_TYPE: {
    LIVE_SCOREBOARD: 1,
    CREATE_TEAM: 2,
    CHOOSE_CAPTAIN: 3,
    LEADERBOARD: 4,
    CHOOSE_SUBSTITUES: 5,
  },
} as const;
