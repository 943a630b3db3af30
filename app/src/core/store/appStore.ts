/*
 * Builds the app's Redux store from its slice reducers and derives the state, thunk and dispatch
 * types from it, so these follow when a slice is added. Immer is set up first, then the reducers
 * are combined, and at the end one shared store is created as the module loads. `createAppStore`
 * also makes separate stores, either with the same reducers or with a caller's own reducer and
 * middlewares.
 */
import {
  combineReducers,
  configureStore,
  type Middleware,
  type Reducer,
  type Store,
  type ThunkAction,
  Tuple,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { enableMapSet, setAutoFreeze } from 'immer';
import { allHMSDataReducer } from './slices/allHMSData';
import { appModalsReducer } from './slices/appModals';
import { bundleReducer } from './slices/bundle';
import { carromPlayerReducer } from './slices/carromPlayer';
import { challengerReducer } from './slices/challenger';
import { coinsModalReducer } from './slices/coinsModal';
import { contestFilterReducer } from './slices/contestFilter';
import { contestsReducer } from './slices/contests';
import { cpsReducer } from './slices/cps';
import { errorReducer } from './slices/error';
import { headerTooltipReducer } from './slices/headerTooltip';
import { joinedcontestsReducer } from './slices/joinedcontests';
import { joinFlowReducer } from './slices/joinFlow';
import { matchReducer } from './slices/match';
import { matchSquadReducer } from './slices/matchSquad';
import { myteamsReducer } from './slices/myteams';
import { notifierReducer } from './slices/notifier';
import { otaReducer } from './slices/ota';
import { pexoModalReducer } from './slices/pexoModal';
import { playerReducer } from './slices/player';
import { prizeModalReducer } from './slices/prizeModal';
import { productDrivenOverlayDataReducer } from './slices/productDrivenOverlayData';
import { ratingModalReducer } from './slices/ratingModal';
import { rootReducer } from './slices/root';
import { rootModalReducer } from './slices/rootModal';
import { teamReducer } from './slices/team';
import { teamDetailReducer } from './slices/teamDetail';
import { ticketStoreReducer } from './slices/ticketStore';
import { timerReducer } from './slices/timer';
import { vipReducer } from './slices/vip';

// The state also holds refs, callbacks, a set and a navigator: freezing would break their owners.
setAutoFreeze(false);
// Immer throws when a reducer drafts a `Map` or `Set` without this plugin. Both settings are
// global to immer and have to be in place before a store handles its first action, so they stay
// above `appStore`.
enableMapSet();

/**
 * The keys are the names under which the state is read. Every action reaches every slice, so a
 * reset such as `RESET_STORE` is up to each slice's own reducer.
 */
export const combinedReducers = combineReducers({
  root: rootReducer,
  match: matchReducer,
  contests: contestsReducer,
  myteams: myteamsReducer,
  matchSquad: matchSquadReducer,
  joinedcontests: joinedcontestsReducer,
  teamDetail: teamDetailReducer,
  player: playerReducer,
  cps: cpsReducer,
  error: errorReducer,
  rootModal: rootModalReducer,
  ratingModal: ratingModalReducer,
  notifier: notifierReducer,
  joinFlow: joinFlowReducer,
  ticketStore: ticketStoreReducer,
  team: teamReducer,
  timer: timerReducer,
  bundle: bundleReducer,
  carromPlayer: carromPlayerReducer,
  vip: vipReducer,
  productDrivenOverlayData: productDrivenOverlayDataReducer,
  coinsModal: coinsModalReducer,
  ota: otaReducer,
  allHMSData: allHMSDataReducer,
  contestFilter: contestFilterReducer,
  prizeModal: prizeModalReducer,
  appModals: appModalsReducer,
  pexoModal: pexoModalReducer,
  headerTooltip: headerTooltipReducer,
  challenger: challengerReducer,
});

export type AppState = ReturnType<typeof combinedReducers>;
/**
 * For action creators that return a function; `Result` is what dispatching that function gives
 * back.
 */
export type AppThunk<Result = void> = ThunkAction<Result, AppState, unknown, UnknownAction>;

const createDefaultStore = () =>
  configureStore({
    reducer: combinedReducers,
    // The checks would walk through the state or complain about the refs and callbacks in it. With
    // all three off, the thunk middleware is the only default that remains.
    middleware: (getDefault) =>
      getDefault({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }),
    // Only for actions marked by `inCrowds`: the screen may follow them up to 100 ms later, several at once.
    enhancers: (getDefault) => getDefault({ autoBatch: { type: 'timer', timeout: 100 } }),
    devTools: false,
  });

export type AppStore = ReturnType<typeof createDefaultStore>;
export type AppDispatch = AppStore['dispatch'];

/** Without both arguments: the client's own reducers, with thunks. */
export function createAppStore(): AppStore;
/**
 * Here the state's type comes from the caller's reducer, so the result is a plain `Store` whose
 * `dispatch` isn't typed for thunks.
 */
export function createAppStore<State>(
  middlewares: readonly Middleware[],
  reducer?: Reducer<State>,
): Store<State>;
export function createAppStore(middlewares: readonly Middleware[] = [], reducer?: Reducer) {
  // Both are needed: an empty middleware list or a missing reducer gives the default store, and
  // whichever one was passed is ignored.
  if (!middlewares.length || !reducer) return createDefaultStore();
  // The given middlewares take the place of the defaults, so a caller who wants thunks has to pass
  // that middleware too. Redux Toolkit expects a `Tuple` here, not a bare array.
  return configureStore({ reducer, middleware: () => new Tuple(...middlewares), devTools: false });
}

/**
 * Created once on first import and shared by all importers; a call to `createAppStore` gives a
 * separate state.
 */
export const appStore = createAppStore();
