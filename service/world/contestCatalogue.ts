/*
 * Describes the contests that matches have in common, as templates: plain numbers for size, fee,
 * pool and demand, and an optional `more` for the rest of the record. `contestOf` joins a template
 * to a fixture and an opening, and `contestRecord` lays what `more` returns over its own defaults.
 * Time comes in only as the `now` handed to `more`, from which a template can work out a passing
 * discount. The catalogue and `winStreak` are shared by all matches, so callers must treat them as
 * read-only.
 */
import type { ContestRecord, FilterTag } from '@/core/records/contests';
import type { Sport } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import { pageUrl, pictureUrl } from '../http/addresses';
import { HOUR, MINUTE } from './fixtures';
import { againstExpert, againstScore } from './rivals';

export type Template = {
  /**
   * Part of every contest id, in steps of 1000 within a match's ten million, so it must stay below
   * 10,000. Gaps do no harm, but a number must not come twice: `findContest` takes the first match
   * and looks in the catalogue before the fixture's own templates.
   */
  no: number;
  /** 0 = unlimited. */
  size: number;
  fee: number;
  pool: number;
  winners: number;
  /** What the first rank gets, where it's more than its usual share of the pool. */
  firstPrize?: number;
  /** What the first rank gets with its money. */
  firstGoods?: string;
  /** How many teams want in until the deadline; more than `size` opens one contest after the other. */
  demand: number;
  /** Left out for clients that show nothing of cash offers. */
  cashOnly?: true;
  /** Only in the parent match of a group, or only outside. */
  inParent?: boolean;
  /** Only where the result of the match can double what is won. */
  isDoubled?: true;
  /** In no list: one joins by its code. */
  isPrivate?: true;
  /** When the first team can come, where that isn't with the other contests of the match. */
  opensAt?: Millis;
  /** The user who made the contest, with a share of its fees. */
  host?: { userId: number; share: number; isPaid?: true };
  /**
   * Called anew for each record, so each gets its own objects; `bandsOf` can write `prevAmount`
   * into the first band, which may come from here. Its keys replace the defaults whole,
   * `displayAttributes` included.
   */
  more?: (now: Millis, sport: Sport) => Partial<ContestRecord>;
};

/**
 * Ids follow the position, from 1 for Mega to 8 for Practice, and `tagged` is given these bare
 * numbers; a name put in the middle would shift the tags of all later ones.
 */
export const filterTags: FilterTag[] = [
  'Mega',
  'Hot',
  'Head 2 Head',
  'Low entry',
  'Winner takes all',
  'Expert',
  'VIP',
  'Practice',
].map((name, index) => ({ id: index + 1, name, orderNo: index + 1 }));

export const boosters = [
  { id: 1, name: 'Double Up', cost: 10, usp: '2x on winnings', multiplier: 2 },
  { id: 2, name: 'Power Play', cost: 6, usp: '1.5x on winnings', multiplier: 1.5 },
];

const tagged = (...tags: number[]) => ({ filterTags: tags });

/** For each user once. Ten minutes without the offer come before the next one. */
export function offerAt(now: Millis, discountedEntryFee: number, userPromoCodeId: number) {
  // The three-hour windows are the same for everybody. At 60 minutes into one, the remainder is 60
  // minutes, so the end lies 110 minutes ahead; at 175 it's already 5 minutes past.
  const discountEndTime = now - (now % (3 * HOUR)) + 170 * MINUTE;
  // Empty in the pause, so that spreading it leaves the full fee with no trace of a discount.
  return now <= discountEndTime ? { discountedEntryFee, userPromoCodeId, discountEndTime } : {};
}

/** For whoever has won nothing yet. */
export const winStreak = { winDiscIds: [], perWinDisc: 10, totalWonCnt: 0, discPerc: 10 };

const perksOnOffer = () =>
  boosters.map(({ id, name, usp, cost }) => ({
    id,
    name,
    usp,
    cost,
    iconUrl: pictureUrl(`booster/${id}`),
    imgUrl: pictureUrl(`booster/${id}`),
    appliedTimes: 0,
    coinsDeficient: 0,
  }));

/**
 * `perkId` is the `id` that `perksOnOffer` gives out; the templates here that use one list carry
 * the other too.
 */
const boosterDetails = () =>
  boosters.map(({ id, name, usp, multiplier }) => ({
    perkId: id,
    name,
    usp,
    iconUrl: pictureUrl(`booster/${id}`),
    boosterMultiplier: multiplier,
  }));

export const catalogue: Template[] = [
  {
    no: 1,
    size: 20_000,
    fee: 49,
    pool: 800_000,
    winners: 9000,
    demand: 18_400,
    // In `efParts` the first pair makes up the fee of 49 (37 + 12) and so does the second (29 +
    // 20); a new fee needs new parts.
    more: () => ({
      contestName: 'Mega Contest',
      contestTileTag: 'Guaranteed',
      prizePoolType: 1,
      maxJoinTeamCount: 11,
      efParts: { cash: 37, bonus: 12, vcash: 29, vbonus: 20 },
      entryFeeDesc: JSON.stringify(['You can use coins for a part of the fee', 'VIPs can use more of them']),
      perks: perksOnOffer(),
      displayAttributes: {
        ...tagged(1, 2),
        dispStyle: 3,
        showFirstPz: 2,
        showWinPct: 2,
        boosterDetails: boosterDetails(),
        perkWinThreshold: 50,
      },
    }),
  },
  {
    no: 2,
    size: 1_200_000,
    fee: 49,
    pool: 50_000_000,
    winners: 500_000,
    firstPrize: 15_000_000,
    demand: 1_026_000,
    // `prizeEditedRealTime` makes `bandsOf` put a former amount of 10,000,000 on the first band,
    // against the 15,000,000 of `firstPrize`.
    more: () => ({
      contestName: 'Crorepati Contest',
      prizePoolType: 3,
      maxJoinTeamCount: 20,
      displayAttributes: {
        ...tagged(1),
        bgDesign: 3,
        prizeEditedRealTime: true,
        showFirstPz: 2,
        conLine: 'The first prize has gone up!',
        conLineImgUrl: pictureUrl('coin'),
      },
    }),
  },
  {
    no: 3,
    size: 2,
    fee: 50,
    pool: 90,
    winners: 1,
    demand: 260,
    // Two places and 260 teams make 130 openings, filled one after the other by the deadline from
    // the crowd alone.
    more: () => ({ displayAttributes: { ...tagged(3, 5), winnerDtl: 1 } }),
  },
  {
    no: 4,
    size: 4,
    fee: 25,
    pool: 85,
    winners: 1,
    demand: 320,
    more: () => ({ displayAttributes: { ...tagged(4, 5), winnerDtl: 1 } }),
  },
  {
    no: 5,
    size: 100,
    fee: 0,
    pool: 0,
    winners: 0,
    demand: 480,
    // The empty list matters: `bandsOf` falls back to `prizeBands` only when `prizeStructure` is
    // missing, not when it's empty.
    more: () => ({
      prizeType: 1,
      entryType: '0',
      contestName: 'Practice',
      prizeStructure: [],
      displayAttributes: tagged(8),
    }),
  },
  {
    no: 6,
    size: 500,
    fee: 99,
    pool: 42_000,
    winners: 200,
    demand: 380,
    // Takes the fee from 99 to 59 while the offer runs; `contestRecord` then cuts its end to the
    // start of the match at the latest.
    more: (now) => ({
      contestName: 'Five Hundred',
      ...offerAt(now, 59, 71),
      displayAttributes: tagged(2),
    }),
  },
  {
    no: 7,
    size: 1000,
    fee: 19,
    pool: 16_000,
    winners: 400,
    demand: 720,
    // Three teams a user also switch on `multiTeamJoinAllowed`, which `contestRecord` works out
    // from `maxJoinTeamCount`.
    more: () => ({
      entryType: '1,2',
      ticketName: 'Daily Ticket',
      ticketAmount: 19,
      maxJoinTeamCount: 3,
      perks: perksOnOffer(),
      displayAttributes: { ...tagged(4), boosterDetails: boosterDetails() },
    }),
  },
  {
    no: 8,
    size: 300,
    fee: 35,
    pool: 9000,
    winners: 120,
    demand: 190,
    more: () => ({
      entryType: '2',
      ticketName: 'Season Ticket',
      ticketAmount: 35,
      displayAttributes: tagged(4),
    }),
  },
  againstExpert({
    no: 9,
    fee: 20,
    demand: 4300,
    vipMultiplier: 2.5,
    more: () => ({ displayAttributes: tagged(6, 2) }),
  }),
  againstExpert({
    no: 10,
    fee: 25,
    demand: 2100,
    more: () => ({
      expertVideoLink: `${pageUrl('video')}?v=expert1`,
      contestCategoryType: 3,
      entryFeeDetails: {
        tileNumVsEfeeMap: { '1': 25, '2': 50, '3': 100 },
        defaultTileNum: 2,
        minEntryFee: 10,
        maxEntryFee: 500,
      },
    }),
  }),
  againstScore({
    no: 11,
    fee: 50,
    demand: 1700,
    more: () => ({ contestTileTag: 'Your own target' }),
  }),
  {
    no: 12,
    size: 250,
    fee: 199,
    pool: 45_000,
    winners: 75,
    demand: 160,
    more: () => ({
      vipExclusive: true,
      contestName: 'VIP Club',
      contestTileTag: 'VIP only',
      displayAttributes: { ...tagged(7), bgDesign: 2 },
    }),
  },
  {
    no: 13,
    size: 50,
    fee: 149,
    pool: 6300,
    winners: 15,
    demand: 49,
    // Also true of the next one: a push names that by its id and count alone.
    more: () => ({ contestTileTag: 'Fills up fast', displayAttributes: tagged(2) }),
  },
  {
    no: 14,
    size: 10,
    fee: 25_000,
    pool: 225_000,
    winners: 3,
    demand: 7,
    more: () => ({ contestName: 'High Table', displayAttributes: { ...tagged(5), bgDesign: 2 } }),
  },
  {
    no: 15,
    size: 400,
    fee: 75,
    pool: 25_000,
    winners: 150,
    demand: 260,
    cashOnly: true,
    isDoubled: true,
    // `templatesOf` lists this one only if the client shows cash and `doublingOf` finds something
    // for the match.
    more: () => ({
      contestName: 'Double Your Winnings',
      maxJoinTeamCount: 3,
      displayAttributes: { ...tagged(2), dyw: true, addtnlInfoTxt: 'The result can double your prize' },
    }),
  },
  {
    no: 16,
    size: 25_000,
    fee: 100,
    pool: 10_000_000,
    winners: 1000,
    demand: 9400,
    inParent: true,
    // `inParent` asks for a match whose id is its own group's id. A template with false, like
    // number 17, needs a group too: a match outside any group shows neither.
    more: () => ({
      isParent: true,
      childMatches: [],
      contestName: '5 in a row',
      prizePoolType: 1,
      maxJoinTeamCount: 5,
      winDiscInfo: winStreak,
      displayAttributes: {
        ...tagged(1),
        conLine: 'Each win over the expert takes ₹10 off',
        conLineImgUrl: pictureUrl('trophy'),
      },
    }),
  },
  againstExpert({ no: 17, fee: 40, demand: 2600, inParent: false }),
  {
    no: 19,
    size: 300,
    fee: 0,
    pool: 10_000,
    winners: 100,
    demand: 170,
    more: () => ({
      vipExclusive: true,
      prizeType: 3,
      entryType: '0',
      contestName: 'VIP Gift',
      prizePoolType: 1,
      displayAttributes: { ...tagged(7), bgDesign: 2 },
    }),
  },
  againstExpert({
    no: 20,
    fee: 60,
    demand: 640,
    vipMultiplier: 3,
    more: () => ({ vipExclusive: true, displayAttributes: { ...tagged(6, 7), bgDesign: 2 } }),
  }),
  {
    no: 21,
    size: 2000,
    fee: 69,
    pool: 110_000,
    winners: 800,
    firstGoods: 'Smart TV',
    demand: 1350,
    // The TV is named here in three places beside `firstGoods`; nothing links them, so another
    // prize has to be written into each.
    more: () => ({
      contestName: 'Festival Contest',
      contestTileTag: 'Festival',
      prizePoolType: 1,
      maxJoinTeamCount: 6,
      prizeDetailsOnTile: 'Smart TV',
      joinConfirmationOverlayText: 'The Smart TV reaches the winner within 30 days',
      prizeDetails: {
        multiplier: 0,
        entryPerPlayer: 0,
        winningPerPlayer: 0,
        prizeDescription: ['The first rank gets a Smart TV with the money'],
      },
      displayAttributes: {
        ...tagged(1, 2),
        showFirstPz: 2,
        imgUrl: pictureUrl('promotions'),
        przIconUrl: pictureUrl('trophy'),
        addtnlInfoTxt: 'Festival offer',
      },
    }),
  },
  {
    no: 22,
    size: 10,
    fee: 75,
    pool: 640,
    winners: 3,
    demand: 420,
    more: () => ({ contestName: 'Club of Ten', displayAttributes: { ...tagged(4), winnerDtl: 1 } }),
  },
  {
    no: 40,
    size: 250,
    fee: 39,
    pool: 3600,
    winners: 50,
    demand: 250,
    // These bands stand in for those of `prizeBands`. Their money fits the pool: nine ranks at 400
    // make 3600, with the goods and tickets on top. The ranks end at 50, the number of `winners`.
    more: () => ({
      contestName: 'Gadget Contest',
      contestTileTag: 'Goods to win',
      prizePoolType: 1,
      maxJoinTeamCount: 3,
      prizeStructure: [
        { rank: '1', whiteGoods: 'Smart Watch', whiteGoodsUrl: pictureUrl('card') },
        { rank: '2-10', amount: 400 },
        { rank: '11-50', ticketId: 7, ticketName: 'Daily Ticket', ticketAmount: 19 },
      ],
      displayAttributes: tagged(2, 4),
    }),
  },
  {
    no: 41,
    size: 100_000,
    fee: 29,
    pool: 2_400_000,
    winners: 40_000,
    demand: 100_000,
    // Demand equals size, so the contest fills with time instead of standing nearly full from the
    // outset; at the deadline the crowd fills it exactly and an empty second opening follows.
    more: () => ({
      contestName: 'Stadium Contest',
      prizePoolType: 1,
      maxJoinTeamCount: 11,
      displayAttributes: { ...tagged(1, 4), showWinPct: 2 },
    }),
  },
  {
    no: 42,
    size: 50_000,
    fee: 59,
    pool: 2_000_000,
    winners: 10_000,
    demand: 41_000,
    inParent: true,
    // The discount runs in the same windows as that of number 6, so both end together unless a
    // match starts first; here 59 becomes 54.
    more: (now) => ({
      isParent: true,
      contestName: 'Super Mega',
      maxJoinTeamCount: 5,
      winDiscInfo: winStreak,
      ...offerAt(now, 54, 72),
      displayAttributes: { ...tagged(1), bgDesign: 2, footerText: 'Beat the expert and pay less' },
    }),
  },
];
