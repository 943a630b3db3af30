/*
 * Gives a leaderboard row a function that opens the preview of its team, adding what the row
 * doesn't know: match, contest, route key and whether teams are reported. It reads contexts
 * through hooks, so it must be called while rendering.
 */
import { useRoute } from '@react-navigation/native';
import { useContestPlace } from '../Contests/contestPlace';
import type { TeamRankState } from './leaderboardModel';
import { openTeamPreview } from './openTeamPreview';

/** From a row of a contest's leaderboard to its team. */
export function useTeamOpener(contestId: number) {
  const { matchId, match, appConfigs } = useContestPlace();
  const { key: routeKey } = useRoute();
  const matchStatus = match?.matchStatus;
  const reportsTeams = !!appConfigs?.sendCompleteCreateTeamTaxonomy;
  return (team: TeamRankState, selectable?: boolean) =>
    openTeamPreview(team, { matchId, contestId, matchStatus, routeKey, reportsTeams, selectable });
}
