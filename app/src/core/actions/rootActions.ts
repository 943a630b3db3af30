/*
 * Defines the plain actions for the root state, such as configuration, login, balances,
 * navigation, deep links and tooltips. The creators call no API: they pass a payload through or
 * reshape it, and a few fix its value. The thunks that load balances and experiments come from
 * `./rootThunks` and are exported again here, so that callers find both in one place.
 */
import { createAction } from '@reduxjs/toolkit';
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
  requestAccountBalance,
} from './rootThunks';

/** All eight fields are written, so that nothing of an earlier login stays. */
export const setConfigData = createAction(ActionTypes.SET_CONFIG_DATA, (handOver: ConfigHandOver) => {
  // The host's spelling is translated here: `useragent` becomes `userAgent` and
  // `diagonalscreensize` becomes `diagonalScreenSize`. A missing `geo` turns into an empty object,
  // a missing `ip` or screen size into an empty string; the other fields pass as they come, even
  // when undefined.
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
  return { payload };
});

export const setCarromZkData = createAction(
  ActionTypes.SET_CARROM_ZK_DATA,
  ({ carromZkData }: { carromZkData?: CarromZkData }) => ({ payload: { carromZkData } }),
);

export const setUserAgent = createAction(ActionTypes.SET_USER_AGENT, (userAgent: string) => ({
  payload: { userAgent },
}));

/**
 * Both routes are strings, so only their order tells them apart: the previous one first, then the
 * current one.
 */
export const setNavigation = createAction(
  ActionTypes.SET_NAVIGATION,
  (prevRoute: string, currentRoute: string) => ({ payload: { prevRoute, currentRoute } }),
);

export const setCheckLoginResponse = createAction<Partial<CheckLoginResponse>>(
  ActionTypes.SET_CHECKLOGIN_RESPONSE,
);

export const updateUserParams = createAction<UserParams>(ActionTypes.UPDATE_USER_PARAMS);

export const updatePhoneNo = createAction<string>(ActionTypes.UPDATE_PHONE_NO);

export const updateConciseViewFlag = createAction(ActionTypes.UPDATE_CONCISE_HOME_VIEW);

/**
 * Text is allowed beside numbers because the balance can be a label instead of a sum, as the one
 * that `getUserBalance` stores when there is no cash to show.
 */
export const updateUserBalance = createAction(
  ActionTypes.SET_USER_BAL,
  (balance: number | string | null) => ({ payload: { balance } }),
);

/**
 * The number is the new total, not a difference: a store with 12 coins that receives 0 then holds
 * 0.
 */
export const updateUserCoins = createAction<number>(ActionTypes.SET_USER_COINS);

/**
 * Takes no argument; the payload is fixed at false, so this action can't be used to send true.
 */
export const updateTimerStatus = createAction(ActionTypes.UPDATE_COINS_BTN_TIMER_STATUS, () => ({
  payload: false,
}));

export const updateCoinsCurrencyTooltipStatus = createAction(
  ActionTypes.UPDATE_COINS_CURRENCY_TOOLTIP_STATUS,
);

/**
 * Requests that are already running go on after this action. A thunk that stores a user's data
 * therefore has to check after its await whether the reply is still wanted, as
 * `requestAccountBalance` does.
 */
export const resetStore = createAction(ActionTypes.RESET_STORE);

export const setControlFlags = createAction<object | undefined>(ActionTypes.SET_CONTROL_FLAGS);

/**
 * Both leaderboard arguments may be undefined, since a match list reply can lack them. The match
 * list thunks pass the reply's `lbDetails` as `newLeaderboards`, together with the sport they
 * loaded.
 */
export const setLeaderBoards = createAction(
  ActionTypes.SET_LB_DATA,
  (
    seriesLeaderBoards: SeriesLeaderBoards | undefined,
    newLeaderboards: LeaderboardSummary[] | undefined,
    sportsType: number,
  ) => ({ payload: { seriesLeaderBoards, newLeaderboards, sportsType } }),
);

export const markDYWAnimationAsShownForContest = createAction(
  ActionTypes.MARK_DYW_ANIMATION_FOR_CONTEST_AS_SHOWN,
  (contestId: number, shown: boolean) => ({ payload: { contestId, shown } }),
);

export const setSOLoaderStatus = createAction<{ isUnitySOFileLoaded?: boolean; isTQSOFileLoaded?: boolean }>(
  ActionTypes.SET_SO_LOADER_STATUS,
);

export const setUnityExitCode = createAction<{ carromExitCodeStatus: number }>(
  ActionTypes.SET_UNITY_EXIT_CODE,
);

export const setUnityLoaderGIFstatus = createAction<{ GIFLoaderStatus: unknown }>(
  ActionTypes.SET_UNITY_LOADED_GIF_STATUS,
);

/** Handed to the login as the host gave it. */
export const callAppleAuthCompleteFunc = createAction<Record<string, unknown>>(
  ActionTypes.CALL_APPLE_AUTH_COMPLETE_FUNC,
);

export const setBundleType = createAction<{ bundleType: string; app?: string }>(ActionTypes.SET_BUNDLE_TYPE);

export const setHalvoroStackNavigation = createAction<HubNavigator>(ActionTypes.SET_HALVORO_NAVIGATION);

const HUB_COUNTER_ZONE = '5000';

/**
 * Only the source that equals `HUB_COUNTER_ZONE` is renamed: '5000' becomes 'hv_notifier', while
 * any other text or undefined stays as it is. The comparison is strict, so the source has to
 * arrive as a string.
 */
export const setHalvoroDeeplinkData = createAction(
  ActionTypes.SET_HALVORO_DEEPLINK_DATA,
  ({ url, source }: { url?: string; source?: string }) => {
    const payload: HubDeepLink = {
      landingPageURL: url,
      source: source === HUB_COUNTER_ZONE ? 'hv_notifier' : source,
    };
    return { payload };
  },
);

export const cleanHvNotifierData = createAction(ActionTypes.CLEAR_HV_NOTIFIER_DATA, () => ({
  payload: null,
}));

/**
 * The payload is a function, as it is for `switchToTq`, so these actions can't be written out as
 * JSON and replayed.
 */
export const cleanUpDeepLinkData = createAction<() => void>(ActionTypes.CLEAN_HV_DEEPLINK_DATA);

export const switchToTq = createAction<(...args: unknown[]) => void>(ActionTypes.SWITCH_TO_TQ);

export const setTQLogout = createAction<boolean>(ActionTypes.TQ_LOGOUT);

export const setInitNotifier = createAction<boolean>(ActionTypes.INIT_NOTIFIER);

export const setPokerModals = createAction<PokerModalsData>(ActionTypes.SET_POKER_MODALS_DATA);

export const clearPokerModals = createAction(ActionTypes.CLEAR_POKER_MODALS_DATA, () => ({ payload: null }));

export const isQuizTooltipHmsRecord = createAction<boolean>(ActionTypes.SET_QUIZE_HMS_RECORDED);

export const toggleQuizTooltip = createAction<boolean>(ActionTypes.TOGGLE_QUIZ_TOOLTIP);

export const updatePexoAppName = createAction<{ pexoBlock: string }>(ActionTypes.UPDATE_CURRENT_PEXO_APP);

export const tooltipIconLocation = createAction<IconLocation>(ActionTypes.SET_TOOLTIP_ICON_LOCATION);
