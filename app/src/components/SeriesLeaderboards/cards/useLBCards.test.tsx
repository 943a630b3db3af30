/*
 * Checks the panel's cards in two parts. The first drives useLBCards through several openings with
 * replies held back, so that each can be answered late, after a newer opening or a change of
 * sport. The second runs cardTexts over a table of statuses and ranks, with no store or hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setSportsType } from '@/core/actions/homeActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { LBCard } from '@/core/records/leaderboards';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { cardTexts } from './cardTexts';
import { useLBCards } from './useLBCards';

const card = (lbId: number): LBCard => ({ leaderboardDataDO: { lbId, status: 21 } });

test('cards of another sport are never shown, nor those of an earlier opening', async () => {
  // Each request leaves its resolver here, in the order asked: answers[0] belongs to the first
  // opening, answers[3] to the fourth.
  const answers: ((reply: unknown) => void)[] = [];
  playApi({ getLBCards: () => new Promise((resolve) => answers.push(resolve)) });
  const store = createAppStore();
  const onNothing = jest.fn();
  const { result, rerender } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => useLBCards(isOpen, onNothing),
    { ...withStore(store), initialProps: { isOpen: true } },
  );
  const answer = (at: number, reply: unknown) => act(async () => answers[at]?.(reply));
  const ids = () => result.current.cards.map(({ leaderboardDataDO }) => leaderboardDataDO.lbId);
  const reopen = () => {
    rerender({ isOpen: false });
    rerender({ isOpen: true });
  };
  await answer(0, [card(1)]);
  reopen();
  // The cards of the former opening stay while the same sport is asked for again.
  expect(ids()).toEqual([1]);
  await answer(1, apiError(1, 'Time out'));
  // A failed refresh keeps card 1 and stays silent, since there is still something to show.
  expect([ids(), onNothing.mock.calls]).toEqual([[1], []]);
  // This opening's request, answers[2], is left hanging while the sport changes.
  reopen();
  rerender({ isOpen: false });
  act(() => void store.dispatch(setSportsType(3)));
  rerender({ isOpen: true });
  expect(ids()).toEqual([]);
  // The third opening's answer arrives during the fourth. It must neither show its card nor end
  // the wait.
  await answer(2, [card(1)]);
  expect([ids(), result.current.isWaiting]).toEqual([[], true]);
  await answer(3, apiError(1, 'Time out'));
  expect([ids(), result.current.isWaiting]).toEqual([[], false]);
  // Only the last failure is told, as it alone left the panel with no cards.
  expect(onNothing.mock.calls).toEqual([['Time out']]);
});

test.each([
  ['no rank', 21, undefined, { footer: 'Play more' }],
  [
    'near the top while it runs',
    21,
    { rank: 20 },
    { header: 'Current Leaderboard Status', score: 'estimated' },
  ],
  [
    'near the top while it is settled',
    31,
    { rank: 1 },
    { header: 'Current Leaderboard Status', score: 'estimated' },
  ],
  ['further down while it runs', 21, { rank: 21 }, { footer: 'Going good ! Keep playing..' }],
  ['won', 51, { rank: 21, prize: 9 }, { header: 'Congratulations! You Won', score: 'final' }],
  ['lost', 51, { rank: 900 }, { header: 'You played well, better luck next time.', score: 'final' }],
] as const)('what a card tells: %s', (_name, status, userData, expected) => {
  // With 100 as the last prize rank, the top share ends at 0.2 * 100 = 20: rank 20 is still told
  // its standing and rank 21 is not.
  const leaderboardDataDO = { status, lastPrizeRank: 100, lbText: 'Play more' };
  expect(cardTexts({ leaderboardDataDO, userData })).toEqual(expected);
});
