import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { useContestPlace } from '../../Contests/contestPlace';
import { performanceOf, tipOf } from './performance';

/** One of the user's teams against its mark, and the way to its players; null for a team that isn't in. */
export function usePerformance(contest: ContestRecord, teamId: number) {
  const { matchId, match } = useContestPlace();
  const team = contest.userJoinedTeams.find(({ userTeamId }) => userTeamId === teamId);
  if (!team) return null;
  const matchStatus = match?.matchStatus;
  return {
    team,
    performance: performanceOf(contest, team, matchStatus),
    tip: tipOf(contest, team, matchStatus),
    openTeam: () =>
      NavigationService.navigate(Screen.TEAM_PREVIEW, {
        matchId,
        teamId,
        contestId: contest.contestId,
        matchStatus,
        userName: team.username || team.loginid,
        teamName: team.teamName,
      }),
  };
}
