import type { Sport } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import { type Club, makeClubs } from './clubs';
import { type Contest, findContest, matchIdOf } from './contests';
import { CROWD_TEAMS, Crowd, type Lineup } from './crowd';
import type { Fixture } from './fixtures';
import { type Leaderboard, makeLeaderboards } from './leaderboards';
import { Ledger } from './ledger';
import { pushChanges } from './pushChanges';
import { type Scenario, type ScenarioName, scenarios } from './scenarios';
import { Schedule } from './schedule';
import { seedUsers } from './seedUsers';
import { standings } from './standings';
import { type Joining, type User, Users } from './users';

export type Team = Lineup & { id: number; userId: number; matchId: number; number: number };
export type Push = { type: string; [field: string]: unknown };
type Socket = 'main' | 'carrom';
type Listener = (push: Push, to: { userId?: number; socket: Socket }) => void;

const WATCHED_FOR = 30 * 60_000;

/** One world, from a seed: everything that happens by itself follows from the clock. */
export class World {
  readonly users = new Users();
  readonly ledger = new Ledger();
  readonly teams: Team[] = [];
  readonly joinings: Joining[] = [];
  readonly clubs: Club[];
  readonly scenario: Scenario;
  /** Who holds a connection over which pushes can reach them. */
  online = new Set<number>();
  /** When somebody last looked at a match's contests. */
  readonly watched = new Map<number, Millis>();
  private readonly schedules: Record<Sport, Schedule>;
  private readonly crowds = new Map<number, Crowd>();
  private readonly listeners = new Set<Listener>();
  private readonly push = pushChanges(this);
  private shift = 0;

  constructor(
    readonly seed: number,
    scenario: ScenarioName = 'usual',
  ) {
    this.scenario = scenarios[scenario];
    this.clubs = makeClubs(seed);
    const schedule = (sport: Sport, hasFinal = false) => {
      const clubs = this.clubs.filter((club) => club.sport === sport);
      return new Schedule(seed, sport, clubs, this.now(), hasFinal);
    };
    this.schedules = { 1: schedule(1, this.scenario.hasLiveFinal), 2: schedule(2), 3: schedule(3) };
    seedUsers(this);
    this.tick();
  }

  now(): Millis {
    return Date.now() + this.shift;
  }

  moveClock(by: Millis) {
    this.shift += by;
    this.tick();
  }

  /** Lets what is due happen: new fixtures, results, and the pushes that tell of them. */
  tick() {
    this.settle();
    for (const schedule of Object.values(this.schedules)) schedule.extend(this.now());
    for (const id of this.crowds.keys()) if (!this.fixture(id)) this.crowds.delete(id);
    this.push();
  }

  listen(listener: Listener) {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  send(push: Push, userId?: number, socket: Socket = 'main') {
    for (const listener of this.listeners) listener(push, { userId, socket });
  }

  fixtures(sport: Sport): Fixture[] {
    return this.schedules[sport].fixtures;
  }

  leaderboards(sport: Sport): Leaderboard[] {
    return makeLeaderboards(sport, this.fixtures(sport));
  }

  get allFixtures() {
    return ([1, 2, 3] as const).flatMap((sport) => this.fixtures(sport));
  }

  fixture(matchId: number): Fixture | undefined {
    return this.allFixtures.find(({ id }) => id === matchId);
  }

  contest(contestId: number): Contest | undefined {
    const fixture = this.fixture(matchIdOf(contestId));
    return fixture && findContest(fixture, contestId);
  }

  crowd(fixture: Fixture): Crowd {
    const crowd = this.crowds.get(fixture.id) ?? new Crowd(this.seed, fixture);
    this.crowds.set(fixture.id, crowd);
    return crowd;
  }

  watch(matchId: number) {
    this.watched.set(matchId, this.now());
  }

  isWatched(matchId: number) {
    return this.now() - (this.watched.get(matchId) ?? 0) < WATCHED_FOR;
  }

  teamsOf(user: User, matchId: number) {
    return this.teams.filter((team) => team.userId === user.id && team.matchId === matchId);
  }

  /** A user's team, or one of the crowd's. */
  lineup(fixture: Fixture, teamId: number): Lineup | undefined {
    if (teamId >= CROWD_TEAMS) return this.crowd(fixture).lineup(teamId);
    return this.teams.find(({ id, matchId }) => id === teamId && matchId === fixture.id);
  }

  saveTeam(user: User, fixture: Fixture, lineup: Lineup): Team {
    const number = this.teamsOf(user, fixture.id).length + 1;
    const team = { ...lineup, id: 70_001 + this.teams.length, userId: user.id, matchId: fixture.id, number };
    this.teams.push(team);
    return team;
  }

  joiningsOf(user: User, matchId: number) {
    return this.joinings.filter((joining) => joining.userId === user.id && joining.matchId === matchId);
  }

  /** False, and nothing has changed, when the user's money doesn't reach. */
  join(user: User, contest: Contest, team: Team, at = this.now()): boolean {
    const { fee } = contest.template;
    const { id, home, away } = contest.fixture;
    const payment = this.ledger.spend(user.id, at, `Joined a contest: ${home.short} vs ${away.short}`, fee);
    if (!payment) return false;
    const [userId, contestId, teamId] = [user.id, contest.id, team.id];
    this.joinings.push({ userId, matchId: id, contestId, teamId, fee, payment, at });
    return true;
  }

  /** Pays by rank what is over, and gives the fees of abandoned matches back: once. */
  private settle() {
    const now = this.now();
    for (const joining of this.joinings) {
      if (joining.result) continue;
      const fixture = this.fixture(joining.matchId) as Fixture;
      const phase = fixture.phase(now);
      if (phase !== 'over' && phase !== 'abandoned') continue;
      const title = `${fixture.home.short} vs ${fixture.away.short}`;
      if (phase === 'abandoned') {
        joining.result = { rank: 0, prize: 0 };
        this.ledger.refund(joining.payment, fixture.startsAt, `Refund: ${title}`);
        continue;
      }
      const contest = findContest(fixture, joining.contestId) as Contest;
      const { rank, prizeAmount: prize = 0 } = standings(this, contest).of(joining);
      joining.result = { rank, prize };
      if (prize) this.ledger.post(joining.userId, fixture.endsAt, `Won: ${title}`, { winnings: prize });
    }
  }
}
