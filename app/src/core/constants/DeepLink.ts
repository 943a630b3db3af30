/*
 * Keeps the link patterns that tell which screen a link opens, the base address of invite links,
 * and two texts about a match whose deadline has passed. The patterns are strings, not RegExp
 * objects, so that they can be joined. An invite code put after `URL.invite` gives a link that the
 * `invite` pattern finds again.
 */
import { PRODUCT_WEB_HOST } from './buildSettings';

/**
 * With `lobby/contests/invite/AB12?x=1`, `contest` fails because it wants digits up to the end,
 * and `invite` captures `AB12` while its last group takes `?x=1`. Patterns without `$`, such as
 * `lobby/quizzer`, also accept links that go on after the match.
 */
export const DeepLink = {
  /**
   * Matched anywhere in a decoded link. The parser joins them, in this order, into one alternation whose
   * first group is the invite code: no pattern before `invite` may have a group.
   */
  REGEX: {
    contest: 'lobby/contests/[0-9]+$',
    privateContest: 'lobby/private-contest/[0-9]+$',
    invite: 'lobby/contests/invite/([A-Z,a-z,0-9]+)(/??.*)?$',
    lobby: 'lobby/?$',
    baf: 'lobby/baf/?$',
    promotions: 'lobby/promotions/?$',
    MyAccountWebView: 'lobby/myAccount/?$',
    viewTransactions: 'lobby/viewTransactions/?$',
    bonusSummmary: 'lobby/bonusSummary/?$',
    addCash: 'lobby/addcash/?$',
    requestWithdrawal: 'lobby/requestWithdrawal/?$',
    withdrawStatus: 'lobby/withdrawStatus/?$',
    addCashLimits: 'lobby/addcashlimits/?$',
    createTeam: 'lobby/create-team/[0-9]+$',
    ticketStore: 'lobby/ticketStore/[0-9]+$',
    seriesLeaderboard: 'lobby/seriesLeaderboard/[0-9]+$',
    newLeaderboard: 'lobby/newLeaderboard/[0-9]+$',
    newLBHowToPlay: 'lobby/newLBHowToPlay/[0-9]+$',
    videoLibrary: 'lobby/videoLibrary/?$',
    howToPlay: 'lobby/howToPlay/[0-9]+$',
    goToTQ: 'lobby/gotorummy/?$',
    carromlobby: 'lobby/carrom(/?)(([0-9]+)?/([A-Za-z0-9]+)?)?$',
    tournamentCarrom: 'lobby/carrom/tournament(/?)[A-Za-z0-9_-]*$',
    tavrelo: 'tavrelo',
    goToSport: 'lobby/sport/[a-z]+$',
    bonuscash: 'lobby/bonuscash',
    vipLanding: 'lobby/vipLanding',
    goToPoker: 'lobby/gotopoker(/?)([A-Z,a-z,0-9]+)?(/??.*)?$',
    promocashExpiry: 'lobby/new_wallet',
    helpAndSupport: 'lobby/help-and-support',
    quizzer: 'lobby/quizzer',
    smartWin: 'lobby/smartWin',
    challenger: 'lobby/challenger',
  },
  URL: { invite: `https://${PRODUCT_WEB_HOST}/lobby/contests/invite/` },
  UNKNOWN_CONTEST_URL_ERROR: 'Deadline for this match is passed to join any contest.',
  UNKNOWN_CREATE_TEAM_URL_ERROR: 'Deadline for this match is passed to create any team.',
} as const;
