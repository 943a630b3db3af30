/*
 * Fetches the account balance while the store has none, and reports it as known once it is there,
 * the ADDCASHDATAFETCHED event comes or the caller uses markKnown. The ADDCASHCALLBACK event is
 * passed on to onCashAdded.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getAccountBalance } from '@/core/actions/rootActions';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

/** While there is no balance it is fetched: at once, and again with each move to another screen. */
export function useBalance(onCashAdded?: () => void) {
  const hasBalance = useAppSelector(({ root }) => root.accountBalance !== null);
  const currentRoute = useAppSelector(({ root }) => root.nav.currentRoute);
  const [isTold, setTold] = useState(false);
  const dispatch = useAppDispatch();
  // Calls the onCashAdded of the latest render, so the listener below can stay registered from
  // mount to unmount.
  const cashAdded = useEffectEvent(() => onCashAdded?.());
  const markKnown = () => setTold(true);

  useEffect(() => {
    if (!hasBalance) void dispatch(getAccountBalance());
  }, [hasBalance, currentRoute, dispatch]);

  useEffect(() => {
    const onAdded = () => cashAdded();
    Events.addListener(EventNames.ADDCASHCALLBACK, onAdded);
    Events.addListener(EventNames.ADDCASHDATAFETCHED, markKnown);
    return () => {
      Events.removeListener(EventNames.ADDCASHCALLBACK, onAdded);
      // Removal needs the very function that was added: the effect runs once, so both lines use
      // the markKnown of the first render.
      Events.removeListener(EventNames.ADDCASHDATAFETCHED, markKnown);
    };
  }, []);

  return { isKnown: hasBalance || isTold, markKnown };
}
