/*
 * Checks the store as a whole: the names and order of its slices, which of them a reset empties,
 * that stored objects stay unfrozen, and when `createAppStore` uses the caller's own middlewares
 * and reducer. The two name lists below drive the first two tests, so a new slice has to be
 * entered here too.
 */
import { ActionTypes } from '@/core/actions/ActionTypes';
import { setNavigation } from '@/core/actions/rootActions';
import { type AppState, combinedReducers, createAppStore } from './appStore';

const SLICES = `root match contests myteams matchSquad joinedcontests teamDetail player cps error rootModal
  ratingModal notifier joinFlow ticketStore team timer bundle carromPlayer vip productDrivenOverlayData coinsModal
  ota allHMSData contestFilter prizeModal appModals pexoModal headerTooltip challenger`.split(/\s+/);

/**
 * The 13 slices that `RESET_STORE` must leave alone; the other 17 of the 30 go back to their
 * initial state.
 */
const KEPT =
  `joinFlow ticketStore timer bundle productDrivenOverlayData coinsModal ota contestFilter prizeModal
  appModals pexoModal headerTooltip challenger`.split(/\s+/);

const initial = createAppStore().getState();

test('the state has its 30 slices in order', () => {
  expect(Object.keys(initial)).toEqual(SLICES);
});

test('the end of a session empties 17 slices and leaves the others as they are', () => {
  // Each slice gets the same foreign marker, so a slice that was reset can be told from one that
  // was left as it was.
  const used = Object.fromEntries(SLICES.map((slice) => [slice, { used: true }])) as unknown as AppState;
  const after = combinedReducers(used, { type: ActionTypes.RESET_STORE });
  const expected = SLICES.map((slice) => [
    slice,
    (KEPT.includes(slice) ? used : initial)[slice as keyof AppState],
  ]);
  expect(after).toEqual(Object.fromEntries(expected));
});

test('nothing that the store is handed gets frozen', () => {
  const store = createAppStore();
  const navigator = { navigate: jest.fn(), stack: [{ key: 'Home' }] };
  store.dispatch({ type: ActionTypes.SET_HALVORO_NAVIGATION, payload: navigator });
  // A second action goes out while the state already holds the navigator.
  store.dispatch(setNavigation('', 'Home'));
  expect(store.getState().root.halvoroNavigation).toBe(navigator);
  expect(Object.isFrozen(navigator) || Object.isFrozen(navigator.stack)).toBe(false);
});

test('a store of its own kind needs both middlewares and a reducer', () => {
  const seen: unknown[] = [];
  const spy = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    seen.push(action);
    return next(action);
  };
  // The count starts at 0 and ends at 1. The spy sees one action only, because Redux sends its own
  // init action before the middlewares are in place.
  const own = createAppStore([spy], (count: number = 0, { type }) => (type === 'more' ? count + 1 : count));
  own.dispatch({ type: 'more' });
  expect([own.getState(), seen]).toEqual([1, [{ type: 'more' }]]);

  // With one of the two arguments missing, the default store comes back: it runs thunks and has
  // all the slices.
  for (const store of [createAppStore([]), createAppStore([spy])]) {
    expect(store.dispatch((() => 'thunk') as never)).toBe('thunk');
    expect(Object.keys(store.getState() as AppState)).toEqual(SLICES);
  }
});
