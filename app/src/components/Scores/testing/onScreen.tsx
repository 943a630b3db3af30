import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type AppStore, createAppStore } from '@/core/store/appStore';

/** Draws a piece of a screen; `isFocused` says whether the user looks at it. */
export function onScreen(element: ReactElement, store: AppStore = createAppStore(), isFocused = () => true) {
  const navigation = { isFocused, setOptions: () => {}, addListener: () => () => {} };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
    </Provider>
  );
  return render(element, { wrapper });
}
