/*
 * Spends a user's coins on a booster for one team, at most one request per user at a time. The
 * request and the look for its effect go to payOnce together, so a payment whose answer was lost
 * can be found again instead of being made twice. Two module-level sets outlive each call: who is
 * spending now, and which choices ended unclear. Only after these are updated does the code turn
 * to the screen: a warning, or new coins and the boosted contest.
 */
import { updateContestDetailInList } from '@/core/actions/contestActions';
import { refreshCoins } from '@/core/actions/refreshCoins';
import { updateUserCoins } from '@/core/actions/rootActions';
import { apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Config } from '@/core/constants/Config';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import type { AppStore } from '@/core/store/appStore';
import { selectIsControlArm } from '@/core/store/selectors/experiments';
import { selectUserId } from '@/core/store/selectors/user';
import { watchPayer, watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import type { BoosterReport } from '../CreateTeam/myTeams/myTeamParams';
import { entryOf } from './findJoined';
import { isUnclear, payOnce } from './payOnce';
import { showUnclear } from './refusals/showUnclear';

type BoosterChoice = { matchId: number; contestId: number; teamId: number; perkId: number };
type Boosted = ContestRecord & { userCoins?: number };

const warn = (text: string) =>
  showTopToast({ text, icon: 'warning', iconColor: colors.toastRed, durationMs: Config.TOAST_DURATION });

/** Users whose coins are being spent: however often they ask, one request is under way at a time. */
const spending = new Set<ReturnType<typeof selectUserId>>();
/** The choices whose last answer was lost, each with its user. */
const unclear = new Set<string>();

/** Puts a booster on a team that has joined, and shows the contest with it. */
export async function applyBooster(store: AppStore, choice: BoosterChoice, report: BoosterReport) {
  const { dispatch, getState } = store;
  const { matchId, contestId, teamId, perkId } = choice;
  const userId = selectUserId(getState());
  // Must come before the first await, together with the add below: that is what makes a second tap
  // in the same moment see the first.
  if (spending.has(userId)) return;
  if (!teamId) return warn('Kindly select a Team first!.');
  spending.add(userId);
  const hasLeft = watchUser(getState);
  const hasSessionEnded = watchPayer(getState);
  const asking = NavigationService.frontKey() ?? '';
  // User and choice together, so a lost answer of one user never makes another user's press, or a
  // press for another perk, start with a look.
  const key = JSON.stringify({ userId, ...choice });
  let hasJoined = false;
  const outcome = await payOnce<Boosted>(
    {
      // After a lost answer this comes late: the look for that payment takes its time.
      send: async () => (hasSessionEnded() ? apiError() : ApiWrapper.Api.applyBoosterToSelectedTeam(choice)),
      // Three results: an error when the look itself failed, the contest when the perk is on the
      // team, null when it is not. On the way it notes whether the team has joined, which later
      // picks the warning.
      async find() {
        const contest = await ApiWrapper.Api.getContestDetails(matchId, contestId);
        if (isApiError(contest)) return contest;
        dispatch(updateContestDetailInList(contest));
        const entry = entryOf(contest, teamId);
        hasJoined = !!entry;
        return entry?.perkIds?.includes(perkId) ? contest : null;
      },
    },
    unclear.has(key),
  );
  spending.delete(userId);
  const { bought, refusal } = outcome;
  // Kept even when the user has left: the next press for this choice must look for the earlier
  // payment before it sends again.
  if (refusal && outcome.mayBePaid) unclear.add(key);
  else unclear.delete(key);
  if (hasLeft()) return;
  if (refusal) {
    if (isUnclear(refusal)) return showUnclear(store, refusal, choice);
    // The fixed text is only for a settled refusal where no look found the team in the contest. A
    // joined team that is short of coins gets the service's own message.
    const saysWhy = hasJoined || outcome.mayBePaid;
    return warn(saysWhy ? refusal.errorMessage : 'You cannot apply booster without joining a team!');
  }
  // Compared with undefined, as a balance of 0 is a real one and has to be stored.
  if (bought.userCoins === undefined) void dispatch(refreshCoins());
  else dispatch(updateUserCoins(bought.userCoins));
  // Reported before the check of the screen, so a booster counts even when the user has moved on.
  Taxonomy.queue(TaxonomyEvents.MY_TEAMS.T_CLICK_ON_APPLY_CTA_UNDER_TEAM_SELECTION, report);
  // The user may have gone on meanwhile.
  if (!NavigationService.isInFront(asking)) return;
  const page = selectIsControlArm(getState()) ? Screen.CONTEST_DETAIL_SCREEN : Screen.LEADERBOARD_V2;
  NavigationService.navigate(page, {
    contestId,
    matchId,
    details: true,
    matchStatus: Match.MATCH_STATUS.UPCOMING,
    boosterAppliedResponse: bought,
  });
}
