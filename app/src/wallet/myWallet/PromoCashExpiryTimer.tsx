/*
 * Tells when one part of the balance ends, redrawn from a ticking clock. When the text turns to
 * 'Expired', the account balance is asked for again.
 */
import { useEffect } from 'react';
import { getAccountBalance } from '@/core/actions/rootActions';
import { getTimerStringForMyWallet } from '@/core/helpers/common/countdowns';
import { useAppDispatch } from '@/core/store/hooks';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';

/**
 * In milliseconds. With exactly this much left the words are still 'will expire on'; one
 * millisecond less makes them 'will expire in'.
 */
const DAY = 86_400_000;

/** When a part of the balance ends. Once it has, the balance in the header is asked anew. */
export function PromoCashExpiryTimer({ matchStartTime: expiry }: { matchStartTime: number }) {
  const dispatch = useAppDispatch();
  const now = useSecondTick();
  const time = getTimerStringForMyWallet(expiry, 0, now);
  // Rests on the helper's exact wording: another text for the end would stop the request below as
  // well.
  const isExpired = time === 'Expired';

  // The clock is left out of the dependencies on purpose: with it, an expired part would send a
  // request at every tick.
  useEffect(() => {
    if (isExpired) void dispatch(getAccountBalance());
  }, [isExpired, expiry, dispatch]);

  return (
    <Title
      textType="title12"
      color={base.dark200}
      title={
        <>
          {isExpired ? '' : expiry - now < DAY ? 'will expire in' : 'will expire on'}
          <Title title={time} color={base.dange480} />
        </>
      }
    />
  );
}
