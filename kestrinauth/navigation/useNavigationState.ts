import { useSyncExternalStore } from 'react';
import type { AuthNavigation } from './AuthNavigation';

export const useNavigationState = (navigation: AuthNavigation) =>
  useSyncExternalStore(navigation.subscribe, navigation.getState);
