import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type * as RootActions from '@/core/actions/rootActions';
import { EE } from '@/core/constants/EE';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import type { LeaderboardSummary } from '@/core/records/leaderboards';
import type { CheckLoginResponse } from '@/core/records/login';
import type { CoinInfo, WalletInfo } from '@/core/records/money';
import type { CaseAction } from '../caseAction';
import { lobbyLeaderboards } from '../lobbyLeaderboards';
import type {
  AccountBalance,
  ConfigData,
  ExperimentData,
  HubDeepLink,
  HubNavigator,
  IconLocation,
  LobbyLeaderboard,
  PokerModalsData,
  SeriesLeaderBoards,
  UserParams,
  VBEExperimentData,
} from '../rootTypes';
import { stored } from '../stored';
import type { WalletPayload } from '../walletPayload';

type RootState = {
  nav: { prevRoute: string; currentRoute: string };
  configData: ConfigData;
  ssid?: string;
  userParams?: UserParams;
  checkLoginResp: Partial<CheckLoginResponse>;
  /** Rupees, or the invitation to add some. */
  balance: number | string | null;
  coinInfo: Partial<CoinInfo>;
  timerStatus: boolean;
  newCoinsCurrencyTooltipShown: boolean;
  accountBalance: AccountBalance | null;
  promocashbalance: number | null;
  promocashExpiryChunk?: WalletInfo['promoCashBalance']['promoCashExpiry'];
  promocashWallet?: Partial<WalletInfo['promoCashBalance']['wallet']>;
  bonusList?: WalletInfo['bonusList']['bonusList'];
  privateContestBalance?: WalletInfo['getContestHostBalance'];
  errorForMyWallet?: string;
  promoCashEventFlag: boolean;
  controlFlags?: object;
  seriesLeaderBoards?: SeriesLeaderBoards;
  newLeaderboards?: LeaderboardSummary[];
  leaderboardGifList?: LobbyLeaderboard[];
  lbCardsVisible: boolean;
  experimentData: ExperimentData;
  VBEexperimentData: VBEExperimentData;
  VBEExperimentDataFetched: boolean;
  /** Contests whose double-your-winnings animation has run. */
  animationRecord: Set<number>;
  carromExitCodeStatus: number;
  GIFLoaderStatus?: unknown;
  isUnitySOFileLoaded?: boolean;
  isTQSOFileLoaded?: boolean;
  appleAuthCompleteData?: Record<string, unknown>;
  bundleType?: string;
  currAppShownViaHV?: string;
  halvoroNavigation?: HubNavigator;
  halvoroNotifierData?: HubDeepLink | null;
  cleanHvDeepLinkData?: () => void;
  switchToTq?: (...args: unknown[]) => void;
  pokerModalsData?: PokerModalsData | null;
  initNotifier?: boolean;
  tqLogout?: boolean;
  quizeHmsRecorded: boolean;
  quizTooltip: boolean;
  currentActivePexoApp?: string;
  tooltipIconLocation: IconLocation | null;
};

const initialRootState: RootState = {
  nav: { prevRoute: '', currentRoute: Screen.MATCH_CENTER },
  configData: { ssid: null },
  checkLoginResp: {},
  balance: null,
  coinInfo: { updatedCoins: 0 },
  timerStatus: true,
  newCoinsCurrencyTooltipShown: false,
  accountBalance: null,
  promocashbalance: null,
  promoCashEventFlag: false,
  controlFlags: {},
  lbCardsVisible: false,
  experimentData: {},
  VBEexperimentData: {},
  VBEExperimentDataFetched: false,
  animationRecord: new Set(),
  carromExitCodeStatus: -1,
  quizeHmsRecorded: false,
  quizTooltip: false,
  tooltipIconLocation: null,
};

const CONTROL_ARM = { data: { cre_experiment_1: EE.CRE_AB.CONTROL } };

type Of<Creator extends (...args: never[]) => unknown> = ReturnType<Creator>;

export const rootReducer = createReducer(initialRootState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialRootState)
    .addCase(ActionTypes.SET_SSID, (state, { payload }: CaseAction<string>) => {
      state.ssid = payload;
    })
    .addCase(ActionTypes.SET_NAVIGATION, (state, { payload }: Of<typeof RootActions.setNavigation>) => {
      state.nav = payload;
    })

    .addCase(ActionTypes.SET_CONFIG_DATA, (state, { payload }: Of<typeof RootActions.setConfigData>) => {
      state.configData = { ...stored(state).configData, ...payload };
    })
    .addCase(ActionTypes.SET_CARROM_ZK_DATA, (state, { payload }: Of<typeof RootActions.setCarromZkData>) => {
      state.configData = { ...stored(state).configData, ...payload };
    })
    .addCase(ActionTypes.SET_USER_AGENT, (state, { payload }: Of<typeof RootActions.setUserAgent>) => {
      state.configData = { ...stored(state).configData, ...payload };
    })
    .addCase(ActionTypes.UPDATE_USER_PARAMS, (state, { payload }: CaseAction<UserParams>) => {
      state.userParams = payload;
    })
    .addCase(ActionTypes.UPDATE_PHONE_NO, (state, { payload: phoneNo }: CaseAction<string>) => {
      state.configData.userParams = { ...state.configData.userParams, phoneNo };
      state.userParams = { ...state.userParams, phoneNo };
    })
    .addCase(ActionTypes.UPDATE_CONCISE_HOME_VIEW, (state) => {
      const attributes = state.configData.hmsData?.attributes;
      if (attributes) attributes.hasJoinedAnyContest = true;
    })
    .addCase(
      ActionTypes.SET_CHECKLOGIN_RESPONSE,
      (state, { payload }: Of<typeof RootActions.setCheckLoginResponse>) => {
        state.checkLoginResp = payload;
        if (payload?.cashBalance == null) return;
        state.accountBalance = {
          cashBalance: payload.cashBalance,
          depositBalance: payload.depositString ?? 0,
          withdrawableBalance: payload.withdrawableString ?? 0,
          nonWithdrawableBalance: payload.nonwithdrawable ?? 0,
          promocashBalance: payload.promoCash ?? 0,
          practiceBalance: payload.funBalance ?? 0,
        };
      },
    )

    .addCase(ActionTypes.SET_USER_BAL, (state, { payload }: Of<typeof RootActions.updateUserBalance>) => {
      state.balance = payload.balance;
    })
    .addCase(ActionTypes.SET_USER_COINS, (state, { payload }: Of<typeof RootActions.updateUserCoins>) => {
      state.coinInfo.updatedCoins = payload;
    })
    .addCase(
      ActionTypes.SET_USER_CASH_COINS,
      (state, { payload }: CaseAction<Pick<RootState, 'balance' | 'coinInfo'>>) => {
        state.balance = payload.balance;
        state.coinInfo = payload.coinInfo;
      },
    )
    .addCase(ActionTypes.UPDATE_COINS_BTN_TIMER_STATUS, (state, { payload }: CaseAction<boolean>) => {
      state.timerStatus = payload;
    })
    .addCase(ActionTypes.UPDATE_COINS_CURRENCY_TOOLTIP_STATUS, (state) => {
      state.newCoinsCurrencyTooltipShown = true;
    })
    .addCase(ActionTypes.SET_ACCOUNT_BALANCE, (state, { payload }: CaseAction<AccountBalance>) => {
      state.accountBalance = payload;
    })
    .addCase(ActionTypes.SET_PROMOCASH_WALLET_BALANCE, (state, { payload }: CaseAction<WalletPayload>) => {
      state.promocashbalance = payload.promocashbalance;
      state.promocashExpiryChunk = payload.promocashExpiryChunk;
      state.promocashWallet = payload.promocashWallet;
      state.bonusList = payload.bonusList;
      state.coinInfo = payload.coinInfo;
      state.privateContestBalance = payload.privateContestBalance;
      state.errorForMyWallet = payload.errorForMyWallet;
      // A wallet that could not be read says nothing about the balance in the header.
      if (payload.errorForMyWallet) return;
      state.accountBalance = {
        cashBalance: payload.promocashbalance,
        promocashBalance: payload.accountPromoCash,
        depositBalance: payload.accountDeposit ?? 0,
        withdrawableBalance: payload.accountWithdrawable ?? 0,
        nonWithdrawableBalance: payload.accountNonWithdrawable ?? 0,
        practiceBalance: payload.accountPracticebalance ?? 0,
      };
    })
    .addCase(
      ActionTypes.SET_PROMOCASH_ADDCASH_BALANCE,
      (state, { payload }: CaseAction<Pick<RootState, 'promocashbalance' | 'promocashExpiryChunk'>>) => {
        state.promocashbalance = payload.promocashbalance;
        state.promocashExpiryChunk = payload.promocashExpiryChunk;
      },
    )
    .addCase(ActionTypes.SET_PROMO_CASH_EVENT_FLAG, (state) => {
      state.promoCashEventFlag = !state.promoCashEventFlag;
    })

    .addCase(ActionTypes.SET_CONTROL_FLAGS, (state, { payload }: CaseAction<object | undefined>) => {
      state.controlFlags = payload;
    })
    .addCase(ActionTypes.SET_LB_DATA, (state, { payload }: Of<typeof RootActions.setLeaderBoards>) => {
      const { seriesLeaderBoards, newLeaderboards, sportsType } = payload;
      const lobby = lobbyLeaderboards(seriesLeaderBoards, newLeaderboards, sportsType);
      state.seriesLeaderBoards = lobby.seriesLeaderBoards;
      state.newLeaderboards = newLeaderboards;
      state.leaderboardGifList = lobby.shown;
    })
    .addCase(ActionTypes.SHOW_LEADERBOARD_LOBBY_CARDS, (state) => {
      state.lbCardsVisible = true;
    })
    .addCase(ActionTypes.HIDE_LEADERBOARD_LOBBY_CARDS, (state) => {
      state.lbCardsVisible = false;
    })

    .addCase(ActionTypes.SET_EXPERIMENT_DATA, (state, { payload }: CaseAction<ExperimentData>) => {
      state.experimentData = isPlaystoreBuild ? { ...payload, cre_exp_1: CONTROL_ARM } : payload;
    })
    .addCase(ActionTypes.SET_VBE_EXPERIMENT_DATA, (state, { payload }: CaseAction<VBEExperimentData>) => {
      state.VBEexperimentData = payload;
      state.VBEExperimentDataFetched = true;
    })
    .addCase(
      ActionTypes.MARK_DYW_ANIMATION_FOR_CONTEST_AS_SHOWN,
      (state, { payload }: Of<typeof RootActions.markDYWAnimationAsShownForContest>) => {
        state.animationRecord.add(payload.contestId);
      },
    )

    .addCase(
      ActionTypes.SET_SO_LOADER_STATUS,
      (state, { payload }: Of<typeof RootActions.setSOLoaderStatus>) => {
        const [first] = Object.keys(payload);
        if (first === 'isTQSOFileLoaded' || first === 'isUnitySOFileLoaded') state[first] = payload[first];
      },
    )
    .addCase(
      ActionTypes.SET_UNITY_EXIT_CODE,
      (state, { payload }: Of<typeof RootActions.setUnityExitCode>) => {
        state.carromExitCodeStatus = payload.carromExitCodeStatus;
      },
    )
    .addCase(
      ActionTypes.SET_UNITY_LOADED_GIF_STATUS,
      (state, { payload }: Of<typeof RootActions.setUnityLoaderGIFstatus>) => {
        state.GIFLoaderStatus = payload.GIFLoaderStatus;
      },
    )
    .addCase(
      ActionTypes.CALL_APPLE_AUTH_COMPLETE_FUNC,
      (state, { payload }: Of<typeof RootActions.callAppleAuthCompleteFunc>) => {
        state.appleAuthCompleteData = payload;
      },
    )

    .addCase(ActionTypes.SET_BUNDLE_TYPE, (state, { payload }: Of<typeof RootActions.setBundleType>) => {
      state.bundleType = payload.bundleType;
      state.currAppShownViaHV = payload.app;
    })
    .addCase(ActionTypes.SET_HALVORO_NAVIGATION, (state, { payload }: CaseAction<HubNavigator>) => {
      state.halvoroNavigation = payload;
    })
    .addCase(ActionTypes.SET_HALVORO_DEEPLINK_DATA, (state, { payload }: CaseAction<HubDeepLink>) => {
      state.halvoroNotifierData = payload;
    })
    .addCase(ActionTypes.CLEAR_HV_NOTIFIER_DATA, (state) => {
      state.halvoroNotifierData = null;
    })
    .addCase(ActionTypes.CLEAN_HV_DEEPLINK_DATA, (state, { payload }: CaseAction<() => void>) => {
      state.cleanHvDeepLinkData = payload;
    })
    .addCase(ActionTypes.SWITCH_TO_TQ, (state, { payload }: CaseAction<RootState['switchToTq']>) => {
      state.switchToTq = payload;
    })
    .addCase(ActionTypes.SET_POKER_MODALS_DATA, (state, { payload }: CaseAction<PokerModalsData>) => {
      state.pokerModalsData = payload;
    })
    .addCase(ActionTypes.CLEAR_POKER_MODALS_DATA, (state) => {
      state.pokerModalsData = null;
    })
    .addCase(ActionTypes.INIT_NOTIFIER, (state, { payload }: CaseAction<boolean>) => {
      state.initNotifier = payload;
    })
    .addCase(ActionTypes.TQ_LOGOUT, (state, { payload }: CaseAction<boolean>) => {
      state.tqLogout = payload;
    })

    .addCase(ActionTypes.SET_QUIZE_HMS_RECORDED, (state, { payload }: CaseAction<boolean>) => {
      state.quizeHmsRecorded = payload;
    })
    .addCase(ActionTypes.TOGGLE_QUIZ_TOOLTIP, (state, { payload }: CaseAction<boolean>) => {
      state.quizTooltip = payload;
    })
    .addCase(
      ActionTypes.UPDATE_CURRENT_PEXO_APP,
      (state, { payload }: Of<typeof RootActions.updatePexoAppName>) => {
        state.currentActivePexoApp = payload.pexoBlock;
      },
    )
    .addCase(ActionTypes.SET_TOOLTIP_ICON_LOCATION, (state, { payload }: CaseAction<IconLocation>) => {
      state.tooltipIconLocation = payload;
    });
});
