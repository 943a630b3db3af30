import { callersPoint, eventsOf } from '../eventKinds';

const event = eventsOf();

export const SmartWinEvents = {
  T_CLICK_ON_SMART_WIN_ZONE: event(
    'scratch_card_landing_page_event_clicked',
    (_reader, params) => ({ str2: { cpto: params.cpto } }),
    callersPoint('zoneType'),
  ),
  T_SCRATCH_CARD_LOBBY_BOTTOM_BAR_SHOWN: event(
    'scratch_card_lobby_bottom_bar_shown',
    (_reader, params) => ({ str2: { cpto: params.cpto } }),
    callersPoint('zoneType'),
  ),
};
