/*
 * Holds links back until the lobby has something to stand on, then lets them through. One flag
 * drives two effects: the first attaches the listeners for links still to come, the second handles
 * the one that may already be waiting.
 */
import { useEffect } from 'react';
import { cleanHvNotifierData } from '@/core/actions/rootActions';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { LOG_MODULES, Logger } from '@/core/logger';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { attachDeepLinkListeners, type Navigation } from './attachDeepLinkListeners';

/** Links open their screens once the first matches have come or failed to: also a link that has waited for this. */
export function useLobbyLinks(navigator: Navigation) {
  // Loading must be exactly false: a value not yet set is no answer.
  const isAnswered = useAppSelector(
    ({ match }) => match.matchesLoading === false || match.sportsTabsInfo.length > 0,
  );
  const { getState } = useAppStore();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isAnswered) return attachDeepLinkListeners(navigator);
  }, [isAnswered, navigator]);
  // Depends on the flag alone and reads the rest from the store at that moment, so clearing the
  // notification below doesn't run it again.
  useEffect(() => {
    if (!isAnswered) return;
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
  }, [isAnswered]);
}
