import { eventsOf } from '../eventKinds';

const event = eventsOf();

export const NotificationCenterEvents = {
  T_LOBBY_NOTIF_CLICK: event('notification_bell_icon_clicked'),
  T_LOBBY_NOTIF_SHOWN: event('notification_zone_shown'),
  T_LOBBY_NOTIF_COUNT_CHANGE_VIEWED: event('notification_counter_change_viewed'),
};
