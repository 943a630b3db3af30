import type { AppState } from '@/core/store/appStore';

/**
 * What the foot of a match's screens counts. A list in the store may still be another match's: it isn't
 * counted.
 */
export function countsOfMatch(
  state: Pick<AppState, 'contests' | 'joinedcontests' | 'team'>,
  matchId: number,
) {
  const lists = [state.contests.list, state.joinedcontests.list].filter(
    (list) => (list?.matchId ?? matchId) === matchId,
  );
  return {
    teams: state.team.myTeams[matchId]?.length ?? 0,
    joined: Math.max(0, ...lists.map(({ joinedContests = 0 }) => joinedContests)),
    hosted: Math.max(0, ...lists.map(({ hostedContests = 0 }) => hostedContests)),
  };
}
