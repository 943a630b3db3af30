/*
 * Checks where a tap on a match leads, by recording navigation calls instead of carrying them out.
 * Analytics is silenced but still observed, while the toast is real and is read back from
 * topToasts.
 */
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { topToasts } from '@/ui/toast/topToasts';
import { sampleMatch } from '../testing/sampleMatch';
import { openMatch } from './openMatch';

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
/**
 * Each entry is the method's name followed by its arguments, in one list for all three methods, so
 * the tests also prove the order of calls.
 */
const moves: unknown[][] = [];
for (const way of ['push', 'navigate', 'goBack'] as const) {
  jest.spyOn(NavigationService, way).mockImplementation((...to: unknown[]) => void moves.push([way, ...to]));
}

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the spies hold on to this very array.
  moves.length = 0;
  queue.mockClear();
});
afterEach(() => jest.useRealTimers());

const matchId = 5;

test('an open match leads to its contests, a started one to those that the user has joined', () => {
  openMatch(sampleMatch(matchId), { opensSections: false });
  openMatch(sampleMatch(matchId), { opensSections: true });
  // opensSections is true here, yet has no effect once the match has started.
  openMatch(sampleMatch(matchId, { matchStatus: 2, matchSubStatus: 16 }), { opensSections: true });
  expect(moves).toEqual([
    ['push', 'ContestListLoading', { matchId }],
    ['push', 'ContestSectionView', { matchId }],
    ['navigate', 'MyJoinedContestsLoading', { matchId }],
  ]);
});

test('from a contest that spans several matches the new contests take the place of the old', () => {
  openMatch(sampleMatch(matchId), { opensSections: false, fromContestPage: true });
  expect(moves).toEqual([['goBack'], ['push', 'ContestListLoading', { matchId }]]);
});

test('a tap that reaches a match whose contests are closed says so and opens nothing', () => {
  openMatch(sampleMatch(matchId, { matchSubStatus: 11 }), { opensSections: false });
  const errorMessage = 'Contest for this match will open soon! Stay Tuned';
  expect(moves).toEqual([]);
  expect(topToasts.current()?.text).toBe(errorMessage);
  // The two initiator events are queued before this one, hence the check of the last call only.
  expect(queue).toHaveBeenLastCalledWith(TaxonomyEvents.MATCHCENTER.T_MATCH_CARD_CLICK_ERROR, {
    matchId,
    res: { errorMessage },
  });
});
