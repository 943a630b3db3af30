/*
 * Holds the whole state of one simulated world and moves it forward. The constructor sets up
 * clubs, schedules and users, and from then on tick does what has fallen due by now(), which is
 * real time plus a shift that moveClock can change. The parts in the neighbouring modules get the
 * world itself and read and change its shared lists, such as teams and joinings. Messages leave
 * through send, which hands them to whoever called listen. Lookups start from the fixtures that
 * the schedules still hold, so a forgotten match is no longer found.
 */
import type { Sport } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import { Bonuses } from './bonuses';
import { Carrom } from './Carrom';
import { Challenges } from './challenges';
import { type Club, makeClubs } from './clubs';
import { payCoins } from './coins';
import type { Template } from './contestCatalogue';
import { type Contest, crowdIn, findContest, matchIdOf, openContest } from './contests';
import { CROWD_TEAMS, Crowd, type Lineup } from './crowd';
import { crowdMatch } from './crowdMatch';
import type { Fixture } from './fixtures';
import { type Leaderboard, leaderboardsOf, payLeaderboards } from './leaderboards';
import { Ledger } from './ledger';
import { Passes } from './passes';
import { pushChanges } from './pushChanges';
import { thankForInvitation } from './referrals';
import { type Scenario, type ScenarioName, scenarios } from './scenarios';
import { Schedule } from './schedule';
import { seedUsers } from './seedUsers';
import { settle } from './settle';
import { cashTerms } from './terms';
import { type Joining, type User, Users } from './users';
import { promote } from './vip';

export type Team = Lineup & { id: number; userId: number; matchId: number; number: number };
export type Push = { type: string; [field: string]: unknown };
type Socket = 'main' | 'carrom' | 'notifier';
type Listener = (push: Push, to: { userId?: number; socket: Socket }) => void;

/**
 * Half an hour, in milliseconds.
 */
const WATCHED_FOR = 30 * 60_000;

/** One world, from a seed: everything that happens by itself follows from the clock. */
export class World {
  /**
   * Real time at creation; moving the clock leaves it alone, so it stays a fixed point to reckon
   * from.
   */
  readonly begunAt: Millis = Date.now();
  readonly users = new Users();
  readonly ledger = new Ledger();
  readonly passes = new Passes();
  readonly bonuses = new Bonuses();
  readonly teams: Team[] = [];
  readonly joinings: Joining[] = [];
  readonly clubs: Club[];
  readonly scenario: Scenario;
  /**
   * These two receive a world whose schedules and scenario aren't set yet, so they may keep the
   * reference but not use it while they are built.
   */
  readonly challenges = new Challenges(this);
  readonly carrom = new Carrom(this);
  /** Who holds a connection over which pushes can reach them. */
  online = new Set<number>();
  /** When somebody last looked at a match's contests. */
  readonly watched = new Map<number, Millis>();
  private readonly schedules: Record<Sport, Schedule>;
  /**
   * One result for each sport, with the second it was worked out in; see leaderboards().
   */
  private readonly latestLeaderboards = new Map<Sport, { second: number; leaderboards: Leaderboard[] }>();
  private readonly crowds = new Map<number, Crowd>();
  private readonly listeners = new Set<Listener>();
  /**
   * Called before shift has its value, when now() would give NaN. The time can first be asked for
   * in the function that it returns, which runs at the end of tick.
   */
  private readonly push = pushChanges(this);
  private shift = 0;

  constructor(
    readonly seed: number,
    scenario: ScenarioName = 'usual',
    /** Which form of the contest screens everybody gets, from "1" to "5". */
    readonly arm = '1',
  ) {
    this.scenario = scenarios[scenario];
    this.clubs = makeClubs(seed, this.scenario.isCrowded);
    // Needs this.clubs, so the clubs have to be made first.
    const schedule = (sport: Sport, hasFinal = false) => {
      const clubs = this.clubs.filter((club) => club.sport === sport);
      return new Schedule(seed, sport, clubs, this.now(), hasFinal);
    };
    this.schedules = { 1: schedule(1, this.scenario.hasLiveFinal), 2: schedule(2), 3: schedule(3) };
    if (this.scenario.isCrowded) crowdMatch(this);
    seedUsers(this);
    // Catches up with what is already due, so that nobody sees the new world half done.
    this.tick();
  }

  now(): Millis {
    return Date.now() + this.shift;
  }

  /**
   * Ticks at once, so what became due in the skipped time has happened when this returns.
   */
  moveClock(by: Millis) {
    this.shift += by;
    this.tick();
  }

  /** Lets what is due happen: new fixtures, results, and the pushes that tell of them. */
  tick() {
    // A leaderboard is paid by all its matches: those that are new come before it, and the old ones go after it.
    for (const schedule of Object.values(this.schedules)) schedule.extend(this.now());
    // What follows works at the new time but still finds the old fixtures, because forget comes
    // after it.
    settle(this);
    payLeaderboards(this);
    payCoins(this);
    this.challenges.update();
    this.carrom.update();
    this.ledger.expire(this.now());
    for (const schedule of Object.values(this.schedules)) schedule.forget(this.now());
    // Follows forget, so the crowds of matches that were just dropped go as well; otherwise the
    // map would grow as long as the world lives. A Map allows deleting the current key during the
    // loop.
    for (const id of this.crowds.keys()) if (!this.fixture(id)) this.crowds.delete(id);
    // Last, so that it sees the outcome of all the steps before it.
    this.push();
  }

  /**
   * Gives back a function that ends the listening. The listeners are a Set, so the same function
   * added twice is called once.
   */
  listen(listener: Listener) {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /**
   * Calls the listeners one after the other before it returns. Without a userId the push names no
   * single receiver.
   */
  send(push: Push, userId?: number, socket: Socket = 'main') {
    for (const listener of this.listeners) listener(push, { userId, socket });
  }

  fixtures(sport: Sport): Fixture[] {
    return this.schedules[sport].fixtures;
  }

  leaderboards(sport: Sport): Leaderboard[] {
    // A long list of contests asks for them with every row.
    const second = Math.floor(this.now() / 1000);
    const known = this.latestLeaderboards.get(sport);
    // Within one second the same array is returned, even if somebody has joined a contest
    // meanwhile.
    if (known?.second === second) return known.leaderboards;
    const leaderboards = leaderboardsOf(this, sport);
    this.latestLeaderboards.set(sport, { second, leaderboards });
    return leaderboards;
  }

  get allFixtures() {
    return ([1, 2, 3] as const).flatMap((sport) => this.fixtures(sport));
  }

  fixture(matchId: number): Fixture | undefined {
    return this.allFixtures.find(({ id }) => id === matchId);
  }

  /**
   * The match is worked out from the contest's id, so no list of contests has to be searched for
   * it.
   */
  contest(contestId: number): Contest | undefined {
    const fixture = this.fixture(matchIdOf(contestId));
    return fixture && findContest(fixture, contestId);
  }

  /**
   * Made on first use and then kept, so that everybody who asks about a match gets the same crowd.
   */
  crowd(fixture: Fixture): Crowd {
    const crowd = this.crowds.get(fixture.id) ?? new Crowd(this.seed, fixture);
    this.crowds.set(fixture.id, crowd);
    return crowd;
  }

  watch(matchId: number) {
    this.watched.set(matchId, this.now());
  }

  isWatched(matchId: number) {
    // A match that nobody has looked at counts from 0, which is far more than half an hour ago. At
    // exactly 30 minutes the answer is already false.
    return this.now() - (this.watched.get(matchId) ?? 0) < WATCHED_FOR;
  }

  teamsOf(user: User, matchId: number) {
    return this.teams.filter((team) => team.userId === user.id && team.matchId === matchId);
  }

  /** A user's team, or one of the crowd's. */
  lineup(fixture: Fixture, teamId: number): Lineup | undefined {
    // The id alone decides whose team it is, so the ids given out by saveTeam have to stay below
    // CROWD_TEAMS.
    if (teamId >= CROWD_TEAMS) return this.crowd(fixture).lineup(teamId);
    return this.teams.find(({ id, matchId }) => id === teamId && matchId === fixture.id);
  }

  /** A new team, or the one of this number with other players. */
  saveTeam(user: User, fixture: Fixture, lineup: Lineup, teamId?: number): Team {
    const known = this.teams.find(({ id }) => id === teamId);
    // Changes the team in place: its id and number remain, and joinings that point to it now play
    // with the new lineup.
    if (known) return Object.assign(known, lineup);
    const number = this.teamsOf(user, fixture.id).length + 1;
    // The first team gets 70001, the next 70002. The id comes from the length of the list, so
    // taking a team out would let an id be given twice.
    const team = { ...lineup, id: 70_001 + this.teams.length, userId: user.id, matchId: fixture.id, number };
    this.teams.push(team);
    return team;
  }

  joiningsOf(user: User, matchId: number) {
    return this.joinings.filter((joining) => joining.userId === user.id && joining.matchId === matchId);
  }

  /** How many teams of the world's users are in a contest. */
  usersIn(contestId: number) {
    // Counts joinings, so a user with two teams in the contest counts twice.
    return this.joinings.filter((joining) => joining.contestId === contestId).length;
  }

  teamsIn(contest: Contest) {
    const users = this.usersIn(contest.id);
    return users + crowdIn(contest, users, this.now());
  }

  openContest(fixture: Fixture, template: Template): Contest {
    // The count is passed as a function, since the contest's id is not known here yet.
    return openContest(fixture, template, this.now(), (contestId) => this.usersIn(contestId));
  }

  /** False, and nothing has changed, when the user's money doesn't reach. */
  join(user: User, contest: Contest, team: Team, at = this.now(), terms = cashTerms(contest, at)): boolean {
    const { id, home, away } = contest.fixture;
    // The amounts go to the ledger, and what is left of the terms is copied onto the joining.
    const { cash, coins, ...more } = terms;
    const note = `Joined a contest: ${home.short} vs ${away.short}`;
    // Comes before every change, so that a refused payment leaves pass, joinings and user as they
    // were.
    const payment = this.ledger.spend(user.id, at, note, cash, coins);
    if (!payment) return false;
    const [userId, contestId, teamId] = [user.id, contest.id, team.id];
    terms.pass?.uses.push(at);
    this.joinings.push({ userId, matchId: id, contestId, teamId, payment, at, ...more });
    promote(this, user);
    // Joining with coins alone, or for nothing, brings the inviter no thanks.
    if (cash) thankForInvitation(this, user, at);
    return true;
  }
}
