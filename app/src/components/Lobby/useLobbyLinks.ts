import { useEffect } from 'react';
import { cleanHvNotifierData } from '@/core/actions/rootActions';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { LOG_MODULES, Logger } from '@/core/logger';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { attachDeepLinkListeners, type Navigation } from './attachDeepLinkListeners';

/** Once the first matches are there, links open their screens: also one that has waited for this. */
export function useLobbyLinks(navigator: Navigation) {
  const hasMatches = useAppSelector(({ match }) => match.sportsTabsInfo.length > 0);
  const { getState } = useAppStore();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (hasMatches) return attachDeepLinkListeners(navigator);
  }, [hasMatches, navigator]);
  useEffect(() => {
    if (!hasMatches) return;
    const { bundleType, cleanHvDeepLinkData, halvoroNotifierData } = getState().root;
    if (bundleType !== HALVORO_BUNDLE) {
      DeepLinkManager.processDeeplink(null, navigator);
      return;
    }
    DeepLinkManager.processDeeplink(halvoroNotifierData, navigator, bundleType);
    cleanHvDeepLinkData?.();
    if (halvoroNotifierData) {
      Logger(LOG_MODULES.MISC).log('the hub notification link is used up');
      dispatch(cleanHvNotifierData());
    }
  }, [hasMatches]);
}
