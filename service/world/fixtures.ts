import type { Millis } from '@/core/records/units';
import type { Club } from './clubs';
import type { Template } from './contestCatalogue';
import { cricketGame } from './cricket';
import { footballGame } from './football';
import type { Board, Game } from './games';
import { kabaddiGame } from './kabaddi';

export type Series = { id: number; name: string; short: string };
export type Phase = 'upcoming' | 'live' | 'review' | 'over' | 'abandoned';
export type Traits = {
  isMarquee?: true;
  /** Its result has doubled the prizes, whoever won. */
  hasDoubled?: true;
  isFinal?: true;
  /** Its series is a special one, with a cup of its own. */
  isForCup?: true;
  isAbandoned?: true;
  expert?: string;
  /** The match whose group it belongs to; its own id for the parent. */
  groupId?: number;
  /** Its contest list fails the first time it's asked for. */
  failsOnce?: true;
};

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const REVIEW = 12 * MINUTE;
const OPEN_BEFORE = 27 * HOUR;
const LINEUPS_BEFORE = 40 * MINUTE;

export class Fixture {
  /** Contests of this match alone, beside those that every match has. */
  readonly templates: Template[] = [];
  /** Who was in the squad once and is no more. */
  readonly left = new Set<number>();
  private made?: Game;
  private latest?: { second: number; board: Board };

  constructor(
    readonly id: number,
    readonly series: Series,
    readonly home: Club,
    readonly away: Club,
    readonly startsAt: Millis,
    readonly traits: Traits,
    private readonly seed: number,
  ) {}

  get sport() {
    return this.home.sport;
  }

  get game() {
    const make = { 1: cricketGame, 2: kabaddiGame, 3: footballGame }[this.sport];
    this.made ??= make(this.home, this.away, this.seed, 'game', this.id);
    return this.made;
  }

  get players() {
    return [...this.home.players, ...this.away.players];
  }

  /** Those who can be picked. */
  get squad() {
    return this.players.filter(({ id }) => !this.left.has(id));
  }

  get allowsSubstitutes() {
    return this.sport === 1 && this.id % 3 !== 0;
  }

  get endsAt() {
    return this.startsAt + this.game.length;
  }

  get opensAt() {
    return this.startsAt - OPEN_BEFORE;
  }

  phase(now: Millis): Phase {
    if (now < this.startsAt) return 'upcoming';
    if (this.traits.isAbandoned) return 'abandoned';
    return now < this.endsAt ? 'live' : now < this.endsAt + REVIEW ? 'review' : 'over';
  }

  /** A match that was called off has none. */
  hasScores(now: Millis) {
    return ['live', 'review', 'over'].includes(this.phase(now));
  }

  isOpen(now: Millis) {
    return now >= this.opensAt && now < this.startsAt;
  }

  hasLineups(now: Millis) {
    return now >= this.startsAt - LINEUPS_BEFORE;
  }

  /** Nothing happens within a second, and everybody asks for the same one. */
  board(now: Millis): Board {
    const elapsed = Math.min(now - this.startsAt, this.game.length);
    const second = Math.max(-1, Math.floor(elapsed / 1000));
    if (this.latest?.second !== second) this.latest = { second, board: this.game.at(second * 1000) };
    return this.latest.board;
  }
}
