/*
 * Takes a user into a contest in two steps, a validation that looks at price and teams and a
 * confirmation that pays, for public contests and for private ones reached by a code. Admission
 * finds the place and its price, takePlace turns both into a joining, and the contest builders
 * make the reply. A confirmation first asks whether it is a repeat, so that pressing twice does
 * not pay twice. Boosters can be bought along with the place or later through applyPerk, and both
 * ways tell the user how many coins are missing.
 */
import type { ContestRecord } from '@/core/records/contests';
import type { BoosterPerk } from '@/core/records/money';
import type { PrivateContestRecord } from '@/core/records/offers';
import { pictureUrl } from '../http/addresses';
import { type Answers, operation, Refusal } from '../http/operation';
import { anything, flag, listOf, number, oneOf, optional, text } from '../http/shape';
import type { Contest } from '../world/contests';
import { hostedUnder } from '../world/hosting';
import { TOO_FEW_COINS, TOO_LITTLE_CASH, type Wish } from '../world/joinTerms';
import { matchRecord } from '../world/matchRecord';
import { boosterOf } from '../world/ownTerms';
import type { User } from '../world/users';
import type { World } from '../world/World';
import { isRepeated, joiningFor, type Place, placeIn, pricedPlace, teamsFor } from './admission';
import { contestFor, contestListFor } from './contests';
import { contestOfMatch, fixtureOf } from './lookups';
import { mustBeInTime, nestedTeams, ownTeam, userTeam } from './teams';

const NOT_HERE = 404;
const NOT_JOINED = 154;
const BOOSTED = 155;

/** Takes a place and pays for it; without enough money nothing happens. */
export function takePlace(world: World, user: User, place: Place, teamId: number, wish: Wish) {
  // The place may be in another contest than the one the user asked for. Both are kept, because a
  // repeated request names the one asked for and has to find this joining again.
  const { contest, askedFor } = place;
  const team = ownTeam(world, user, contest.fixture, teamId);
  // Team and price are settled before anything is written, so an error in either leaves the user
  // without a joining.
  const terms = pricedPlace(world, user, place, wish);
  const full = { ...terms, askedFor: askedFor.id };
  if (!world.join(user, contest, team, world.now(), full)) {
    throw new Refusal(TOO_LITTLE_CASH, 'Your balance does not reach for this contest');
  }
}

/** The user wanted a booster that the coins don't reach for: the next contest screen tells how to come by more. */
function showMissingCoins(world: World, user: User, wish: Wish) {
  const booster = boosterOf(wish.perkId ?? 0);
  if (!booster) return;
  const { coins } = world.ledger.balance(user.id);
  const { id, name, cost } = booster;
  const perk = { perkName: name, perkIcon: pictureUrl(`booster/${id}`), defaultCost: cost };
  // With a cost of 12 and 4.5 coins, 7.5 are needed; rounding to hundredths removes the noise of
  // the subtraction. At zero or below, coins are not what is missing, and no message is sent.
  const coinNeeded = Math.round((cost - coins) * 100) / 100;
  if (coinNeeded > 0) {
    world.send(
      { type: 'productDrivenOverlayMsg', heroPerk: { ...perk, coinNeeded }, otherPerk: [] },
      user.id,
    );
  }
}

/**
 * Copies only the four fields that make up a BoosterPerk, so others in the contest's perks stay
 * out of the reply. A contest without perks gives an empty list.
 */
const boostersOf = ({ perks = [] }: ContestRecord): BoosterPerk[] =>
  perks.map(({ id, name, cost, imgUrl }) => ({ id, name, cost, imgUrl }));

/** What a first look at the price asks for: as many of the offered coins as the user has. */
function wishToLook(
  world: World,
  user: User,
  { record }: Place,
  sent: Pick<Wish, 'promoCodeId' | 'multiplier' | 'winDiscIds' | 'coins'>,
): Wish {
  const { entryType, entryFeeDetails, entryFee, discountedEntryFee = entryFee, efParts } = record;
  const hasTicket = !!world.passes.withTicket(user.id, record.ticketName ?? '', world.now());
  // A discount can only lower this limit: a discounted fee above the normal one is ignored, and a
  // missing one counts as the normal fee.
  const least = Math.min(entryFee, discountedEntryFee);
  // The smallest limit wins: with 20 coins sent, 10 allowed, a lowest fee of 6 and 50 in the
  // balance, the wish is for 6. If no coins are sent or the contest allows none, it is 0.
  const coins = Math.min(sent.coins ?? 0, efParts?.bonus ?? 0, least, world.ledger.balance(user.id).coins);
  // Type '0' asks for no payment and '2' for a ticket in any case. With '1,2' a ticket goes before
  // money if the user holds one, and everything else is paid as 1.
  const pays = entryType === '0' ? 0 : entryType === '2' || (entryType === '1,2' && hasTicket) ? 2 : 1;
  // isQuestion marks the wish as a look at the price, which sets it apart from the wish of a
  // confirmation.
  return { ...sent, pays, coins, entryFee: entryFeeDetails?.minEntryFee, isQuestion: true };
}

const validation = {
  matchId: number,
  contestId: number,
  isFromDetails: oneOf<0 | 1>(0, 1),
  isForce: oneOf<0 | 1>(0, 1),
  userPromoCodeId: optional(number),
  multiplier: optional(number),
  winDiscIds: optional(listOf(number)),
  useBonus: optional(number),
};

/** The private contest behind an invitation. */
function invitedTo(world: World, inviteCode: string, matchId?: number | null): Contest {
  // Codes are typed by hand, so blanks around them and small letters are accepted: ' ab12 ' is
  // looked up as AB12.
  const contest = hostedUnder(inviteCode.trim().toUpperCase(), world.allFixtures);
  if (!contest) throw new Refusal(NOT_HERE, 'There is no contest with this code');
  const { id, home, away } = contest.fixture;
  // Without a match id the code alone decides. With one, a code for another match is refused, and
  // the text names the match it belongs to.
  if (matchId != null && id !== matchId)
    throw new Refusal(NOT_HERE, `This code is for a contest of ${home.short} vs ${away.short}`);
  // Time is checked for whoever comes by a code, so a late repeat of a confirmation is refused
  // here before it can be recognised as a repeat.
  mustBeInTime(world, contest.fixture);
  return contest;
}

export const privateRecord = (world: World, user: User, contest: Contest) =>
  contestFor(world, user, contest) as PrivateContestRecord;

/**
 * Joining by code knows no tickets, coins or boosters: a contest with a fee is paid as 1, one
 * without a fee as 0.
 */
const inCash = (contest: Contest): Wish => ({ pays: contest.template.fee ? 1 : 0 });

export const joiningAnswers = {
  '/api/lobbyApi/contests/v1/joinContestValidation': operation(validation, ({ world, user, body }) => {
    const { matchId, contestId, isForce, userPromoCodeId, multiplier, winDiscIds, useBonus } = body;
    const place = placeIn(world, user, contestOfMatch(world, matchId, contestId), isForce === 1);
    const sent = { promoCodeId: userPromoCodeId, multiplier, winDiscIds, coins: useBonus };
    // The terms it returns are not used. It runs for its errors, so that a user who cannot join
    // hears of it before choosing a team.
    pricedPlace(world, user, place, wishToLook(world, user, place, sent));
    const { fixture, template } = place.contest;
    const teams = teamsFor(world, user, place).map((team) => userTeam(fixture, team));
    // Teams of a private contest go out nested and those of the others flat; the contest that the
    // place is in decides, not the one in the request.
    return {
      matchId,
      userTeams: template.isPrivate ? nestedTeams(world, user, fixture, teams) : teams,
      userCoins: world.ledger.balance(user.id).coins,
      userCash: world.ledger.cash(user.id),
      usrVip: user.isVip,
      perks: boostersOf(place.record),
    };
  }),

  '/api/lobbyApi/contests/v1/joinContestConfirm': operation(
    {
      ...validation,
      teamId: number,
      entryFeeType: oneOf<0 | 1 | 2>(0, 1, 2),
      entryFee: optional(number),
      referrerSource: optional(oneOf<1>(1)),
      coinMult: optional(number),
      perkIds: optional(listOf(number)),
      sectionId: optional(number),
      versionId: optional(number),
      isSortApplied: optional(oneOf<0 | 1>(0, 1)),
      isFilterApplied: optional(oneOf<0 | 1>(0, 1)),
      screenType: anything,
      contestCategory: text,
      isParentSupported: flag,
      isNonCashAppVersion: flag,
    },
    ({ world, user, body }) => {
      const { matchId, contestId, teamId, isForce } = body;
      const fixture = fixtureOf(world, matchId);
      const askedFor = contestOfMatch(world, matchId, contestId);
      // Only the first booster of the list is taken, as a team can have just one.
      const wish: Wish = {
        pays: body.entryFeeType,
        entryFee: body.entryFee,
        promoCodeId: body.userPromoCodeId,
        winDiscIds: body.winDiscIds,
        coins: body.useBonus,
        perkId: body.perkIds?.[0],
        multiplier: body.multiplier,
      };
      // A confirmation that has been carried out already skips place and payment and gets the
      // normal reply, as if it had just succeeded.
      if (!isRepeated(world, user, askedFor, teamId, wish)) {
        const place = placeIn(world, user, askedFor, isForce === 1);
        try {
          takePlace(world, user, place, teamId, wish);
        } catch (error) {
          // The message about missing coins comes on top of the refusal and does not replace it:
          // the error is thrown on in every case.
          if (error instanceof Refusal && error.code === TOO_FEW_COINS) showMissingCoins(world, user, wish);
          throw error;
        }
      }
      // Looks up where the team has ended up, which may be another contest than the one asked for.
      // The id from the request serves if no joining is found.
      const { contestId: joinedId = contestId } = joiningFor(world, user, askedFor, teamId) ?? {};
      // Handed to the list below so that the user finds the contest just joined there, and not a
      // fresh one of the same kind.
      const contest = contestOfMatch(world, matchId, joinedId);
      return {
        ...contestListFor(world, user, fixture, body.isNonCashAppVersion, [contest]),
        isPrivate: contest.template.isPrivate,
      };
    },
  ),

  '/api/lobbyApi/v1/inviteCode': operation(
    { inviteCode: text, matchId: optional(number) },
    ({ world, user, body }) => {
      const contest = invitedTo(world, body.inviteCode, body.matchId);
      return {
        match: matchRecord(world, contest.fixture, user),
        contest: privateRecord(world, user, contest),
      };
    },
  ),

  '/api/lobbyApi/contests/private/v1/joinPrivateContestValidate': operation(
    { matchId: number, inviteCode: text },
    ({ world, user, body: { matchId, inviteCode } }) => {
      const contest = invitedTo(world, inviteCode, matchId);
      const place = placeIn(world, user, contest, false);
      // As in the public validation, the price is only tried out here, and nothing is paid until
      // the confirmation.
      pricedPlace(world, user, place, inCash(contest));
      const teams = teamsFor(world, user, place).map((team) => userTeam(contest.fixture, team));
      return { matchId, userTeams: nestedTeams(world, user, contest.fixture, teams) };
    },
  ),

  '/api/lobbyApi/contests/private/v1/joinPrivateContestConfirm': operation(
    { matchId: number, inviteCode: text, teamId: number },
    ({ world, user, body: { matchId, inviteCode, teamId } }) => {
      const contest = invitedTo(world, inviteCode, matchId);
      const wish = inCash(contest);
      // The place is looked for only when it is needed. A repeat would otherwise be measured
      // against limits that its own first joining may have used up.
      if (!isRepeated(world, user, contest, teamId, wish)) {
        takePlace(world, user, placeIn(world, user, contest, false), teamId, wish);
      }
      return privateRecord(world, user, contest);
    },
  ),

  '/api/lobbyApi/loyalty/v1/applyPerk': operation(
    { matchId: number, contestId: number, teamId: number, perkId: number },
    ({ world, user, body: { matchId, contestId, teamId, perkId } }) => {
      const contest = contestOfMatch(world, matchId, contestId);
      mustBeInTime(world, contest.fixture);
      const joining = world
        .joiningsOf(user, matchId)
        .find((known) => known.contestId === contestId && known.teamId === teamId);
      // Looked up among the perks of this contest as the user sees it, so a booster that exists
      // but is not offered here is refused.
      const booster = boostersOf(contestFor(world, user, contest)).find(({ id }) => id === perkId);
      if (!joining || !booster) throw new Refusal(NOT_JOINED, 'Join the contest with this team first');
      // The same booster again is the same press: it has been paid for.
      if (!joining.perkIds?.includes(perkId)) {
        if (joining.perkIds?.length) throw new Refusal(BOOSTED, 'This team has a booster already');
        // Paid before the joining is touched: if the coins don't reach, the team stays without a
        // booster and can try again.
        const payment = world.ledger.spend(user.id, world.now(), `Booster: ${booster.name}`, 0, booster.cost);
        if (!payment) {
          showMissingCoins(world, user, { pays: 1, perkId });
          throw new Refusal(TOO_FEW_COINS, 'You have too few coins');
        }
        // Written into the joining itself, with the payment beside it. The perkIds set here are
        // what the two checks above find on the next press.
        Object.assign(joining, { perkIds: [perkId], perkPayment: payment });
      }
      // Built again after the purchase, because the record used to find the booster does not show
      // it on the team yet.
      return { ...contestFor(world, user, contest), userCoins: world.ledger.balance(user.id).coins };
    },
  ),
} satisfies Answers;
