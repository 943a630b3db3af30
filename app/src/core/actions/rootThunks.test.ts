/*
 * Runs the thunks for wallet, balances, coins and experiments against a real store and a faked
 * API. A test sets the answer with `serviceAnswers`, dispatches a thunk and reads the root state.
 * The cases centre on what a failed, partial or late reply does to values that are already stored.
 */
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { WalletInfo } from '@/core/records/money';
import { type AppStore, createAppStore } from '@/core/store/appStore';
import { refreshCoins } from './refreshCoins';
import {
  getAccountBalance,
  getExperimentData,
  getPromoCashWalletInfo,
  getUserBalance,
  getVBEExperimentData,
  resetStore,
  setCheckLoginResponse,
  updateUserCoins,
} from './rootActions';

let store: AppStore;
// A new store for each test keeps the cases independent. The login's cash balance of 500 is the
// known sum that a failed balance request must leave alone.
beforeEach(() => {
  store = createAppStore();
  store.dispatch(setCheckLoginResponse({ userId: 1, cashBalance: 500 }));
});
afterEach(() => jest.restoreAllMocks());

const root = () => store.getState().root;
const serviceAnswers = (reply: unknown) => {
  // The proxy gives the same reply for whatever method is called, so a test doesn't name the API
  // call behind its thunk.
  const api = new Proxy({}, { get: () => async () => reply });
  playApi(api);
};

/**
 * All six figures differ, so a sum that lands in the wrong field makes the test fail.
 */
const wallet = {
  cashbalance: 120,
  promocash: 5,
  deposit: 80,
  nonWithdrawable: 1,
  practicebalance: 9,
  withdrawable: 40,
};
const walletInfo: WalletInfo = {
  promoCashBalance: { wallet, promoCashExpiry: [{ amount: 5, expiry: 1 }] },
  bonusList: { bonusList: [] },
  coinInfo: { updatedCoins: 12, cashToSpendForOneCoin: 1, cashToSpendForNextCoin: 1 },
  getContestHostBalance: { balance: 3 },
};

test('the wallet page brings the balances up to date', async () => {
  serviceAnswers(walletInfo);
  await store.dispatch(getPromoCashWalletInfo());
  expect(root()).toMatchObject({
    promocashbalance: 120,
    coinInfo: { updatedCoins: 12 },
    errorForMyWallet: '',
  });
  expect(root().accountBalance).toEqual({
    cashBalance: 120,
    promocashBalance: 5,
    depositBalance: 80,
    withdrawableBalance: 40,
    nonWithdrawableBalance: 1,
    practiceBalance: 9,
  });
});

test.each([
  ['a failure', apiError()],
  ['a reply without a wallet', { ...walletInfo, promoCashBalance: undefined }],
  ['a reply without figures', { ...walletInfo, promoCashBalance: { wallet: {}, promoCashExpiry: [] } }],
])('%s of the wallet page leaves every sum as it was known', async (_, reply) => {
  serviceAnswers(walletInfo);
  await store.dispatch(getPromoCashWalletInfo());
  // The first load succeeds so that there are sums to lose. The whole root state is then compared,
  // which lets nothing but the error text change.
  const known = root();
  serviceAnswers(reply);
  await store.dispatch(getPromoCashWalletInfo());
  expect(root()).toEqual({ ...known, errorForMyWallet: 'We are facing some issue. Please retry' });
});

test('neither a failed nor a foreign balance reaches the header', async () => {
  serviceAnswers(apiError());
  await store.dispatch(getAccountBalance());
  expect(root().accountBalance?.cashBalance).toBe(500);

  serviceAnswers({ cashBalance: 700 });
  // The thunk is started but not awaited, so its request belongs to user 1. The reset and the
  // login of user 2 happen before the reply is handled, and the 700 must not show up for user 2.
  const late = store.dispatch(getAccountBalance());
  store.dispatch(resetStore());
  store.dispatch(setCheckLoginResponse({ userId: 2 }));
  await late;
  expect(root().accountBalance).toBeNull();
});

// With both balance and coin info present, the balance must be above zero, so -20 becomes 'Add
// Cash'. Without coin info any non-zero balance counts, so -20 is shown as it is and the coins
// fall back to 0.
test.each([
  [{ balance: 50, coinInfo: { updatedCoins: 0 } }, 50, 0],
  [{ balance: 0, coinInfo: { updatedCoins: 3 } }, 'Add Cash', 3],
  [{ balance: -20, coinInfo: { updatedCoins: 3 } }, 'Add Cash', 3],
  [{ balance: -20 }, -20, 0],
  [{ coinInfo: { updatedCoins: 3 } }, 'Add Cash', 3],
  [apiError(), 'Add Cash', 0],
  [undefined, 'Add Cash', 0],
])('the cash info %j shows as %s with %i coins', async (reply, balance, updatedCoins) => {
  serviceAnswers(reply);
  await store.dispatch(getUserBalance());
  expect(root()).toMatchObject({ balance, coinInfo: { updatedCoins } });
});

// Zero is a real answer and replaces the 12, because `refreshCoins` tests for undefined and not
// for a falsy value.
test.each([
  [{ balance: 50, coinInfo: { updatedCoins: 0 } }, 0],
  [{ balance: 50 }, 12],
  [apiError(), 12],
])('12 coins are, after the answer %j, %i', async (reply, coins) => {
  store.dispatch(updateUserCoins(12));
  serviceAnswers(reply);
  await store.dispatch(refreshCoins());
  expect(root().coinInfo.updatedCoins).toBe(coins);
});

test('an empty answer keeps the experiments, an error record counts as an answer', async () => {
  const question = { deviceId: 'd', requestMap: { app_version: '1' }, featureList: [] };
  // An object without fields is never dispatched, so the fetched flag stays false. The error
  // record below does have fields and is stored, which sets the flag.
  serviceAnswers({});
  await store.dispatch(getVBEExperimentData(question));
  expect(root().VBEExperimentDataFetched).toBe(false);
  serviceAnswers(apiError());
  await store.dispatch(getVBEExperimentData(question));
  await store.dispatch(getExperimentData());
  expect(root().VBEExperimentDataFetched).toBe(true);
  expect(root().experimentData.cre_exp_2?.data).toBeUndefined();
});

test('experiments that are known outlast a failed reload', async () => {
  const experiments = { brisol_exp: { data: { brisol_path: '1' } } };
  serviceAnswers(experiments);
  await store.dispatch(getExperimentData());
  // Experiments are known by now, so `getExperimentData` drops the error record that it would have
  // stored on a first load.
  serviceAnswers(apiError());
  await store.dispatch(getExperimentData());
  expect(root().experimentData).toMatchObject(experiments);
});
