/**
 * Holds the codes and settings for contests: sorting, categories, entry and prize types, cards,
 * tabs and list rendering. The sort tables and the categories are also exported by themselves, and
 * the categories appear again inside the main object as the same table. The card types give rise
 * to a union type at the end.
 */
export const SORT_TYPE = { ENTRYFEE: 1, PRIZETYPE: 2, NONE: 0 } as const;
export const SORT_DIR = { ASC: 1, DESC: -1 } as const;

/** Normal; beat the expert, with a fixed or a chosen entry fee; beat the score. */
export const CONTEST_CATEGORY = { NORMAL: 1, BTE: 2, BTE_VARIABLE_ENTRY: 3, BEAT_THE_SCORE: 4 } as const;

/**
 * Entry types are strings because `BOTH` joins the codes of cash and ticket with a comma, as
 * '1,2'. Card and modal types are not interchangeable: the weekly value is the same in both, but
 * `BTE_WC` is 'BTE_WC' for a card and 'BTE_WEEKLY_CROREPATI' for a modal.
 */
export const Contest = {
  JOIN_FROM: { CONTEST_LIST: 0, CONTEST_DETAILS: 1 },
  FORCE_JOIN: { FALSE: 0, TRUE: 1 },
  CONTEST_CATEGORY,
  PRIZE_TYPE: { PRACTICE: 1, CASH: 2, PROMOTIONAL: 3 },
  ENTRY_TYPE: { CASH: '1', TICKET: '2', BOTH: '1,2', FREE: '0' },
  /** Anything else is not guaranteed. */
  PRIZE_POOL_TYPE: { GURANTEED: 1, ULTIMATE_GUARANTEED: 3 },
  BUNDLE_TRIGGER: {
    CLICK_ON_BACK_ON_CONTEST_SCREEN: 1,
    CREATE_TEAM_SUCCESS: 2,
    JOIN_CONTEST_SUCCESSFUL: 3,
    CLICK_ON_JOIN_CONTEST: 4,
  },
  CONTEST_FLAG_FOR_TAXONOMY: { BTE_SUPER_MEGA: 1, SUPER_MEGA: 2 },
  TOOLTIPS: {
    ENTRYTYPE: 'ENTRYTYPE',
    ENTRYFEE: 'ENTRYFEE',
    PRIZETYPE: 'PRIZETYPE',
    BOOSTERS: 'BOOSTERS',
    BONANZA: 'BONANZA',
  },
  /** The expert's letter differs from that of `Leaderboard`. */
  TEAM_TYPE: { MY_TEAM: 'M', OTHERS_TEAM: 'O', EXPERT_TEAM: 'EX' },
  CONTEST_TABS: { PRIVATE_TAB_NUMBER: 9999 },
  /** Whether a card shows the first prize or the share of winners. */
  WINNER_DETAIL: { NONE: 1, PROMINENT: 2 },
  BG_TYPE: { NORMAL: 1, SPECIAL: 2, ENHANCED_FIRST_PRIZE: 3 },
  CARD_TYPE: {
    NORMAL: 'NORMAL',
    PRIVATE: 'PRIVATE',
    PRACTICE: 'PRACTICE',
    SPECIAL: 'SPECIAL',
    BTE: 'BTE',
    BTS: 'BTS',
    WEEKLY_CROREPATI: 'WEEKLY_CROREPATI',
    BTE_WC: 'BTE_WC',
    NIC_LARGE: 'NIC_LARGE',
    NIC_MEDIUM: 'NIC_MEDIUM',
    NIC_SMALL: 'NIC_SMALL',
    ENHANCED_FIRST_PRIZE: 'ENHANCED_FIRST_PRIZE',
  },
  CONTEST_PARAMS_V2: {
    MATCH_ID: 'matchId',
    SECTION_ID: 'sectionId',
    FILTERS: 'FILTERS',
    SORT_BY: 'SORT_BY',
    SORT_DIR: 'SORT_DIR',
  },
  PRIZE_MODAL_TYPE: {
    NONE: 'NONE',
    NORMAL: 'NORMAL',
    WC: 'WEEKLY_CROREPATI',
    BTE_WC: 'BTE_WEEKLY_CROREPATI',
  },
  CONTEST_SECTION_TYPE: { RECOMMENDED: 3, DYW: 6 },
  CREATION_TYPE: { AUTO: 1, NORMAL: 2 },
  REFERRER_SOURCE: { EMAIL: 1 },
  CONTEST_TABLE_FLAT_LIST_CONFIG: {
    REMOVE_CLIPPED_SUB_VIEWS: true,
    MAX_TO_RENDER_PER_BATCH: 6,
    UPDATE_CELLS_BATCHING_PERIOD: 50,
    WINDOW_SIZE: 10,
    INITIAL_NUMBER_TO_RENDER: 0,
  },
  TEXTS: { MY_TEAM_BTN_TEXT: 'Create / Edit Teams', SUBSTITUTE_LABEL: 'Add Substitues' },
} as const;

/**
 * The union of the values in `CARD_TYPE`, so a card added there is included by itself. It relies
 * on `as const`; without that it would widen to plain string.
 */
export type ContestCardType = (typeof Contest.CARD_TYPE)[keyof typeof Contest.CARD_TYPE];
