import { createAction } from '@reduxjs/toolkit';
import { type ApiReply, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { AccountBalance as AccountBalanceReply, CoinInfo } from '@/core/records/money';
import type { AppThunk } from '@/core/store/appStore';
import type { AccountBalance, ExperimentData, VBEExperimentData } from '@/core/store/rootTypes';
import { type WalletPayload, walletPayload } from '@/core/store/walletPayload';
import { watchUser } from '@/core/store/watchUser';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';

export const setUserCashAndCoins = createAction<{ balance: number | string; coinInfo: Partial<CoinInfo> }>(
  ActionTypes.SET_USER_CASH_COINS,
);

export const setWallet = createAction<WalletPayload>(ActionTypes.SET_PROMOCASH_WALLET_BALANCE);

export const setAccountBalance = createAction<AccountBalance>(ActionTypes.SET_ACCOUNT_BALANCE);

export const setExperimentData = createAction<ExperimentData>(ActionTypes.SET_EXPERIMENT_DATA);

export const setVBEExperimentData = createAction<VBEExperimentData>(ActionTypes.SET_VBE_EXPERIMENT_DATA);

const hasFields = (reply: unknown) =>
  typeof reply === 'object' && reply !== null && Object.keys(reply).length > 0;

export const getUserBalance = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasLeft = watchUser(getState);
  const reply = await ApiWrapper.Api.getUserCashAndCoins();
  if (hasLeft()) return;
  const { balance, coinInfo } = reply ?? {};
  const isComplete = balance != null && !!coinInfo;
  const hasCash = isComplete ? balance > 0 : !!balance;
  const coins = coinInfo?.updatedCoins ?? 0;
  const payload = {
    balance: hasCash && balance ? balance : LegacyEnums.ADD_CASH_LABEL,
    coinInfo: coinInfo && (isComplete || coins > 0) ? coinInfo : { updatedCoins: 0 },
  };
  dispatch(setUserCashAndCoins(payload));
};

const watchWallet = watchReplies();

export const getPromoCashWalletInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isWanted = watchWallet(getState);
  const reply = await ApiWrapper.Api.getUserWalletInfo();
  if (isWanted()) dispatch(setWallet(walletPayload(reply)));
};

const watchBalance = watchReplies();

/**
 * Sends the request at once. The function that it returns waits for the reply and stores it, unless a newer
 * one is stored already.
 */
export const requestAccountBalance =
  (): AppThunk<() => Promise<ApiReply<AccountBalanceReply> | undefined>> => (dispatch, getState) => {
    const isWanted = watchBalance(getState);
    // The host may resume the lobby before the client has registered.
    const request = ApiWrapper.Api?.getAccountBalance();
    return async () => {
      const reply = await request;
      // A reply without figures must not empty the balance in the header.
      if (!reply || isApiError(reply) || reply.cashBalance == null) return reply;
      if (!isWanted()) return undefined;
      dispatch(
        setAccountBalance({
          depositBalance: reply.depositString,
          withdrawableBalance: reply.withdrawable,
          nonWithdrawableBalance: reply.nonwithdrawable,
          promocashBalance: reply.promocash,
          cashBalance: reply.cashBalance,
          practiceBalance: reply.practicebalance,
        }),
      );
      return reply;
    };
  };

export const getAccountBalance = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(requestAccountBalance())();
};

/**
 * When the first request fails, all experiments count as absent; when a later one fails, the known ones stay.
 */
export const getExperimentData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasLeft = watchUser(getState);
  const payload = await ApiWrapper.Api.getExperimentData();
  if (!hasFields(payload) || hasLeft()) return;
  const isKnown = hasFields(getState().root.experimentData);
  if (!isKnown || !isApiError(payload)) dispatch(setExperimentData(payload));
};

type VBERequest = Parameters<typeof ApiWrapper.Api.getVBEExperimentData>[0];

/**
 * For the device, not for a user. A failure is stored too, because the start waits until something is there.
 */
export const getVBEExperimentData =
  (request: VBERequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const payload = await ApiWrapper.Api.getVBEExperimentData(request);
    if (hasFields(payload)) dispatch(setVBEExperimentData(payload));
  };
