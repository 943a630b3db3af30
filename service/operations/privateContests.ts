/*
 * Lets a user host a private contest, either from a form filled in by hand or as a friendly
 * contest with the usual prizes. Both ways build a HostedForm, pass it through mustBeAllowed, and
 * then reuse a contest that the same press has opened or open a new one. The friendly way has two
 * requests: the first only checks and lists the user's teams, the second checks again, opens the
 * contest and takes the host's place in it. The checks come before opening, so a refused form
 * leaves no contest behind.
 */
import type { PrizeStructureEntry } from '@/core/records/contests';
import { type Answers, operation, Refusal } from '../http/operation';
import { type Field, listOf, number, oneOf, optional, shaped, text } from '../http/shape';
import { type Contest, detailsOf } from '../world/contests';
import type { Fixture } from '../world/fixtures';
import { type HostedForm, hostContest, hostedBy, hostingRules, poolOf, usualBands } from '../world/hosting';
import { TOO_LITTLE_CASH } from '../world/joinTerms';
import { isWholePaise, placesIn, sumOf } from '../world/prizes';
import type { User } from '../world/users';
import type { World } from '../world/World';
import { ADDRESS_MISSING, isRepeated, placeIn, teamsOfMatch } from './admission';
import { privateRecord, takePlace } from './joining';
import { fixtureOf } from './lookups';
import { mustBeInTime, ownTeam, userTeam } from './teams';

const NOT_ALLOWED = 401;
const LONGEST_NAME = 25;
/** The same form again within this time is the same press. */
const SAME_PRESS = 10_000;

/**
 * Text has to be digits throughout: '12' passes, while '', '-1' and '1.5' do not. The value keeps
 * its type here, so the handler converts it with Number.
 */
const digits: Field<number | string> = {
  expects: 'a number, also as text',
  accepts: (value): value is number | string =>
    number.accepts(value) || (typeof value === 'string' && /^\d+$/.test(value)),
};
/** Where something is missing, the host is asked to check the form. */
const rankRange = shaped({
  rankFrom: optional(number),
  rankTo: optional(digits),
  cashPrizePerPlayer: optional(number),
});
/**
 * Both spellings of a yes or no are accepted; friendlyForm turns them into a boolean.
 */
const yesOrNo = oneOf<boolean | 0 | 1>(true, false, 0, 1);

/**
 * A rank is one place such as '1' or a range such as '2-5', without leading zeros. A range built
 * from a missing end reads like 'undefined-3' and fails the pattern, so a gap in the form ends as
 * a refusal.
 */
const isSound = ({ rank, amount }: PrizeStructureEntry) =>
  /^[1-9]\d*(-[1-9]\d*)?$/.test(rank) &&
  placesIn(rank) > 0 &&
  number.accepts(amount) &&
  amount >= 0 &&
  isWholePaise(amount);

/** Says what is wrong with a contest that somebody wants to host. */
function mustBeAllowed(world: World, user: User, fixture: Fixture, form: HostedForm) {
  // Refusals come in a fixed order: too late, then a wrong form, then a missing address. The form
  // is judged first but reported only after the time check.
  const { minTeams, maxTeams, maxEfee, maxWnrPerc, sfeeNoRevShare } = hostingRules;
  const { size, fee, winners, bands, share } = form;
  const pool = poolOf(fee, size, sfeeNoRevShare);
  // At least one winner is always possible. If maxWnrPerc were 50, a contest of 5 could have 3
  // winners, as 2.5 rounds up.
  const mostWinners = Math.max(1, Math.round((size * maxWnrPerc) / 100));
  // The order matters, because sumOf runs only once each band has passed isSound. A free contest
  // must have no bands and a paid one at least one. The prizes may exceed the pool by one paisa
  // for each winner, so 10 winners allow 0.10 rupees more, but never what is left after the host's
  // share.
  const isWrong =
    !form.name.trim() ||
    form.name.length > LONGEST_NAME ||
    !(Number.isInteger(size) && size >= minTeams && size <= maxTeams) ||
    !(fee >= 0 && fee <= maxEfee && isWholePaise(fee)) ||
    !(Number.isInteger(winners) && winners >= 1 && winners <= mostWinners) ||
    fee > 0 !== bands.length > 0 ||
    !bands.every(isSound) ||
    // Prizes are rounded to paise, a place at a time; what the host earns comes out of the same fees.
    sumOf(bands) > Math.min(pool + winners / 100, poolOf(fee, size, share));
  mustBeInTime(world, fixture);
  if (isWrong) throw new Refusal(NOT_ALLOWED, 'A contest like this cannot be hosted. Please check the form');
  // Asked only for paid contests; a free one can be hosted without an address.
  if (fee > 0 && !user.hasAddress) throw new Refusal(ADDRESS_MISSING, 'Please give us your address first');
}

/** What the same press has opened already. */
function openedBefore(world: World, user: User, fixture: Fixture, { name, size, fee }: HostedForm) {
  const now = world.now();
  // Name, size and fee decide whether it is the same form. A contest without opensAt counts as
  // opened at 0, which is far outside the time allowed on a present-day clock.
  return hostedBy(user, fixture).find((contest) => {
    const { template } = contest;
    const isSame =
      template.size === size && template.fee === fee && detailsOf(contest, now).contestName === name;
    return isSame && now - (template.opensAt ?? 0) < SAME_PRESS;
  });
}

function open(world: World, user: User, fixture: Fixture, form: HostedForm): Contest {
  const contest = hostContest(user, fixture, form, world.now());
  // No contest comes back when the match is full, and callers of open can rely on getting one.
  if (!contest) throw new Refusal(NOT_ALLOWED, 'This match has as many private contests as it can take');
  return contest;
}

/** A contest among friends with the usual prizes. */
function friendlyForm(
  user: User,
  contestSize: number,
  entryFee: number,
  isMultiTeamAllowed: boolean | 0 | 1,
  totalWinnings = poolOf(entryFee, contestSize, hostingRules.sfeeRevShare),
): HostedForm {
  // Rounds down where mustBeAllowed rounds to the nearest, so this count stays within its limit.
  // At 50 percent a size of 5 gives 2 here against 3 there, and a size of 1 still gives one
  // winner.
  const winners = Math.max(1, Math.floor((contestSize * hostingRules.maxWnrPerc) / 100));
  return {
    name: `${user.loginId}'s contest`,
    size: contestSize,
    fee: entryFee,
    winners,
    bands: entryFee ? usualBands(totalWinnings, winners) : [],
    hasManyTeams: !!isMultiTeamAllowed,
    share: hostingRules.revSharePerc,
  };
}

function mustAfford(world: World, user: User, fee: number) {
  // Rounding to paise keeps tiny floating-point remains from refusing a user who has just enough.
  // A fee of 50 with 30.25 in cash leaves 19.75 missing.
  const missing = Math.round((fee - world.ledger.cash(user.id)) * 100) / 100;
  if (missing > 0) throw new Refusal(TOO_LITTLE_CASH, `You need ₹${missing} more to join your contest`);
}

/**
 * Shared by both friendly requests, so that what was validated can be confirmed with the same
 * fields.
 */
const friendly = { matchId: number, entryFee: number, contestSize: number, isMultiTeamAllowed: yesOrNo };

export const privateContestAnswers = {
  '/api/lobbyApi/contests/private/v1/getDefaultsForCreate': operation({}, ({ user }) => ({
    ...hostingRules,
    uName: user.loginId,
  })),

  '/api/lobbyApi/contests/private/v1/createCustom': operation(
    {
      name: text,
      contestSize: digits,
      wnrCnt: digits,
      entryFee: number,
      isMultiTeamAllowed: oneOf<0 | 1>(0, 1),
      rankRanges: listOf(rankRange),
      revSharePerc: optional(number),
      matchId: number,
    },
    ({ world, user, body }) => {
      // Equal ends become a single rank: 1 to '1' gives '1', and 2 to '5' gives '2-5'. A
      // revSharePerc that is sent only switches sharing on, as the percentage itself comes from
      // hostingRules.
      const form: HostedForm = {
        name: body.name,
        size: Number(body.contestSize),
        fee: body.entryFee,
        winners: Number(body.wnrCnt),
        bands: body.rankRanges.map(({ rankFrom, rankTo, cashPrizePerPlayer }) => ({
          rank: rankFrom === Number(rankTo) ? `${rankFrom}` : `${rankFrom}-${rankTo}`,
          amount: cashPrizePerPlayer ?? undefined,
        })),
        hasManyTeams: body.isMultiTeamAllowed === 1,
        share: body.revSharePerc == null ? 0 : hostingRules.revSharePerc,
      };
      const fixture = fixtureOf(world, body.matchId);
      mustBeAllowed(world, user, fixture, form);
      // A repeated press gets the record of the first contest instead of a second contest.
      const contest = openedBefore(world, user, fixture, form) ?? open(world, user, fixture, form);
      return privateRecord(world, user, contest);
    },
  ),

  '/api/lobbyApi/contests/private/v1/createPrivateContestValidate': operation(
    friendly,
    ({ world, user, body: { matchId, entryFee, contestSize, isMultiTeamAllowed } }) => {
      const fixture = fixtureOf(world, matchId);
      // The form is built only to be judged, and nothing is opened here.
      mustBeAllowed(world, user, fixture, friendlyForm(user, contestSize, entryFee, isMultiTeamAllowed));
      mustAfford(world, user, entryFee);
      return {
        matchId,
        userTeams: teamsOfMatch(world, user, fixture).map((team) => userTeam(fixture, team)),
      };
    },
  ),

  '/api/lobbyApi/contests/private/v1/createPrivateContestConfirm': operation(
    { ...friendly, totalWinnings: number, teamId: number },
    ({ world, user, body }) => {
      const { matchId, entryFee, contestSize, isMultiTeamAllowed, totalWinnings, teamId } = body;
      const fixture = fixtureOf(world, matchId);
      // The winnings come from the request this time, so the bands follow them and mustBeAllowed
      // has to hold them against the pool.
      const form = friendlyForm(user, contestSize, entryFee, isMultiTeamAllowed, totalWinnings);
      const wish = { pays: entryFee ? (1 as const) : (0 as const) };
      // Checked before anything is opened; a wrong team would otherwise leave a contest without
      // its host.
      ownTeam(world, user, fixture, teamId);
      mustBeAllowed(world, user, fixture, form);
      const known = openedBefore(world, user, fixture, form);
      // For a contest that is known already the fee may have been paid by the first press, so
      // asking for the cash again could refuse a request that has succeeded.
      if (!known) mustAfford(world, user, entryFee);
      const contest = known ?? open(world, user, fixture, form);
      // Skips the place that this team holds already, so a repeated press does not join twice.
      if (!isRepeated(world, user, contest, teamId, wish)) {
        takePlace(world, user, placeIn(world, user, contest, false), teamId, wish);
      }
      return privateRecord(world, user, contest);
    },
  ),
} satisfies Answers;
