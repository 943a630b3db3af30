import { closeRootModal } from '@/core/actions/notifierActions';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { isRecord } from '@/core/helpers/parseRecord';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import * as carrom from './carromTargets';
import { closeDialogs } from './closeDialogs';
import * as leaderboards from './leaderboardTargets';
import {
  callOffTarget,
  type DeepLinkData,
  linkSession,
  readLink,
  resetDeeplinkData,
  sendLandingEvent,
  urlOf,
  watchTarget,
} from './linkSession';
import * as matches from './matchTargets';
import { openTarget } from './openTarget';
import * as pages from './pageTargets';
import { parseDeepLinkUrl, SIBLING_LINK } from './parseDeepLinkUrl';
import * as session from './sessionTargets';

const MODAL_CLOSES_AFTER = 1500;

/** The host's hand-over record; its `payload` is the link. */
type HandOver = Record<string, unknown> | null;

type Settings = {
  store: StoreAccess;
  userId?: number | string;
  errorToast: (text: string) => void;
  deeplinkData?: HandOver;
};

function linkIn(handOver: HandOver | undefined) {
  const link = isRecord(handOver?.payload) ? readLink(handOver.payload) : null;
  return link?.landingPageURL && link.source ? link : null;
}

function initialize({ store, userId, errorToast, deeplinkData }: Settings) {
  Object.assign(linkSession, {
    store,
    userId,
    errorToast,
    deeplinkData: linkIn(deeplinkData) ?? linkSession.tappedAtLogin,
    tappedAtLogin: null,
    isLoggedIn: true,
    hasLobby: false,
  });
}

/** The user has left: until somebody stands in the lobby again, no link opens anything. */
function stop() {
  resetDeeplinkData();
  linkSession.isLoggedIn = false;
  linkSession.hasLobby = false;
}

/** The session has ended: a link that was being opened waits until its user is back, and so does a later one. */
function pause() {
  linkSession.isLoggedIn = false;
  callOffTarget();
}

function goOn(handOver: HandOver) {
  linkSession.isLoggedIn = true;
  processDeeplink(linkIn(handOver));
}

/** A link that the user has tapped outside the client. At the login it waits for whoever gets in. */
function takeHostLink(link: DeepLinkData) {
  if (!isPlaystoreBuild && !linkSession.isLoggedIn) linkSession.tappedAtLogin = readLink(link);
  processDeeplink(link);
}

function reportLink(link: DeepLinkData, isNew: boolean) {
  const { source, campaign_info, landingPageURL } = link;
  const { T_DEEPLINK_APP_LAUNCH_INITIATOR, T_DEEPLINK_APP_RUNNING_INITIATOR } = TaxonomyEvents.DEEPLINK;
  Taxonomy.queue(isNew ? T_DEEPLINK_APP_RUNNING_INITIATOR : T_DEEPLINK_APP_LAUNCH_INITIATOR, {
    source,
    campaign_info,
    landingPageURL,
  });
}

/**
 * Opens a link, or without one the link that is waiting. The lobby passes its navigation when it mounts:
 * before that a link can only wait. The store flavour opens none.
 */
function processDeeplink(
  given?: DeepLinkData | null,
  navigation?: unknown,
  bundleType: string | null = null,
) {
  if (isPlaystoreBuild) return;
  const link = given && readLink(given);
  if (navigation) linkSession.hasLobby = true;
  if (link) linkSession.deeplinkData = link;
  const asked = link ?? linkSession.deeplinkData;
  if (!asked || (!link && !urlOf(asked))) return;

  reportLink(asked, !!link);
  const target = parseDeepLinkUrl(urlOf(asked));
  if (link && target.id === SIBLING_LINK && !target.screen) return session.openSiblingLink(link);
  const { store, hasLobby, isLoggedIn } = linkSession;
  if (!target.screen || !isLoggedIn || !hasLobby || !store) return;

  watchTarget(store);
  closeDialogs(store);
  setTimeout(() => store.dispatch(closeRootModal()), MODAL_CLOSES_AFTER);
  Taxonomy.queue(TaxonomyEvents.GENERIC.DEEPLINK_RECEIVED, target);
  // The lobby asks while it mounts, a moment before the stack around it takes orders.
  queueMicrotask(() => openTarget({ target, link, bundleType }));
}

/** Turns links into navigation, and lets the rest of the client open the same targets. */
export const DeepLinkManager = {
  initialize,
  pause,
  goOn,
  stop,
  takeHostLink,
  processDeeplink,
  resetDeeplinkData,
  sendLandingEvent,
  ...matches,
  ...pages,
  ...leaderboards,
  ...carrom,
  ...session,
};
