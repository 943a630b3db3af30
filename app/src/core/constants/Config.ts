import { HALVORO_BUNDLE, ORIGINAL_BUNDLE, PLAYSTORE_BUNDLE } from './flavour';

/** Replaced when the logged-in root takes in the remote configuration, and read anew at each use. */
type RemotelySet = {
  /** How long a tooltip stays, in ms. */
  TOOLTIP_TIMEOUT: number;
  BTE_BADGE: boolean;
  MORE_MENU_LEADERBOARD_LINK: boolean;
  BTE_HOW_TO_PLAY_BTN: boolean;
  RESTRICT_SERIES_LEADERBOARD: boolean;
};

const remotelySet: RemotelySet = {
  TOOLTIP_TIMEOUT: 3000,
  BTE_BADGE: false,
  MORE_MENU_LEADERBOARD_LINK: false,
  BTE_HOW_TO_PLAY_BTN: false,
  RESTRICT_SERIES_LEADERBOARD: false,
};

const fixed = {
  TOAST_DURATION: 2000,
  LONG_TOAST_DURATION: 8000,
  LEADERBOARD_REFRESH_TIMOUT: 30000,
  SCORE_BOARD_REFRESH_TIMEOUT: 30000,
  LEADERBOARD_ROWS_PER_REQUEST: 100,
  PLATFORM: { ANDROID: 'android', WEB: 'web', IOS: 'ios' },
  PLAYSTORE_BUNDLE,
  ORIGINAL_BUNDLE,
  HALVORO_BUNDLE,
  LUMBREL_PRIMARY: 'lumbrel_primary',
  TQ_PRIMARY: 'tq_primary',
  TRANSACTION_DATE_TIME_FORMAT: 'MMM Do, YYYY hh:mm A',
} as const;

export const Config = { ...fixed, ...remotelySet };
