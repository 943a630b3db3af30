/*
 * Builds the matches of one sport and keeps them moving with the clock. The constructor lays a
 * fixed table of slots around the beginning and can put a final on top; later, extend adds matches
 * ahead and forget drops those that began more than three days ago. New matches go through add,
 * which takes a pair of clubs from draw unless it is given one, and numbers them by a running
 * count. That count also picks the series, the traits of later matches and the dice for the draw,
 * so the order of additions matters.
 */
import type { Sport } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import type { Club } from './clubs';
import { dice } from './dice';
import { DAY, Fixture, HOUR, MINUTE, type Series, type Traits } from './fixtures';
import { type Special, specialContests } from './specials';

export const seriesOf: Record<Sport, [Series, Series]> = {
  1: [
    { id: 11, name: 'Velmora T20 League', short: 'Velmora T20' },
    { id: 12, name: 'Tarovan Champions Cup', short: 'Tarovan Cup' },
  ],
  2: [
    { id: 21, name: 'Pelkari Raid League', short: 'Pelkari League' },
    { id: 22, name: 'Sorvani Rivers Trophy', short: 'Sorvani Trophy' },
  ],
  3: [
    { id: 31, name: 'Harvorn Football League', short: 'Harvorn League' },
    { id: 32, name: 'Calderin Lights Cup', short: 'Calderin Cup' },
  ],
};

/**
 * The constructor takes inGroup and special out; the fixture gets only the remaining traits, and a
 * groupId where there is a group.
 */
type Slot = [minutes: number, traits?: Traits & { inGroup?: 'parent' | 'child'; special?: Special }];

/** Where the world stands when it begins: minutes until each match starts, or since it did. */
const opening: Record<Sport, Slot[]> = {
  1: [
    [-35 * 60],
    [-29 * 60],
    [-25 * 60, { isAbandoned: true }],
    [-22 * 60],
    [-10 * 60, { expert: 'Beat Ziva and win 2x' }],
    [-5 * 60, { isMarquee: true, hasDoubled: true }],
    [-86],
    [-58, { isMarquee: true }],
    [-14],
    [24],
    [70, { isMarquee: true, expert: 'Beat Ziva and win 2x' }],
    [150, { inGroup: 'child', special: 'offers' }],
    [210, { inGroup: 'child', special: 'experts' }],
    [240, { inGroup: 'child' }],
    [270, { inGroup: 'parent', expert: 'Win 5 in a row for ₹1 Crore', special: 'group' }],
    [6 * 60, { failsOnce: true }],
    [11 * 60],
    [20 * 60],
    [26 * 60],
    [30 * 60],
    [255, { inGroup: 'child' }],
  ],
  2: [
    [-27 * 60],
    [-17 * 60, { isAbandoned: true }],
    [-8 * 60],
    [-3 * 60],
    [-21],
    [55],
    [5 * 60, { special: 'club' }],
    [9 * 60, { isForCup: true }],
    [21 * 60],
    [29 * 60],
  ],
  3: [
    [-30 * 60],
    [-26 * 60, { isAbandoned: true }],
    [-9 * 60],
    [-4 * 60],
    [-44],
    [-9],
    [33],
    [3 * 60, { isMarquee: true, isForCup: true }],
    [8 * 60, { special: 'series' }],
    [13 * 60],
    [23 * 60],
    [31 * 60],
  ],
};

/** Far ahead there are few matches; the others are announced when the one before them begins. */
const farApart: Record<Sport, Millis> = { 1: 4 * HOUR, 2: 6 * HOUR, 3: 5 * HOUR };
/**
 * The longest gap allowed between one start and the next; startAfter fills it where it would be
 * longer.
 */
const soon: Record<Sport, Millis> = { 1: 70 * MINUTE, 2: 50 * MINUTE, 3: 65 * MINUTE };
const LOOK_AHEAD = 32 * HOUR;
const KEPT = 3 * DAY;
/** The longest game, and some time to rest. */
const occupied: Record<Sport, Millis> = { 1: 90 * MINUTE, 2: 60 * MINUTE, 3: 90 * MINUTE };
/** Two clubs meet once in it. */
const EVENING = 6 * HOUR;

/**
 * Rounds up: with a step of 30, minute 67 becomes 90, while minute 60 stays.
 */
const roundTime = (time: Millis, step: Millis) => Math.ceil(time / step) * step;

/** Every sport has its finest matches, and days of rain. */
const traitsOf = (count: number): Traits => ({
  ...(count % 5 === 0 && { isMarquee: true }),
  ...(count % 13 === 0 && { isAbandoned: true }),
});

/** The fixtures of one sport, with new ones for as long as somebody looks. */
export class Schedule {
  fixtures: Fixture[] = [];
  /**
   * How many matches were ever made, not how many are kept: forget leaves it alone, so ids aren't
   * used twice.
   */
  private count = 0;
  private lastBegun: Millis;
  /**
   * Clubs still to be drawn, in order. A refill goes behind those left over, so nobody loses their
   * turn.
   */
  private rest: Club[] = [];

  constructor(
    private readonly seed: number,
    private readonly sport: Sport,
    private readonly clubs: Club[],
    begin: Millis,
    final: boolean,
  ) {
    this.lastBegun = begin;
    const slots = opening[sport];
    const parentAt = slots.findIndex(([, traits]) => traits?.inGroup === 'parent');
    for (const [minutes, { inGroup, special, ...traits } = {}] of slots) {
      // Ids follow the order of the slots, so children can name the parent before it exists: in
      // sport 1 it has index 14, thus id 10015. The parent carries its own id as groupId. This
      // holds only while the slots are the first matches added.
      const groupId = inGroup && this.idOf(parentAt);
      const startsAt = begin + minutes * MINUTE;
      // What is far off starts at a time that one can remember.
      const isFar = minutes > 5 * 60;
      const fixture = this.add(isFar ? roundTime(startsAt, 30 * MINUTE) : startsAt, {
        ...traits,
        ...(groupId && { groupId }),
      });
      if (special) fixture.templates.push(...specialContests(special, fixture));
    }
    // After the slots, because it must know which clubs are playing and must not shift the ids of
    // the table.
    if (final) this.addFinal(begin);
  }

  private idOf(index: number) {
    // Keeps the sports apart as long as each has at most 10,000 matches.
    return this.sport * 10_000 + index + 1;
  }

  private isFree(club: Club, startsAt: Millis) {
    // Exactly the occupied time apart is enough: in sport 1 a club may start again 90 minutes
    // after its last start.
    const isNear = (other: Fixture) => Math.abs(other.startsAt - startsAt) < occupied[this.sport];
    return !this.fixtures.some((other) => (other.home === club || other.away === club) && isNear(other));
  }

  private haveMet(one: Club, other: Club, startsAt: Millis) {
    return this.fixtures.some(({ home, away, startsAt: at }) => {
      const clubs = [home, away];
      return clubs.includes(one) && clubs.includes(other) && Math.abs(at - startsAt) < EVENING;
    });
  }

  /** The next in turn who doesn't play at that time already, and has somebody new to meet. */
  private draw(startsAt: Millis, opponent?: Club): Club {
    const isOther = (club: Club) => club !== opponent;
    const isFree = (club: Club) => isOther(club) && this.isFree(club, startsAt);
    // For the first club, anyone free may be the rival; for the second, only the first club
    // counts. So the first is chosen with a possible new opponent in view.
    const rivals = opponent ? [opponent] : this.clubs.filter((club) => this.isFree(club, startsAt));
    const isNew = (club: Club) =>
      isFree(club) && rivals.some((rival) => rival !== club && !this.haveMet(club, rival, startsAt));
    // Refills as soon as nobody left over is a new opponent, even if some are free, so variety
    // comes before turn.
    if (!this.rest.some(isNew)) {
      this.rest = [...this.rest, ...dice(this.seed, 'draw', this.sport, this.count).shuffled(this.clubs)];
    }
    // The wishes are given up one by one: new and free, then free, then merely another club. After
    // a refill every club is in the queue, so with two clubs or more the last rule finds one.
    const best = [isNew, isFree].find((rule) => this.rest.some(rule)) ?? isOther;
    return this.rest.splice(this.rest.findIndex(best), 1)[0] as Club;
  }

  private drawPair(startsAt: Millis): [Club, Club] {
    const first = this.draw(startsAt);
    return [first, this.draw(startsAt, first)];
  }

  private add(startsAt: Millis, traits: Traits = {}, [first, second] = this.drawPair(startsAt)) {
    // The client takes the lower id for side 1.
    const [home, away] = first.id < second.id ? [first, second] : [second, first];
    const [main, cup] = seriesOf[this.sport];
    // Read before the count goes up, so the fourth, eighth and twelfth matches are cup matches, as
    // is every final.
    const series = traits.isFinal || this.count % 4 === 3 ? cup : main;
    const fixture = new Fixture(this.idOf(this.count++), series, home, away, startsAt, traits, this.seed);
    this.fixtures.push(fixture);
    return fixture;
  }

  /** A final with six minutes to go. */
  private addFinal(begin: Millis) {
    // Matches under way at the beginning, or ended so recently that their clubs still rest.
    const near = this.fixtures.filter(
      ({ startsAt, endsAt }) => endsAt > begin - occupied[this.sport] && startsAt < begin,
    );
    const busy = near.flatMap(({ home, away }) => [home, away]);
    // Needs at least two clubs outside those matches; the cast takes that for granted.
    const [one, other] = this.clubs.filter((club) => !busy.includes(club)) as [Club, Club];
    const draft = this.add(begin, { isFinal: true, isMarquee: true }, [one, other]);
    // The length is known only once a game exists, hence the draft. A game of 80 minutes would
    // start 74 minutes before the beginning. The replacement keeps the draft's id, clubs, traits
    // and seed, and the count has gone up only once.
    const startsAt = begin - draft.game.length + 6 * MINUTE;
    const { id, series, home, away, traits } = draft;
    this.fixtures[this.fixtures.length - 1] = new Fixture(
      id,
      series,
      home,
      away,
      startsAt,
      traits,
      this.seed,
    );
  }

  /** Leaves out the matches that nobody asks for any more. */
  forget(now: Millis) {
    const begin = now - KEPT;
    // The array is replaced only when something is to go; otherwise callers keep seeing the same
    // one.
    if (this.fixtures.some(({ startsAt }) => startsAt < begin)) {
      this.fixtures = this.fixtures.filter(({ startsAt }) => startsAt >= begin);
    }
  }

  /** Announces new matches. */
  extend(now: Millis) {
    // With no fixtures left it starts from now. If the last match is 30 hours ahead in sport 1,
    // one more is added at about 34 hours, which ends the loop.
    let last = Math.max(now, ...this.fixtures.map(({ startsAt }) => startsAt));
    while (last < now + LOOK_AHEAD) {
      last = roundTime(last + farApart[this.sport], 30 * MINUTE);
      this.add(last, traitsOf(this.count));
    }
    // After a long pause the chain resumes three days back at the earliest, so it doesn't create
    // matches that forget would drop.
    this.lastBegun = Math.max(this.lastBegun, now - KEPT);
    let next = this.startAfter(this.lastBegun);
    // Walks from start to start, adding what is missing, until the next start lies in the future.
    // The loop leaves lastBegun at the latest start that has passed.
    while (next <= now) {
      this.lastBegun = next;
      next = this.startAfter(next);
    }
  }

  /** When the next match begins; there is one soon enough, if need be a new one. */
  private startAfter(time: Millis) {
    // Without a later match the minimum of nothing is Infinity, which leads to a new one.
    const next = Math.min(...this.fixtures.map(({ startsAt }) => startsAt).filter((start) => start > time));
    const latest = time + soon[this.sport];
    if (next <= latest) return next;
    // Taking off five minutes before rounding up keeps the start within the limit: in sport 1 it
    // falls at least 65 and less than 70 minutes after the given time.
    return this.add(roundTime(latest - 5 * MINUTE, 5 * MINUTE), traitsOf(this.count)).startsAt;
  }
}
