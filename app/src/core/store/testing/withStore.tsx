import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { AppStore } from '../appStore';

/** The options under which a test draws a component, or runs a hook, that reads the store. */
export const withStore = (store: AppStore) => ({
  wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
});
