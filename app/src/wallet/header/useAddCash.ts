/*
 * Builds the press handler for adding cash. It reads the store at the moment of the press: with
 * the wallet experiment on and no callback it opens the wallet, otherwise it asks for the location
 * permission and pushes the add cash page only if that is granted.
 */
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { Screen } from '@/core/constants/Screen';
import { isAndroid } from '@/core/platformName';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { isPermitted } from '@/shell/services/native/isPermitted';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { useQuestion } from '@/ui/hooks/useQuestion';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;

function openWallet(initPoint: string) {
  Taxonomy.queue(TaxonomyEvents.PROMOCASH_EXPIRY.T_CLICK_ON_MYWALLET_ICON, { initPoint });
  // Coming from the add cash page, the wallet takes its place in the stack, so going back doesn't
  // lead there again.
  const open = initPoint === Screen.PEXOCONTAINER ? NavigationService.replace : NavigationService.push;
  open(Screen.PROMOCASHEXPIRY);
}

type AddCash = { callback?: () => void; closeAddCashModal?: () => void };

/** What a press does: the wallet for those who have it, otherwise the page where cash is added. */
export function useAddCash({ callback, closeAddCashModal }: AddCash) {
  const store = useAppStore();
  const askToOpen = useQuestion(
    () => {
      // Runs before the permission is asked for, so the dialog is gone even when the answer is no.
      closeAddCashModal?.();
      return isPermitted(PEMISSION_TYPE.LOCATION, ORIGIN_IDS.VPX_ADD_CASH);
    },
    (isAllowed) => {
      if (!isAllowed) return;
      const isInHub = isAndroid() && store.getState().root.bundleType === HALVORO_BUNDLE;
      NavigationService.push(Screen.PEXOCONTAINER, {
        comingFromAddCash: true,
        appUrl: isInHub ? 'pexoAddCashForHV' : 'pexoAddCash',
        joinCallbackForAddCash: callback,
      });
    },
  );

  return async () => {
    const { nav, experimentData } = store.getState().root;
    // A callback can only travel with the add cash page, as openWallet passes no parameters.
    if (experimentData.promocash_exp?.data?.showNewWalletPage && !callback) {
      return openWallet(nav.currentRoute);
    }
    return askToOpen();
  };
}
