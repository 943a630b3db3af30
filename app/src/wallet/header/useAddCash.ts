import { useRef } from 'react';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { Screen } from '@/core/constants/Screen';
import { isAndroid } from '@/core/platformName';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { hostRequest } from '@/shell/services/native/hostRequest';
import { knows, NavigationService } from '@/shell/services/navigation/NavigationService';

const LOCATION = {
  permissionType: RuntimePermissionEnum.PEMISSION_TYPE.LOCATION,
  originId: RuntimePermissionEnum.ORIGIN_IDS.VPX_ADD_CASH,
};

function openWallet(initPoint: string) {
  Taxonomy.queue(TaxonomyEvents.PROMOCASH_EXPIRY.T_CLICK_ON_MYWALLET_ICON, { initPoint });
  const open = initPoint === Screen.PEXOCONTAINER ? NavigationService.replace : NavigationService.push;
  open(Screen.PROMOCASHEXPIRY);
}

type AddCash = { callback?: () => void; closeAddCashModal?: () => void };

/** What a press does: the wallet for those who have it, otherwise the page where cash is added. */
export function useAddCash({ callback, closeAddCashModal }: AddCash) {
  const store = useAppStore();
  const isAsking = useRef(false);

  return async () => {
    const { nav, experimentData, bundleType } = store.getState().root;
    if (experimentData.promocash_exp?.data?.showNewWalletPage && !callback) {
      return openWallet(nav.currentRoute);
    }
    // Nobody is asked for a permission that leads to no page.
    if (isAsking.current || !knows(Screen.PEXOCONTAINER)) return;
    closeAddCashModal?.();
    if (isAndroid()) {
      isAsking.current = true;
      const { ok } = await hostRequest('PERMISSION', LOCATION);
      isAsking.current = false;
      if (!ok) return;
    }
    const appUrl = isAndroid() && bundleType === HALVORO_BUNDLE ? 'pexoAddCashForHV' : 'pexoAddCash';
    NavigationService.push(Screen.PEXOCONTAINER, {
      comingFromAddCash: true,
      appUrl,
      joinCallbackForAddCash: callback,
    });
  };
}
