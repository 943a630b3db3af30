/*
 * Runs the services of a logged-in session and decides what the user sees: a failure page with a
 * retry, a skeleton while the configuration is pending, or the navigation with its overlays inside
 * JoinHost. The hooks start with the component, not with the first screen, so they must cope with
 * a configuration that hasn't arrived.
 */
import { useEffect } from 'react';
import { useRatingPrompt } from '@/appModals/rating/useRatingPrompt';
import { JoinHost } from '@/components/JoinContest/JoinHost';
import { useLobbyPushes } from '@/components/Lobby/useLobbyPushes';
import { useLobbyTicker } from '@/components/Lobby/useLobbyTicker';
import { publishLogout } from '@/shell/services/endSession';
import { LoadingSkeleton } from '@/ui/common/LoadingSkeleton';
import { useAddCashDetails } from '@/wallet/addCash/useAddCashDetails';
import { usePromoCash } from '@/wallet/promoCash/usePromoCash';
import { useClubChanges } from '@/wallet/vip/useClubChanges';
import { RootNavigation } from '../navigation/RootNavigation';
import { RootOverlays } from './RootOverlays';
import { StartFailure } from './StartFailure';
import { useAppUpgrade } from './upgrade/useAppUpgrade';
import { useAppEvents } from './useAppEvents';
import { useChallengeMessages } from './useChallengeMessages';
import { useConfiguration } from './useConfiguration';
import { useEventOverlay } from './useEventOverlay';
import { type HubInputs, useHubInputs } from './useHubInputs';
import { useMainSocket } from './useMainSocket';

type Props = HubInputs & { configDataString: string; logout: (isTQLogout?: boolean) => void };

/** The client of a logged-in user: their configuration first, then the screens and what lies over them. */
export function LoggedInRoot({ configDataString, logout, ...hub }: Props) {
  const configuration = useConfiguration(configDataString);
  useEffect(() => {
    publishLogout(logout);
    // When logout changes, React runs this cleanup before the effect publishes the new function,
    // so a stale one is never left behind.
    return () => publishLogout(null);
  }, [logout]);

  // All hooks stay above the early returns below, because React needs the same hooks in the same
  // order on each render.
  const upgrade = useAppUpgrade();
  useAppEvents();
  useAddCashDetails();
  useRatingPrompt();
  useHubInputs(hub);
  useMainSocket();
  useLobbyPushes();
  useLobbyTicker();
  usePromoCash();
  useClubChanges();
  useEventOverlay();
  useChallengeMessages();

  // Tested before isReady, so a failed start shows its reason instead of an endless skeleton.
  if (configuration.failure) {
    return <StartFailure reason={configuration.failure} onRetry={configuration.start} />;
  }
  if (!configuration.isReady) return <LoadingSkeleton />;
  return (
    <JoinHost>
      <RootNavigation />
      <RootOverlays {...upgrade} />
    </JoinHost>
  );
}
