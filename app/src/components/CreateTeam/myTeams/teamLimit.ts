/*
 * Counts a user's teams in a match and tells whether another may be added.
 */
import type { AppState } from '@/core/store/appStore';
import { showTopToast } from '@/ui/toast/showTopToast';

type Teams = Pick<AppState, 'contests' | 'myteams' | 'team'>;

/**
 * An empty list counts as 0; the stored count serves only where the match has no list.
 */
export const teamCount = ({ myteams, team }: Teams, matchId: number) =>
  team.myTeams[matchId]?.length ?? myteams.currUserTeamCount ?? undefined;

/** The most teams that a user may have in the match, once they are reached. */
export function reachedLimit(state: Teams, matchId: number): number | undefined {
  // A limit of 0 is passed over like a missing one, and with neither source nothing is refused.
  const limit = state.contests.list.maxTeamsPerUser || state.myteams.maxTeamsPerUser;
  const count = teamCount(state, matchId);
  return limit && count !== undefined && count >= limit ? limit : undefined;
}

export const limitText = (limit: number) => `Maximum ${limit} teams can be created`;

export const refuseNewTeam = (limit: number) => showTopToast({ text: limitText(limit), icon: 'warning' });
