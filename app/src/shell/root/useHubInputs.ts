import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import {
  cleanUpDeepLinkData,
  setBundleType,
  setHalvoroDeeplinkData,
  setHalvoroStackNavigation,
  switchToTq,
} from '@/core/actions/rootActions';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { useAppDispatch } from '@/core/store/hooks';
import type { HubNavigator } from '@/core/store/rootTypes';

/** What the hub app gives when it shows the client inside itself. */
export type HubInputs = {
  bundleType?: string;
  application?: string;
  halvoroStackNavigation?: HubNavigator;
  cleanUpDeepLinkData?: () => void;
  switchToTq?: (...args: unknown[]) => void;
  deeplinkData?: { notificationDeepLinkData?: { url?: string; source?: string } };
  goBackFunction?: () => void;
};

/** Each link is taken once: the hub still hands it in when the next user logs in, and it wasn't meant for them. */
let lastLink: object | undefined;

export function useHubInputs(hub: HubInputs) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (hub.bundleType !== HALVORO_BUNDLE) return;
    dispatch(setBundleType({ bundleType: hub.bundleType, app: hub.application }));
    if (hub.halvoroStackNavigation) dispatch(setHalvoroStackNavigation(hub.halvoroStackNavigation));
    if (hub.cleanUpDeepLinkData) dispatch(cleanUpDeepLinkData(hub.cleanUpDeepLinkData));
    if (hub.switchToTq) dispatch(switchToTq(hub.switchToTq));
    const link = hub.deeplinkData?.notificationDeepLinkData;
    if (link && link !== lastLink) dispatch(setHalvoroDeeplinkData(link));
    lastLink = link;
    // Registered before the screens, so it is asked last: when none of them has a way back.
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      hub.goBackFunction?.();
      return !!hub.goBackFunction;
    });
    return remove;
  }, []);
}
