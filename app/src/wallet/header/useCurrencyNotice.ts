/*
 * Decides after each mount, once the counters are there, whether this showing of the header is
 * just counted or also announces the new currency. The choice is made by currencyNotice; the
 * counter and a flag in the store carry the result to later showings.
 */
import { useEffect } from 'react';
import { updateCoinsCurrencyTooltipStatus } from '@/core/actions/rootActions';
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { AppStore } from '@/core/store/appStore';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { currencyNotice } from './currencyNotice';

const MIN_COUNT = 4;

function countShowing(store: AppStore) {
  const { root, allHMSData } = store.getState();
  const counter = allHMSData.featureData?.lobby?.newCoinsCurrencyTooltip;
  if (!counter || root.newCoinsCurrencyTooltipShown) return;
  const minCount = root.configData.zkData?.appConfigs?.coinsTooltipMinCount || MIN_COUNT;
  // With a minimum of 4 and a maxcount of 6, counts 0 to 3 wait, 4 to 6 announce and 7 is over.
  const next = currencyNotice(counter, minCount);
  if (next === 'over') return;
  const count = () => HmsManager.setHMSFeatureData('lobby', 'newCoinsCurrencyTooltip', counter.count + 1);
  if (next === 'wait') return count();
  Taxonomy.queue(TaxonomyEvents.BONUSCASH.T_BONUS_CASH_TOOLTIP_SHOWN, {
    tooltipText: 'New currency introduced “Bonus Cash”.',
  });
  // The flag is set at once, the count rises only after the timeout: a header mounted in between
  // stops at the check above and doesn't announce again.
  store.dispatch(updateCoinsCurrencyTooltipStatus());
  setTimeout(() => {
    // After a logout there is nothing to count.
    if (store.getState().allHMSData.featureData) count();
  }, Config.TOOLTIP_TIMEOUT);
}

/** Counts the showings of the header until the user has been told of the coins. */
export function useCurrencyNotice() {
  const store = useAppStore();
  useEffect(() => {
    void HmsManager.getAllHMSData(() => countShowing(store));
  }, [store]);
}
