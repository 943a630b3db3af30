import type { Reader } from '@/core/api/readReply';
import { isRecord } from '@/core/helpers/parseRecord';
import { track } from '@/core/ports';
import { addWin } from './challengeWins';
import { bannerFields, cardFields } from './zoneReaders';
import type { NicZoneItem, TopZoneItem, ZoneItem, ZoneKind, ZoneValues } from './zoneTypes';

type ZoneItems = [ZoneItem, ...ZoneItem[]];

function parse(message: string): unknown {
  try {
    return JSON.parse(message);
  } catch {
    // Analytics reads the store, which it may not do inside a reducer: the report waits until that is done.
    queueMicrotask(() => track('GENERIC', 'JSON_PARSE_ERROR', message));
    return null;
  }
}

const recordOf = (message: unknown): Record<string, unknown> | null => {
  const value = typeof message === 'string' ? parse(message) : message;
  return isRecord(value) ? value : null;
};

/** The service's own fields and ours; nothing when the message is of no use. */
function entryOf<Fields>({ id, message, trackingIdentifier = '' }: ZoneItem, read: Reader<Fields>) {
  const sent = recordOf(message);
  const fields = sent ? read({ ...sent }) : undefined;
  return fields && { ...fields, id, trackingIdentifier, shownEvent: false };
}

const bannerOf = (item: ZoneItem): TopZoneItem | undefined => entryOf(item, bannerFields);

const isUsable = (message: unknown) =>
  typeof message === 'string' || (typeof message === 'object' && !!message);

const textOf = (message: unknown) =>
  typeof message === 'string' ? message : (JSON.stringify(message) ?? '');

function addCards(items: ZoneItem[], current: NicZoneItem[] = [], zoneId: string): NicZoneItem[] | undefined {
  const cards = [...current];
  for (const item of items) {
    const messageText = textOf(item.message);
    if (cards.some((card) => card.id === item.id && card.messageText === messageText)) continue;
    const entry = entryOf(item, cardFields);
    if (entry) cards.push({ ...entry, zoneId, messageText });
  }
  return cards.length > current.length ? cards : undefined;
}

/** Of a challenge only the first message counts; one without content is an empty record. */
const challengeOf = ([{ message }]: ZoneItems) => (message ? recordOf(message) : {});

type Rule<Kind extends ZoneKind> = (
  items: ZoneItems,
  current: ZoneValues[Kind] | undefined,
  zoneId: string,
) => ZoneValues[Kind] | null | undefined;

/** A zone's next value from its new items, or nothing when it stays as it is. */
export const zoneRules: { [Kind in ZoneKind]: Rule<Kind> } = {
  topZone: (items) => items.map(bannerOf).filter((banner) => banner !== undefined),
  testimonialZone: ([item]) => bannerOf(item),
  repeatDepositZone: ([item]) => bannerOf(item),
  playWithChampionsZone: ([item]) => {
    const banner = bannerOf(item);
    return banner && { ...banner, matchOfDisplay: item.matchofDisplay };
  },
  eventDrivenOverlayZone: ([item], current) => {
    const { id, message, trackingIdentifier = '', overlayParams = null } = item;
    if (current?.id === id && current.html === message) return undefined;
    const html = typeof message === 'string' ? message : '';
    return { id, html, trackingIdentifier, overlayParams, shownEvent: false };
  },
  nonIntrusiveLobbyZone: addCards,
  nonIntrusiveContestZone: addCards,
  iOSRateTheApp: ([{ id, message }], current) => {
    const fields = current?.id === id ? null : recordOf(message);
    return fields && { ...fields, id };
  },
  receivePromoCashZone: ([{ id, message }]) => {
    const fields = recordOf(message);
    return fields && { ...fields, id };
  },
  kycVerification: ([{ id, message, trackingIdentifier = '' }]) =>
    isUsable(message) ? [{ id, message, trackingIdentifier, shownEvent: false }] : undefined,
  smartWinZone: ([{ id, message }]) => (isUsable(message) ? [{ id, message, shownEvent: false }] : undefined),
  challengeAssociation: challengeOf,
  challengeWon: (items, current) => {
    const win = challengeOf(items);
    return win && addWin(current, win);
  },
};

const markShown = <Value extends object>(value: Value): Value =>
  Array.isArray(value)
    ? (Object.assign([...value], { shownEvent: true }) as unknown as Value)
    : { ...value, shownEvent: true };

/** The banners of the top zone are marked one by one, any other zone as a whole. */
export const markZone = (value: ZoneValues[ZoneKind], isTopZone: boolean): ZoneValues[ZoneKind] =>
  isTopZone ? (value as TopZoneItem[]).map(markShown) : markShown(value);
