import { useEffect } from 'react';
import { publishLogout } from '@/shell/services/endSession';
import { LoadingSkeleton } from '@/ui/common/LoadingSkeleton';
import { RootNavigation } from '../navigation/RootNavigation';
import { RootOverlays } from './RootOverlays';
import { StartFailure } from './StartFailure';
import { useAppUpgrade } from './upgrade/useAppUpgrade';
import { useAddCashDetails } from './useAddCashDetails';
import { useAppEvents } from './useAppEvents';
import { useChallengeMessages } from './useChallengeMessages';
import { useConfiguration } from './useConfiguration';
import { useEventOverlay } from './useEventOverlay';
import { type HubInputs, useHubInputs } from './useHubInputs';
import { useMainSocket } from './useMainSocket';
import { usePromoCash } from './usePromoCash';
import { useRatingPrompt } from './useRatingPrompt';

type Props = HubInputs & { configDataString: string; logout: (isTQLogout?: boolean) => void };

/** The client of a logged-in user: their configuration first, then the screens and what lies over them. */
export function LoggedInRoot({ configDataString, logout, ...hub }: Props) {
  const configuration = useConfiguration(configDataString);
  useEffect(() => {
    publishLogout(logout);
    return () => publishLogout(null);
  }, [logout]);

  const upgrade = useAppUpgrade();
  useAppEvents();
  useAddCashDetails();
  useRatingPrompt();
  useHubInputs(hub);
  useMainSocket();
  usePromoCash();
  useEventOverlay();
  useChallengeMessages();

  if (configuration.failure) {
    return <StartFailure reason={configuration.failure} onRetry={configuration.start} />;
  }
  if (!configuration.isReady) return <LoadingSkeleton />;
  return (
    <>
      <RootNavigation />
      <RootOverlays {...upgrade} />
    </>
  );
}
