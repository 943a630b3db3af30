import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.SWITCH_APPS);

const switched: Slots = (_reader, { confirmBeforeSwitch, downloadOnSwitch, modalClose }) => {
  if (!confirmBeforeSwitch && !downloadOnSwitch) return {};
  return {
    str2: {
      ...(confirmBeforeSwitch
        ? { confirm: 'Switch To Tavrelo', confirmSuccess: !modalClose, confirmCancel: modalClose }
        : {}),
      ...(downloadOnSwitch
        ? {
            download: 'You need to download the TQ app to play rummy',
            downloadSuccess: !modalClose,
            downloadCancel: modalClose,
          }
        : {}),
    },
  };
};

export const SwitchAppEvents = {
  T_SWITCH_TO_TQ_FROM_LOBBY_INITIATOR: event('switch_app_initiator', undefined, 'Lobby'),
  T_SWITCH_TO_TQ_FROM_MORE_MENU_INITIATOR: event('switch_app_initiator', undefined, 'More menu'),
  T_SWITCH_TO_TQ_FROM_CAMPAIGN_INITIATOR: event(
    'switch_app_initiator',
    undefined,
    (params) => `Communication - ${params?.trackingId ?? ''}`,
  ),
  T_SWITCH_TO_TQ_SUCCESS: event('switch_app', switched),
};
