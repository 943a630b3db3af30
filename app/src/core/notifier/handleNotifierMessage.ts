import type { Dispatch } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { list, record } from '@/core/api/readReply';
import { Notifier } from '@/core/constants/Notifier';
import { ZONE_ACTIONS, ZONE_KINDS } from './zoneActions';
import { zoneItems } from './zoneReaders';
import type { NotifierZoneMessage, ZoneAction, ZoneItem, ZoneKind } from './zoneTypes';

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

/**
 * The action that opens a zone's dialog, after its content is stored. Sent once for a message, because
 * `SET_PROMO_CASH_EVENT_FLAG` switches back when it comes twice.
 */
const FOLLOW_UPS: { [Kind in ZoneKind]?: string } = {
  eventDrivenOverlayZone: ActionTypes.SHOW_PLO,
  iOSRateTheApp: ActionTypes.SHOW_APP_RATING_MODAL,
  receivePromoCashZone: ActionTypes.SET_PROMO_CASH_EVENT_FLAG,
};

const zones = list(record<{ zone: string; dataList: ZoneItem[] }>({ dataList: zoneItems }, {}));

/** Spreads a message of the notifier, from the host or from its socket, over the zones of the store. */
export function handleNotifierMessage({ zoneDataList, OS }: NotifierZoneMessage, dispatch: Dispatch): void {
  const zoneIds = Notifier[OS];
  const followUps = new Set<string>();
  for (const { zone, dataList } of zones(zoneDataList) ?? []) {
    const kind = ZONE_KINDS.find((each) => zoneIds[each] === zone);
    const [first] = dataList;
    if (!kind || !first) continue;
    const payload = LIST_ZONES.includes(kind) ? dataList : first;
    dispatch({ type: ZONE_ACTIONS[kind], payload, extraData: { OS } } satisfies ZoneAction);
    const followUp = FOLLOW_UPS[kind];
    if (followUp) followUps.add(followUp);
  }
  for (const type of followUps) dispatch({ type });
}
