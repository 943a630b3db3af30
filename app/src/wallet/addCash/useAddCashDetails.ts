import { useEffect } from 'react';
import { Events as EventNames } from '@/core/constants/Events';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Events } from '@/core/events';
import { useAppStore } from '@/core/store/hooks';

/**
 * Adds cash when the event "open-addcash" asks for it, once at a time; not in the store flavour. Nothing in the client
 * sends it: its buttons open the service's page.
 */
export function useAddCashDetails() {
  const store = useAppStore();
  useEffect(() => {
    if (isPlaystoreBuild) return;
    let isAsking = false;
    const ask = async () => {
      if (isAsking) return;
      isAsking = true;
      try {
        const { startAddCash } = await import('@/components/later');
        await startAddCash(store);
      } finally {
        isAsking = false;
      }
    };
    Events.addListener(EventNames.TRIGGERADDCASH, ask);
    return () => Events.removeListener(EventNames.TRIGGERADDCASH, ask);
  }, [store]);
}
