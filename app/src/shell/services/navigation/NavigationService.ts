import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;
type Navigator = NavigationContainerRef<Record<string, object | undefined>>;
type Params = Record<string, unknown>;

let navigator: Navigator | null = null;

/** The name of the innermost active route. */
export function getCurrentRoute(state: AnyState | undefined): string | undefined {
  let route = state?.routes[state.index ?? state.routes.length - 1];
  while (route?.state?.routes.length) {
    const inner: AnyState = route.state;
    route = inner.routes[inner.index ?? inner.routes.length - 1];
  }
  return route?.name;
}

/** Every name that the given state can reach without opening anything new, innermost last. */
function isOpen(state: AnyState | undefined, name: string): boolean {
  return !!state?.routes.some((route) => route.name === name);
}

/**
 * Navigation from outside the screens. `navigate` keeps the meaning that the screens expect: go to the route,
 * or back to it when it is already open below. Names that no navigator knows are ignored.
 */
export const NavigationService = {
  setTopLevelNavigator(next: Navigator | null) {
    navigator = next;
  },

  getNavigator: () => navigator,

  navigate(routeName: string, params?: Params) {
    if (!knows(routeName)) return;
    if (isOpen(navigator?.getRootState(), routeName)) {
      navigator?.dispatch(StackActions.popTo(routeName, params, { merge: true }));
    } else {
      navigator?.dispatch(CommonActions.navigate(routeName, params));
    }
  },

  push(routeName: string, params?: Params) {
    if (knows(routeName)) navigator?.dispatch(StackActions.push(routeName, params));
  },

  replace(routeName: string, params?: Params) {
    if (knows(routeName)) navigator?.dispatch(StackActions.replace(routeName, params));
  },

  resetAndNavigate(index: number, routeName: string, params?: Params) {
    if (knows(routeName)) {
      navigator?.dispatch(CommonActions.reset({ index, routes: [{ name: routeName, params }] }));
    }
  },

  goBack() {
    if (navigator?.canGoBack()) navigator.dispatch(StackActions.pop(1));
  },

  getCurrentRoute,

  /** The active tab below the stack's first route. */
  getCurrentRouteFromNavigator(): string | undefined {
    const first = navigator?.getRootState()?.routes[0];
    if (!first) return '';
    const tabs = first.state;
    return tabs?.routes[tabs.index ?? 0]?.name;
  },
};

let knownRoutes: ReadonlySet<string> = new Set();

/** The route tables tell the service which names exist. */
export function setKnownRoutes(names: Iterable<string>) {
  knownRoutes = new Set(names);
}

export const knows = (routeName: string) => knownRoutes.has(routeName);
