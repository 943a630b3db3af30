import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { askForPan } from '@/appModals/pan/askForPan';
import { loadHasPan } from '@/appModals/pan/savePan';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { HostBalance } from '@/core/api/operations/privateContests';
import { useAppDispatch } from '@/core/store/hooks';
import { isHost } from './hostAccount';

type Account = {
  isLoading: boolean;
  balance: HostBalance | null;
  /** Why there is no balance. */
  failure: string | null;
  hasPan: boolean;
};

const UNKNOWN: Account = { isLoading: true, balance: null, failure: null, hasPan: false };

/** What the user has earned as a host, and whether the PAN that a payout needs is on file. */
export function useHostAccount() {
  const dispatch = useAppDispatch();
  const [account, setAccount] = useState(UNKNOWN);
  const [attempt, setAttempt] = useState(0);
  // Whoever comes back may have withdrawn something.
  const isInFront = useIsFocused();

  useEffect(() => {
    if (!isInFront) return;
    let isWanted = true;
    void Promise.all([ApiWrapper.Api.getHostBalance(), loadHasPan()]).then(([reply, hasPan]) => {
      if (!isWanted) return;
      const failed = isApiError(reply);
      setAccount((known) => ({
        isLoading: false,
        balance: failed ? known.balance : reply,
        failure: failed && !known.balance ? reply.errorMessage : null,
        hasPan: hasPan === true || known.hasPan,
      }));
    });
    return () => {
      isWanted = false;
    };
  }, [attempt, isInFront]);

  const { balance, hasPan } = account;
  return {
    ...account,
    isHost: isHost(balance),
    retry() {
      setAccount((known) => ({ ...known, isLoading: true, failure: null }));
      setAttempt(attempt + 1);
    },
    /** Goes on at once, or when the user has given the PAN; never when they close the form. */
    withPan(goOn: () => void, afterSaving = goOn) {
      if (hasPan) return goOn();
      const onSaved = () => setAccount((known) => ({ ...known, hasPan: true }));
      dispatch(askForPan(onSaved, afterSaving));
    },
  };
}
