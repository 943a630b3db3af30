/*
 * Gives rendered hooks and components a store and a small navigation object in place of a real
 * navigator. What runs inside the wrapper reads the focus and adds its listeners there; a later
 * event flips the focus and calls the listeners of that event.
 */
import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { AppStore } from '@/core/store/appStore';

/** The place of the lobby, or of another screen: `happens` says that the user comes or leaves. */
export function lobbyPlace(store: AppStore) {
  const listeners = new Set<{ event: string; listener: () => void }>();
  let isInFront = true;
  const navigation = {
    isFocused: () => isInFront,
    addListener(event: string, listener: () => void) {
      const entry = { event, listener };
      listeners.add(entry);
      return () => listeners.delete(entry);
    },
  };
  return {
    happens(event: 'focus' | 'blur') {
      // The focus changes before the listeners run, so one that asks isFocused gets the new
      // answer.
      isInFront = event === 'focus';
      for (const entry of listeners) if (entry.event === event) entry.listener();
    },
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
      </Provider>
    ),
  };
}
