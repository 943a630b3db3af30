import { showCoinsModal } from '@/core/actions/coinsModalActions';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

/** Which sport the user looks at, for the reports of these pages. */
export function useSports() {
  const { getState } = useAppStore();
  return () => {
    const { sportsType, defaultSportsType } = getState().match;
    return { sportsType, defaultSportsType };
  };
}

/** The question mark of the rate strip: the header answers with the introduction to bonus cash. */
export function useBonusCashInfo(user: () => { isVip: boolean; coinInfo: object }) {
  const { dispatch } = useAppStore();
  const sports = useSports();
  return (options: Parameters<typeof showCoinsModal>[0]) => {
    dispatch(showCoinsModal(options));
    Taxonomy.queue(TaxonomyEvents.LOYALTY.T_CLICK_ON_BONUS_CASH_INFO, { ...user(), ...sports() });
  };
}
