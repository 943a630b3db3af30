/*
 * Reduces the app-wide state: session and configuration, balances, leaderboards, experiments, and
 * what the hub and the embedded apps report. Many cases just copy a payload into a field. The ones
 * to change with care are those where several actions feed the same field, as with
 * `accountBalance` and `configData`, or where a payload is checked or filtered first. Cases edit
 * Immer's draft, but `configData` is rebuilt from the plain record that `stored` returns. A store
 * reset puts the whole initial state back.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  callAppleAuthCompleteFunc,
  cleanHvNotifierData,
  cleanUpDeepLinkData,
  clearPokerModals,
  isQuizTooltipHmsRecord,
  markDYWAnimationAsShownForContest,
  setBundleType,
  setCarromZkData,
  setCheckLoginResponse,
  setConfigData,
  setControlFlags,
  setHalvoroDeeplinkData,
  setHalvoroStackNavigation,
  setInitNotifier,
  setLeaderBoards,
  setNavigation,
  setPokerModals,
  setSOLoaderStatus,
  setTQLogout,
  setUnityExitCode,
  setUnityLoaderGIFstatus,
  setUserAgent,
  switchToTq,
  toggleQuizTooltip,
  tooltipIconLocation,
  updateCoinsCurrencyTooltipStatus,
  updateConciseViewFlag,
  updatePexoAppName,
  updatePhoneNo,
  updateTimerStatus,
  updateUserBalance,
  updateUserCoins,
  updateUserParams,
} from '@/core/actions/rootActions';
import {
  setAccountBalance,
  setExperimentData,
  setUserCashAndCoins,
  setVBEExperimentData,
  setWallet,
} from '@/core/actions/rootThunks';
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
import { isReadable } from '../walletPayload';

type RootState = {
  nav: { prevRoute: string; currentRoute: string };
  configData: ConfigData;
  /**
   * `SET_SSID` writes this field alone; `configData.ssid` is a separate copy that arrives with the
   * configuration.
   */
  ssid?: string;
  userParams?: UserParams;
  checkLoginResp: Partial<CheckLoginResponse>;
  /** Rupees, or the invitation to add some. */
  balance: number | string | null;
  coinInfo: Partial<CoinInfo>;
  timerStatus: boolean;
  newCoinsCurrencyTooltipShown: boolean;
  /**
   * Three actions write this record: a login reply that has a cash balance, `setAccountBalance`,
   * and a wallet that could be read. It is null until the first of them.
   */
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
  /**
   * Tells experiments that came back empty from those that have not arrived, since
   * `VBEexperimentData` is an empty object at the start.
   */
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
  /**
   * This and `switchToTq` are functions kept in the state, so a JSON copy of the state would lose
   * them.
   */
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

/**
 * Fields left out here are optional and stay undefined until their action arrives. A reset returns
 * this same object; Immer copies on write, so its Set and nested records are still empty then.
 */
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

/**
 * Has the shape of a whole `cre_exp_1` entry, because it replaces that entry and is not merged
 * into it.
 */
const CONTROL_ARM = { data: { cre_experiment_1: EE.CRE_AB.CONTROL } };

export const rootReducer = createReducer(initialRootState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialRootState)
    .addCase(ActionTypes.SET_SSID, (state, { payload }: CaseAction<string>) => {
      state.ssid = payload;
    })
    .addCase(setNavigation, (state, { payload }) => {
      state.nav = payload;
    })

    .addCase(setConfigData, (state, { payload }) => {
      // The spread keeps the fields that the payload does not name, which is how `carromZkData`
      // survives a new login. Fields the payload names are overwritten even when their value is
      // undefined, as happens to an older `userAgent`. Reading through `stored` is fine because
      // nothing in this case has changed `configData` before; it would not see such a change.
      state.configData = { ...stored(state).configData, ...payload };
    })
    .addCase(setCarromZkData, (state, { payload }) => {
      state.configData = { ...stored(state).configData, ...payload };
    })
    .addCase(setUserAgent, (state, { payload }) => {
      state.configData = { ...stored(state).configData, ...payload };
    })
    .addCase(updateUserParams, (state, { payload }) => {
      state.userParams = payload;
    })
    .addCase(updatePhoneNo, (state, { payload: phoneNo }) => {
      // The phone number lives in two records, and both are updated so that they agree. Spreading
      // a missing record gives nothing, so either one is created if needed.
      state.configData.userParams = { ...state.configData.userParams, phoneNo };
      state.userParams = { ...state.userParams, phoneNo };
    })
    .addCase(updateConciseViewFlag, (state) => {
      const attributes = state.configData.hmsData?.attributes;
      // Without attributes the action does nothing; the record is not created just to hold the
      // flag.
      if (attributes) attributes.hasJoinedAnyContest = true;
    })
    .addCase(setCheckLoginResponse, (state, { payload }) => {
      state.checkLoginResp = payload;
      // `== null` covers null and undefined, so a reply without a cash balance leaves the known
      // amounts alone, while 0 is a real balance. A reply with `cashBalance` 0 and `promoCash` 4
      // gives those two amounts and 0 for the other four.
      if (payload?.cashBalance == null) return;
      state.accountBalance = {
        cashBalance: payload.cashBalance,
        depositBalance: payload.depositString ?? 0,
        withdrawableBalance: payload.withdrawableString ?? 0,
        nonWithdrawableBalance: payload.nonwithdrawable ?? 0,
        promocashBalance: payload.promoCash ?? 0,
        practiceBalance: payload.funBalance ?? 0,
      };
    })

    .addCase(updateUserBalance, (state, { payload }) => {
      state.balance = payload.balance;
    })
    .addCase(updateUserCoins, (state, { payload }) => {
      // Changes this one field and keeps the rest of `coinInfo`, whereas `setUserCashAndCoins` and
      // a readable wallet replace the record.
      state.coinInfo.updatedCoins = payload;
    })
    .addCase(setUserCashAndCoins, (state, { payload }) => {
      state.balance = payload.balance;
      state.coinInfo = payload.coinInfo;
    })
    .addCase(updateTimerStatus, (state, { payload }) => {
      state.timerStatus = payload;
    })
    .addCase(updateCoinsCurrencyTooltipStatus, (state) => {
      state.newCoinsCurrencyTooltipShown = true;
    })
    .addCase(setAccountBalance, (state, { payload }) => {
      state.accountBalance = payload;
    })
    .addCase(setWallet, (state, { payload }) => {
      // Set before the check below, so that a failure is recorded and a readable wallet clears the
      // message of an earlier one.
      state.errorForMyWallet = payload.errorForMyWallet;
      // A wallet that could not be read must not replace the known amounts.
      if (!isReadable(payload)) return;
      // Filled by `walletPayload` from the wallet's `cashbalance`, not its `promocash`, which is
      // why the same value becomes `cashBalance` below. The promo amount travels as
      // `accountPromoCash`.
      state.promocashbalance = payload.promocashbalance;
      state.promocashExpiryChunk = payload.promocashExpiryChunk;
      state.promocashWallet = payload.promocashWallet;
      state.bonusList = payload.bonusList;
      state.privateContestBalance = payload.privateContestBalance;
      state.coinInfo = payload.coinInfo;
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
        // Updates these two fields only; `accountBalance` keeps its amounts.
        state.promocashbalance = payload.promocashbalance;
        state.promocashExpiryChunk = payload.promocashExpiryChunk;
      },
    )
    .addCase(ActionTypes.SET_PROMO_CASH_EVENT_FLAG, (state) => {
      // Flips with each dispatch, so two in a row bring the earlier value back.
      state.promoCashEventFlag = !state.promoCashEventFlag;
    })

    .addCase(setControlFlags, (state, { payload }) => {
      state.controlFlags = payload;
    })
    .addCase(setLeaderBoards, (state, { payload }) => {
      const { seriesLeaderBoards, newLeaderboards, sportsType } = payload;
      // Picks what the lobby shows and puts the chosen icon on the series. With a series icon and
      // boards of status 31, 21, 51 and 11, the list is the series, then the second and fourth
      // board.
      const lobby = lobbyLeaderboards(seriesLeaderBoards, newLeaderboards, sportsType);
      state.seriesLeaderBoards = lobby.seriesLeaderBoards;
      // Keeps the boards as they came, including those the lobby list leaves out.
      state.newLeaderboards = newLeaderboards;
      state.leaderboardGifList = lobby.shown;
    })
    .addCase(ActionTypes.SHOW_LEADERBOARD_LOBBY_CARDS, (state) => {
      state.lbCardsVisible = true;
    })
    .addCase(ActionTypes.HIDE_LEADERBOARD_LOBBY_CARDS, (state) => {
      state.lbCardsVisible = false;
    })

    .addCase(setExperimentData, (state, { payload }) => {
      // The fixed arm comes after the spread so that it wins over whatever the service sent, and
      // it is added even if the service sent no such entry. Until this action arrives there is no
      // arm at all, in a store build too.
      state.experimentData = isPlaystoreBuild ? { ...payload, cre_exp_1: CONTROL_ARM } : payload;
    })
    .addCase(setVBEExperimentData, (state, { payload }) => {
      state.VBEexperimentData = payload;
      state.VBEExperimentDataFetched = true;
    })
    .addCase(markDYWAnimationAsShownForContest, (state, { payload }) => {
      // Immer can draft a Set only after its MapSet support has been enabled. Adding an id twice
      // has no effect.
      state.animationRecord.add(payload.contestId);
    })

    .addCase(setSOLoaderStatus, (state, { payload }) => {
      // Only the first key counts, so a report should carry a single flag. An empty report, or one
      // that starts with another key, changes nothing.
      const [first] = Object.keys(payload);
      if (first === 'isTQSOFileLoaded' || first === 'isUnitySOFileLoaded') state[first] = payload[first];
    })
    .addCase(setUnityExitCode, (state, { payload }) => {
      state.carromExitCodeStatus = payload.carromExitCodeStatus;
    })
    .addCase(setUnityLoaderGIFstatus, (state, { payload }) => {
      state.GIFLoaderStatus = payload.GIFLoaderStatus;
    })
    .addCase(callAppleAuthCompleteFunc, (state, { payload }) => {
      state.appleAuthCompleteData = payload;
    })

    .addCase(setBundleType, (state, { payload }) => {
      state.bundleType = payload.bundleType;
      state.currAppShownViaHV = payload.app;
    })
    .addCase(setHalvoroStackNavigation, (state, { payload }) => {
      state.halvoroNavigation = payload;
    })
    .addCase(setHalvoroDeeplinkData, (state, { payload }) => {
      state.halvoroNotifierData = payload;
    })
    .addCase(cleanHvNotifierData, (state) => {
      state.halvoroNotifierData = null;
    })
    .addCase(cleanUpDeepLinkData, (state, { payload }) => {
      // Keeps the callback without running it; the link data itself is cleared by
      // `cleanHvNotifierData`.
      state.cleanHvDeepLinkData = payload;
    })
    .addCase(switchToTq, (state, { payload }) => {
      state.switchToTq = payload;
    })
    .addCase(setPokerModals, (state, { payload }) => {
      state.pokerModalsData = payload;
    })
    .addCase(clearPokerModals, (state) => {
      state.pokerModalsData = null;
    })
    .addCase(setInitNotifier, (state, { payload }) => {
      state.initNotifier = payload;
    })
    .addCase(setTQLogout, (state, { payload }) => {
      state.tqLogout = payload;
    })

    .addCase(isQuizTooltipHmsRecord, (state, { payload }) => {
      state.quizeHmsRecorded = payload;
    })
    .addCase(toggleQuizTooltip, (state, { payload }) => {
      state.quizTooltip = payload;
    })
    .addCase(updatePexoAppName, (state, { payload }) => {
      state.currentActivePexoApp = payload.pexoBlock;
    })
    .addCase(tooltipIconLocation, (state, { payload }) => {
      state.tooltipIconLocation = payload;
    });
});
