/*
 * Gives one user a fuller history: bonuses, passes, private contests, boosters and more teams. It
 * builds on fixtures in which the user already has a team, so those teams must be saved before
 * seedMore runs. The helpers go through the world's own operations for joining, saving and paying,
 * with times set in the past. Lineups are rolled with dice that get the world's seed and the
 * fixture's id.
 */
import type { Millis } from '@/core/records/units';
import { boosters, catalogue, type Template } from './contestCatalogue';
import type { Contest } from './contests';
import { fansLineup } from './crowd';
import { dice } from './dice';
import { DAY, type Fixture, HOUR, MINUTE } from './fixtures';
import { hostContest, poolOf, usualBands } from './hosting';
import { standings } from './standings';
import type { Joining, User } from './users';
import type { Team, World } from './World';

const SIZE = 20;
const FEE = 50;
const WINNERS = 5;
const SHARE = 10;
const JOINED_BEFORE = 20 * MINUTE;

function friendsContest(host: User, fixture: Fixture, name: string, now: number): Contest | null {
  const form = {
    name,
    size: SIZE,
    fee: FEE,
    winners: WINNERS,
    bands: usualBands(poolOf(FEE, SIZE, 15), WINNERS),
    hasManyTeams: true,
    share: SHARE,
  };
  // The earlier of the two times, so that the contest exists before anybody joins it. For a match
  // in two hours that is eight hours ago; joining comes twenty minutes before now or the start.
  return hostContest(host, fixture, form, Math.min(now - HOUR, fixture.startsAt - 10 * HOUR));
}

function boost(world: World, joining: Joining | undefined, boosterId: number, at: Millis) {
  const booster = boosters.find(({ id }) => id === boosterId);
  // Callers may pass what a search returned, even nothing; then no money is spent.
  if (!joining || !booster) return;
  const { id, name, cost } = booster;
  const perkPayment = world.ledger.spend(joining.userId, at, `Booster: ${name}`, 0, cost);
  // The joining itself is changed, and only if the ledger gave back a payment.
  if (perkPayment) Object.assign(joining, { perkIds: [id], perkPayment });
}

/** The team that has won most in a large contest had a booster, which doubles that. */
function boostedBest(world: World, user: User) {
  const [best] = world.joinings
    .filter(
      ({ userId, matchId }) => userId === user.id && world.fixture(matchId)?.phase(world.now()) === 'over',
    )
    .flatMap((joining) => {
      const contest = world.contest(joining.contestId);
      // Only template 1 counts here, and only in matches that are over, as the filter above sees
      // to.
      if (contest?.template.no !== 1) return [];
      const { prizeAmount = 0 } = standings(world, contest).of(joining);
      return { joining, prizeAmount };
    })
    .sort((a, b) => b.prizeAmount - a.prizeAmount);
  // The best may have won nothing, since a missing prize counts as 0; it still gets the booster.
  // Paying at the time of joining puts the booster before the match.
  if (best) boost(world, best.joining, 1, best.joining.at);
}

/** A user who has tried several teams: two in the large contest, one against a target of its own. */
function playsWithThree(world: World, user: User, fixture: Fixture, first: Team) {
  const templateOf = (no: number) => catalogue.find((template) => template.no === no) as Template;
  // The turn is part of the dice's key, which gives each of the two lineups a roll of its own.
  const [second, third] = [1, 2].map((turn) =>
    world.saveTeam(user, fixture, fansLineup(fixture, dice(world.seed, 'more', fixture.id, turn))),
  ) as [Team, Team];
  // Number of the template, and the team that joins it. Both templates must be in the catalogue,
  // as the cast above assumes.
  const joins = [
    [1, second],
    [11, third],
  ] as const;
  for (const [no, team] of joins) {
    world.join(user, world.openContest(fixture, templateOf(no)), team, world.now() - JOINED_BEFORE);
  }
  // Takes the first joining found with the user's first team, in whichever contest of this match;
  // if there is none, boost does nothing.
  const boosted = world.joiningsOf(user, fixture.id).find(({ teamId }) => teamId === first.id);
  boost(world, boosted, 2, world.now() - HOUR);
}

/** Somebody of a saved team, not its captain, is in the squad no more. */
function losesPlayer(world: World, user: User, fixture: Fixture) {
  const { starters } = fixture.game;
  // Rolls up to 50 lineups and saves only the first that has a suitable player; if none has,
  // neither teams nor squad change.
  for (let turn = 0; turn < 50; turn++) {
    const lineup = fansLineup(fixture, dice(world.seed, 'loss', fixture.id, turn), false);
    const { playerIds, captainId, viceCaptainId } = lineup;
    // Starters are ruled out, too, so the game itself loses nobody who plays in it.
    const gone = playerIds.find((id) => !starters.has(id) && id !== captainId && id !== viceCaptainId);
    if (gone === undefined) continue;
    // Saved while the player is still in the squad; the other way round, the team would be saved
    // with somebody already gone.
    world.saveTeam(user, fixture, lineup);
    fixture.left.add(gone);
    return;
  }
}

function buysPasses({ passes, now }: { passes: World['passes']; now: number }, user: User) {
  const weeks = 12;
  for (let week = weeks; week > 0; week--) {
    const at = now - week * 7 * DAY;
    const pass = {
      name: `Weekend Pass ${weeks - week + 1}`,
      ticketName: 'Daily Ticket',
      contestName: 'Daily contests',
    };
    passes.issue(user.id, at, { ...pass, tickets: 5 });
    // Passes more than four weeks old are used up; those of weeks 4, 3, 2 and 1 have 3, 2, 1 and 0
    // uses. One use a day from the day after the issue keeps them all in the past.
    const used = week > 4 ? 5 : week - 1;
    // Takes the first in the list to be the pass just issued, so it depends on the newest coming
    // first.
    passes.of(user.id)[0]?.uses.push(...Array.from({ length: used }, (_, index) => at + (index + 1) * DAY));
  }
  const season = { name: 'Season Pass', ticketName: 'Season Ticket', contestName: 'Season contests' };
  // Issued after the loop, so the uses recorded there can't land on it.
  passes.issue(user.id, now - 3 * DAY, { ...season, tickets: 10 });
}

/** What the first user has beside matches and money: friends, passes, bonuses. */
export function seedMore(world: World, user: User, friend: User) {
  const now = world.now();
  const { ledger, passes, bonuses } = world;
  bonuses.grant(user.id, now - 2 * DAY, 500);
  bonuses.grant(user.id, now - 12 * DAY, 100);
  buysPasses({ passes, now }, user);

  for (const fixture of world.allFixtures) {
    const [team] = world.teamsOf(user, fixture.id);
    const phase = fixture.phase(now);
    if (!team || phase === 'abandoned' || phase === 'review') continue;
    // Twenty minutes before the start, or before now if the match is still to come.
    const at = Math.min(now, fixture.startsAt) - JOINED_BEFORE;
    const friends = friendsContest(friend, fixture, 'Friends Cup', now);
    if (friends) world.join(user, friends, team, at);
    const own = friendsContest(user, fixture, 'Asha and Friends', now);
    // The user's own contest is created for a live match, too, but the user's team doesn't enter
    // it.
    if (own && phase !== 'live') world.join(user, own, team, at);
    if (phase === 'upcoming' && fixture.sport === 1) playsWithThree(world, user, fixture, team);
  }
  boostedBest(world, user);
  // The second open match of sport 1 without lineups, so the first keeps its squad. With fewer
  // than two nothing happens.
  const later = world.fixtures(1).filter((fixture) => fixture.isOpen(now) && !fixture.hasLineups(now))[1];
  if (later) losesPlayer(world, user, later);

  // Last, so that no contest of the past has spent them.
  ledger.post(user.id, now, 'Gift for your birthday', { bonus: 50 }, now + 17 * HOUR);
  ledger.post(user.id, now, 'Gift for adding cash', { bonus: 250 }, now + 2 * DAY);
}
