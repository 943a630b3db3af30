/*
 * Handles the socket message about a user's first coins. It stores the coins, tells the caller
 * through onEarned, reports and shows a toast, and finally ends the currency announcement through
 * its counter.
 */
import { updateUserCoins } from '@/core/actions/rootActions';
import { Config } from '@/core/constants/Config';
import { Ws } from '@/core/constants/Ws';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';

/** Greets a user's first coins. Whoever has some needs no notice of the new currency any more. */
export function useFirstCoins(onEarned: () => void) {
  const store = useAppStore();
  useSocketMessage(Ws.EVENTS.FIRST_COINS_EARNED, (message) => {
    const coins = Number(message.coins);
    // Missing or unreadable coins become NaN and end here, before they reach the store or the
    // toast.
    if (!Number.isFinite(coins)) return;
    const text = `Successfully added ${coins} Bonus Cash`;
    store.dispatch(updateUserCoins(coins));
    onEarned();
    Taxonomy.queue(TaxonomyEvents.BONUSCASH.T_BONUS_CASH_TOOLTIP_SHOWN, { tooltipText: text });
    showTopToast({ text, icon: 'check', iconColor: colors.toastGreen, durationMs: Config.TOAST_DURATION });
    const counter = store.getState().allHMSData.featureData?.lobby?.newCoinsCurrencyTooltip;
    // One above the limit: with a maxcount of 6 and the default minimum of 4, the count of 7 makes
    // currencyNotice answer 'over'.
    if (counter) HmsManager.setHMSFeatureData('lobby', 'newCoinsCurrencyTooltip', counter.maxcount + 1);
  });
}
