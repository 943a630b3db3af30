import type { Dispatch } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { Notifier } from '@/core/constants/Notifier';
import { ZONE_ACTIONS, ZONE_KINDS } from './zoneActions';
import type { NotifierZoneMessage, ZoneKind } from './zoneTypes';

/** Zones that get their whole list; the others only its first item. */
const LIST_ZONES: readonly ZoneKind[] = [
  'topZone',
  'nonIntrusiveLobbyZone',
  'nonIntrusiveContestZone',
  'kycVerification',
  'challengeAssociation',
  'challengeWon',
  'smartWinZone',
];

/** What opens the dialog of a zone, once its content is in the store. */
const FOLLOW_UPS: { [Kind in ZoneKind]?: string } = {
  eventDrivenOverlayZone: ActionTypes.SHOW_PLO,
  iOSRateTheApp: ActionTypes.SHOW_APP_RATING_MODAL,
  receivePromoCashZone: ActionTypes.SET_PROMO_CASH_EVENT_FLAG,
};

const listOf = <Item>(value: Item[] | undefined): Item[] =>
  Array.isArray(value) ? value.filter((item) => typeof item === 'object' && item !== null) : [];

/** Spreads a message of the notifier, from the host or from its socket, over the zones of the store. */
export function handleNotifierMessage({ zoneDataList, OS }: NotifierZoneMessage, dispatch: Dispatch): void {
  const zoneIds = Notifier[OS];
  for (const { zone, dataList } of listOf(zoneDataList)) {
    const kind = ZONE_KINDS.find((each) => zoneIds[each] === zone);
    const items = listOf(dataList);
    if (!kind || !items.length) continue;
    const payload = LIST_ZONES.includes(kind) ? items : items[0];
    dispatch({ type: ZONE_ACTIONS[kind], payload, extraData: { OS } });
    const followUp = FOLLOW_UPS[kind];
    if (followUp) dispatch({ type: followUp });
  }
}
