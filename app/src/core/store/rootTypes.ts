import type { ZkData } from '@/core/records/configuration';
import type { LeaderboardSummary, SeriesLeaderboardInfo } from '@/core/records/leaderboards';

export type UserParams = {
  userId?: number | string;
  ssid?: string;
  phoneNo?: string;
  usernameChanged?: string;
};

type CarromPictures = { SODownloaderGIF?: string; gameLoadGIF?: string };
export type CarromZkData = {
  physics_version?: string;
  gif_urls?: CarromPictures;
  appConfig_v2?: {
    urls?: Record<string, string | undefined>;
    gif_urls?: CarromPictures;
    carromZkData?: { constants?: { showOnlinePlayersThresholdValue?: number } };
    [other: string]: unknown;
  };
  [other: string]: unknown;
};

/** What the login hands over, and the two configuration documents. */
export type ConfigData = {
  ssid?: string | null;
  userAgent?: string;
  userParams?: UserParams;
  geo?: Record<string, unknown>;
  ip?: string;
  diagonalScreenSize?: string;
  appFlavor?: string;
  zkData?: ZkData;
  carromZkData?: CarromZkData;
  hmsData?: { attributes?: Record<string, unknown> };
};

/** The parsed configuration text, with the host's spelling. */
export type ConfigHandOver = Pick<
  ConfigData,
  'ssid' | 'userParams' | 'geo' | 'ip' | 'appFlavor' | 'zkData'
> & {
  useragent?: string;
  diagonalscreensize?: string;
};

/** The header's and the wallet's six figures, in rupees. */
export type AccountBalance = {
  cashBalance: number;
  promocashBalance: number;
  depositBalance: number;
  withdrawableBalance: number;
  nonWithdrawableBalance: number;
  practiceBalance: number;
};

export type Experiment = { data?: Record<string, unknown>; hasExp?: boolean; experimentId?: number };
/** A failed request leaves its error record here: every experiment then reads as absent. */
export type ExperimentData = Record<string, Experiment | undefined>;

export type VBEExperimentData = Record<string, { configMap?: Record<string, unknown> } | undefined>;

export type SeriesLeaderBoards = { [sport: string]: SeriesLeaderboardInfo & { lobbyIconUrl?: string } };
export type LobbyLeaderboard = SeriesLeaderBoards[string] | LeaderboardSummary;

/** The stack of the hub app that hosts the client. */
export type HubNavigator = { navigate: (route: string, params?: Record<string, unknown>) => void };
export type HubDeepLink = { landingPageURL?: string; source?: string };

export type PokerModalsData = { showAlert?: boolean; status?: string };
export type IconLocation = { x: number; y: number; width?: number; height?: number };
