/*
 * Checks whether cash may be added here, then either hands on the refusal or opens the page for
 * adding cash.
 */
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { useQuestion } from '@/ui/hooks/useQuestion';
import { type Refusal, whyNotHere } from '../play/locationCheck';

type Options = { isInHub: boolean; onRefusal: (refusal: Refusal) => void; onOpen: () => void };

/** For the overlay that says that the user has too little cash. */
export const useAddCash = ({ isInHub, onRefusal, onOpen }: Options) =>
  useQuestion(
    () => whyNotHere('CARROM_INSUFFICIENCE_ADD_CASH'),
    (refusal) => {
      // `onOpen` isn't called on this path, so the overlay isn't hidden; in LobbyPopups the
      // refusal's own notice takes its place.
      if (refusal) return onRefusal(refusal);
      onOpen();
      NavigationService.navigate(Screen.PEXOCONTAINER, {
        comingFromAddCash: true,
        appUrl: isInHub ? 'pexoAddCashForHV' : 'pexoAddCash',
        redirectBackToCarromLobby: true,
      });
      Taxonomy.queue(TaxonomyEvents.CARROM.T_CLICK_ON_ADDCASH_INSUFFICIENCE_CTA);
    },
  );
