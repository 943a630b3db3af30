import { roundToTwoDecimal } from '@/core/helpers/money';
import type { JoinedTeamEntry } from '@/core/records/contests';

/** The user's team that stands best. A team without a rank hasn't got a place yet; of equals the first counts. */
export function bestTeam(teams: readonly JoinedTeamEntry[]): JoinedTeamEntry | undefined {
  let best: JoinedTeamEntry | undefined;
  for (const team of teams) {
    if (team.rank && (!best?.rank || team.rank < best.rank)) best = team;
  }
  return best;
}

/** Before there are ranks, the first of the user's teams stands for them all. */
export const shownTeam = (teams: readonly JoinedTeamEntry[]) => bestTeam(teams) ?? teams[0];

export type Winnings = { cash: number; ticketName?: string; goods?: string };

/** What the user's teams have won together; of several tickets or goods the last is named. */
export const winningsOf = (teams: readonly JoinedTeamEntry[]): Winnings => ({
  cash: roundToTwoDecimal(teams.reduce((sum, { prizeAmount }) => sum + (prizeAmount ?? 0), 0)),
  ticketName: teams.findLast(({ ticketName }) => !!ticketName)?.ticketName,
  goods: teams.findLast(({ whiteGoods }) => !!whiteGoods)?.whiteGoods,
});

export const hasWon = ({ cash, ticketName, goods }: Winnings) => cash > 0 || !!ticketName || !!goods;
