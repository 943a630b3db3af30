/*
 * Renders the history and the main bonus cash page with a real store, a stubbed service and a fake
 * clock. The helpers openHistory and openPage play one answer and let it settle, and shown reports
 * which of the given texts are on the screen, in the order they were asked for. Time matters
 * throughout: expiry times are set relative to NOW, and the tests move the clock past them to see
 * batches vanish.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { setNavigation } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { BonusCashHistory } from './history/BonusCashHistory';
import { BonusCashPage } from './page/BonusCashPage';

// The pages are rendered without a navigator, so they are simply told that they have the focus.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

/**
 * Months count from zero, so this is noon on 5 March 2026, local time.
 */
const NOW = new Date(2026, 2, 5, 12).getTime();
const HOUR = 3_600_000;

/**
 * The third argument is an age in hours, counted back from NOW.
 */
const transaction = (description: string, bucketType: string, hour: number) => ({
  ...{ description, bucketType, txnHead: bucketType, coins: 7, createdAt: NOW - hour * HOUR },
});
const month = (name: string, ...transactions: object[]) => ({
  ...{ month: name, totalEarned: 7, totalSpent: 0, totalExpired: 0, transactions },
});
/**
 * The first batch ends two seconds after NOW and the second two hours after it, so a short step of
 * the clock ends just one. The newest month comes first.
 */
const reply = {
  expiringSoon: [
    { expiryTime: NOW + 2000, coins: 5 },
    { expiryTime: NOW + 2 * HOUR, coins: 12.5 },
  ],
  monthlySummary: [
    month('March', transaction('Joined', 'spent', 1), transaction('Challenge', 'earned', 2)),
    month('February', transaction('Gift', 'gift', 800)),
  ],
};

/**
 * The empty act lets the stubbed promise resolve and the page draw its answer before the test goes
 * on.
 */
async function openHistory(answer: unknown) {
  playApi({ bonusCashHistory: async () => answer });
  const route = { params: { isVip: false, coinInfo: {} } };
  render(<BonusCashHistory route={route} />, withStore(createAppStore()));
  await act(async () => {});
}

async function openPage(answer: unknown) {
  playApi({ fetchZrvCoinsVipAndPerkInfo: async () => answer });
  render(<BonusCashPage />, withStore(createAppStore()));
  await act(async () => {});
}

/**
 * A parent's layout effect runs after those of its children but before the passive effects, so
 * onDrawn changes the store just after the page has been laid out.
 */
function Opening({ onDrawn }: { onDrawn: () => void }) {
  useLayoutEffect(onDrawn, []);
  return <BonusCashPage />;
}

/** What of these texts is on the screen. */
const shown = (...texts: string[]) => texts.filter((text) => screen.queryAllByText(text).length);

// The clock starts at NOW for every test, which makes the countdown texts exact.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test('the left arrow leads to the month before, and clears the filter', async () => {
  await openHistory(reply);
  const rows = () => shown('Joined', 'Challenge', 'Gift');
  expect(rows()).toEqual(['Joined', 'Challenge']);
  // Amounts of 7 read 7.00 and the totals of zero read 00. Asking for 0.00 as well proves that it
  // is absent.
  expect(shown('7.00', '00', '0.00')).toEqual(['7.00', '00']);
  expect(screen.queryByTestId('bonus_next_page')).toBeNull();
  fireEvent.press(screen.getByText('Spent'));
  expect(rows()).toEqual(['Joined']);
  fireEvent.press(screen.getByText('Expired'));
  expect(rows()).toEqual([]);
  // Expired is still chosen at this point and would hide the gift, so seeing its row proves that
  // changing the month cleared the filter.
  fireEvent.press(screen.getByTestId('bonus_pre_page'));
  expect(rows()).toEqual(['Gift']);
  expect(screen.queryByTestId('bonus_pre_page')).toBeNull();
  fireEvent.press(screen.getByTestId('bonus_next_page'));
  expect(rows()).toEqual(['Joined', 'Challenge']);
});

test('a batch that ends makes room for the next, which keeps its label', async () => {
  await openHistory(reply);
  // All four texts must be there. They are matched whole, so "Expiring soon" does not count as
  // "Expiring ".
  expect(shown('Expiring ', 'Expiring soon', ' 0h : 0m : 2s', ' 2h : 0m : 0s')).toHaveLength(4);
  // Three seconds end the first batch, which had two, and leave the second with 2h less 3s, that
  // is 1h 59m 57s. It keeps the label of the second place.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(shown('Expiring ', 'Expiring soon', ' 1h : 59m : 57s')).toEqual([
    'Expiring soon',
    ' 1h : 59m : 57s',
  ]);
});

test('what has ended while the page is open ends no more', async () => {
  await openPage({
    coinInfo: { updatedCoins: 78, coinsExpiringSoon: { expiryTime: NOW + 2000, coins: 18 } },
  });
  expect(shown('Bonus Cash expiring soon', ' 0h : 0m : 2s')).toHaveLength(2);
  // One second past the end of the only batch, so its heading has to go as well.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(shown('Bonus Cash expiring soon')).toEqual([]);
});

// In the late case the store already names the bonus page at the first render; in the other it
// learns of it from the layout effect. Both must report the same origin.
test.each([true, false])('it counts as opened from the wallet; loaded late: %s', async (isLate) => {
  const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
  playApi({ fetchZrvCoinsVipAndPerkInfo: async () => ({}) });
  const store = createAppStore();
  const move = () => void store.dispatch(setNavigation('PromoCashExpiry', 'BonusCashPage'));
  store.dispatch(setNavigation('MatchCenter', 'PromoCashExpiry'));
  // The store learns of the move once everything on the new screen has been drawn.
  if (isLate) move();
  render(<Opening onDrawn={move} />, withStore(store));
  await act(async () => {});
  // The route the user came from, not BonusCashPage, which the store names by the time the report
  // is checked.
  const report = expect.objectContaining({ currentRoute: 'PromoCashExpiry' });
  expect(queue).toHaveBeenLastCalledWith(expect.anything(), report);
});

test('a failure is told, and not taken for an empty account', async () => {
  await openHistory(apiError(500, 'Down'));
  // getByText throws when nothing matches, so it is a check without an expect.
  screen.getByText('Down');
  expect(screen.queryByText('There is no Bonus Cash set to expire for you')).toBeNull();
  // The stub is replaced before the press, so the retry is what fetches the good answer.
  playApi({ bonusCashHistory: async () => reply });
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  screen.getByText('Monthly Summary');
});

test('a failure is not taken for an empty balance', async () => {
  await openPage(apiError(500, 'Still down'));
  // The title and 00 are what an empty balance would show; only the message may appear.
  expect(shown('Account Summary', '00', 'Still down')).toEqual(['Still down']);
});

// The invitation needs a balance known to be 0: undefined does not count as zero. The greeting
// needs a name as well, so an empty one falls back to the plain title.
test.each([
  [0, 'Asha', ['Hey! Asha', 'let’s start earning Bonus Cash']],
  [0, '', ['Account Summary', 'let’s start earning Bonus Cash']],
  [undefined, 'Asha', ['Account Summary']],
  [7, 'Asha', ['Account Summary']],
])('a balance of %s greets %s: %j', async (updatedCoins, loginId, texts) => {
  await openPage({ coinInfo: { updatedCoins }, loginId, perkInfo: [] });
  expect(shown('Hey! Asha', 'Account Summary', 'let’s start earning Bonus Cash')).toEqual(texts);
});

test('after a sleep the page tells what is left; a line that breaks again costs nobody theirs', async () => {
  await openPage({ coinInfo: { updatedCoins: 78 } });
  // Changes the answer first and then announces the reconnection, which makes the open page ask
  // again.
  const wakeUp = async (answer: unknown) => {
    playApi({ fetchZrvCoinsVipAndPerkInfo: async () => answer });
    await act(async () => WebSocketEventWrapper.emit(RECONNECTED, {}));
    return shown('78.00', '60.00', 'Down');
  };
  expect(await wakeUp({ coinInfo: { updatedCoins: 60 } })).toEqual(['60.00']);
  // The failed request leaves the 60.00 of the last good answer in place and shows no error over
  // it.
  expect(await wakeUp(apiError(500, 'Down'))).toEqual(['60.00']);
});
