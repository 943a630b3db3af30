/*
 * Opens the screen that a parsed link asks for. A single table maps each screen name to a function
 * of the neighbouring modules, and openTarget runs the entry once the user may leave the present
 * screens. The data of the link live in linkSession, where entries and analytics read them.
 * Entries wrapped in thenForget have these data reset as soon as they return; the others leave
 * that to the function they call.
 */
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { leaveScreens } from '../navigation/leaving';
import { NavigationService } from '../navigation/NavigationService';
import * as carrom from './carromTargets';
import * as leaderboards from './leaderboardTargets';
import { type DeepLinkData, linkSession, resetDeeplinkData } from './linkSession';
import * as matches from './matchTargets';
import * as pages from './pageTargets';
import type { DeepLinkTarget } from './parseDeepLinkUrl';
import * as session from './sessionTargets';

type Request = {
  target: DeepLinkTarget;
  /** Absent when the link waited for the lobby. */
  link?: DeepLinkData | null;
  /**
   * Matters only to the add-cash and carrom entries; the others ignore it.
   */
  bundleType: string | null;
};
/**
 * The result is void, so the promise of an asynchronous opener is dropped and nothing here waits
 * for it.
 */
type Open = (request: Request) => void;

const { BTE_LEADERBOARD, DEEPLINK, TICKET_STORE, VIDEO } = TaxonomyEvents;

/**
 * A function, because the source has to be read when the link is opened and not when the module
 * loads. The source 'sms' gives 'click_on_deep_links_sms'; without one the text ends at the
 * underscore.
 */
const fromLink = () => `click_on_deep_links_${linkSession.deeplinkData?.source ?? ''}`;

/**
 * Resets as soon as the opener returns, not when a promise settles. Contest and create-team
 * entries must stay unwrapped, since they read the link data after a request and reset them on
 * their own.
 */
const thenForget =
  (open: Open): Open =>
  (request) => {
    open(request);
    resetDeeplinkData();
  };

/**
 * For screens that take no parameters; the union lists the route names for which this is allowed.
 */
const route = (name: 'BonusCashPage' | 'VipLanding' | 'PromoCashExpiry'): Open =>
  thenForget(() => NavigationService.navigate(name));

/**
 * The keys are the screen values that parseDeepLinkUrl returns, so a new kind of link needs a
 * pattern there and an entry here. If a key stood here twice, the later entry would silently win.
 */
const targets = new Map<string, Open>([
  [Screen.CONTESTS, ({ target }) => matches.navigateToContestScreen({ matchId: target.id })],
  [
    Screen.PRIVATE_CONTEST,
    ({ target }) => matches.navigateToContestScreen({ matchId: target.id, showPrivateContestScreen: true }),
  ],
  [
    Screen.INVITE_CODE,
    ({ target, link }) => matches.navigateToInviteContest({ invitecode: target.id, deepLinkData: link }),
  ],
  [
    Screen.MATCH_CENTER,
    thenForget(({ link }) => {
      matches.goToLobby();
      Taxonomy.queue(DEEPLINK.T_DEEPLINK_MATCH_CENTER_INITIATOR, link);
    }),
  ],
  [Screen.CHOOSE_TEAM, ({ target }) => matches.navigateToCreateTeamScreen({ matchId: target.id })],
  [Screen.MATCH_CENTER_SPORT_TAB, thenForget(({ target }) => matches.navigateToSportsTab(target))],

  [Screen.PROMOTIONS, pages.navigateToPromotionsScreen],
  [Screen.BAF, ({ link }) => pages.navigateToBafScreen(link)],
  [Screen.MY_ACCOUNT, ({ link }) => pages.navigateToMyAccountScreen(link)],
  [Screen.VIEW_TRANSACTIONS, ({ link }) => pages.navigateToViewTransactionsScreen(link)],
  [Screen.BONUS_SUMMARY, ({ link }) => pages.navigateToBonusSummaryScreen(link)],
  [Screen.REQUEST_WITHDRAWAL, ({ link }) => pages.navigateToWithdrawScreen(link)],
  [Screen.WITHDRAW_STATUS, ({ link }) => pages.navigateToWithdrawStatusScreen(link)],
  [Screen.ADD_CASH, ({ link, bundleType }) => pages.triggerAddCash(link, bundleType)],
  [Screen.ADD_CASH_LIMITS, pages.triggerAddCashLimits],
  [
    Screen.TICKET_STORE,
    ({ target }) => {
      // fromLink reads the session's link data, so the event is built before the page function
      // goes on to land.
      Taxonomy.queue(TICKET_STORE.T_TICKET_STORE_INITIATOR, { journeyInitiator: fromLink() });
      pages.navigateToTicketStoreScreen({ ticketId: target.id });
    },
  ],
  [
    Screen.VIDEO_LIB_WEBVIEW,
    () => {
      Taxonomy.queue(VIDEO.T_LIBRARY_OPENED, { initiationPoint: fromLink() });
      pages.navigateToVideoLibrary();
    },
  ],
  [Screen.BONUSCASH, route(Screen.BONUSCASH)],
  [Screen.VIPLANDING, route(Screen.VIPLANDING)],
  [Screen.PROMOCASHEXPIRY, route(Screen.PROMOCASHEXPIRY)],
  [Screen.HELP_AND_SUPPORT, thenForget(pages.navigateToHelpAndSupport)],
  [Screen.QUIZZER, pages.navigateToQuizzer],
  [
    Screen.SCRATCH_CARD,
    () => {
      // Both values come from the session, not from the target: the parser turns lobby/smartWin/5
      // into a screen alone and drops the 5.
      const { zoneType, id } = linkSession.deeplinkData ?? {};
      pages.navigateToScratchCard(zoneType, id);
    },
  ],
  [Screen.CHALLENGER, pages.navigateToChallenger],

  [
    Screen.SERIES_LEADERBOARD,
    ({ target }) => {
      Taxonomy.queue(BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_INIT, { journeyInitiator: fromLink() });
      leaderboards.navigateToSeriesLeaderboardScreen(target.id);
    },
  ],
  [Screen.NEW_LEADERBOARD, ({ target }) => leaderboards.navigateToLeaderboardPage({ lbId: target.id })],
  [Screen.NEW_LB_HOW_TO_PLAY, ({ target }) => leaderboards.navigateToNewLBHowToPlay({ lbId: target.id })],
  [Screen.SERIES_LB_HOW_TO_PLAY, ({ target }) => leaderboards.navigateToSeriesLbHowToPlay(target.id)],

  [
    Screen.CARROM_LOBBY,
    thenForget(({ target, link, bundleType }) => {
      // A link that waited for the lobby is absent from the request, so the session's data stand
      // in.
      const named = link ?? linkSession.deeplinkData;
      // Only a tournament link carries a tab: lobby/carrom opens the lobby,
      // lobby/carrom/tournament/T-1_a has tab 1 and opens the tournament.
      if (target.tab === undefined) carrom.navigateToCarromLobby(named, 'deeplink', bundleType);
      else carrom.navigatetoCarromTournament(target, 'deeplink');
    }),
  ],

  [Screen.POKER, thenForget(session.launchPoker)],
  [
    Screen.GO_TO_TQ,
    thenForget(() => {
      // The spread makes a copy, which outlives the reset that follows; switchToTQApp turns it
      // into text only later.
      const link = linkSession.deeplinkData;
      session.switchToTQApp({ ...link, initiation_point: link?.source });
    }),
  ],
]);

/** Opens what a link has resolved to, over the lobby. */
export function openTarget(request: Request) {
  // Remembered by identity, so that the second callback resets the data only if they are still
  // those of this link.
  const { deeplinkData } = linkSession;
  leaveScreens(
    () => {
      NavigationService.popToTop();
      // Runs after popToTop, so the target lies directly over the lobby. A screen that the table
      // does not know opens nothing further.
      targets.get(request.target.screen ?? '')?.(request);
    },
    // Another link may have taken its place while the user was asked.
    () => linkSession.deeplinkData === deeplinkData && resetDeeplinkData(),
  );
}
