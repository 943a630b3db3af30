/*
 * Settles the joinings of matches that are over or abandoned. settle sends each joining without a
 * result to payPrize or payBack, then releases bonuses match by match and pays the hosts. The
 * result on a joining and isPaid on a host mark what is done, so a later run passes over them.
 */
import type { Millis } from '@/core/records/units';
import { type Contest, contestOf, findContest } from './contests';
import type { Fixture } from './fixtures';
import { standings, winningsOf } from './standings';
import type { Joining } from './users';
import type { World } from './World';

const titleOf = ({ home, away }: Fixture) => `${home.short} vs ${away.short}`;

function payBack({ ledger }: World, joining: Joining, fixture: Fixture) {
  const { payment, perkPayment, pass, at } = joining;
  joining.result = { rank: 0, prize: 0 };
  joining.paidBackAt = fixture.startsAt;
  for (const posting of [payment, perkPayment]) {
    if (posting) ledger.refund(posting, fixture.startsAt, `Refund: ${titleOf(fixture)}`);
  }
  if (pass) pass.uses.splice(pass.uses.indexOf(at), 1);
}

/**
 * The posting bears the time the match ended, not the time of this run. A ticket is issued apart
 * from the money, so a team without a cash prize can still get one.
 */
function payPrize(world: World, joining: Joining, fixture: Fixture, now: Millis) {
  const { userId } = joining;
  const entry = standings(world, findContest(fixture, joining.contestId) as Contest, now).of(joining);
  const prize = winningsOf(entry);
  const name = `Won: ${titleOf(fixture)}`;
  joining.result = { rank: entry.rank, prize };
  if (prize) world.ledger.post(userId, fixture.endsAt, name, { winnings: prize });
  if (entry.ticketName) {
    const { ticketName } = entry;
    world.passes.issue(userId, fixture.endsAt, { name, ticketName, contestName: 'Any contest', tickets: 1 });
  }
}

/** A host gets a share of the fees, whoever wins. */
function payHosts(world: World, fixture: Fixture, isOver: boolean) {
  for (const template of fixture.templates) {
    const { host, fee } = template;
    if (!host || host.isPaid) continue;
    // Set for abandoned matches and empty contests as well, so that a host is dealt with once even
    // when nothing is posted.
    host.isPaid = true;
    const teams = world.teamsIn(contestOf(fixture, template, 0));
    // The share is in percent, and the sum is rounded to two decimals: a fee of 45, 7 teams and a
    // share of 2.5 give 788 / 100 = 7.88.
    const hosting = Math.round(fee * teams * host.share) / 100;
    if (isOver && hosting) {
      world.ledger.post(host.userId, fixture.endsAt, `Hosted: ${titleOf(fixture)}`, { hosting });
    }
  }
}

/** Pays what is over, and gives the fees of abandoned matches back: once. */
export function settle(world: World) {
  const now = world.now();
  const played = new Map<Fixture, Joining[]>();
  for (const joining of world.joinings) {
    if (joining.result) continue;
    const fixture = world.fixture(joining.matchId) as Fixture;
    const phase = fixture.phase(now);
    if (phase === 'over') {
      payPrize(world, joining, fixture, now);
      played.set(fixture, [...(played.get(fixture) ?? []), joining]);
    }
    if (phase === 'abandoned') payBack(world, joining, fixture);
  }
  // Waits for the end of the loop, so that release gets the newly settled joinings of a match
  // together, each with its result.
  for (const [fixture, joinings] of played) world.bonuses.release(world, joinings, fixture.endsAt);
  for (const fixture of world.allFixtures) {
    const phase = fixture.phase(now);
    if (phase === 'over' || phase === 'abandoned') payHosts(world, fixture, phase === 'over');
  }
}
