/*
 * Gathers constants of other groups and adds ids, limits, list settings and carrom codes of its
 * own. The borrowed groups are the same objects, not copies, so `LegacyEnums.MATCH_STATUS.LIVE` is
 * the 2 set in `Match`, and a change there shows here too. They are read while this module loads,
 * so a group that imported this one back could still be undefined at that moment.
 */
import { Config } from './Config';
import { Contest } from './Contest';
import { Events } from './Events';
import { Leaderboard } from './Leaderboard';
import { Match } from './Match';
import { Msg } from './Msg';
import { Screen } from './Screen';
import { Ws } from './Ws';

/**
 * Names by game type id. The Record type lets a lookup take any number and promises a string, yet
 * an id without an entry, such as 4, gives undefined at run time.
 */
const GAME_TYPE: Readonly<Record<number, string>> = { 1: 'T20', 2: 'ODI', 3: 'Test', 100: 'Black & White' };
/**
 * Object keys are strings at run time, so `CARROM_GAME_FORMAT.BLACK_AND_WHITE`, the text '100',
 * names the same entry as the number 100. The text here has "and" where `GAME_TYPE` has "&", so
 * the two tables can't replace each other on screen.
 */
const CARROM_GAME_FORMAT_NAMES: Readonly<Record<number, string>> = { 100: 'Black and White' };
/**
 * Typed as plain numbers so that `includes` accepts any status; as a literal tuple under `as
 * const` it would only take 1, 2 or 3 and refuse a `number` at compile time.
 */
const ALLOW_KYC_UPLOAD_STATUS: readonly number[] = [1, 2, 3];

/** Other groups under the names that many screens know them by, and values of its own. */
export const LegacyEnums = {
  Config,
  NAVS: Screen,
  EVENTS: Events,
  WS: Ws,
  UI_MSGS: Msg.UI_MSGS,
  MATCH_STATUS: Match.MATCH_STATUS,
  ENTRY_TYPE: Contest.ENTRY_TYPE,
  PRIZE_TYPE: Contest.PRIZE_TYPE,
  PRIZE_POOL_TYPE: Contest.PRIZE_POOL_TYPE,
  LEADERBOARD_FLAT_LIST_CONFIG: Leaderboard.LEADERBOARD_FLAT_LIST_CONFIG,

  UPCOMING_TAB_ID: 1,
  LIVE_TAB_ID: 2,
  COMPLETED_TAB_ID: 3,
  MATCH_TABS_NAMES: { NONE: '', COMPLETED: 'completed', LIVE: 'live', UPCOMING: 'upcoming' },
  HOME_TABS: { MATCHES: 0, MY_MATCHES: 1 },
  SPORTS_TYPE: { CRICKET: 1, KABADDI: 2, FOOTBALL: 3 },
  GAME_TYPE,
  /** Position of a role's players when the players themselves carry none. */
  DEFAULT_ROLE_ORDER: { BATSMAN: 2, BOWLER: 4, ALL_ROUNDER: 3, WICKET_KEEPER: 1 },
  GENERIC_ERROR_TEXT: 'Something went wrong. Our team is looking into it.',
  ERROR_TYPE: { TOAST: 'TOAST' },
  ADD_CASH_LABEL: 'Add Cash',
  LIMIT_TYPE: { MONTHLY: 'monthly', DAILY: 'daily', MAX_MONTHLY: 'maxMonthly', KYC_LIMIT: 'kycLimit' },
  /** `newKycStatus` values for which the KYC limit counts among the add-cash limits. */
  ALLOW_KYC_UPLOAD_STATUS,
  /** Share of the entry fees that makes up a private contest's prizes. */
  PRIVATE_CONTEST: { SERVICE_FEE: 0.9 },
  TOAST_DURATION: 2000,
  TOAST_DURATION_1500: 1500,
  MAX_LEADERBOARD_ENTRIES_PER_SCROLL: 100,
  MATCHES_FLAT_LIST_CONFIG: {
    REMOVE_CLIPPED_SUB_VIEWS: true,
    MAX_TO_RENDER_PER_BATCH: 6,
    UPDATE_CELLS_BATCHING_PERIOD: 100,
    INITIAL_NUMBER_TO_RENDER: 6,
    WINDOW_SIZE: 10,
  },
  MATCHES_FLAT_LIST_IMAGE_CACHE_CONFIG: { STRATEGY: 'force-cache' },
  PCE_TRANSACTION_ENUM: { SHOW_PCE_OVERLAY: 1, UPDATE_PCE_BALANCE: 2 },
  CARROM_GAME_FORMAT: { BLACK_AND_WHITE: '100' },
  /** Exit codes of the carrom game and error codes of carrom requests. */
  CARROM_RESPONSE_CODES: {
    TUTORIAL_END: 401,
    LEFT_THE_GAME: 403,
    SOMETHING_WENT_WRONG: 404,
    UNAUTHORISED: 405,
    TUTORIAL_BACK_OR_SKIPPED: 408,
    TOURNAMENT_IN_PROGRESS: 409,
    USER_ALREADY_IN_GAME: 901,
    CONTEST_TEMPLATE_DOES_NOT_EXIST: 902,
    CUSTOM_VISIBLE_CONTEST_NOT_APPLICABLE: 903,
    TEST_USERS_NOT_ALLOWED_TO_JOIN_NON_TESTS: 904,
    NON_TEST_USERS_NOT_ALLOWED_TO_JOIN_TESTS: 905,
    INVALID_PROMOCODE: 906,
    MULTI_PLAYER_GAMETYPE_INVALID: 907,
    UNABLE_VERIFY_USER_BALANCE: 908,
    INSUFFICIENT_BALANCE: 909,
  },
  CARROM: {
    TABS: { cash: 0, tournament: 1, practice: 2 },
    TOURNAMENT_STATUS: {
      T_COMING_UP: 10,
      T_VISIBLE: 20,
      T_REG_OPEN: 30,
      T_REG_CLOSED: 40,
      T_IN_PROGRESS: 50,
      T_SETTLEMENT: 55,
      T_COMPLETED: 60,
      T_CRASH: 70,
      T_CRASH_IN_PROGRESS: 75,
      T_CRASHNREFUND: 80,
      T_ABANDONED: 90,
      T_ARCHIVED: 130,
    },
    TRN_CARD_STATUS_ENUM: {
      preRegister: 0,
      regOpen: 1,
      registered: 2,
      waitlisted: 3,
      waitlistOpen: 4,
      waitlistFull: 5,
      regClosedRegistered: 6,
      regClosedNotRegistered: 7,
      liveRegistered: 8,
      liveNotRegistered: 9,
      completedRegistered: 10,
      completedNotRegistered: 11,
      abandoned: 12,
    },
    CARROM_GAME_FORMAT: CARROM_GAME_FORMAT_NAMES,
    PRIZE_TYPE_ENUM: { GUARANTEED: 1, NON_GUARANTEED: 2, ULTIMATE_GUARANTEED: 3 },
  },
} as const;
