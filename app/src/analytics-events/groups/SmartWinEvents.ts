import type { Slots } from '../definition';
import { callersPoint, eventsOf } from '../eventKinds';

const event = eventsOf();

const campaign: Slots = (_reader, { cpto }) => ({ str2: { cpto } });

export const SmartWinEvents = {
  T_CLICK_ON_SMART_WIN_ZONE: event(
    'scratch_card_landing_page_event_clicked',
    campaign,
    callersPoint('zoneType'),
  ),
  T_SCRATCH_CARD_LOBBY_BOTTOM_BAR_SHOWN: event(
    'scratch_card_lobby_bottom_bar_shown',
    campaign,
    callersPoint('zoneType'),
  ),
};
