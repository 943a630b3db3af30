import type { SquadPlayer } from '@/core/records/teams';
import type { Player } from './clubs';
import { dice } from './dice';

/** How many matches make up a player's form. */
export const LATEST = 5;

/** Nobody has made more in one innings. */
const RECORD = 138;
const BOWLER = 2;
const ALL_ROUNDER = 4;

/** Who ever has the ball in hand. */
export const bowls = ({ role }: Player) => role === BOWLER || role === ALL_ROUNDER;

/** What somebody has scored, innings by innings: all that is told of it adds up. */
export function scoresOf({ id, skill, role }: Player, innings: number, ...keys: (string | number)[]) {
  const { roll } = dice('innings', id, ...keys);
  const usual = (8 + skill * 34) * (role === BOWLER ? 0.4 : 1);
  return Array.from({ length: innings }, () => Math.min(RECORD, Math.floor(-Math.log(1 - roll()) * usual)));
}

export const battingOf = (scores: readonly number[]) => ({
  runs: scores.reduce((sum, score) => sum + score, 0),
  highestScore: Math.max(0, ...scores),
  num100s: scores.filter((score) => score >= 100).length,
  num50s: scores.filter((score) => score >= 50 && score < 100).length,
});

/** Those who raid, those who tackle, and those who do both. */
function kabaddiForm({ role }: Player, good: (most: number) => number) {
  const [raids, tackles] = [role !== 7, role !== 5].map(Number) as [number, number];
  const successfulRaids = raids * good(30);
  const superRaids = raids * good(4);
  const successfulTackles = tackles * good(14);
  const superTackles = tackles * good(3);
  // A super raid brings three points, a super tackle two.
  const totalPoints = successfulRaids + 2 * superRaids + successfulTackles + superTackles;
  return { totalPoints, successfulTackles, successfulRaids, superTackles, superRaids };
}

const goalsOfRole: Partial<Record<Player['role'], number>> = { 8: 4, 9: 2, 10: 1 };

function footballForm({ id, role }: Player, good: (most: number) => number) {
  const { int } = dice('form', id);
  const isKeeper = role === 11;
  const minutesPlayed = good(LATEST * 90);
  const matches = Math.ceil(minutesPlayed / 90);
  const cleanSheets = int(0, Math.min(2, matches));
  const goals = good(goalsOfRole[role] ?? 0);
  return {
    minutesPlayed,
    penaltiesSaved: isKeeper ? int(0, 1) : 0,
    cleanSheets,
    goalsConceded: matches - cleanSheets + (matches > cleanSheets ? int(0, 3) : 0),
    goals,
    assists: isKeeper ? 0 : good(4),
    tackles: good(18),
    goodPasses: good(190),
    shotsOnTarget: isKeeper ? 0 : goals + good(5),
  };
}

export function formOf(player: Player, sport: number): SquadPlayer['lastNMatchStatistics'] {
  const good = (most: number) => Math.round(most * (0.2 + player.skill * 0.8));
  if (sport === 2) return kabaddiForm(player, good);
  if (sport === 3) return footballForm(player, good);
  const { runs, num100s, num50s } = battingOf(scoresOf(player, LATEST, 'form'));
  return {
    runs,
    num100s,
    num50s,
    strikeRate: runs && 100 + good(60),
    wickets: bowls(player) ? good(8) : 0,
    economy: bowls(player) ? 9.5 - good(4) : 0,
  };
}
