/*
 * Holds the state of the hub bar's More menu and the actions of its buttons. Adding cash first
 * asks the host for the location permission and opens the cash page once the reply is ok; inviting
 * opens its page directly.
 */
import type { MoreMenuOption } from '@floating-action-bar';
import { useState } from 'react';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { hostRequest } from '@/shell/services/native/hostRequest';
import { useQuestion } from '@/ui/hooks/useQuestion';
import { type HubLobby, hubMenu, openHubPage } from './hubMenu';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;

/** The bar's own buttons, but for the one that switches between the apps. */
export function useHubBar(comingFrom: HubLobby) {
  const [isMenuOpen, setMenuOpen] = useState(false);
  const addCash = useQuestion(
    () => {
      const originId =
        comingFrom === Screen.MATCH_CENTER ? ORIGIN_IDS.VPX_ADD_CASH : ORIGIN_IDS.CARROM_ADD_CASH;
      return hostRequest('PERMISSION', { permissionType: PEMISSION_TYPE.LOCATION, originId });
    },
    ({ ok }) => {
      // Any other reply leaves the user in the lobby.
      if (ok) openHubPage('pexoAddCashForHV');
    },
  );
  return {
    isMenuOpen,
    addCash,
    invite: () => openHubPage('pexoBafForHV'),

    openMenu() {
      setMenuOpen(true);
      Taxonomy.queue(TaxonomyEvents.FAB.T_THREE_DOTS_CLICK);
    },
    closeMenu: () => setMenuOpen(false),

    choose({ title }: MoreMenuOption) {
      // The sheet takes taps until it has slid away.
      if (!isMenuOpen) return;
      // The menu is told to close before the option's page opens. hubMenu gets the lobby that
      // HubBar drew the menu with, so the title is found; an unknown title would do nothing.
      setMenuOpen(false);
      hubMenu(comingFrom)
        .find((option) => option.title === title)
        ?.open(comingFrom);
    },
  };
}
