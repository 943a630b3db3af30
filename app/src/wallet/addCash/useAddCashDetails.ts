import { useEffect } from 'react';
import { Events as EventNames } from '@/core/constants/Events';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Events } from '@/core/events';
import { useAppStore } from '@/core/store/hooks';

/** The header's wish to add cash; one at a time. The store flavour takes no money this way. */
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
