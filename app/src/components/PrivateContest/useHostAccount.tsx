import { useEffect, useState } from 'react';
import { askForPan } from '@/appModals/pan/askForPan';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime } from '@/core/api/inTime';
import type { HostBalance } from '@/core/api/operations/privateContests';
import { useAppDispatch } from '@/core/store/hooks';
import { isHost, loadHasPan } from './hostAccount';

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

  useEffect(() => {
    let isWanted = true;
    const balance: Promise<HostBalance | ApiError> = inTime(ApiWrapper.Api.getHostBalance());
    void Promise.all([balance, inTime(loadHasPan())]).then(([reply, hasPan]) => {
      if (!isWanted) return;
      const failed = isApiError(reply);
      setAccount(({ hasPan: isSaved }) => ({
        isLoading: false,
        balance: failed ? null : reply,
        failure: failed ? reply.errorMessage : null,
        hasPan: hasPan === true || isSaved,
      }));
    });
    return () => {
      isWanted = false;
    };
  }, [attempt]);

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
