/*
 * Turns two app events into screen changes, and returns the function that removes the listeners.
 * The store flavour listens to nothing but still gets a function, so callers can clean up the same
 * way.
 */
import { Events as EventNames } from '@/core/constants/Events';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import { knows } from '@/shell/services/navigation/NavigationService';

export type Navigation = { navigate: (routeName: string, params?: object) => void };

/** Opens what a deep link or a banner has resolved to. Returns the way to stop. */
export function attachDeepLinkListeners(navigation: Navigation): () => void {
  if (isPlaystoreBuild) return () => {};
  // A route name may come from the event's own data, so names that the navigation doesn't know are
  // ignored.
  const open = (routeName: string, params: object) => {
    if (knows(routeName)) navigation.navigate(routeName, params);
  };
  return Events.listen({
    [EventNames.NAVIGATE_TO_INVITE_CODE]: (data) => open(Screen.INVITE_CODE, { data }),
    [EventNames.NAVIGATETOCONTEST]: (data) => open(data.screenToShow, data),
  });
}
