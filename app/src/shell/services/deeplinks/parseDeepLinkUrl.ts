import { DeepLink } from '@/core/constants/DeepLink';
import { Screen } from '@/core/constants/Screen';

export type DeepLinkTarget = {
  /** A route, or a name that only the table of targets knows. */
  screen?: string;
  id?: number | string;
  gameId?: number | string;
  tab?: number;
};

/** The part of the link that matched, and the invite code where there is one. */
type Found = { path: string; code?: string };
type Read = (found: Found) => DeepLinkTarget;

const TOURNAMENT_TAB = 1;
export const SIBLING_LINK = 'tavrelo';

function lastPiece(path: string): number | string {
  const piece = path.slice(path.lastIndexOf('/') + 1);
  const number = Number(piece);
  return Number.isNaN(number) ? piece : number;
}

/** Codes are letters and digits: 12E4 and 0071 are no numbers, 555 is one. */
function inviteCode(code = ''): number | string {
  const number = Number(code);
  return Number.isFinite(number) && String(number) === code ? number : code;
}

const to =
  (screen: string): Read =>
  () => ({ screen });
const withId =
  (screen: string): Read =>
  ({ path }) => ({ screen, id: lastPiece(path) });

/** Several patterns can fit one link: the first in this order decides. */
const TARGETS: readonly [keyof typeof DeepLink.REGEX, Read][] = [
  ['tavrelo', () => ({ id: SIBLING_LINK })],
  ['contest', withId(Screen.CONTESTS)],
  ['privateContest', withId(Screen.PRIVATE_CONTEST)],
  ['invite', ({ code }) => ({ screen: Screen.INVITE_CODE, id: inviteCode(code) })],
  ['createTeam', withId(Screen.CHOOSE_TEAM)],
  ['lobby', to(Screen.MATCH_CENTER)],
  ['promotions', to(Screen.PROMOTIONS)],
  ['baf', to(Screen.BAF)],
  ['requestWithdrawal', to(Screen.REQUEST_WITHDRAWAL)],
  ['withdrawStatus', to(Screen.WITHDRAW_STATUS)],
  ['MyAccountWebView', to(Screen.MY_ACCOUNT)],
  ['viewTransactions', to(Screen.VIEW_TRANSACTIONS)],
  ['bonusSummmary', to(Screen.BONUS_SUMMARY)],
  ['addCash', to(Screen.ADD_CASH)],
  ['addCashLimits', to(Screen.ADD_CASH_LIMITS)],
  ['ticketStore', withId(Screen.TICKET_STORE)],
  ['seriesLeaderboard', withId(Screen.SERIES_LEADERBOARD)],
  ['newLeaderboard', withId(Screen.NEW_LEADERBOARD)],
  ['newLBHowToPlay', withId(Screen.NEW_LB_HOW_TO_PLAY)],
  ['videoLibrary', to(Screen.VIDEO_LIB_WEBVIEW)],
  ['howToPlay', withId(Screen.SERIES_LB_HOW_TO_PLAY)],
  ['goToTQ', to(Screen.GO_TO_TQ)],
  ['carromlobby', ({ path }) => ({ screen: Screen.CARROM_LOBBY, gameId: lastPiece(path) })],
  [
    'tournamentCarrom',
    ({ path }) => ({ screen: Screen.CARROM_LOBBY, id: lastPiece(path), tab: TOURNAMENT_TAB }),
  ],
  ['goToSport', withId(Screen.MATCH_CENTER_SPORT_TAB)],
  ['bonuscash', to(Screen.BONUSCASH)],
  ['vipLanding', to(Screen.VIPLANDING)],
  ['goToPoker', to(Screen.POKER)],
  ['promocashExpiry', to(Screen.PROMOCASHEXPIRY)],
  ['helpAndSupport', to(Screen.HELP_AND_SUPPORT)],
  ['quizzer', to(Screen.QUIZZER)],
  ['smartWin', to(Screen.SCRATCH_CARD)],
  ['challenger', to(Screen.CHALLENGER)],
];

/** No link of ours is that long, and the patterns would hold the client up for seconds. */
const MAX_LENGTH = 2000;

function decoded(url: string): string {
  try {
    return decodeURI(url);
  } catch {
    return url;
  }
}

/** What a link on the service's web host asks for; nothing when it fits no pattern. */
export function parseDeepLinkUrl(url: string): DeepLinkTarget {
  if (url.length > MAX_LENGTH) return {};
  const link = decoded(url);
  const [path, code] = new RegExp(Object.values(DeepLink.REGEX).join('|')).exec(link) ?? [];
  if (path === undefined) return {};
  const decider = TARGETS.find(([key]) => new RegExp(DeepLink.REGEX[key]).test(link));
  return decider?.[1]({ path, code }) ?? {};
}
