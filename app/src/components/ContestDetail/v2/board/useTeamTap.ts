/*
 * Returns a handler that opens the preview of a touched team. The caller gives the contest, the
 * contest place gives the match, and the key of the current route goes along with both.
 */
import { useRoute } from '@react-navigation/native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { useContestPlace } from '../../../Contests/contestPlace';
import type { TeamRankState } from '../../../Leaderboard/leaderboardModel';
import { openTeamPreview } from '../../../Leaderboard/openTeamPreview';

/** From a team on this page to its players. */
export function useTeamTap(contestId: number) {
  const { matchId, match } = useContestPlace();
  const { key: routeKey } = useRoute();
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
