/**
 * Gives each module its own set of print functions, which stay silent below the module's
 * threshold. A module name is first turned into its printed name, and that name finds the
 * threshold in the merged configuration. The levels are only compared by size, so `LOG_NONE`
 * silences a module by lying above every level in use.
 */
export const LOG_LEVELS = { LOG_TRACE: 2, LOG_LOG: 4, LOG_WARN: 8, LOG_ERROR: 16, LOG_NONE: 1024 } as const;

/** The value is the name that is printed. */
export const LOG_MODULES = {
  EVENT_KEY_VAL_STORE: 'EVENT_KEY_VAL_STORE',
  MYJOINEDCONTESTS: 'MYJOINEDCONTESTS',
  LEADERBOARD: 'LEADERBOARD',
  PLAYER_STATS: 'PLAYER_STATS',
  BAF_WEBVIEW: 'BAF_WEBVIEW',
  MY_ACCOUNT_WV: 'MY_ACCOUNT_WV',
  CHOOSE_TEAM: 'CHOOSE_TEAM',
  CHOOSE_CAPTAIN: 'CHOOSE_CAPTAIN',
  CONTEST_SCREEN: 'CONTEST_SCREEN',
  MY_TEAM: 'MY_TEAM',
  MATCH_TOP_BAR: 'MATCH_TOP_BAR',
  TEAM_PREVIEW: 'TEAM_PREVIEW',
  HOME: 'HOME',
  PAYMENT_OPTION: 'PAYMENT_OPTION',
  ADD_CASH: 'ADD_CASH',
  SWITCH_TO_TQ: 'SWITCH_TO_TQ',
  ADDRESS_FORM: 'ADDRESS_FORM',
  TABS: 'TABS',
  FULL_SCORE: 'FULL_SCORE',
  TICKET_STORE: 'TICKET_STORE',
  VIDEO: 'VIDEO',
  SERIES_LEADERBOARD: 'SERIES_LEADERBOARD',
  ACTIONS: 'ACTIONS',
  REGLOGIN: 'REGLOGIN',
  ROOT: 'ROOT',
  TAXONOMY: 'TAXONOMY',
  WEBSOCKET: 'WEBSOCKET',
  CONTEST_CARD: 'CONTEST_CARD',
  CONTEST_TABLE: 'CONTEST_TABLE',
  JOIN_FLOW: 'JOIN_FLOW',
  NW_CLIENT: 'NW_CLIENT',
  NATIVE_BRIDGE_INCOMING: 'NATIVE_BRIDGE_INCOMING',
  MISC: 'MISC',
  EXCEPTION: 'EXCEPTION',
  CHOOSE_SUBSTITUTES: 'CHOOSE_SUBSTITUTES',
  BTE_PS_MODAL: 'BTE_PS_MODAL',
  CONTEST_DETAIL: 'CONTEST_DETAIL',
  CONTEST_DETAIL_CARD: 'CONTEST_DETAIL_CARD',
  NOTIFIER: 'EDS',
} as const;

/**
 * Keyed by the printed name, which for `NOTIFIER` differs from the key in `LOG_MODULES`.
 */
type Thresholds = Readonly<Record<string, number>>;

const withoutThreshold: readonly string[] = [
  LOG_MODULES.CHOOSE_SUBSTITUTES,
  LOG_MODULES.BTE_PS_MODAL,
  LOG_MODULES.CONTEST_DETAIL,
  LOG_MODULES.CONTEST_DETAIL_CARD,
  LOG_MODULES.NOTIFIER,
];

/** A module that is missing here prints nothing. */
export const LOG_CONFIG: Thresholds = Object.fromEntries(
  Object.values(LOG_MODULES)
    .filter((name) => !withoutThreshold.includes(name))
    .map((name) => [name, LOG_LEVELS.LOG_LOG]),
);

/** Modules too talkative to read beside the others. */
const LOCAL_LOG_CONFIG: Thresholds = {
  TAXONOMY: LOG_LEVELS.LOG_NONE,
  WEBSOCKET: LOG_LEVELS.LOG_NONE,
  CONTEST_CARD: LOG_LEVELS.LOG_NONE,
  CONTEST_TABLE: LOG_LEVELS.LOG_NONE,
  JOIN_FLOW: LOG_LEVELS.LOG_NONE,
  NW_CLIENT: LOG_LEVELS.LOG_NONE,
  NATIVE_BRIDGE_INCOMING: LOG_LEVELS.LOG_NONE,
  MISC: LOG_LEVELS.LOG_NONE,
  EXCEPTION: LOG_LEVELS.LOG_NONE,
};

/**
 * The later spread wins: `TAXONOMY` goes from 4 to 1024, while `HOME` keeps 4.
 */
const thresholds: Thresholds = { ...LOG_CONFIG, ...LOCAL_LOG_CONFIG };
/**
 * A map, because a lookup of 'constructor' in a plain object would find an inherited member.
 */
const printedNames = new Map<string, string>(Object.entries(LOG_MODULES));

/**
 * Takes a key of `LOG_MODULES`. Name and threshold are looked up once, here; an unknown name gives
 * functions that do nothing rather than an error.
 */
export function Logger(moduleName: string) {
  const name = printedNames.get(moduleName);
  const threshold = name === undefined ? undefined : thresholds[name];

  const at =
    (level: number) =>
    (...values: unknown[]) => {
      // With a threshold of 4, trace (2) is dropped and log (4) is printed.
      if (threshold === undefined || level < threshold) return;
      // biome-ignore lint/suspicious/noConsole: the one way out of the logger, silenced at start
      console.log(`${name} >>> `, ...values);
    };

  return {
    trace: at(LOG_LEVELS.LOG_TRACE),
    log: at(LOG_LEVELS.LOG_LOG),
    warn: at(LOG_LEVELS.LOG_WARN),
    error: at(LOG_LEVELS.LOG_ERROR),
  };
}
