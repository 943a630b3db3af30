import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { cleanHvNotifierData } from '@/core/actions/rootActions';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { LOG_MODULES, Logger } from '@/core/logger';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { tellHost } from '@/shell/services/native/hostRequest';
import { attachDeepLinkListeners } from './topZone/attachDeepLinkListeners';

const HUB_CHANNEL = '1002003';

/** A link that came before there was a lobby can be followed now. */
export function useLobbyLinks() {
  const navigation = useNavigation<{ navigate: (routeName: string, params?: object) => void }>();
  const { getState } = useAppStore();
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { bundleType, cleanHvDeepLinkData, halvoroNotifierData } = getState().root;
    const isInHub = bundleType === HALVORO_BUNDLE;
    if (isInHub && !DeepLinkManager.checkIfHVDeeplinkIsForCarrom()) tellHost('CHANNEL_ID', HUB_CHANNEL);
    attachDeepLinkListeners(navigation);
    if (!isInHub) {
      DeepLinkManager.processDeeplink(null, navigation);
      return;
    }
    DeepLinkManager.processDeeplink(null, navigation, bundleType);
    cleanHvDeepLinkData?.();
    if (halvoroNotifierData) {
      Logger(LOG_MODULES.MISC).log('the hub notification link is used up');
      dispatch(cleanHvNotifierData());
    }
  }, []);
}
