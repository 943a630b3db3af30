/*
 * Works out how far users have come in their challenge chains, and pays and announces the goals
 * they reach. Progress isn't stored: stepsFor replays a user's paid joinings through stepsOf
 * whenever it is needed, and both the records for display and the payments come from that replay.
 * What is kept is when a chain opened for a user, who counted as a newcomer and which milestones
 * were paid. A chain yields no steps until update has opened it, and update opens before it pays.
 */
import type { ChallengeChain, Milestone } from '@/core/records/challenges';
import type { Millis } from '@/core/records/units';
import { BASE, pictureUrl } from '../http/addresses';
import { type Chain, chains, type Goal, type Reward } from './challengeChains';
import { DAY, HOUR } from './fixtures';
import { inPaise } from './prizes';
import type { Joining, User } from './users';
import type { World } from './World';

/**
 * These are states of a milestone; BROKEN below belongs to the streak's own status field, so
 * sharing the value 1 with UPCOMING causes no mix-up.
 */
const UPCOMING = 1;
const ONGOING = 2;
const EXTENDED = 3;
const COMPLETED = 4;
const EXPIRED = 5;
const BROKEN = 1;
/** Whoever is nearly there gets some more time. */
const EXTRA_TIME = 6 * HOUR;

/**
 * completedAt is set only once the goal is reached, and the other functions test it to tell
 * whether it was.
 */
type Progress = Pick<Milestone, 'progress' | 'streak'> & { completedAt?: Millis };
type Step = Progress & { goal: Goal; status: Milestone['status']; opensAt: Millis; expiryAt: Millis };

/**
 * Days are spans of 24 hours counted from `from`, not calendar days. The joinings must come sorted
 * by time, since the one that completes a day is found by its position.
 */
function progressOfDays({ total, days = 1 }: Goal, joinings: Joining[], from: Millis, now: Millis): Progress {
  const today = Math.floor((now - from) / DAY);
  const counts = Array.from({ length: today + 1 }, () => 0);
  let run = 0;
  for (const day of counts.keys()) {
    const ofDay = joinings.filter(({ at }) => Math.floor((at - from) / DAY) === day);
    counts[day] = ofDay.length;
    // A past day with too few contests ends the run, while today's shortfall leaves it alone
    // because there is still time. With a total of 2, counts of 2, 2, 1, 2 make the run 1, 2, 0,
    // 1.
    if (ofDay.length >= total) run++;
    else if (day < today) run = 0;
    // Returns at the first full run, so days missed afterwards can't undo it. The goal counts as
    // reached at the joining that filled the last day, not at that day's end.
    if (run === days) {
      const completedAt = ofDay[total - 1]?.at;
      const streak = { totalDays: days, completedDays: days, status: 0 as const };
      return { completedAt, streak, progress: { completed: total, total } };
    }
  }
  const completed = Math.min(total, counts[today] ?? 0);
  // After a day that was missed, and until the user plays again.
  const status = today > 0 && !run && !completed ? BROKEN : 0;
  // Today counts as a day of the streak once it is over.
  const completedDays = completed === total ? run - 1 : run;
  return { streak: { totalDays: days, completedDays, status }, progress: { completed, total } };
}

type Move = { at: Millis; by: number };

/** Rupees that left the account, promo cash too, but neither coins nor tickets; they may have come back. */
function paymentsOf({ at, payment, paidBackAt }: Joining): Move[] {
  // Amounts that leave the account are negative, so the sign is turned: -30 from deposit and -20
  // from winnings count as 50 spent, and a refund adds a move of -50 at its own time.
  const { deposit = 0, winnings = 0, bonus = 0 } = payment.amounts;
  const paid = -(deposit + winnings + bonus);
  return [{ at, by: paid }, ...(paidBackAt ? [{ at: paidBackAt, by: -paid }] : [])];
}

function progressOf(goal: Goal, joinings: Joining[], from: Millis, now: Millis): Progress {
  if (goal.of === 'days') return progressOfDays(goal, joinings, from, now);
  // Both kinds of goal become a list of timed moves, so one loop serves them: a joining counts 1
  // and is never taken back, while spending can also go down.
  const moves =
    goal.of === 'joins' ? joinings.map(({ at }) => ({ at, by: 1 })) : joinings.flatMap(paymentsOf);
  let completed = 0;
  // In their order: what was reached before a match was called off stays reached.
  for (const { at, by } of moves.filter((move) => move.at <= now).sort((a, b) => a.at - b.at)) {
    // Adding in paise and dividing afterwards keeps small binary errors, as in 0.1 + 0.2, from
    // building up and shifting the moment at which the total is reached.
    completed = (inPaise(completed) + inPaise(by)) / 100;
    if (completed >= goal.total) {
      return { completedAt: at, progress: { completed: goal.total, total: goal.total } };
    }
  }
  // Refunds have been taken off here: of 500 to spend, 300 paid, 300 returned and 250 paid leaves
  // 250.
  return { progress: { completed, total: goal.total } };
}

/** Contests that are joined after the end don't count. */
const progressUntil = (end: Millis, goal: Goal, paid: Joining[], from: Millis, now: Millis) =>
  progressOf(
    goal,
    paid.filter(({ at }) => at > from && at < end),
    from,
    Math.min(now, end),
  );

/** One goal after the other: the next one opens when the last is reached, and none after one that was missed. */
function stepsOf({ goals, length }: Chain, opened: Millis, paid: Joining[], now: Millis): Step[] {
  // Both variables carry over from one goal to the next inside the map callback, so the goals have
  // to be handled in their order.
  let opensAt = opened;
  let isOpen = true;
  return goals.map((goal) => {
    const expiryAt = opensAt + length;
    // For a goal that isn't open yet the times are a forecast, in which each goal before it takes
    // its full length.
    if (!isOpen) {
      const step = { goal, opensAt, expiryAt, progress: { completed: 0, total: goal.total } };
      opensAt = expiryAt;
      return { ...step, status: UPCOMING };
    }
    const inTime = progressUntil(expiryAt, goal, paid, opensAt, now);
    // Near means at least a third of the total: 4 of 10 contests will do (12 >= 10), 3 won't (9 <
    // 10).
    const isNear = inTime.completedAt === undefined && inTime.progress.completed * 3 >= goal.total;
    const isExtended = isNear && now >= expiryAt;
    const end = isExtended ? expiryAt + EXTRA_TIME : expiryAt;
    // Counts again with the later end, because joinings made during the extra time were left out
    // of the first count.
    const progress = isExtended ? progressUntil(end, goal, paid, opensAt, now) : inTime;
    const step = { goal, opensAt, expiryAt, ...progress };
    if (progress.completedAt !== undefined) {
      // The next goal opens at the very moment of the joining that completed this one. As
      // progressUntil takes only later joinings, that contest doesn't count twice.
      opensAt = progress.completedAt;
      return { ...step, status: COMPLETED };
    }
    isOpen = false;
    opensAt = expiryAt;
    // Without an extension, end is the plain expiry; with one, the goal expires only after the
    // extra six hours. An expired step keeps its original expiryAt, while one that still runs
    // shows the extended end.
    if (now >= end) return { ...step, status: EXPIRED };
    return { ...step, status: isExtended ? EXTENDED : ONGOING, expiryAt: end };
  });
}

/**
 * Chain 1 has 11, 12, 13 and chain 2 starts at 21, so ids stay distinct for up to ten goals in a
 * chain. The record of what was paid relies on that.
 */
const milestoneId = ({ id }: Chain, index: number) => id * 10 + index + 1;

function summaryOf(steps: Step[]) {
  if (!steps.length) return undefined;
  const sum = (currency: Reward['currency']) =>
    steps.reduce(
      (total, { goal }) => total + (goal.reward.currency === currency ? goal.reward.amount : 0),
      0,
    );
  const [rupees, coins] = [sum('CASH'), sum('BONUS_CASH')];
  // A currency with a sum of 0 gets no key, since spreading 0 adds nothing. Goals of ₹25 and 20
  // bonus cash give { '1': 25, '2': 20 }.
  return { count: steps.length, rewards: { ...(rupees && { '1': rupees }), ...(coins && { '2': coins }) } };
}

/** The challenges of all users: everything but the time at which they open follows from the contests joined. */
export class Challenges {
  /**
   * Keyed by user id and chain id; a missing key means that the chain isn't open for that user.
   */
  private readonly opened = new Map<string, Millis>();
  /** Who had no challenges when they came. */
  private readonly newcomers = new Map<number, boolean>();
  /**
   * Keyed by user id and milestone id. The steps are worked out anew at each update, so this is
   * what keeps a reward from being posted again.
   */
  private readonly paid = new Set<string>();
  /**
   * Stays false throughout the first update, in which users who aren't newcomers get their chains
   * dated back.
   */
  private hasBegun = false;

  constructor(private readonly world: World) {}

  private stepsFor(user: User, chain: Chain): Step[] {
    const opened = this.opened.get(`${user.id} ${chain.id}`);
    if (opened === undefined) return [];
    // Free contests don't count towards any goal. The filter makes a new array, so sorting it
    // leaves the world's own list in its order.
    const joinings = this.world.joinings
      .filter(({ userId, fee }) => userId === user.id && fee > 0)
      .sort((a, b) => a.at - b.at);
    return stepsOf(chain, opened, joinings, this.world.now());
  }

  private chainRecord(chain: Chain, steps: Step[]): ChallengeChain {
    const next = this.world.fixtures(1).find((fixture) => fixture.isOpen(this.world.now()));
    // What remains in `step` after goal, status and opensAt are taken out, such as progress,
    // streak and expiryAt, goes into the record as it is.
    const milestones = steps.map(({ goal, status, opensAt, ...step }, index): Milestone => {
      const { currency, amount } = goal.reward;
      return {
        id: milestoneId(chain, index),
        name: goal.title,
        status,
        qualifyCriteriaType: goal.of === 'spending' ? 2 : 1,
        displayAttributes: {
          header: goal.title,
          desc: currency === 'CASH' ? `Win ₹${amount}` : `Win ${amount} bonus cash`,
          icon: pictureUrl('challenge'),
          ctaText: 'Join a Contest',
          ctaDeepLink: next && `${BASE}/lobby/contests/${next.id}`,
        },
        openAt: status === UPCOMING ? opensAt : undefined,
        ...step,
      };
    });
    const inStatus = (wanted: Milestone['status']) => steps.filter(({ status }) => status === wanted);
    return {
      id: chain.id,
      header: chain.name,
      chainName: chain.name,
      completedMilestones: summaryOf(inStatus(COMPLETED)),
      upcomingMilestones: summaryOf(inStatus(UPCOMING)),
      milestones,
    };
  }

  /** Those with something left to do, or the others. */
  of(user: User, areActive: boolean): ChallengeChain[] {
    // A chain that isn't open for the user has no steps and shows up in neither list.
    return chains.flatMap((chain) => {
      const steps = this.stepsFor(user, chain);
      const isActive = steps.some(({ status }) => status === ONGOING || status === EXTENDED);
      return steps.length && isActive === areActive ? [this.chainRecord(chain, steps)] : [];
    });
  }

  private tell(user: User, zone: string, message: object) {
    const item = { id: `${zone}-${user.id}-${this.world.now()}`, message: JSON.stringify(message) };
    this.world.send({ type: 'zones', zoneDataList: [{ zone, dataList: [item] }] }, user.id, 'notifier');
  }

  /** Whoever has no challenges yet gets the first one with the first contest; the others have theirs at once. */
  private open(user: User, chain: Chain) {
    const key = `${user.id} ${chain.id}`;
    // Decided once, at the first update that meets the user, so a later change of showChsIcon
    // doesn't move anyone to the other group.
    if (!this.newcomers.has(user.id)) this.newcomers.set(user.id, !user.attributes.showChsIcon);
    const isNewcomer = this.newcomers.get(user.id) === true;
    if (this.opened.has(key) || isNewcomer !== (chain.isForNewcomers ?? false)) return;
    if (!isNewcomer) {
      // True when the time for the first goal was over before the world began, as with 12 hours
      // opened 36 hours earlier. Users found in the first update get such a chain with its old
      // dates; later ones don't get it, and their other chains start now.
      const isPast = chain.opened + chain.length <= 0;
      if (!this.hasBegun) this.opened.set(key, this.world.begunAt + chain.opened);
      else if (!isPast) this.opened.set(key, this.world.now());
      return;
    }
    const first = this.world.joinings.find(({ userId }) => userId === user.id);
    if (!first) return;
    // Opening at the time of the first contest leaves that contest itself out of the count, which
    // takes only later ones.
    this.opened.set(key, first.at);
    this.tell(user, '3101', { challengeChainId: chain.id });
  }

  private pay(user: User, chain: Chain) {
    for (const [index, { goal, completedAt }] of this.stepsFor(user, chain).entries()) {
      const id = milestoneId(chain, index);
      if (completedAt === undefined || this.paid.has(`${user.id} ${id}`)) continue;
      // The reward is then booked at the time the goal was reached, which may lie before this
      // update.
      this.paid.add(`${user.id} ${id}`);
      const { currency, amount } = goal.reward;
      const pocket = currency === 'CASH' ? 'deposit' : 'coins';
      this.world.ledger.post(user.id, completedAt, `Challenge won: ${goal.title}`, { [pocket]: amount });
      const isLastMilestone = index === chain.goals.length - 1;
      this.tell(user, '3102', {
        currency,
        amount,
        isLastMilestone,
        challengeChainId: chain.id,
        milestoneId: id,
      });
    }
  }

  /** Opens what is due, pays what is reached, and tells of both. */
  update() {
    for (const user of this.world.users.everybody) {
      for (const chain of chains) {
        this.open(user, chain);
        this.pay(user, chain);
      }
    }
    // Set only after the loops, so that the whole first round of users is treated alike.
    this.hasBegun = true;
  }
}
