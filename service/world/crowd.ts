import type { Millis } from '@/core/records/units';
import type { Player } from './clubs';
import { type Dice, dice } from './dice';
import type { Fixture } from './fixtures';
import { creditsOf, MAX_CREDITS, teamRules } from './teamRules';

export type Lineup = {
  playerIds: number[];
  captainId: number;
  viceCaptainId: number;
  substituteIds: number[];
};

/** The best-liked team that keeps to the rules. */
export function pickLineup(
  { sport, players }: Pick<Fixture, 'sport' | 'players'>,
  liking: (player: Player) => number,
): Lineup {
  const { size, perSide, roles } = teamRules[sport];
  const order = players
    .map((player) => ({ player, liking: liking(player) }))
    .sort((a, b) => b.liking - a.liking)
    .map(({ player }) => player);
  const picked = new Set<Player>();
  const counts = new Map<number, number>();
  const count = (key: number) => counts.get(key) ?? 0;
  const costs = players.map((player) => creditsOf(player, sport)).sort((a, b) => a - b);
  const reserve = costs[Math.floor(costs.length / 4)] as number;
  let credits = 0;
  const take = (player: Player, most: number) => {
    const { role, clubId } = player;
    const rest = size - picked.size - 1;
    if (rest < 0 || count(role) >= most || count(clubId) >= perSide || picked.has(player)) return;
    const cost = creditsOf(player, sport);
    if (credits + cost + rest * reserve > MAX_CREDITS) return;
    picked.add(player);
    counts.set(role, count(role) + 1).set(clubId, count(clubId) + 1);
    credits += cost;
  };
  for (const { role, least } of roles) {
    for (const player of order) if (player.role === role) take(player, least);
  }
  for (const player of order) take(player, roles.find(({ role }) => role === player.role)?.most ?? 0);
  // The last places can be too dear; a cheap side always fits.
  if (picked.size < size) return pickLineup({ sport, players }, (player) => -creditsOf(player, sport));
  const ranked = order.filter((player) => picked.has(player));
  const others = order.filter((player) => !picked.has(player));
  return {
    playerIds: [...picked].map(({ id }) => id),
    captainId: ranked[0]?.id ?? 0,
    viceCaptainId: ranked[1]?.id ?? 0,
    substituteIds: others.slice(0, 2).map(({ id }) => id),
  };
}

/** As somebody who follows the sport would pick it. */
export const fansLineup = (fixture: Fixture, { roll }: Dice) =>
  pickLineup(fixture, ({ id, skill }) => skill + roll() * 0.9 + (fixture.game.starters.has(id) ? 1 : 0));

export const scoreOf = (lineup: Lineup, points: Map<number, number>) =>
  lineup.playerIds.reduce((sum, id) => {
    const multiplier = id === lineup.captainId ? 2 : id === lineup.viceCaptainId ? 1.5 : 1;
    return sum + (points.get(id) ?? 0) * multiplier;
  }, 0);

const CROWD = 200;
const FRESH_FOR = 5000;

/**
 * The teams of everybody else in a match. A contest of any size is filled from these: its ranks are read off the
 * spread of their scores.
 */
export class Crowd {
  private teams?: Lineup[];
  private scores: { at: Millis; sorted: number[] } = { at: Number.NEGATIVE_INFINITY, sorted: [] };

  constructor(
    private readonly seed: number,
    private readonly fixture: Fixture,
  ) {}

  private get lineups() {
    this.teams ??= Array.from({ length: CROWD }, (_, index) =>
      fansLineup(this.fixture, dice(this.seed, 'crowd', this.fixture.id, index)),
    );
    return this.teams;
  }

  lineup(index: number) {
    return this.lineups[index % CROWD] as Lineup;
  }

  /** How many of so many teams are ahead of a score. */
  ahead(score: number, teams: number, now: Millis) {
    if (Math.abs(now - this.scores.at) > FRESH_FOR) {
      const { points } = this.fixture.board(now);
      const sorted = this.lineups.map((lineup) => scoreOf(lineup, points)).sort((a, b) => b - a);
      this.scores = { at: now, sorted };
    }
    const above = this.scores.sorted.findIndex((other) => other <= score);
    return Math.round(((above < 0 ? CROWD : above) / CROWD) * teams);
  }
}
