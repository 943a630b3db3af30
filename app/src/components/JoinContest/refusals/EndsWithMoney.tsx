import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store/hooks';

/** In a dialog that says how much is missing: money that comes by another way makes that untrue. */
export function EndsWithMoney({ close }: { close: () => void }) {
  const cash = useAppSelector(({ root }) => root.accountBalance?.cashBalance);
  const before = useRef(cash);
  useEffect(() => {
    if (Number(cash) > Number(before.current)) close();
    before.current = cash;
  }, [cash]);
  return null;
}
