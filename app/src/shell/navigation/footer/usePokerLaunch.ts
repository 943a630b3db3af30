import { useRef } from 'react';
import { Screen } from '@/core/constants/Screen';
import { withinTime } from '@/core/helpers/withinTime';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { openPoker } from '@/shell/services/vendor/vendorApp';

/** A launch that went well may never be answered. */
const LAUNCH_TAKES = 5_000;

/** Opens the poker sibling with the user's balance, once however often the button is pressed meanwhile. */
export function usePokerLaunch() {
  const store = useAppStore();
  const isLaunching = useRef(false);
  return async () => {
    if (isLaunching.current) return;
    isLaunching.current = true;
    const { nav, accountBalance } = store.getState().root;
    const isInCarrom = nav.currentRoute === Screen.CARROM_LOBBY;
    const initiationPoint = isInCarrom ? 'carrom_lobby' : 'vpx_lobby';
    Taxonomy.queue(TaxonomyEvents.POKER.SWITCH_TO_POKER, { initiationPoint });
    const cashBalance = accountBalance?.cashBalance;
    const balance = typeof cashBalance === 'number' ? cashBalance : undefined;
    await withinTime(openPoker(store, { balance }), LAUNCH_TAKES);
    isLaunching.current = false;
  };
}
