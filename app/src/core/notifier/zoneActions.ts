/*
 * Links each kind of zone to the action type that fills it. The handler looks up a kind by its
 * platform's id and then takes the action from here; `satisfies` makes the compiler refuse a kind
 * left without one.
 */
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { ZoneKind } from './zoneTypes';

/** The action that fills each kind of zone. */
export const ZONE_ACTIONS = {
  topZone: ActionTypes.TOPZONE_DATA,
  testimonialZone: ActionTypes.FDZONE_DATA,
  repeatDepositZone: ActionTypes.RDZONE_DATA,
  eventDrivenOverlayZone: ActionTypes.EVENT_DRIVEN_OVERLAY,
  nonIntrusiveLobbyZone: ActionTypes.NIC_LOBBYZONE_DATA,
  nonIntrusiveContestZone: ActionTypes.NIC_CONTESTZONE_DATA,
  playWithChampionsZone: ActionTypes.PWCZONE_DATA,
  iOSRateTheApp: ActionTypes.IOS_RATE_THE_APP_EVENT,
  receivePromoCashZone: ActionTypes.SET_PROMO_CASH_MODAL_DATA,
  kycVerification: ActionTypes.KYC_VERIFICATION_EVENT,
  challengeAssociation: ActionTypes.CHALLENGE_ASSOCIATION_EVENT,
  challengeWon: ActionTypes.CHALLENGE_WON_EVENT,
  smartWinZone: ActionTypes.SMART_WIN_EVENT,
} as const satisfies Record<ZoneKind, string>;

/**
 * `Object.keys` is typed as plain strings, hence the cast. The order is that of the table above,
 * so a search takes the earlier kind if two share an id.
 */
export const ZONE_KINDS = Object.keys(ZONE_ACTIONS) as ZoneKind[];
