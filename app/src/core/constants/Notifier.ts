/**
 * Maps the zone ids of pushed messages to zone types, and names the ids for each system. A zone
 * with different ids on the two systems has two entries here with one type: 910 and 1001 both give
 * `VPX_TOP_ZONE`. Ids that both systems share, such as 3001, need only one. Ids like 101 or 3102
 * have no entry, so their lookup gives undefined.
 */
const VPX_ZONE_MAP: Readonly<Record<string, string>> = {
  '910': 'VPX_TOP_ZONE',
  '1001': 'VPX_TOP_ZONE',
  '911': 'VPX_FD_TESTIMONIAL',
  '1002': 'VPX_FD_TESTIMONIAL',
  '912': 'VPX_RD_TESTIMONIAL',
  '1003': 'VPX_RD_TESTIMONIAL',
  '913': 'VPX_EVENT_DRIVEN_OVERLAY',
  '1004': 'VPX_EVENT_DRIVEN_OVERLAY',
  '914': 'VPX_NIC_LOBBY',
  '1005': 'VPX_NIC_LOBBY',
  '915': 'VPX_NIC_CONTEST',
  '1006': 'VPX_NIC_CONTEST',
  '917': 'VPX_MY_JOINED_CONTESTS_PWC',
  '1007': 'VPX_MY_JOINED_CONTESTS_PWC',
  '3001': 'VPX_RECEIVE_PROMOCASH_ZONE',
  '4000': 'VPX_LOBBY_BOTTOM_BAR_SCRATCH_CARD',
};

/** Ids of the zones that the service pushes messages into, by the system that the phone runs. */
export const Notifier = {
  android: {
    topZone: '910',
    testimonialZone: '911',
    repeatDepositZone: '912',
    eventDrivenOverlayZone: '913',
    nonIntrusiveLobbyZone: '914',
    nonIntrusiveContestZone: '915',
    playWithChampionsZone: '917',
    iOSRateTheApp: '1008',
    receivePromoCashZone: '3001',
    kycVerification: '101',
    challengeAssociation: '3101',
    challengeWon: '3102',
    smartWinZone: '4000',
  },
  ios: {
    topZone: '1001',
    testimonialZone: '1002',
    repeatDepositZone: '1003',
    eventDrivenOverlayZone: '1004',
    nonIntrusiveLobbyZone: '1005',
    nonIntrusiveContestZone: '1006',
    playWithChampionsZone: '1007',
    iOSRateTheApp: '1008',
    receivePromoCashZone: '3001',
    kycVerification: '101',
    challengeAssociation: '3101',
    challengeWon: '3102',
    smartWinZone: '4000',
  },
  /** Zone type by zone id; some zones have none. */
  VPX_ZONE_MAP,
} as const;

/**
 * Taken from the `android` keys alone, so a kind added there must be added to `ios` too before it
 * can index both.
 */
export type NotifierZoneKind = keyof typeof Notifier.android;
