/*
 * Gives the older leaderboard its handler for a touched team: a team that may be seen is opened
 * through useTeamOpener, a secret one is reported and refused.
 */
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useContestPlace } from '../../Contests/contestPlace';
import type { TeamRankState } from '../leaderboardModel';
import { isSecret, refusal, refuseTeam } from '../openTeamPreview';
import { useTeamOpener } from '../useTeamOpener';

const { T_OTHERS_TEAM_CLICKED } = TaxonomyEvents.LEADERBOARD;

/** This screen reports a refused touch by a name of its own. */
export function useOlderOpener(contestId: number) {
  const { matchId, match } = useContestPlace();
  const open = useTeamOpener(contestId);
  const matchStatus = match?.matchStatus;
  // Each render returns a new function, which matters to whoever compares props or lists it as a
  // dependency.
  return (team: TeamRankState) => {
    if (!isSecret(team, matchStatus)) {
      const isOwn = team.teamType === Contest.TEAM_TYPE.MY_TEAM;
      // The second argument is true only for the user's own team before the match starts.
      open(team, isOwn && matchStatus === Match.MATCH_STATUS.UPCOMING);
      return;
    }
    Taxonomy.queue(T_OTHERS_TEAM_CLICKED, { data: team.data, matchId, error: { errorMessage: refusal } });
    refuseTeam();
  };
}
