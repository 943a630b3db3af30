/*
 * Subscribes to four app-wide events on the bus while the component is mounted: toasts and
 * downloaded teams go to plain functions, poker modals and the address form become store actions.
 * The effect returns what Events.listen gives back, so React runs it as the cleanup on unmount or
 * when dispatch changes.
 */
import { useEffect } from 'react';
import { showModal } from '@/core/actions/pexoModalActions';
import { setPokerModals } from '@/core/actions/rootActions';
import { Config } from '@/core/constants/Config';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { useAppDispatch } from '@/core/store/hooks';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { downloadTeams } from './downloadTeams';

const ADDRESS_PAGE = 'pexoAddressWV';
const TOAST_DELAY = 300;

type Toast = { text: string; isError?: boolean };

function showToast({ text, isError = false }: Toast) {
  const look = isError
    ? ({ icon: 'alert', iconColor: colors.toastRed } as const)
    : ({ icon: 'check', iconColor: colors.toastGreen } as const);
  setTimeout(() => showTopToast({ text, ...look, durationMs: Config.TOAST_DURATION }), TOAST_DELAY);
}

/** What features ask of the whole app over the event bus. */
export function useAppEvents() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    return Events.listen({
      [EventNames.SHOW_TOAST]: showToast,
      [EventNames.TEAM_DOWNLOADED]: downloadTeams,
      [EventNames.TRIGGER_POKER_MODALS]: (data) => dispatch(setPokerModals(data)),
      // The form is spread last, so a pexoAppUrl of its own replaces ADDRESS_PAGE.
      [EventNames.GO_TO_ADDRESS_FORM]: (form) => dispatch(showModal({ pexoAppUrl: ADDRESS_PAGE, ...form })),
    });
  }, [dispatch]);
}
