import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { AppStore } from '@/core/store/appStore';

/** The place of the lobby, or of another screen: `happens` says that the user comes or leaves. */
export function lobbyPlace(store: AppStore) {
  const listeners = new Map<string, () => void>();
  let isInFront = true;
  const navigation = {
    isFocused: () => isInFront,
    addListener(event: string, listener: () => void) {
      listeners.set(event, listener);
      return () => {};
    },
  };
  return {
    happens(event: 'focus' | 'blur') {
      isInFront = event === 'focus';
      listeners.get(event)?.();
    },
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
      </Provider>
    ),
  };
}
