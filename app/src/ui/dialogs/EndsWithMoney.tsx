import { useEffect, useState } from 'react';
import { getAccountBalance } from '@/core/actions/rootActions';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';

const selectCash = ({ root }: AppState) => root.accountBalance?.cashBalance;

/** In a dialog that says how much is missing: money that comes by another way makes that untrue. */
export function EndsWithMoney({ close }: { close: () => void }) {
  const { dispatch, getState } = useAppStore();
  const cash = useAppSelector(selectCash);
  const [atFirst, setAtFirst] = useState<typeof cash>();
  // What was known until now may be wrong: some of it has been spent on another device.
  useEffect(() => void dispatch(getAccountBalance()).then(() => setAtFirst(selectCash(getState()))), []);
  useEffect(() => {
    if (Number(cash) > Number(atFirst)) close();
  }, [cash, atFirst]);
  return null;
}
