import type { ContestRecord } from '@/core/records/contests';
import { Refusal } from '../http/operation';
import { type Contest, templatesOf } from '../world/contests';
import type { Fixture } from '../world/fixtures';
import { type Fault, TOO_LITTLE_CASH, termsOf, type Wish } from '../world/joinTerms';
import type { Terms } from '../world/terms';
import type { User } from '../world/users';
import { spentThisMonth, VIP_SPEND } from '../world/vip';
import type { Team, World } from '../world/World';
import { contestFor } from './contests';
import { mustBeInTime } from './teams';

const NO_TEAM = 103;
export const ADDRESS_MISSING = 119;
const FULL_WITH_TWIN = 150;
const FULL = 151;
const TEAM_LIMIT = 152;
const TEAM_IS_IN = 153;
const VIPS_ONLY = 1001;

/** A place that a user may take, and the contest as this user sees it. */
export type Place = { contest: Contest; record: ContestRecord; askedFor: Contest };

const refused = ({ code, text }: Fault) => new Refusal(code, text);

/** A number can name a contest that this match doesn't have, or one that opens later: there one would win alone. */
export function mustBeThere(world: World, { fixture, template, opening }: Contest) {
  const isOfMatch = template.isPrivate || templatesOf(fixture, false).includes(template);
  if (!isOfMatch || opening > world.openContest(fixture, template).opening) {
    throw new Refusal(404, 'This contest is not available');
  }
}

/** Finds the place that a user asks for, in a twin of a full contest if need be, or says why there is none. */
export function placeIn(world: World, user: User, askedFor: Contest, takesTwin: boolean): Place {
  const { fixture, template } = askedFor;
  mustBeInTime(world, fixture);
  mustBeThere(world, askedFor);
  const { vipExclusive, entryFee } = contestFor(world, user, askedFor);
  if (entryFee > 0 && !user.hasAddress)
    throw new Refusal(ADDRESS_MISSING, 'Please give us your address first');
  if (vipExclusive && !user.isVip) {
    const vipInfo = { spentThisMonth: spentThisMonth(world, user), totalSpendRequired: VIP_SPEND };
    throw new Refusal(VIPS_ONLY, 'This contest is for VIPs only', { body: { vipInfo } });
  }
  const isFull = template.size > 0 && world.teamsIn(askedFor) >= template.size;
  if (isFull && template.isPrivate) throw new Refusal(FULL, 'This contest is full');
  if (isFull && !takesTwin) {
    throw new Refusal(
      FULL_WITH_TWIN,
      'This contest is full. Do you want to join one that is exactly similar?',
    );
  }
  const contest = isFull ? world.openContest(fixture, template) : askedFor;
  const record = contestFor(world, user, contest);
  const { userJoinedTeams, maxJoinTeamCount } = record;
  if (userJoinedTeams.length >= maxJoinTeamCount) {
    const teams = maxJoinTeamCount === 1 ? 'one team' : `${maxJoinTeamCount} teams`;
    throw new Refusal(TEAM_LIMIT, `You can join this contest with ${teams} only`);
  }
  return { contest, record, askedFor };
}

/** Whoever has no team at all is told so. */
export function teamsOfMatch(world: World, user: User, fixture: Fixture): Team[] {
  const teams = world.teamsOf(user, fixture.id);
  if (!teams.length) throw new Refusal(NO_TEAM, 'Create a team first');
  return teams;
}

/** The teams that could still take a place. */
export function teamsFor(world: World, user: User, { contest, record }: Place): Team[] {
  return teamsOfMatch(world, user, contest.fixture).filter(
    ({ id }) => !record.userJoinedTeams.some(({ userTeamId }) => userTeamId === id),
  );
}

export function pricedPlace(world: World, user: User, { record }: Place, wish: Wish): Terms {
  const terms = termsOf(world, user, record, wish);
  if ('code' in terms) throw refused(terms);
  const missing = Math.round((terms.cash - world.ledger.cash(user.id)) * 100) / 100;
  if (missing > 0) throw new Refusal(TOO_LITTLE_CASH, `You need ₹${missing} more to join this contest`);
  return terms;
}

/** The place that a team got when it asked for a contest: there, or in a twin. */
export const joiningFor = (world: World, user: User, { id, fixture }: Contest, teamId: number) =>
  world
    .joiningsOf(user, fixture.id)
    .find((joining) => joining.teamId === teamId && [joining.askedFor, joining.contestId].includes(id));

/**
 * The same request may come twice, since a browser repeats one whose connection broke. A team that is in already
 * is not charged again; whoever wants it in on other terms is told.
 */
export function isRepeated(world: World, user: User, askedFor: Contest, teamId: number, wish: Wish): boolean {
  const joining = joiningFor(world, user, askedFor, teamId);
  if (!joining) return false;
  const isSame =
    (joining.perkIds?.[0] ?? null) === (wish.perkId || null) &&
    (joining.milestone?.multiplier ?? null) === (wish.multiplier ?? null);
  if (!isSame) throw new Refusal(TEAM_IS_IN, 'This team is in the contest already');
  return true;
}
