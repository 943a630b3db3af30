import { useRef } from 'react';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { type Refusal, whyNotHere } from '../play/locationCheck';

type Options = { isInHub: boolean; onRefusal: (refusal: Refusal) => void; onOpen: () => void };

/** From the overlay that says that the cash doesn't reach. */
export function useAddCash({ isInHub, onRefusal, onOpen }: Options) {
  const isAsking = useRef(false);
  return async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const refusal = await whyNotHere('CARROM_INSUFFICIENCE_ADD_CASH');
    isAsking.current = false;
    if (refusal) return onRefusal(refusal);
    onOpen();
    NavigationService.navigate(Screen.PEXOCONTAINER, {
      comingFromAddCash: true,
      appUrl: isInHub ? 'pexoAddCashForHV' : 'pexoAddCash',
      ...(isInHub && { redirectBackToCarromLobby: true }),
    });
    Taxonomy.queue(TaxonomyEvents.CARROM.T_CLICK_ON_ADDCASH_INSUFFICIENCE_CTA);
  };
}
