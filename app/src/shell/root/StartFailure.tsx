import { LogoHeader } from '@/ui/common/LogoHeader';
import { ScreenError } from '@/ui/common/ScreenError';

/** Stands in for the whole client: why it could not start, and the way to try again. */
export const StartFailure = ({ reason, onRetry }: { reason: string; onRetry: () => void }) => (
  <>
    <LogoHeader />
    <ScreenError errorMessage={reason} onPress={onRetry} />
  </>
);
