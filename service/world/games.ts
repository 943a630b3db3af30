import type { MatchRecord } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import type { Club } from './clubs';
import type { Innings } from './cricket';

export type Board = {
  /** In the form of `MatchRecord.score`. */
  score: string;
  points: Map<number, number>;
  miniScore?: MatchRecord['miniScore'];
  /** Of cricket. */
  innings?: Innings[];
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

export class Points extends Map<number, number> {
  add(playerId: number, points: number) {
    this.set(playerId, (this.get(playerId) ?? 0) + points);
  }
}
