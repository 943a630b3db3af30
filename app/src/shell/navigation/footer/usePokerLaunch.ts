import { useRef } from 'react';
import { setPokerModals } from '@/core/actions/rootActions';
import { Screen } from '@/core/constants/Screen';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { launchVendorApp } from '@/shell/services/vendor/vendorApp';

/** Opens the poker sibling with the user's balance; what it answers is shown as an alert. */
export function usePokerLaunch() {
  const { dispatch, getState } = useAppStore();
  const isLaunching = useRef(false);
  return async () => {
    if (isLaunching.current) return;
    isLaunching.current = true;
    const { nav, accountBalance } = getState().root;
    const isInCarrom = nav.currentRoute === Screen.CARROM_LOBBY;
    const initiationPoint = isInCarrom ? 'carrom_lobby' : 'vpx_lobby';
    Taxonomy.queue(TaxonomyEvents.POKER.SWITCH_TO_POKER, { initiationPoint });
    const cashBalance = accountBalance?.cashBalance;
    const balance = typeof cashBalance === 'number' ? cashBalance : undefined;
    await launchVendorApp({ balance }, (result) => {
      if (result) dispatch(setPokerModals(result));
    });
    isLaunching.current = false;
  };
}
