/*
 * Counts renders of the match tile to hold the list to redrawing no more than it must. A mock card
 * logs its match id on each render. The test fills the store, empties the log, dispatches two
 * score pushes and a tick, then reads the log again.
 */
import { act, render } from '@testing-library/react-native';
import { getListSuccess, updateLiveMatchesListScore, updateLiveMatchScore } from '@/core/actions/homeActions';
import { updateRunningTimers } from '@/core/actions/timerActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import type { TileProps } from '../matchTile/tileContext';
import { sampleMatch } from '../testing/sampleMatch';
import { LiveMatchList } from './StartedMatchList';

/**
 * Jest lifts the mock factories above this line and lets them use outer variables only when the
 * name begins with mock.
 */
const mockDrawn: number[] = [];
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({ DeepLinkManager: {} }));
jest.mock('@/ui/list/List', () => jest.requireActual('@/ui/list/List.web'));
jest.mock('../matchTile/FixtureCard', () => ({
  FixtureCard: ({ match }: TileProps) => {
    mockDrawn.push(match.matchId);
    return null;
  },
}));

test('a pushed score redraws one tile, and a tick none', () => {
  const store = createAppStore();
  const matches = [1, 2, 3, 4].map((id) => sampleMatch(id, { matchStatus: 2 }));
  store.dispatch(getListSuccess({ 1: [], 2: matches, 3: [] }, false));
  render(<LiveMatchList />, withStore(store));
  // Compared as a set, since a tile may render more than once while mounting.
  expect(new Set(mockDrawn)).toEqual(new Set([1, 2, 3, 4]));

  // Emptied in place, because the mock card pushes to this same array.
  mockDrawn.length = 0;
  act(() => {
    store.dispatch(updateLiveMatchScore(3, 'ARV 2/0'));
    store.dispatch(updateLiveMatchesListScore(3, 'ARV 2/0', undefined));
    store.dispatch(updateRunningTimers());
  });
  expect(mockDrawn).toEqual([3]);
});
