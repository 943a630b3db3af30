import type { Millis } from '@/core/records/units';
import type { Club } from './clubs';
import { cricketGame } from './cricket';
import { footballGame } from './football';
import type { Game } from './games';
import { kabaddiGame } from './kabaddi';

export type Series = { id: number; name: string; short: string };
export type Phase = 'upcoming' | 'live' | 'review' | 'over' | 'abandoned';
export type Traits = {
  isMarquee?: true;
  isFinal?: true;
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
const REVIEW = 12 * MINUTE;
const OPEN_BEFORE = 27 * HOUR;
const LINEUPS_BEFORE = 40 * MINUTE;

export class Fixture {
  private made?: Game;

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

  isOpen(now: Millis) {
    return now >= this.opensAt && now < this.startsAt;
  }

  hasLineups(now: Millis) {
    return now >= this.startsAt - LINEUPS_BEFORE;
  }

  board(now: Millis) {
    return this.game.at(now - this.startsAt);
  }
}
