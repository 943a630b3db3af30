import { pictureUrl } from '../http/addresses';
import { againstScore, expert, expertsPrize, offerAt, type Template, winStreak } from './contestCatalogue';
import type { Fixture } from './fixtures';

/** Against an expert or a score there is room for all, and no pool. */
const open = { size: 0, pool: 0, winners: 0 };
const againstExpert = { ...expert, contestCategoryType: 2 } as const;
const forSeries = { contestCardIcon: pictureUrl('leaderboard/series'), seriesLboardAppl: true };

type Maker = (fixture: Fixture) => Template[];

/** Contests that only one match of the evening has. */
const makers = {
  offers: ({ startsAt }) => [
    {
      ...open,
      no: 51,
      fee: 50,
      demand: 900,
      // The prizes follow the lower fee, so that is what everybody has paid in the end.
      more: (now, sport) => ({
        ...againstScore(sport, 40),
        contestTileTag: 'Tonight for less',
        ...(now < startsAt
          ? { discountedEntryFee: 40, userPromoCodeId: 73, discountEndTime: startsAt }
          : { entryFee: 40 }),
        displayAttributes: { filterTags: [2] },
      }),
    },
    {
      ...open,
      no: 52,
      fee: 45,
      demand: 1200,
      more: (now) => ({
        ...againstExpert,
        ...offerAt(now, 35, 74),
        prizeDetails: expertsPrize(45),
        displayAttributes: { filterTags: [6] },
      }),
    },
    {
      ...open,
      no: 53,
      fee: 30,
      demand: 800,
      more: () => ({
        ...againstExpert,
        efParts: { cash: 24, bonus: 6, vcash: 20, vbonus: 10 },
        prizeDetails: expertsPrize(30),
        displayAttributes: { filterTags: [6] },
      }),
    },
  ],
  experts: () => [
    {
      ...open,
      no: 54,
      fee: 45,
      demand: 1100,
      inParent: false,
      more: () => ({
        ...againstExpert,
        prizeDetails: expertsPrize(45, 3),
        displayAttributes: { filterTags: [6] },
      }),
    },
    {
      ...open,
      no: 55,
      fee: 35,
      demand: 1900,
      more: () => ({
        ...againstExpert,
        ...forSeries,
        prizeDetails: expertsPrize(35),
        displayAttributes: { filterTags: [6] },
      }),
    },
    {
      ...open,
      no: 56,
      fee: 50,
      demand: 700,
      more: (_now, sport) => ({
        ...againstScore(sport, 50),
        contestTileTag: 'Set your mark',
        efParts: { cash: 40, bonus: 10, vcash: 35, vbonus: 15 },
        displayAttributes: {
          filterTags: [2],
          conLine: 'Every team that reaches its target wins',
          conLineImgUrl: pictureUrl('trophy'),
        },
      }),
    },
  ],
  club: () => [
    {
      ...open,
      no: 57,
      fee: 75,
      demand: 420,
      more: () => ({
        ...againstExpert,
        vipExclusive: true,
        prizeDetails: expertsPrize(75, 3),
        displayAttributes: { filterTags: [6, 7] },
      }),
    },
    {
      ...open,
      no: 58,
      fee: 40,
      demand: 1500,
      more: () => ({
        ...againstExpert,
        prizeDetails: expertsPrize(40),
        displayAttributes: {
          filterTags: [6],
          conLine: "Ziva Korran's team is ready",
          conLineImgUrl: pictureUrl('trophy'),
        },
      }),
    },
  ],
  group: () => [
    {
      no: 60,
      size: 3000,
      fee: 90,
      pool: 215_000,
      winners: 900,
      demand: 2200,
      inParent: true,
      more: () => ({
        isParent: true,
        contestName: 'Mini Mega',
        maxJoinTeamCount: 3,
        efParts: { cash: 75, bonus: 15, vcash: 65, vbonus: 25 },
        winDiscInfo: winStreak,
        displayAttributes: { filterTags: [1], footerText: 'How the expert helps' },
      }),
    },
  ],
  series: () => [
    {
      no: 59,
      size: 1000,
      fee: 45,
      pool: 38_000,
      winners: 300,
      demand: 780,
      more: () => ({
        ...forSeries,
        contestName: 'League Contest',
        contestTileTag: 'League night',
        prizePoolType: 1,
        maxJoinTeamCount: 3,
        displayAttributes: { filterTags: [2] },
      }),
    },
  ],
} satisfies Record<string, Maker>;

export type Special = keyof typeof makers;
export const specialContests = (special: Special, fixture: Fixture): Template[] => makers[special](fixture);
