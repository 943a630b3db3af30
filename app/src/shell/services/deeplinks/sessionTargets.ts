/*
 * Ends the session, or hands the user over to another app, to the sibling's pages or to poker. The
 * store and the link data come from linkSession. A switch to the TQ app closes the sockets and
 * leaves in comeBack the way to open them again, which is used on return or when the switch fails.
 */
import { getAccountBalance } from '@/core/actions/rootActions';
import { SIBLING_WEB_HOST } from '@/core/constants/buildSettings';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { LOG_MODULES, Logger } from '@/core/logger';
import { watchUser } from '@/core/store/watchUser';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy } from '../analytics/Taxonomy';
import { endSession } from '../endSession';
import { NativeCommunication } from '../native/NativeCommunication';
import { closeSockets, reopenSockets } from '../sockets/sockets';
import { openPoker } from '../vendor/vendorApp';
import { type DeepLinkData, linkSession, urlOf } from './linkSession';

const trace = (...values: unknown[]) => Logger(LOG_MODULES.MISC).trace(...values);

export function refreshUserBalance() {
  void linkSession.store?.dispatch(getAccountBalance());
}

/** Lets the host clear its session. */
export function logout() {
  // The host is asked on a later turn, after the caller has returned.
  setTimeout(() =>
    NativeCommunication.doLogout(
      UrlRegistry.urls.logout,
      () => trace('Logout success-'),
      (error) => trace('logout failed -', error),
    ),
  );
}

export async function logoutGeneric() {
  if (linkSession.store) await endSession(linkSession.store);
}

export const clearAllDataAndLogout = logoutGeneric;

/** Opens the connections that a switch to rummy has closed, for the user who has made it and no other. */
let comeBack = () => {};

/**
 * Looks comeBack up at each call; exporting its value directly would keep the empty function from
 * the start.
 */
export const returnFromTQApp = () => comeBack();

export function switchToTQApp(journey: DeepLinkData | null = null) {
  if (isPlaystoreBuild) return;
  Taxonomy.flushTaxonomyEvents();
  closeSockets();
  // The watch begins with the user who leaves. Without a store the user counts as gone, and the
  // sockets stay closed.
  const hasLeft = linkSession.store ? watchUser(linkSession.store.getState) : () => true;
  comeBack = () => {
    if (!hasLeft()) reopenSockets();
  };
  setTimeout(() =>
    NativeCommunication.switchToTQApp(
      JSON.stringify(journey ?? {}),
      () => trace('switchToTQApp'),
      (error) => {
        trace('switchToTQApp failed!', error);
        // A failed switch leaves the user here, so the connections are needed again.
        comeBack();
      },
    ),
  );
}

/**
 * Group 1 is the host. A user name before it or a port other than 443 prevents a match; the host
 * may be followed by a path, a query, a fragment or nothing.
 */
const siblingAddress = /^https:\/\/([^/?#:@\\]+)(:443)?([/?#]|$)/i;

/** The host opens whatever it is handed, so only the sibling's own pages are. */
export function openSiblingLink(link: DeepLinkData) {
  const url = urlOf(link);
  if (siblingAddress.exec(url)?.[1]?.toLowerCase() !== SIBLING_WEB_HOST) return;
  NativeCommunication.handleDeeplink(JSON.stringify({ url, source: link.zoneType }));
}

export function launchPoker() {
  const { store, deeplinkData } = linkSession;
  if (!store) return;
  const cashBalance = store.getState().root.accountBalance?.cashBalance;
  // A balance that has not been loaded is passed as undefined, not as zero.
  const balance = typeof cashBalance === 'number' ? cashBalance : undefined;
  void openPoker(store, { balance, ...deeplinkData });
}
