import type { Millis } from '@/core/records/units';
import type { Player } from './clubs';
import { type Dice, dice } from './dice';
import type { Fixture } from './fixtures';
import { playing } from './substitutions';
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
  // The last places, or those of a role, can be too dear; a cheap side always fits.
  const isWhole = picked.size === size && roles.every(({ role, least }) => count(role) >= least);
  if (!isWhole) return pickLineup({ sport, players }, (player) => -creditsOf(player, sport));
  const ranked = order.filter((player) => picked.has(player));
  const others = order.filter((player) => !picked.has(player));
  return {
    playerIds: ranked.map(({ id }) => id),
    captainId: ranked[0]?.id ?? 0,
    viceCaptainId: ranked[1]?.id ?? 0,
    substituteIds: others.slice(0, 2).map(({ id }) => id),
  };
}

/** As somebody who follows the sport would pick it. */
export function fansLineup(fixture: Fixture, { roll }: Dice, knowsLineups = true): Lineup {
  const { game, allowsSubstitutes } = fixture;
  const lineup = pickLineup(
    fixture,
    ({ id, skill }) => skill + roll() * 0.9 + (knowsLineups && game.starters.has(id) ? 1 : 0),
  );
  return allowsSubstitutes ? lineup : { ...lineup, substituteIds: [] };
}

export const scoreOf = (lineup: Lineup, points: Map<number, number>) =>
  lineup.playerIds.reduce((sum, id) => {
    const multiplier = id === lineup.captainId ? 2 : id === lineup.viceCaptainId ? 1.5 : 1;
    return sum + (points.get(id) ?? 0) * multiplier;
  }, 0);

/** So many ways to pick a side, each with several choices of captains. */
const PICKS = 200;
export const CROWD = PICKS * 30;
export const CROWD_TEAMS = 1000 * CROWD;

/** The teams of everybody else in a match; each contest is filled from these. */
export class Crowd {
  private picks?: Lineup[];
  private moment?: { points: Map<number, number>; scores: number[]; fields: Map<string, Ranked[]> };

  constructor(
    private readonly seed: number,
    private readonly fixture: Fixture,
  ) {}

  lineup(teamId: number): Lineup {
    this.picks ??= Array.from({ length: PICKS }, (_, index) =>
      playing(this.fixture, fansLineup(this.fixture, dice(this.seed, 'crowd', this.fixture.id, index))),
    );
    const pick = this.picks[teamId % PICKS] as Lineup;
    const { playerIds } = pick;
    const choice = Math.floor((teamId % CROWD) / PICKS);
    const captain = choice % playerIds.length;
    const other = Math.floor(choice / playerIds.length);
    const viceCaptainId = playerIds[other < captain ? other : other + 1] as number;
    return { ...pick, captainId: playerIds[captain] as number, viceCaptainId };
  }

  /** Each side is reckoned once: its captains add to the same sum. */
  private scoresAt(points: Map<number, number>) {
    const pointsOf = (id: number) => points.get(id) ?? 0;
    const sums = Array.from({ length: PICKS }, (_, index) =>
      this.lineup(index).playerIds.reduce((sum, id) => sum + pointsOf(id), 0),
    );
    return Array.from({ length: CROWD }, (_, index) => {
      const { captainId, viceCaptainId } = this.lineup(index);
      return (sums[index % PICKS] as number) + pointsOf(captainId) + pointsOf(viceCaptainId) / 2;
    });
  }

  /** The board is the same one for as long as nothing can have happened, and so are ranks. */
  private momentAt(at: Millis) {
    const { points } = this.fixture.board(at);
    if (this.moment?.points !== points) {
      this.moment = { points, scores: this.scoresAt(points), fields: new Map() };
    }
    return this.moment;
  }

  /** What each of the crowd's ways to pick a team has come to. */
  scores(at: Millis): number[] {
    return this.momentAt(at).scores;
  }

  /** Those in one contest. */
  field(contestId: number, size: number, at: Millis) {
    const { scores, fields } = this.momentAt(at);
    const first = CROWD_TEAMS + (contestId % CROWD);
    const count = Math.min(size, CROWD);
    const key = `${first}-${count}`;
    let teams = fields.get(key);
    if (!teams) {
      teams = Array.from({ length: count }, (_, seat) => ({
        teamId: first + seat,
        score: scores[(first + seat) % CROWD] as number,
      })).sort((a, b) => b.score - a.score);
      fields.set(key, teams);
    }
    return new Field(teams, size);
  }
}

type Ranked = { teamId: number; score: number };

/** The crowd's teams in a contest, best first. A contest larger than the crowd holds each of them several times. */
class Field {
  constructor(
    private readonly teams: Ranked[],
    readonly size: number,
  ) {}

  /** The first place of a team, from 0. */
  private placeOf(index: number) {
    return index && Math.ceil((index * this.size) / this.teams.length);
  }

  private count(isAhead: (score: number) => boolean) {
    let [low, high] = [0, this.teams.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (isAhead((this.teams[middle] as Ranked).score)) low = middle + 1;
      else high = middle;
    }
    return this.placeOf(low);
  }

  ahead(score: number) {
    return this.count((other) => other > score);
  }

  level(score: number) {
    return this.count((other) => other >= score) - this.ahead(score);
  }

  teamAt(place: number) {
    const index = Math.floor((place * this.teams.length) / this.size);
    const { teamId } = this.teams[index] as Ranked;
    return teamId + (place - this.placeOf(index)) * CROWD;
  }
}
