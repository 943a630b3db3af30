/*
 * Ties a balance request to a bonus animation: the start dispatches it and keeps the function that
 * comes back, and the end awaits that function and writes the amount to the store. An error
 * becomes a toast. After an unmount the reply is dropped.
 */
import { useEffect, useRef } from 'react';
import { requestAccountBalance, updateUserBalance } from '@/core/actions/rootActions';
import { isApiError } from '@/core/api/ApiError';
import { Config } from '@/core/constants/Config';
import { useAppDispatch } from '@/core/store/hooks';
import { showTopToast } from '@/ui/toast/showTopToast';

type Landing = ReturnType<ReturnType<typeof requestAccountBalance>>;

/** Asks for the balance while a bonus flies in, and shows it once it has landed. */
export function useBalanceAfterBonus() {
  const dispatch = useAppDispatch();
  const land = useRef<Landing | undefined>(undefined);
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const onStart = () => {
    land.current = dispatch(requestAccountBalance());
  };

  const onComplete = async () => {
    const reply = await land.current?.();
    if (!reply || !isHere.current) return;
    if (isApiError(reply)) {
      showTopToast({ text: reply.errorMessage, icon: 'warning', durationMs: Config.TOAST_DURATION });
      return;
    }
    const { balance, cashBalance }: Partial<typeof reply> = reply;
    // A balance of 0 counts, since ?? passes over only null and undefined: { balance: 0,
    // cashBalance: 50 } gives 0.
    const next = balance ?? cashBalance;
    if (next != null) dispatch(updateUserBalance(next));
  };

  return { onStart, onComplete };
}
