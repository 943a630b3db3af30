import type { JoinedTeamEntry } from '@/core/records/contests';

/** The user's team that stands best. A team without a rank hasn't got a place yet; of equals the first counts. */
export function bestTeam(teams: readonly JoinedTeamEntry[]): JoinedTeamEntry | undefined {
  let best: JoinedTeamEntry | undefined;
  for (const team of teams) {
    if (team.rank && (!best?.rank || team.rank < best.rank)) best = team;
  }
  return best;
}

export type Winnings = { cash: number; ticketName?: string };

/** What the user's teams have won together; of several tickets the last is named. */
export const winningsOf = (teams: readonly JoinedTeamEntry[]): Winnings => ({
  cash: teams.reduce((sum, { prizeAmount }) => sum + (prizeAmount ?? 0), 0),
  ticketName: teams.findLast(({ ticketName }) => !!ticketName)?.ticketName,
});
