/*
 * Renders the whole wallet screen on a real store with a played API, and checks what the user
 * reads in each pocket. The clock is faked, so expiry can be tested to the second, and focus is a
 * plain object that a test flips before it renders again. Each test starts with `open`, which sets
 * the wallet's reply and waits until it has arrived.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { WalletInfo } from '@/core/records/money';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { topToasts } from '@/ui/toast/topToasts';
import { PromoCashExpiry } from './PromoCashExpiry';

/**
 * Read anew at each render, so a change shows only after a rerender. Jest lifts the mock factories
 * above this line and lets them refer to outer variables only if their names begin with 'mock'.
 */
const mockFocus = { isFocused: true };
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocus.isFocused }));

/**
 * Noon in local time, months counting from 0, so this is 5 March. A day later is 6 March in
 * whatever time zone the tests run.
 */
const NOW = new Date(2026, 2, 5, 12).getTime();
const HOUR = 3_600_000;
/**
 * 10 of each bonus is already released: a total of 60 leaves 50 to show.
 */
const bonus = (bonusExpiryDate: number, totalBonusAmount: number) => ({
  bonusExpiryDate,
  totalBonusAmount,
  bonusAmountReleased: 10,
});
/**
 * `expiry` holds milliseconds from NOW, not dates. The list always has one bonus that is live and
 * one that ended an hour ago, so only the first may count.
 */
const wallet = (withdrawable: number, balance = 0, expiry: number[] = []) =>
  ({
    promoCashBalance: {
      wallet: { cashbalance: 1500.5, promocash: 0, withdrawable },
      promoCashExpiry: expiry.map((left) => ({ amount: 50, expiry: NOW + left })),
    },
    bonusList: { bonusList: [bonus(NOW + HOUR, 60), bonus(NOW - HOUR, 900)] },
    coinInfo: { updatedCoins: 64 },
    getContestHostBalance: { balance },
  }) as WalletInfo;

const getUserWalletInfo = jest.fn();
/**
 * Fails by default, so that an expired part isn't replaced by a fresh balance while a test looks
 * at it.
 */
const getAccountBalance = jest.fn(async () => apiError());

async function open(reply: unknown) {
  getUserWalletInfo.mockResolvedValue(reply);
  playApi({ getUserWalletInfo, getAccountBalance });
  const store = createAppStore();
  const view = render(<PromoCashExpiry />, withStore(store));
  // Nothing is done in here: it lets the mocked replies settle and the screen render them before
  // the test goes on.
  await act(async () => {});
  return { store, ...view };
}
/**
 * Undefined when the element isn't there, which is how the tests see that a pocket is hidden.
 */
const text = (id: string) => screen.queryByTestId(id)?.props.children;
const sums = () =>
  ['total_balance_amount', 'winning_balance_amount', 'private_contest_amount', 'bonus_cash_value'].map(text);
/**
 * A button without the accessibility state counts as switched on.
 */
const isOff = () => screen.getByTestId('withdraw_cta').props.accessibilityState?.disabled ?? false;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
  // The focus object is shared by all tests, and clearing the mocks doesn't touch it.
  mockFocus.isFocused = true;
});
afterEach(() => jest.useRealTimers());

// The rows stand around the limit of one rupee: 0.5 is shown but can't be withdrawn, 1 can.
test.each([
  [0.5, '₹0.5', true],
  [1, '₹1', false],
  [0, '₹0', true],
])('winnings of %s read %s; withdrawing is off: %s', async (withdrawable, shown, off) => {
  await open(wallet(withdrawable));
  expect([text('total_balance_amount'), text('winning_balance_amount'), isOff()]).toEqual([
    '₹1,500.5',
    shown,
    off,
  ]);
});

test('a bonus is told to the paisa', async () => {
  await open({
    ...wallet(1),
    bonusList: { bonusList: [bonus(NOW + HOUR, 44.65), bonus(NOW + HOUR, 10.95)] },
  });
  // 34.65 and 0.95 are left of the two bonuses. Their sum is rounded to two decimals, so no binary
  // fraction gets into the text.
  expect(text('bonus_amount')).toBe('₹35.6');
});

test('what has expired is no bonus, and an empty pocket is not shown', async () => {
  await open(wallet(1));
  // 60 less 10 gives ₹50, the expired 900 adds nothing, and the host balance of 0 leaves its
  // pocket out.
  expect([text('bonus_amount'), text('private_contest_amount'), text('bonus_cash_value')]).toEqual([
    '₹50',
    undefined,
    64,
  ]);
});

test('a part of the balance that ends asks for the balance once', async () => {
  // One part ends in two seconds, the other a second more than a day from now, so both wordings
  // are on the screen at first.
  await open(wallet(1, 0, [2000, 24 * HOUR + 1000]));
  screen.getByText(/will expire in 0h 0m 2s/);
  screen.getByText(/will expire on 6 Mar/);
  // Eight seconds take the second part below a day: 24h 0m 1s becomes 23h 59m 53s, and 'on'
  // becomes 'in'.
  await act(() => jest.advanceTimersByTimeAsync(8000));
  screen.getByText('Expired');
  screen.getByText(/will expire in 23h 59m 53s/);
  // The clock went on ticking after the end, and still only one request was sent.
  expect(getAccountBalance).toHaveBeenCalledTimes(1);
});

test('the sums are asked anew when the user or the line is back, and a failure costs nobody theirs', async () => {
  const { rerender } = await open(wallet(40, 520));
  const showToast = jest.spyOn(topToasts, 'show');
  // From here on each load fails, while the store keeps the sums of the first one.
  getUserWalletInfo.mockResolvedValue(apiError());
  for (const _visit of [1, 2]) {
    mockFocus.isFocused = false;
    rerender(<PromoCashExpiry />);
    mockFocus.isFocused = true;
    rerender(<PromoCashExpiry />);
    await act(async () => {});
  }
  // One load at the start and one for each of the two returns. Losing focus asks for nothing.
  expect(getUserWalletInfo).toHaveBeenCalledTimes(3);
  // Each failed visit tells the user again, even though the notice is already there.
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(topToasts.current()?.text).toBe('We are facing some issue. Please retry');
  expect(sums()).toEqual(['₹1,500.5', '₹40', '₹520', 64]);
  getUserWalletInfo.mockResolvedValue(wallet(41, 520));
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  expect(sums()).toEqual(['₹1,500.5', '₹41', '₹520', 64]);
  expect(screen.queryByText('Try Again')).toBeNull();
  getUserWalletInfo.mockResolvedValue(wallet(42, 895));
  // The focus doesn't change here: the reconnection alone has to bring the new sums.
  await act(async () => WebSocketEventWrapper.emit(RECONNECTED, {}));
  expect(sums()).toEqual(['₹1,500.5', '₹42', '₹895', 64]);
});

test('money that comes while the wallet is open shows in every pocket', async () => {
  const { store } = await open(wallet(40, 520));
  const later = wallet(70, 520, [24 * HOUR]);
  // The reply has to agree with the cash dispatched below. The wallet loads again when the
  // account's total differs from the one it got with its last answer.
  later.promoCashBalance.wallet.cashbalance = 1580.5;
  getUserWalletInfo.mockResolvedValue(later);
  await act(async () => void store.dispatch(setCheckLoginResponse({ userId: 1, cashBalance: 1580.5 })));
  expect(sums()).toEqual(['₹1,580.5', '₹70', '₹520', 64]);
  screen.getByText(/will expire/);
  // The first load and the one that the new total set off; the matching reply starts no third.
  expect(getUserWalletInfo).toHaveBeenCalledTimes(2);
});

test('without a wallet no sum is told but what is known from elsewhere', async () => {
  const { store } = await open(apiError());
  expect(sums()).toEqual(['-', '-', undefined, '-']);
  // The winnings are unknown here, not too small, so withdrawing stays possible.
  expect(isOff()).toBe(false);
  screen.getByText('Try Again');
  await act(async () => void store.dispatch(setCheckLoginResponse({ userId: 1, cashBalance: 5492 })));
  // The total comes from the account and needs no wallet; the winnings and the coins stay unknown.
  expect(sums()).toEqual(['₹5,492', '-', undefined, '-']);
});
