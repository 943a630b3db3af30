import type { MatchRecord } from '@/core/records/matches';
import type { FootballEvent } from '@/core/records/scores';
import type { Millis } from '@/core/records/units';
import type { Club } from './clubs';
import type { Innings } from './cricket';

export type Board = {
  /** In the form of `MatchRecord.score`. */
  score: string;
  points: Points;
  miniScore?: MatchRecord['miniScore'];
  /** Of cricket. */
  innings?: Innings[];
  /** Of football, by club. */
  events?: Map<Club, FootballEvent[]>;
  /** Once the game is decided. */
  winner?: Club | 'draw';
};

/** A whole game is made up before it starts; what has happened by now depends on the clock alone. */
export type Game = {
  length: Millis;
  /** The ids of those who play from the start. */
  starters: Set<number>;
  at(elapsed: Millis): Board;
};

/** The starting side: the best of each role, with some luck. */
export function pickStarters(club: Club, counts: [role: number, count: number][], roll: () => number) {
  return counts.flatMap(([role, count]) => {
    const able = club.players.filter((player) => player.role === role);
    const order = able.map((player) => ({ player, form: player.skill + roll() * 0.6 }));
    return order
      .sort((a, b) => b.form - a.form)
      .slice(0, count)
      .map(({ player }) => player);
  });
}

type Action = { value: number; points: number };

/** Fantasy points by player, and what each of them got the points for. */
export class Points extends Map<number, number> {
  private readonly actions = new Map<number, Map<string, Action>>();

  add(playerId: number, action: string, points: number, value = 1) {
    this.set(playerId, (this.get(playerId) ?? 0) + points);
    const actions = this.actions.get(playerId) ?? new Map<string, Action>();
    const so = actions.get(action) ?? { value: 0, points: 0 };
    this.actions.set(playerId, actions.set(action, { value: so.value + value, points: so.points + points }));
  }

  actionsOf(playerId: number): [action: string, Action][] {
    return [...(this.actions.get(playerId) ?? [])];
  }

  /** How often a player did something. */
  count(playerId: number, action: string) {
    return this.actions.get(playerId)?.get(action)?.value ?? 0;
  }
}
