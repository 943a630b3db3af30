/*
 * Gives the wallet's 'Add Cash' button its handler: the press is reported, the location permission
 * is asked for, and the page opens only if it is granted.
 */
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { isPermitted } from '@/shell/services/native/isPermitted';
import { useQuestion } from '@/ui/hooks/useQuestion';
import { openPage } from './openAccountPage';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;

/** Opens the page that takes money, once the user lets the phone say where they are. */
export function useAddCashFromWallet() {
  return useQuestion(
    () => {
      // Reported before the permission is settled, so presses that end in a refusal are counted
      // too.
      Taxonomy.queue(TaxonomyEvents.PROMOCASH_EXPIRY.T_CLICK_ON_ADDCASH_MYWALLET);
      return isPermitted(PEMISSION_TYPE.LOCATION, ORIGIN_IDS.VPX_ADD_CASH);
    },
    (isAllowed) => {
      // A refusal ends here without a word from this hook.
      if (!isAllowed) return;
      openPage({
        comingFromAddCash: true,
        appUrl: 'pexoAddCash',
        queryParams: { initiationPoint: 'vpx_wallet' },
      });
    },
  );
}
