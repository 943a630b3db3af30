import { catalogue } from './contestCatalogue';
import { contestOf, openContest } from './contests';
import { fansLineup } from './crowd';
import { dice } from './dice';
import type { Fixture } from './fixtures';
import { DAY } from './fixtures';
import type { User } from './users';
import type { World } from './World';

/** A present for whoever registers, so that there is something to play with. */
export const WELCOME_GIFT = { deposit: 500, bonus: 100, practice: 10_000, coins: 20 };

function playedBy(user: User, world: World, fixture: Fixture, templates: number[]) {
  const now = world.now();
  const at = Math.min(now, fixture.startsAt) - 20 * 60_000;
  const team = world.saveTeam(
    user,
    fixture,
    fansLineup(fixture, dice(world.seed, 'own', fixture.id, user.id)),
  );
  for (const no of templates) {
    const template = catalogue.find((entry) => entry.no === no);
    if (!template) continue;
    const open = openContest(fixture, template, at);
    world.join(user, contestOf(fixture, template, open.opening), team, at);
  }
}

/** One account for each kind of user; the first one has a history. */
export function seedUsers(world: World) {
  const { users, ledger, scenario } = world;
  if (scenario.hasOnlyNewUsers) return;
  const begin = world.now() - 2 * DAY;
  const asha = users.add({
    mobile: '9000000001',
    loginId: 'AshaPlays',
    isVip: true,
    hasOwnName: true,
    vipSpend: 6200,
  });
  const dev = users.add({ mobile: '9000000002', loginId: 'DevOnField' });
  users.add({ mobile: '9000000003', loginId: 'MeeraSaves', hasOwnName: true });
  const kabir = users.add({ mobile: '9000000004', loginId: 'KabirRaids', hasAddress: false });
  const tara = users.add({ mobile: '9000000005', loginId: 'TaraGuards', hasSecondFactor: true });
  if (!scenario.isEverybodyPoor) {
    ledger.post(asha.id, begin, 'Added cash', { deposit: 3000, bonus: 250, practice: 10_000, coins: 64 });
    for (const user of [dev, kabir, tara])
      ledger.post(user.id, begin, 'Added cash', { deposit: 1000, coins: 12 });
  }

  const joins = { upcoming: [1, 3, 18], live: [1, 7, 9], review: [1], over: [1, 3, 9], abandoned: [7] };
  const now = world.now();
  for (const sport of [1, 2, 3] as const) {
    const counts: Record<string, number> = {};
    for (const fixture of world.fixtures(sport)) {
      const phase = fixture.phase(now);
      counts[phase] = (counts[phase] ?? 0) + 1;
      // The second match of a kind stays without the user, so that lists hold both.
      const isPlayed = counts[phase] !== 2 && (phase !== 'upcoming' || counts[phase] === 1);
      if (isPlayed || fixture.traits.isFinal) playedBy(asha, world, fixture, joins[phase]);
    }
  }
}
