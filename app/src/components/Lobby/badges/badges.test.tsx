/*
 * Checks the badges' timing as pure steps, the call to action against a real store, and the
 * reading of scratch card messages. The first test needs no clock, since it adds up the waits
 * itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { setLeaderBoards } from '@/core/actions/rootActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { type BadgeTurns, firstTurn, nextStep, waitOf } from './badgeTurns';
import { LobbyLeaderboardCta } from './LobbyLeaderboardCta';
import { scratchCardTexts } from './scratchCardTexts';

// In the store flavour the component renders nothing, so the flavour is fixed here.
jest.mock('@/core/constants/flavour', () => ({ isPlaystoreBuild: false }));

// The gap of five seconds is the slide of 1000, the rest of 2000 and the wait of 2000 before the
// next slide. Each pair holds the time and the index of the entry coming in.
test('three badges come in one after the other, the first after a second and then every five', () => {
  const comings: [number, number][] = [];
  let state: BadgeTurns = firstTurn(3);
  let time = 0;
  while (comings.length < 4) {
    time += waitOf(state);
    state = nextStep(state);
    if (state.isSliding) comings.push([time, (state.turn + 1) % 3]);
  }
  expect(comings).toEqual([
    [1000, 1],
    [6000, 2],
    [11_000, 0],
    [16_000, 1],
  ]);
});

test('the badges live through any change in the number of leaderboards', () => {
  jest.useFakeTimers();
  const store = createAppStore();
  const run = (...prizes: number[]) => {
    const boards = prizes.map((totalPrize, lbId) => ({ lbId, lbDName: '', status: 21 as const, totalPrize }));
    act(() => void store.dispatch(setLeaderBoards({}, boards, 1)));
  };
  render(<LobbyLeaderboardCta />, withStore(store));
  expect(screen.toJSON()).toBeNull();
  run(1e7, 2e7, 3e7, 4e7, 5e7);
  act(() => jest.advanceTimersByTime(20_000));
  // Going from five entries to two leaves two neighbouring turns mounted, one for each entry, so
  // both prizes are found. A single entry then shows one badge.
  run(15_000_000, 2_500_000);
  screen.getByText('₹1.5Cr');
  screen.getByText('₹25L');
  run(75_000);
  act(() => jest.advanceTimersByTime(20_000));
  screen.getByText('₹75K');
  jest.useRealTimers();
});

// A readable record with missing fields gives empty texts; input that isn't a record gives null,
// and no bar.
test.each([
  ['{"primaryText":"a","secondaryText":"b","ctaText":"c"}', { body: 'a', expiry: 'b', button: 'c' }],
  ['{"primaryText":"a"}', { body: 'a', expiry: '', button: '' }],
  ['{"primaryText":', null],
  ['null', null],
  ['', null],
  [undefined, null],
])('the scratch card message %s', (message, expected) => {
  expect(scratchCardTexts(message)).toEqual(expected);
});
