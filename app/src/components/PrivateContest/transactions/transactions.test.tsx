/*
 * Renders the whole transactions screen against a played API and checks paging, retries and
 * refreshing on return. `open` prepares the answers, renders, reports a layout and waits until
 * requests that follow from one another are done. Focus is a variable of this module that the
 * mocked navigation hook reads, so a return to the screen is played by changing it and rendering
 * again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { PrivateContestTransactions } from './PrivateContestTransactions';

/**
 * Jest hoists `jest.mock` above the other statements and lets its factory refer to outer variables
 * whose names begin with "mock". The value is read at each call of the hook, so later changes take
 * effect.
 */
let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsInFront }));
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

/**
 * Under the filter the screen starts with, rows of type 1 are kept and rows of type 2 are not.
 */
const GAME = 1;
const WITHDRAWAL = 2;
/**
 * Ids run on from `first`: `rows(26, 25, …)` gives 26 to 50.
 */
const rows = (first: number, count: number, txnType: number) =>
  Array.from({ length: count }, (_, at) => ({
    id: first + at,
    updateTime: 1_609_839_420_000,
    txnHead: 'Hosted',
    amount: 10,
    txnType,
    updatedBal: 75,
    updatedTdsDeductedBal: 0,
  }));

async function open(
  pages: object[],
  balance: object = { balance: 100.5, tdsDeductedBalance: 20, creationDate: 1 },
) {
  // Each request takes the next page off the array; once it is empty, further requests fail.
  const getPage = jest.fn(async (_page: { offset: number }) => pages.shift() ?? apiError());
  const getHostBalance = jest.fn(async () => balance);
  playApi({
    getHostBalanceTransactions: getPage,
    getHostBalance,
    getPanInfo: async () => ({ userPanInfo: 2 }),
  });
  const { rerender } = render(<PrivateContestTransactions />, withStore(createAppStore()));
  // An empty async `act` lets settled promises and the state updates they cause run through.
  const settle = () => act(async () => {});
  await settle();
  const list = screen.queryByTestId('pc-transactions');
  // The test renderer measures nothing, so the height has to be reported by hand, or the list
  // would never ask for more by itself.
  if (list) fireEvent(list, 'layout', { nativeEvent: { layout: { height: 500 } } });
  for (let turn = 0; turn < 4; turn++) await settle();
  /** Something lies over the screen for a while. */
  const comeBack = async () => {
    // The mock notifies nobody, hence the new render after each change. The loop ends with true,
    // which leaves the screen in front for the next test.
    for (const isInFront of [false, true]) {
      mockIsInFront = isInFront;
      rerender(<PrivateContestTransactions />);
      await settle();
    }
  };
  return {
    offsets: () => getPage.mock.calls.map(([{ offset }]) => offset),
    getHostBalance,
    settle,
    comeBack,
  };
}

test('pages follow by themselves while what the filter keeps leaves room', async () => {
  const pages = [rows(1, 25, WITHDRAWAL), rows(26, 25, WITHDRAWAL), rows(51, 3, GAME)];
  const { offsets } = await open(pages.map((transactions) => ({ transactions })));
  // Two pages of withdrawals keep 0 rows. The three game rows take 360 of 500, yet a page of 3
  // where 25 were asked for ends the list, so no fourth request follows.
  expect(offsets()).toEqual([0, 25, 50]);
  expect(screen.getByTestId('pc-transaction-balance-51')).toHaveTextContent('75');
  expect(screen.queryByTestId('pc-transaction-balance-1')).toBeNull();
  // 100.5 and the 20 of `tdsDeductedBalance` are added up.
  expect(screen.getByTestId('host-balance')).toHaveTextContent('₹120.5');
});

test('a page that fails waits for the user', async () => {
  const { offsets, settle } = await open([{ transactions: rows(1, 25, WITHDRAWAL) }]);
  expect(offsets()).toEqual([0, 25]);
  fireEvent.press(screen.getByText('Try Again'));
  await settle();
  // The failed page added no rows, so the retry asks for offset 25 again.
  expect(offsets()).toEqual([0, 25, 25]);
});

test('no amount stands there while none is known', async () => {
  // The page loads, if empty, so the one "Try Again" on the screen belongs to the balance.
  const { getHostBalance, settle } = await open([{ transactions: [] }], apiError(500, 'Not now'));
  expect(screen.queryByTestId('host-balance')).toBeNull();
  getHostBalance.mockResolvedValue({ balance: 5000, creationDate: 1 });
  fireEvent.press(screen.getByText('Try Again'));
  await settle();
  expect(screen.getByTestId('host-balance')).toHaveTextContent('₹5,000');
});

test('whoever comes back from a withdrawal sees it; a balance that was known is not lost', async () => {
  const withdrawal = { transactions: rows(9, 1, GAME) };
  // Three rows complete the first list; the second page is the answer to the fresh first request
  // on return.
  const { getHostBalance, comeBack } = await open([{ transactions: rows(1, 3, GAME) }, withdrawal]);
  getHostBalance.mockResolvedValueOnce({ balance: 20.5, tdsDeductedBalance: 0, creationDate: 1 });
  await comeBack();
  expect(screen.getByTestId('host-balance')).toHaveTextContent('₹20.5');
  expect(screen.getByTestId('pc-transaction-balance-9')).toBeOnTheScreen();
  // Now both requests fail, and the amount known before must still be there.
  getHostBalance.mockResolvedValueOnce(apiError(500, 'Not now'));
  await comeBack();
  expect(screen.getByTestId('host-balance')).toHaveTextContent('₹20.5');
});
