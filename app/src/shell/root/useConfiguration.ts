import { useEffect, useRef, useState } from 'react';
import { BUILD_BUNDLE_TYPE, ORIGINAL_BUNDLE } from '@/core/constants/flavour';
import { useAppStore } from '@/core/store/hooks';
import { stopCrashReports } from '@/shell/services/crashReports';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { askCarromSettings, askSiblingLibrary, findConfiguration } from './hostFacts';
import { takeConfiguration } from './takeConfiguration';

/** Takes in the user's configuration when the root appears; a failure can be tried again. */
export function useConfiguration(handedOver: string) {
  const store = useAppStore();
  const [isTaken, setTaken] = useState(false);
  const [areFeaturesSettled, setFeaturesSettled] = useState(BUILD_BUNDLE_TYPE !== ORIGINAL_BUNDLE);
  const [failure, setFailure] = useState<string | null>(null);
  const isShown = useRef(false);

  const start = () => {
    setFailure(null);
    findConfiguration(handedOver, (configString) => {
      if (!isShown.current) return;
      const reason = takeConfiguration(configString, store, () => setFeaturesSettled(true));
      setFailure(reason);
      // In a task of its own: drawing the screens at once would hold back the requests that were just made.
      setTimeout(() => setTaken(!reason));
      if (!reason) askSiblingLibrary(store.dispatch);
    });
  };

  useEffect(() => {
    isShown.current = true;
    start();
    askCarromSettings(store.dispatch);
    return () => {
      isShown.current = false;
      DeepLinkManager.stop();
      stopCrashReports();
    };
  }, []);

  return { isReady: isTaken && areFeaturesSettled, failure, start };
}
