/*
 * Offers several contests of a match together at a discount and joins them with one team. The
 * first operation makes the offer, the second checks a selection and names what is in the way, and
 * the third checks it all again before it takes money, since places and balances may have changed
 * in between. All state is in the world; nothing is held for a user between the steps.
 */
import type { BundleSelection } from '@/core/records/joins';
import type { BundleOffer } from '@/core/records/offers';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, listOf, number, optional } from '../http/shape';
import { bundleInfo, bundleOf, bundlePrice, discountFor, isOffered } from '../world/bundles';
import { catalogue } from '../world/contestCatalogue';
import type { Contest } from '../world/contests';
import type { Fixture } from '../world/fixtures';
import type { User } from '../world/users';
import type { World } from '../world/World';
import { ADDRESS_MISSING, mustBeThere, teamsOfMatch } from './admission';
import { contestFor, contestListFor } from './contests';
import { contestOfMatch, fixtureOf } from './lookups';
import { mustBeInTime, ownTeam, userTeam } from './teams';

const NO_OFFER = 701;
const BALANCE_FOR_NONE = 702;
const BALANCE_FOR_SOME = 703;
const ALL_FULL = 705;
const TEAM_CREATED = 2;
const MEGA = 1;

type Obstacle = NonNullable<NonNullable<BundleOffer['msg']>['code']>;
type Asked = Pick<BundleSelection, 'matchId' | 'discPerc'> & { bundledContests: readonly number[] };

const hasRoom = (world: World, contest: Contest) => world.teamsIn(contest) < contest.template.size;

/**
 * Full contests stay in the offer but are neither available nor checked.
 */
const offerOf = (world: World, user: User, fixture: Fixture, contests: Contest[]): BundleOffer => ({
  info: bundleInfo(world, fixture),
  bundledContests: contests.map((contest) => {
    const available = hasRoom(world, contest);
    return { ...contestFor(world, user, contest), available, checked: available };
  }),
  intentContests: [],
});

function chosenContests(world: World, { matchId, bundledContests, discPerc }: Asked): Contest[] {
  // Repeats are dropped first, so naming one contest three times doesn't earn the discount for
  // three.
  const chosen = [...new Set(bundledContests)].map((id) => contestOfMatch(world, matchId, id));
  // The length is tested because `every` is true for an empty list.
  const isOurs = chosen.length > 0 && chosen.every(isOffered);
  // The discount in the request is only compared, never used for the price. It may be lower than
  // the real one, but a higher one means that the user saw another offer.
  if (!isOurs || discPerc > discountFor(chosen.length)) {
    throw new Refusal(NO_OFFER, 'This offer is not there any more');
  }
  for (const contest of chosen) mustBeThere(world, contest);
  return chosen;
}

/** There is one place for each user. The other devices may have joined with another team. */
function mustBeNew(world: World, user: User, fixture: Fixture, contests: Contest[]) {
  const joined = world.joiningsOf(user, fixture.id).map(({ contestId }) => contestId);
  if (contests.some(({ id }) => joined.includes(id))) {
    throw new Refusal(NO_OFFER, 'You have joined one of these contests already');
  }
}

/** What stands between the user and the chosen contests. */
function obstacle(world: World, user: User, chosen: Contest[]): Obstacle | null {
  // The order decides which obstacle is told: the address comes first, then the places, then the
  // money. Full contests count neither for the sum nor for the discount.
  const free = chosen.filter((contest) => hasRoom(world, contest));
  if (!user.hasAddress) return ADDRESS_MISSING;
  if (!free.length) return ALL_FULL;
  const balance = world.ledger.cash(user.id);
  const prices = free.map((contest) => bundlePrice(contest, discountFor(free.length)));
  // The cheapest contest is priced as if it were joined alone. If fees of 25, 50 and 75 cost 135
  // together, a balance of 100 covers some of them but not all.
  const single = Math.min(...free.map((contest) => bundlePrice(contest, discountFor(1))));
  if (balance < single) return BALANCE_FOR_NONE;
  // Rounded to the paisa, so that a tiny rest of the addition doesn't make a balance that fits
  // exactly look too small.
  const total = Math.round(prices.reduce((sum, price) => sum + price, 0) * 100) / 100;
  return balance < total ? BALANCE_FOR_SOME : null;
}

const selection = {
  matchId: number,
  bundledContests: listOf(number),
  discPerc: number,
  bundleId: number,
  triggerId: number,
  teamId: optional(number),
};

export const bundleAnswers = {
  '/api/lobbyApi/contests/bundle/v1/getUserBundle': operation(
    { matchId: number, triggerId: number, contestId: optional(number) },
    ({ world, user, body: { matchId, triggerId } }) => {
      const fixture = fixtureOf(world, matchId);
      const contests = bundleOf(world, user, fixture);
      if (!contests.length) throw new Refusal(NO_OFFER, 'There is no offer for this match');
      const mega = catalogue.find(({ no }) => no === MEGA);
      // Whoever has just made a team is on the way into a contest.
      const intent = triggerId === TEAM_CREATED && mega ? [world.openContest(fixture, mega)] : [];
      return {
        ...offerOf(world, user, fixture, contests),
        intentContests: intent.map((contest) => contestFor(world, user, contest)),
      };
    },
  ),

  '/api/lobbyApi/contests/bundle/v1/joinValidate': operation(selection, ({ world, user, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    mustBeInTime(world, fixture);
    const chosen = chosenContests(world, body);
    mustBeNew(world, user, fixture, chosen);
    const code = obstacle(world, user, chosen);
    // A user without a team is refused here, even if an obstacle was found before.
    const userTeams = teamsOfMatch(world, user, fixture).map((team) => userTeam(fixture, team));
    return {
      ...offerOf(world, user, fixture, chosen),
      userTeams: { matchId: fixture.id, userTeams },
      balance: world.ledger.cash(user.id),
      msg: code ? { code } : undefined,
    };
  }),

  '/api/lobbyApi/contests/bundle/v1/joinConfirm': operation(
    { ...selection, isParentSupported: flag },
    ({ world, user, body }) => {
      const fixture = fixtureOf(world, body.matchId);
      mustBeInTime(world, fixture);
      const chosen = chosenContests(world, body);
      // Called only for its refusal: a user with no team at all is told so before the named team
      // is looked up.
      teamsOfMatch(world, user, fixture);
      const team = ownTeam(world, user, fixture, body.teamId ?? 0);
      // Only this team's joinings make a request a repeat. A place taken with another team stays
      // in `open` and is refused by mustBeNew.
      const own = world.joiningsOf(user, fixture.id).filter(({ teamId }) => teamId === team.id);
      const list = () => contestListFor(world, user, fixture, false, chosen);
      // A request that comes twice is paid for once.
      const open = chosen.filter(({ id }) => !own.some(({ contestId }) => contestId === id));
      if (!open.length) return list();
      // This must follow the check for repeats, or a repeated request would be refused and not
      // answered with the list.
      mustBeNew(world, user, fixture, open);

      // Nobody pays for fewer contests than they have confirmed.
      const isWhole = open.every((contest) => hasRoom(world, contest));
      const code = obstacle(world, user, open);
      if (code || !isWhole) {
        const offer = {
          ...offerOf(world, user, fixture, chosen),
          balance: world.ledger.cash(user.id),
          msg: code ? { code } : {},
        };
        // Other obstacles, and a contest that has filled up, are answered with a fresh offer to
        // choose from; a missing address is a refusal that carries the same offer.
        if (code !== ADDRESS_MISSING) return offer;
        throw new Refusal(code, 'Please give us your address first', { body: offer });
      }
      // Counts all the chosen contests, so those still open keep the rate of the whole bundle even
      // if the team is already in one.
      const discount = discountFor(chosen.length);
      for (const contest of open) {
        // The full fee is recorded beside the lower cash that is really paid.
        const terms = { fee: contest.template.fee, cash: bundlePrice(contest, discount), coins: 0 };
        world.join(user, contest, team, world.now(), terms);
      }
      return list();
    },
  ),
} satisfies Answers;
