/*
 * Renders an element inside the store and navigation contexts that the score components expect.
 */
import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createAppStore } from '@/core/store/appStore';

/** Draws a piece of a screen that the user looks at. */
export function onScreen(element: ReactElement) {
  // Each call makes its own store, so no state leaks from one test into the next.
  const store = createAppStore();
  // Always focused, so code that asks isFocused takes its on-screen path. addListener returns a
  // function, because its callers may use the result to unsubscribe.
  const navigation = { isFocused: () => true, setOptions: () => {}, addListener: () => () => {} };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
    </Provider>
  );
  return render(element, { wrapper });
}
