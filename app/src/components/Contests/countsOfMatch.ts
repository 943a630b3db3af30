import type { AppState } from '@/core/store/appStore';

/**
 * What the foot of a match's screens counts. The list of joined contests may still be another match's: then it
 * says nothing here.
 */
export function countsOfMatch(
  state: Pick<AppState, 'contests' | 'joinedcontests' | 'team'>,
  matchId: number,
) {
  const all = state.contests.list;
  const own = state.joinedcontests.list;
  const known = own?.matchId === matchId ? own : undefined;
  return {
    teams: state.team.myTeams[matchId]?.length ?? 0,
    joined: Math.max(all.joinedContests ?? 0, known?.joinedContests ?? 0),
    hosted: Math.max(all.hostedContests ?? 0, known?.hostedContests ?? 0),
  };
}
