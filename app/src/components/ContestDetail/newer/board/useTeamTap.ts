/*
 * Makes the handler that opens the preview of a pressed team, filled with the match, the contest
 * and the key of the current route.
 */
import { useRoute } from '@react-navigation/native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import type { TeamRankState } from '@/components/Leaderboard/leaderboardModel';
import { openTeamPreview } from '@/components/Leaderboard/openTeamPreview';
import { Leaderboard } from '@/core/constants/Leaderboard';

/** From a team on this page to its players. */
export function useTeamTap(contestId: number) {
  const { matchId, match } = useContestPlace();
  const { key: routeKey } = useRoute();
  // A new function on each render, holding that render's match status; useRowFacts passes it
  // through useSteady before the rows get it.
  return (team: TeamRankState) =>
    openTeamPreview(team, {
      matchId,
      contestId,
      matchStatus: match?.matchStatus,
      routeKey,
      reportsTeams: true,
      expertType: Leaderboard.TEAM_TYPE.EXPERT_TEAM,
    });
}
