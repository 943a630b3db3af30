import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { useAppStore } from '@/core/store/hooks';
import { watchUser } from '@/core/store/watchUser';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Deposits } from './Deposits';
import type { PexoContainerParams } from './PexoContainer';

/** Follows the money that comes on this page, also when the payment ends after the user has left it. */
export function useDeposits(params: PexoContainerParams, closePage: () => void) {
  const store = useAppStore();
  const navigation = useNavigation();
  const { key } = useRoute();
  const [deposits] = useState(() => {
    const { routes = [] } = navigation.getState() ?? {};
    const opener = routes[routes.findIndex((route) => route.key === key) - 1]?.key;
    const hasLeft = watchUser(store.getState);
    return new Deposits({
      ...params,
      dispatch: store.dispatch,
      isHub: store.getState().root.bundleType === HALVORO_BUNDLE,
      isAwaited: () => !hasLeft() && !!opener && NavigationService.isOpen(opener),
      closePage,
    });
  });
  useEffect(() => () => deposits.pageGone(), [deposits]);
  return deposits;
}
