import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { DeviceInfo } from '../device/DeviceInfo';
import { NavigationService } from '../navigation/NavigationService';

/**
 * A link as the host, a notifier zone or a page gives it: `landingPageURL`, `source`, `campaign_info`,
 * `referrerSource`, `zoneType`, `id`, `gameId`, `bundleType`. Every field may be missing, and whatever else
 * the record holds travels along to the target.
 */
export type DeepLinkData = Record<string, unknown>;

const PLAIN_FIELDS = new Set([
  'landingPageURL',
  'source',
  'referrerSource',
  'zoneType',
  'id',
  'gameId',
  'bundleType',
]);

/** Links come from outside: a record where a text or number belongs counts as missing. */
export const readLink = (link: DeepLinkData): DeepLinkData =>
  Object.fromEntries(
    Object.entries(link).filter(([name, value]) => !PLAIN_FIELDS.has(name) || typeof value !== 'object'),
  );

type Session = {
  store: StoreAccess | null;
  userId?: number | string;
  errorToast: (text: string) => void;
  /** The link that waits to be opened, or is being opened. */
  deeplinkData: DeepLinkData | null;
  /** The link that the host has sent since the last user left. No earlier one may reach the next user. */
  tappedAtLogin: DeepLinkData | null;
  isLoggedIn: boolean;
  /** Targets open over the lobby, so links wait until it is there. */
  hasLobby: boolean;
};

export const linkSession: Session = {
  store: null,
  errorToast: () => {},
  deeplinkData: null,
  tappedAtLogin: null,
  isLoggedIn: false,
  hasLobby: false,
};

export const urlOf = (link: DeepLinkData | null | undefined) =>
  typeof link?.landingPageURL === 'string' ? link.landingPageURL : '';

export function resetDeeplinkData() {
  linkSession.deeplinkData = null;
  linkSession.tappedAtLogin = null;
}

export function sendLandingEvent() {
  const { deeplinkData: link, userId } = linkSession;
  if (!link) return;
  Taxonomy.queue(TaxonomyEvents.DEEPLINK.T_DEEPLINK_LAND_ON_INTENDED_SCREEN, {
    inferredUrl: link.landingPageURL,
    campaignInfo: link.campaign_info,
    sourceOfInvocation: link.source,
    userId,
    device_id: DeviceInfo.getInfo().uniqueId,
  });
}

/** A target that still waits for the service won't open any more. */
export function callOffTarget() {
  lastTarget += 1;
}

/** The target is reached: reported, and the link done with. */
export function land() {
  sendLandingEvent();
  resetDeeplinkData();
}

let lastTarget = 0;

/**
 * For a target that waits for the service: whether it is still the last one asked for, by the same user. A
 * user who has gone on to another screen meanwhile stays there, and the link is dropped.
 */
export function watchTarget({ getState }: StoreAccess): () => boolean {
  lastTarget += 1;
  const mine = lastTarget;
  const hasLeft = watchUser(getState);
  const screen = NavigationService.frontKey();
  return () => {
    if (mine !== lastTarget || hasLeft()) return false;
    // While the app starts there is no screen yet.
    const isHere = !screen || NavigationService.frontKey() === screen;
    if (!isHere) resetDeeplinkData();
    return isHere;
  };
}
