import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { Screen } from '@/core/constants/Screen';
import type { AnyRoute, RouteParams } from '@/shell/navigation/rootStackParams';

type AnyState = NavigationState | PartialState<NavigationState>;
type Navigator = NavigationContainerRef<Record<string, object | undefined>>;

/** A route's parameters. They can be left out only where the screen doesn't need them. */
type With<Name extends AnyRoute> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

let navigator: Navigator | null = null;
let knownRoutes: ReadonlySet<string> = new Set();

/** The route tables tell the service which names exist. */
export function setKnownRoutes(names: Iterable<string>) {
  knownRoutes = new Set(names);
}

export const knows = (routeName: string) => knownRoutes.has(routeName);

/** The innermost active route. */
export function frontRoute(state: AnyState | undefined) {
  let route = state?.routes[state.index ?? state.routes.length - 1];
  while (route?.state?.routes.length) {
    const inner: AnyState = route.state;
    route = inner.routes[inner.index ?? inner.routes.length - 1];
  }
  return route;
}

export const getCurrentRoute = (state: AnyState | undefined): string | undefined => frontRoute(state)?.name;

/** Keys of the routes that are open, and of those that are in front, tabs included. */
function openKeys(state: AnyState | undefined, isInFront = true): { open: string[]; front: string[] } {
  const open: string[] = [];
  const front: string[] = [];
  state?.routes.forEach((route, at) => {
    const isActive = isInFront && at === (state.index ?? state.routes.length - 1);
    if (route.key) open.push(route.key);
    if (route.key && isActive) front.push(route.key);
    const inner = openKeys(route.state as AnyState | undefined, isActive);
    open.push(...inner.open);
    front.push(...inner.front);
  });
  return { open, front };
}

/** The carrom lobby is a tab as well as a screen: among the tabs it opens as one of them. */
const hasTabInFront = ({ index, routes }: NavigationState, name: string) =>
  index === 0 && !!(routes[0]?.state as NavigationState | undefined)?.routeNames?.includes(name);

/** The root stack's state, as soon as it takes orders. */
const rootState = () => (navigator?.isReady() ? navigator.getRootState() : undefined);

function onRootStack(routeName: string, act: (ready: Navigator) => void) {
  if (navigator && rootState()?.routeNames.includes(routeName)) act(navigator);
}

/**
 * Addressed to the root stack. Otherwise the tab bar would take it, because one of its tabs has the name of a
 * screen.
 */
const resetRoot = (next: Parameters<typeof CommonActions.reset>[0]) =>
  navigator?.dispatch({ ...CommonActions.reset(next), target: rootState()?.key });

/**
 * Navigation from outside the screens. `navigate` keeps the meaning that the screens expect: go to the route,
 * or back to it when it is already open below. Names that no navigator knows are ignored.
 */
export const NavigationService = {
  setTopLevelNavigator(next: Navigator | null) {
    navigator = next;
  },

  getNavigator: () => navigator,

  navigate<Name extends AnyRoute>(routeName: Name, ...[params]: With<Name>) {
    const state = rootState();
    if (!navigator || !state || !knows(routeName)) return;
    // What one page of the container was opened for must not reach the next one.
    const merge = routeName !== Screen.PEXOCONTAINER;
    const goTo = (name: string, its?: object) =>
      navigator?.dispatch(CommonActions.navigate(name, its, { merge, pop: true }));
    const isTab = routeName === Screen.CARROM_LOBBY && hasTabInFront(state, routeName);
    if (state.routeNames.includes(routeName) && !isTab) goTo(routeName, params);
    else goTo(Screen.MAIN_TAB_BAR, { screen: routeName, params });
  },

  push<Name extends AnyRoute>(routeName: Name, ...[params]: With<Name>) {
    onRootStack(routeName, (ready) => ready.dispatch(StackActions.push(routeName, params)));
  },

  replace<Name extends AnyRoute>(routeName: Name, ...[params]: With<Name>) {
    onRootStack(routeName, (ready) => ready.dispatch(StackActions.replace(routeName, params)));
  },

  resetAndNavigate<Name extends AnyRoute>(index: number, routeName: Name, ...[params]: With<Name>) {
    onRootStack(routeName, () => resetRoot({ index, routes: [{ name: routeName, params }] }));
  },

  goBack() {
    if (rootState()?.index) navigator?.dispatch(StackActions.pop(1));
  },

  popToTop() {
    if (rootState()?.index) navigator?.dispatch(StackActions.popToTop());
  },

  /** Which screen of the root stack the user looks at. */
  frontKey: () => rootState()?.routes.at(-1)?.key,

  /**
   * Closes a screen that is still open, with all that lies on it. If a screen `kept` is among those, it
   * stays, and so does what lies on it.
   */
  close(routeKey: string, kept?: AnyRoute) {
    const state = rootState();
    const at = state?.routes.findIndex(({ key }) => key === routeKey) ?? -1;
    if (!state || at <= 0) return;
    const keptAt = state.routes.findIndex(({ name }, index) => index > at && name === kept);
    if (keptAt < 0) return void navigator?.dispatch(StackActions.pop(state.routes.length - at));
    const routes = [...state.routes.slice(0, at), ...state.routes.slice(keptAt)];
    resetRoot({ ...state, routes, index: routes.length - 1 });
  },

  /** Closes whatever lies on a screen that is still open. */
  backTo(routeKey: string) {
    const routes = rootState()?.routes ?? [];
    const at = routes.findIndex(({ key }) => key === routeKey);
    if (at >= 0 && at < routes.length - 1) navigator?.dispatch(StackActions.pop(routes.length - 1 - at));
  },

  /** For what waits for the service: is the screen that asked still there, and does the user look at it? */
  isOpen: (routeKey: string) => openKeys(rootState()).open.includes(routeKey),
  isInFront: (routeKey: string) => openKeys(rootState()).front.includes(routeKey),

  getCurrentRoute,

  /** The active tab below the stack's first route. */
  getCurrentRouteFromNavigator(): string | undefined {
    const first = rootState()?.routes[0];
    if (!first) return '';
    const tabs = first.state;
    return tabs?.routes[tabs.index ?? 0]?.name;
  },
};
