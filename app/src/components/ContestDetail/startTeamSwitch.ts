import { showGenericError } from '@/core/actions/errorActions';
import { updateSwitchTeams } from '@/core/actions/myTeamActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Contest } from '@/core/constants/Contest';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

type Asked = {
  matchId: number;
  contest: ContestRecord;
  /** The team beside whose button the user has pressed last: it gives up its place. */
  currentTeam: () => number | undefined;
  /** Of the screen that asks: the user may have gone on before the teams are there. */
  routeKey: string;
};

/** Fetches the user's teams, and those of them that are in the contest, and lets the user choose. */
export async function startTeamSwitch({ dispatch, getState }: StoreAccess, asked: Asked): Promise<void> {
  const { matchId, routeKey } = asked;
  const { contestId, contestCategoryType, userJoinedTeams } = asked.contest;
  const hasLeft = watchUser(getState);
  const { Api } = ApiWrapper;
  const [all, joined] = await Promise.all([Api.getMyTeams(matchId), Api.getMyTeams(matchId, contestId)]);
  if (hasLeft() || !NavigationService.isInFront(routeKey)) return;
  const failure = [all, joined].find(isApiError);
  if (failure || isApiError(all) || isApiError(joined)) {
    dispatch(showGenericError(failure?.errorMessage));
    return;
  }
  const currentTeam = asked.currentTeam();
  Taxonomy.queue(TaxonomyEvents.LEADERBOARD.T_SWITCH_TEAM_INITIATOR);
  dispatch(setMyTeamDetails(matchId, all.userTeams));
  dispatch(updateSwitchTeams(matchId, all.userTeams, joined.userTeams));
  // Against a mark each team plays for itself: the others that are in have nothing to do with it.
  const playsAlone = contestCategoryType === Contest.CONTEST_CATEGORY.BEAT_THE_SCORE;
  const userJoinedTeamsForCurrentContest = userJoinedTeams.map(({ userTeamId }) => userTeamId);
  NavigationService.navigate(Screen.MY_TEAM, {
    matchId,
    contestId,
    toSwitch: true,
    currentTeam,
    ...(playsAlone && currentTeam && { switchParams: { currentTeam, userJoinedTeamsForCurrentContest } }),
  });
}
