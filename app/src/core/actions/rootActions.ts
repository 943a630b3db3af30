import type { LeaderboardSummary } from '@/core/records/leaderboards';
import type { CheckLoginResponse } from '@/core/records/login';
import type {
  CarromZkData,
  ConfigData,
  ConfigHandOver,
  HubDeepLink,
  HubNavigator,
  IconLocation,
  PokerModalsData,
  SeriesLeaderBoards,
  UserParams,
} from '@/core/store/rootTypes';
import { ActionTypes } from './ActionTypes';

export {
  getAccountBalance,
  getExperimentData,
  getPromoCashWalletInfo,
  getUserBalance,
  getVBEExperimentData,
} from './rootThunks';

/** All eight fields are written, so that nothing of an earlier login stays. */
export const setConfigData = (handOver: ConfigHandOver) => {
  const payload: ConfigData = {
    ssid: handOver.ssid,
    userAgent: handOver.useragent,
    userParams: handOver.userParams,
    geo: handOver.geo || {},
    ip: handOver.ip || '',
    diagonalScreenSize: handOver.diagonalscreensize || '',
    appFlavor: handOver.appFlavor,
    zkData: handOver.zkData,
  };
  return { type: ActionTypes.SET_CONFIG_DATA, payload };
};

export const setCarromZkData = ({ carromZkData }: { carromZkData?: CarromZkData }) => ({
  type: ActionTypes.SET_CARROM_ZK_DATA,
  payload: { carromZkData },
});

export const setUserAgent = (userAgent: string) => ({
  type: ActionTypes.SET_USER_AGENT,
  payload: { userAgent },
});

export const setNavigation = (prevRoute: string, currentRoute: string) => ({
  type: ActionTypes.SET_NAVIGATION,
  payload: { prevRoute, currentRoute },
});

export const setCheckLoginResponse = (payload: Partial<CheckLoginResponse>) => ({
  type: ActionTypes.SET_CHECKLOGIN_RESPONSE,
  payload,
});

export const updateUserParams = (payload: UserParams) => ({ type: ActionTypes.UPDATE_USER_PARAMS, payload });

export const updatePhoneNo = (payload: string) => ({ type: ActionTypes.UPDATE_PHONE_NO, payload });

export const updateConciseViewFlag = () => ({ type: ActionTypes.UPDATE_CONCISE_HOME_VIEW });

export const updateUserBalance = (balance: number | string | null) => ({
  type: ActionTypes.SET_USER_BAL,
  payload: { balance },
});

export const updateUserCoins = (payload: number) => ({ type: ActionTypes.SET_USER_COINS, payload });

export const updateTimerStatus = () => ({ type: ActionTypes.UPDATE_COINS_BTN_TIMER_STATUS, payload: false });

export const updateCoinsCurrencyTooltipStatus = () => ({
  type: ActionTypes.UPDATE_COINS_CURRENCY_TOOLTIP_STATUS,
});

export const resetStore = () => ({ type: ActionTypes.RESET_STORE });

export const setControlFlags = (payload: object | undefined) => ({
  type: ActionTypes.SET_CONTROL_FLAGS,
  payload,
});

export const setLeaderBoards = (
  seriesLeaderBoards: SeriesLeaderBoards | undefined,
  newLeaderboards: LeaderboardSummary[] | undefined,
  sportsType: number,
) => ({ type: ActionTypes.SET_LB_DATA, payload: { seriesLeaderBoards, newLeaderboards, sportsType } });

export const markDYWAnimationAsShownForContest = (contestId: number, shown: boolean) => ({
  type: ActionTypes.MARK_DYW_ANIMATION_FOR_CONTEST_AS_SHOWN,
  payload: { contestId, shown },
});

export const setSOLoaderStatus = (payload: {
  isUnitySOFileLoaded?: boolean;
  isTQSOFileLoaded?: boolean;
}) => ({
  type: ActionTypes.SET_SO_LOADER_STATUS,
  payload,
});

export const setUnityExitCode = (payload: { carromExitCodeStatus: number }) => ({
  type: ActionTypes.SET_UNITY_EXIT_CODE,
  payload,
});

export const setUnityLoaderGIFstatus = (payload: { GIFLoaderStatus: unknown }) => ({
  type: ActionTypes.SET_UNITY_LOADED_GIF_STATUS,
  payload,
});

export const callAppleAuthCompleteFunc = (payload: Record<string, unknown>) => ({
  type: ActionTypes.CALL_APPLE_AUTH_COMPLETE_FUNC,
  payload,
});

export const setBundleType = (payload: { bundleType: string; app?: string }) => ({
  type: ActionTypes.SET_BUNDLE_TYPE,
  payload,
});

export const setHalvoroStackNavigation = (payload: HubNavigator) => ({
  type: ActionTypes.SET_HALVORO_NAVIGATION,
  payload,
});

const HUB_COUNTER_ZONE = '5000';

export const setHalvoroDeeplinkData = ({ url, source }: { url?: string; source?: string }) => {
  const payload: HubDeepLink = {
    landingPageURL: url,
    source: source === HUB_COUNTER_ZONE ? 'hv_notifier' : source,
  };
  return { type: ActionTypes.SET_HALVORO_DEEPLINK_DATA, payload };
};

export const cleanHvNotifierData = () => ({ type: ActionTypes.CLEAR_HV_NOTIFIER_DATA, payload: null });

export const cleanUpDeepLinkData = (payload: () => void) => ({
  type: ActionTypes.CLEAN_HV_DEEPLINK_DATA,
  payload,
});

export const switchToTq = (payload: (...args: unknown[]) => void) => ({
  type: ActionTypes.SWITCH_TO_TQ,
  payload,
});

export const setTQLogout = (payload: boolean) => ({ type: ActionTypes.TQ_LOGOUT, payload });

export const setInitNotifier = (payload: boolean) => ({ type: ActionTypes.INIT_NOTIFIER, payload });

export const setPokerModals = (payload: PokerModalsData) => ({
  type: ActionTypes.SET_POKER_MODALS_DATA,
  payload,
});

export const clearPokerModals = () => ({ type: ActionTypes.CLEAR_POKER_MODALS_DATA, payload: null });

export const isQuizTooltipHmsRecord = (payload: boolean) => ({
  type: ActionTypes.SET_QUIZE_HMS_RECORDED,
  payload,
});

export const toggleQuizTooltip = (payload: boolean) => ({ type: ActionTypes.TOGGLE_QUIZ_TOOLTIP, payload });

export const updatePexoAppName = (payload: { pexoBlock: string }) => ({
  type: ActionTypes.UPDATE_CURRENT_PEXO_APP,
  payload,
});

export const tooltipIconLocation = (payload: IconLocation) => ({
  type: ActionTypes.SET_TOOLTIP_ICON_LOCATION,
  payload,
});
