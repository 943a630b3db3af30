import { useEffect, useState } from 'react';
import { appStore } from '@/core/store/appStore';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { publishLogout } from '@/shell/services/endSession';
import { LoadingSkeleton } from '@/ui/common/LoadingSkeleton';
import { ScreenError } from '@/ui/common/ScreenError';
import { RootNavigation } from '../navigation/RootNavigation';
import { RootOverlays } from './RootOverlays';
import { takeConfiguration } from './takeConfiguration';
import { useAppEvents } from './useAppEvents';
import { useChallengeMessages } from './useChallengeMessages';
import { useEventOverlay } from './useEventOverlay';
import { useMainSocket } from './useMainSocket';
import { usePromoCash } from './usePromoCash';
import { useRatingPrompt } from './useRatingPrompt';

type Props = { configDataString: string; logout: (isTQLogout?: boolean) => void };

/** The client of a logged-in user: their configuration first, then the screens and what lies over them. */
export function LoggedInRoot({ configDataString, logout }: Props) {
  const [intake, setIntake] = useState<'loading' | 'ready' | 'failed'>('loading');

  const start = () => setIntake(takeConfiguration(configDataString, appStore) ? 'ready' : 'failed');
  useEffect(() => {
    publishLogout(logout);
    start();
    return () => {
      DeepLinkManager.resetDeeplinkData();
      publishLogout(null);
    };
  }, []);

  useAppEvents();
  useRatingPrompt();
  useMainSocket();
  usePromoCash();
  useEventOverlay();
  useChallengeMessages();

  if (intake === 'loading') return <LoadingSkeleton />;
  if (intake === 'failed') return <ScreenError errorMessage="Something went wrong" onPress={start} />;
  return (
    <>
      <RootNavigation />
      <RootOverlays />
    </>
  );
}
