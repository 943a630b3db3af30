/*
 * Leads a link to a contest list, to team creation, to an invite, to the lobby or to the tab of a
 * sport. For a contest or a team the match is looked up in the upcoming list of the store and
 * loaded only if it is not there; a screen opens only while the match is upcoming and its
 * registration open. The functions share linkSession, which holds the store, the error toast and
 * the data of the current link. Requests take time, so a check from watchTarget, made before each
 * request, decides afterwards whether its result may still be used.
 */
import { getContestsSuccess, setReferrerSource } from '@/core/actions/contestActions';
import { getList, getPeerMatchList, setSportsType } from '@/core/actions/homeActions';
import { updateMyTeams } from '@/core/actions/myTeamActions';
import { API_ERROR_TEXTS, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Contest } from '@/core/constants/Contest';
import { DeepLink } from '@/core/constants/DeepLink';
import { Events as EventNames } from '@/core/constants/Events';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import type { ContestListResponse } from '@/core/records/contests';
import type { MatchRecord, Sport } from '@/core/records/matches';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { NavigationService } from '../navigation/NavigationService';
import { linkSession, resetDeeplinkData, sendLandingEvent, watchTarget } from './linkSession';

/**
 * Serves both as the key of a list in the store and as the matchStatus of a match.
 */
const UPCOMING = 1;
const { REG_OPEN } = Match.MATCH_SUB_STATUS;
const { EMAIL } = Contest.REFERRER_SOURCE;
const { GENERIC_ERROR_TEXT } = LegacyEnums;

type MatchTarget = { matchId?: number | string; showPrivateContestScreen?: boolean };

/**
 * The ids are compared strictly, so the text '123' does not find a match whose id is the number
 * 123. Gives undefined as well when there is no store or the list has not arrived.
 */
export function findMatchInUpcomingMatches(matchId: unknown): MatchRecord | undefined {
  const upcoming = linkSession.store?.getState().match.list.matches[UPCOMING];
  return upcoming?.find((match) => match.matchId === matchId);
}

/** The match that a link names. One outside the shown list is loaded with its peers; a load that fails shows its own message. */
async function loadMatch(store: StoreAccess, matchId: unknown, missingText: string) {
  // Made before the request and asked after it, so that a change during the wait can be noticed.
  const isWanted = watchTarget(store);
  const isLoaded = await store.dispatch(getPeerMatchList(Number(matchId)));
  // An unwanted target ends without a toast and without a reset, as the link data may by now
  // belong to another link.
  if (!isWanted()) return undefined;
  // The dispatch only tells whether loading worked; the match itself is searched for again in the
  // store.
  const match = isLoaded ? findMatchInUpcomingMatches(matchId) : undefined;
  if (match) return match;
  resetDeeplinkData();
  if (isLoaded) linkSession.errorToast(missingText);
  return undefined;
}

export async function navigateToContestScreen(target: MatchTarget) {
  const { store } = linkSession;
  if (!store) return;
  const match =
    findMatchInUpcomingMatches(target.matchId) ??
    (await loadMatch(store, target.matchId, DeepLink.UNKNOWN_CONTEST_URL_ERROR));
  if (match) await processContestScreenNav(target, match);
}

/**
 * Waits for the contests of the match and shows them, or shows the error. Registration that is not
 * open ends the link without a request.
 */
export async function processContestScreenNav(target: MatchTarget, match: MatchRecord) {
  const { store, errorToast } = linkSession;
  if (!store || match.matchStatus !== UPCOMING) return;
  if (match.matchSubStatus !== REG_OPEN) return resetDeeplinkData();
  const isWanted = watchTarget(store);
  const reply = await ApiWrapper.Api.getContests(match.matchId);
  if (!isWanted()) return;
  if (!isApiError(reply)) showContests(store, target, match, reply);
  // A link has a text of its own for an answer without contests.
  else errorToast(reply.errorMessage === GENERIC_ERROR_TEXT ? API_ERROR_TEXTS.UNKNOWN : reply.errorMessage);
  // Stays behind both branches, since showContests still reads the link data for analytics and the
  // referrer.
  resetDeeplinkData();
}

/**
 * The contests and teams of the reply go into the store before the event that opens the screen, so
 * a listener finds them there.
 */
function showContests(
  { dispatch, getState }: StoreAccess,
  { showPrivateContestScreen }: MatchTarget,
  match: MatchRecord,
  reply: ContestListResponse,
) {
  const { deeplinkData: link } = linkSession;
  // The source may come as text, hence Number. A link without one gives NaN, which equals nothing,
  // and so does not count as email.
  const isFromEmail = Number(link?.referrerSource) === EMAIL;
  Taxonomy.queue(TaxonomyEvents.DEEPLINK.T_DEEPLINK_CONTEST_INITIATOR, {
    ...link,
    source: isFromEmail ? 'transactional_mail' : '',
  });
  if (isFromEmail) dispatch(setReferrerSource(EMAIL));
  dispatch(getContestsSuccess(reply));
  if (reply.userTeams) dispatch(updateMyTeams(reply.matchId, reply.userTeams));
  sendLandingEvent();
  // A join for the match before may have been asked for since the link was tapped.
  Events.emit(EventNames.LINK_OPENS_SCREEN);
  Events.emit(EventNames.NAVIGATETOCONTEST, {
    matchId: match.matchId,
    myMatch: false,
    item: match,
    matchStatus: match.matchStatus,
    screenToShow: selectIsNewerArm(getState()) ? Screen.CONTEST_SECTION : Screen.CONTEST_LIST_LOADING,
    showPrivateContestScreen,
    // Whatever the caller passes for the first two arguments is ignored: both go on as false, and
    // only the sport is taken over.
    getList: (_myMatches: unknown, _isSilent: unknown, sport: Sport) =>
      dispatch(getList(false, false, sport)),
    sportsType: getState().match.sportsType,
  });
}

export async function navigateToCreateTeamScreen(target: MatchTarget) {
  const { store } = linkSession;
  if (!store) return;
  const known = findMatchInUpcomingMatches(target.matchId);
  const match = known ?? (await loadMatch(store, target.matchId, DeepLink.UNKNOWN_CREATE_TEAM_URL_ERROR));
  if (!match) return;
  // When the match had to be loaded first, analytics expect the event without the link's data.
  if (!known) resetDeeplinkData();
  processCreateTeamNav(match);
  // Also covers a match that processCreateTeamNav has declined to open.
  resetDeeplinkData();
}

/**
 * Returns silently unless the match is upcoming and open. The link data are left to the caller,
 * because the event queued here reads them.
 */
export function processCreateTeamNav(match: MatchRecord) {
  if (match.matchStatus !== UPCOMING || match.matchSubStatus !== REG_OPEN) return;
  Taxonomy.queue(TaxonomyEvents.DEEPLINK.T_DEEPLINK_CREATE_TEAM_EVENTS_INITIATOR, linkSession.deeplinkData);
  sendLandingEvent();
  NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, { matchId: match.matchId });
}

/** The lobby's listener opens the invite screen with what is emitted here. */
export function navigateToInviteContest(invitation: object | null = null) {
  if (!linkSession.store) return;
  Taxonomy.queue(TaxonomyEvents.DEEPLINK.T_DEEPLINK_INVITE_CONTEST_INITIATOR, linkSession.deeplinkData);
  sendLandingEvent();
  Events.emit(EventNames.NAVIGATE_TO_INVITE_CODE, invitation);
  resetDeeplinkData();
}

export function goToLobby() {
  NavigationService.resetAndNavigate(0, Screen.MAIN_TAB_BAR);
}

/**
 * Finds the tab by its displayed name, whatever the case: the id 'football' fits a tab shown as
 * 'Football'. An unknown sport leaves the user where they are, as the lobby is opened only after a
 * tab was found.
 */
export function navigateToSportsTab({ id }: { id?: number | string }) {
  const { store } = linkSession;
  if (!store) return;
  const name = String(id).toLowerCase();
  const tab = store
    .getState()
    .match.sportsTabsInfo.find(({ displayName }) => displayName.toLowerCase() === name);
  if (!tab) return;
  goToLobby();
  store.dispatch(setSportsType(tab.sportsType));
  void store.dispatch(getList(false, false, tab.sportsType));
}
