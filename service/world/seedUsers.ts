import { contestOf, openContest, templatesOf } from './contests';
import { fansLineup, pickLineup } from './crowd';
import { type Dice, dice } from './dice';
import type { Fixture } from './fixtures';
import { DAY } from './fixtures';
import { seedMore } from './seedMore';
import type { User } from './users';
import type { World } from './World';

/** A present for whoever registers, so that there is something to play with. */
export const WELCOME_GIFT = { deposit: 500, bonus: 100, practice: 10_000, coins: 20 };

/** Some days nearly everything comes as expected; the other teams were picked before the line-ups were out. */
function ownLineup(fixture: Fixture, luck: Dice) {
  if (fixture.id % 3 === 2) return fansLineup(fixture, luck, false);
  const { points } = fixture.game.at(fixture.game.length);
  const lineup = pickLineup(fixture, ({ id }) => (points.get(id) ?? 0) + luck.roll() * 130);
  return fixture.allowsSubstitutes ? lineup : { ...lineup, substituteIds: [] };
}

function playedBy(user: User, world: World, fixture: Fixture, templates: number[]) {
  const now = world.now();
  const at = Math.min(now, fixture.startsAt) - 20 * 60_000;
  const luck = dice(world.seed, 'own', fixture.id, user.id);
  const team = world.saveTeam(user, fixture, ownLineup(fixture, luck));
  for (const no of templates) {
    const template = templatesOf(fixture, false).find((entry) => entry.no === no);
    if (!template) continue;
    const open = openContest(fixture, template, at);
    world.join(user, contestOf(fixture, template, open.opening), team, at);
  }
}

/** A carrom tournament in each state, and a second one of those that are open. */
function entersTournaments(user: User, world: World) {
  const { carrom } = world;
  const counts = new Map<number, number>();
  for (const tournament of carrom.tournaments) {
    const { state } = carrom.record(user, tournament);
    const count = counts.get(state) ?? 0;
    const at = Math.min(world.now(), tournament.startsAt - 20 * 60_000);
    const isWanted = count < (state === 30 ? 2 : 1);
    if (isWanted && !carrom.enter(user, tournament, at)) counts.set(state, count + 1);
  }
}

/** One account for each kind of user; the first one has a history. */
export function seedUsers(world: World) {
  const { users, ledger, scenario } = world;
  if (scenario.hasOnlyNewUsers) return;
  const now = world.now();
  const begin = now - 2 * DAY;
  const asha = users.add({
    mobile: '9000000001',
    loginId: 'AshaPlays',
    isVip: true,
    hasOwnName: true,
    vipSpend: 6200,
  });
  const dev = users.add({ mobile: '9000000002', loginId: 'DevOnField' });
  // His first challenge comes with his first contest.
  dev.attributes.showChsIcon = 0;
  const meera = users.add({ mobile: '9000000003', loginId: 'MeeraSaves', hasOwnName: true });
  const kabir = users.add({ mobile: '9000000004', loginId: 'KabirRaids', hasAddress: false });
  // The switch to the sibling app is offered to him alone.
  kabir.attributes.goToRummy = 1;
  const tara = users.add({ mobile: '9000000005', loginId: 'TaraGuards', hasSecondFactor: true });
  if (!scenario.isEverybodyPoor) {
    ledger.post(asha.id, now - 27 * DAY, 'Earned by playing', { coins: 24 });
    ledger.post(asha.id, begin, 'Added cash', { deposit: 6000, practice: 10_000, coins: 50 });
    for (const user of [dev, kabir, tara])
      ledger.post(user.id, begin, 'Added cash', { deposit: 1000, coins: 12 });
    ledger.post(meera.id, begin, 'Added cash', { deposit: 49 });
  }

  // Without money there is no history at all.
  const practice = scenario.isEverybodyPoor ? [] : [5];
  const joins = {
    upcoming: [1, 3],
    live: [1, ...practice, 7, 9, 11, 40, 41],
    review: [1],
    over: [1, 3, ...practice, 9, 11, 15],
    abandoned: [7],
  };
  // Each of the others shows in another sport: Meera's last money is in a match to come, Kabir plays for nothing.
  const others = { 1: [meera, 1], 2: [kabir, 5], 3: [tara, 1] } as const;
  for (const sport of [1, 2, 3] as const) {
    const counts: Record<string, number> = {};
    for (const fixture of world.fixtures(sport)) {
      const phase = fixture.phase(now);
      counts[phase] = (counts[phase] ?? 0) + 1;
      // The second match of a kind stays without the user, so that lists hold both.
      const isPlayed = counts[phase] !== 2 && (phase !== 'upcoming' || counts[phase] === 1);
      // The largest contest once: its first prize has been raised.
      const largest = phase === 'over' && fixture.traits.expert ? [2] : [];
      if (isPlayed || fixture.traits.isFinal) playedBy(asha, world, fixture, [...joins[phase], ...largest]);
      const [other, template] = others[sport];
      const isOthers = phase === 'upcoming' && counts[phase] === 2 && !scenario.isEverybodyPoor;
      if (isOthers) playedBy(other, world, fixture, [template]);
    }
  }
  entersTournaments(asha, world);
  if (!scenario.isEverybodyPoor) seedMore(world, asha, dev);
}
