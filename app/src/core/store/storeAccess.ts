import type { AppDispatch, AppState } from './appStore';

/** What a service is handed at its start. */
export type StoreAccess = { dispatch: AppDispatch; getState: () => AppState };
