import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { AppThunk } from '@/core/store/appStore';
import type { AccountBalance } from '@/core/store/rootTypes';
import { walletPayload } from '@/core/store/walletPayload';
import { watchUser } from '@/core/store/watchUser';
import { ActionTypes } from './ActionTypes';
import { watchReplies } from './lateReplies';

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
    balance: hasCash ? balance : LegacyEnums.ADD_CASH_LABEL,
    coinInfo: isComplete || coins > 0 ? coinInfo : { updatedCoins: 0 },
  };
  dispatch({ type: ActionTypes.SET_USER_CASH_COINS, payload });
};

export const getPromoCashWalletInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasLeft = watchUser(getState);
  const reply = await ApiWrapper.Api.getUserWalletInfo();
  if (hasLeft()) return;
  dispatch({ type: ActionTypes.SET_PROMOCASH_WALLET_BALANCE, payload: walletPayload(reply) });
};

const watchBalance = watchReplies();

export const getAccountBalance = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isWanted = watchBalance(getState);
  // The host may resume the lobby before the client has registered.
  const reply = await ApiWrapper.Api?.getAccountBalance();
  if (!reply || isApiError(reply) || !isWanted()) return;
  const payload: AccountBalance = {
    depositBalance: reply.depositString,
    withdrawableBalance: reply.withdrawable,
    nonWithdrawableBalance: reply.nonwithdrawable,
    promocashBalance: reply.promocash,
    cashBalance: reply.cashBalance,
    practiceBalance: reply.practicebalance,
  };
  dispatch({ type: ActionTypes.SET_ACCOUNT_BALANCE, payload });
};

/** An error record is kept too: every experiment then reads as absent. */
export const getExperimentData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasLeft = watchUser(getState);
  const payload = await ApiWrapper.Api.getExperimentData();
  if (hasFields(payload) && !hasLeft()) dispatch({ type: ActionTypes.SET_EXPERIMENT_DATA, payload });
};

type VBERequest = Parameters<typeof ApiWrapper.Api.getVBEExperimentData>[0];

/** Belongs to the device, not to a user; its error record is what lets the client start without a network. */
export const getVBEExperimentData =
  (request: VBERequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const payload = await ApiWrapper.Api.getVBEExperimentData(request);
    if (hasFields(payload)) dispatch({ type: ActionTypes.SET_VBE_EXPERIMENT_DATA, payload });
  };
