/*
 * Makes contest templates in five named groups. specialContests picks a maker by name and runs it
 * for a fixture. Numbers, sizes and fees are set on the template itself, while its more function
 * adds further details and can let them depend on the moment. Each no is used once across the
 * groups, which matters because templates are looked up by it.
 */
import { pictureUrl } from '../http/addresses';
import { offerAt, type Template, winStreak } from './contestCatalogue';
import type { Fixture } from './fixtures';
import { againstExpert, againstScore } from './rivals';

const forSeries = { contestCardIcon: pictureUrl('leaderboard/series'), seriesLboardAppl: true };
const line = (conLine: string) => ({ conLine, conLineImgUrl: pictureUrl('trophy') });

/** Contests that only one match of the evening has. */
const makers = {
  // The one maker that needs its fixture: the first offer ends when the match starts.
  offers: ({ startsAt }) => [
    againstScore({
      no: 51,
      fee: 50,
      paid: 40,
      demand: 900,
      more: (now) => ({
        contestTileTag: 'Tonight for less',
        // Everybody pays the lower fee, so in the end that is the fee.
        ...(now < startsAt
          ? { discountedEntryFee: 40, userPromoCodeId: 73, discountEndTime: startsAt }
          : { entryFee: 40 }),
      }),
    }),
    againstExpert({ no: 52, fee: 45, demand: 1200, more: (now) => offerAt(now, 35, 74) }),
    againstExpert({
      no: 53,
      fee: 30,
      demand: 800,
      // Both splits add up to the fee of 30, as 24 + 6 and as 20 + 10, so a new fee needs new
      // parts.
      more: () => ({ efParts: { cash: 24, bonus: 6, vcash: 20, vbonus: 10 } }),
    }),
  ],
  experts: () => [
    againstExpert({ no: 54, fee: 45, demand: 1100, vipMultiplier: 3, inParent: false }),
    againstExpert({ no: 55, fee: 35, demand: 1900, more: () => forSeries }),
    againstScore({
      no: 56,
      fee: 50,
      demand: 700,
      more: () => ({
        contestTileTag: 'Set your mark',
        displayAttributes: { filterTags: [2], ...line('Every team that reaches its target wins') },
      }),
    }),
  ],
  club: () => [
    againstExpert({
      no: 57,
      fee: 75,
      demand: 420,
      vipMultiplier: 3,
      more: () => ({ vipExclusive: true, displayAttributes: { filterTags: [6, 7] } }),
    }),
    againstExpert({
      no: 58,
      fee: 40,
      demand: 1500,
      more: () => ({ displayAttributes: { filterTags: [6], ...line("Ziva Korran's team is ready") } }),
    }),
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
      // Here too the parts make up the fee: 75 + 15 and 65 + 25 are both 90.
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
} satisfies Record<string, (fixture: Fixture) => Template[]>;

/**
 * The satisfies above checks the makers without widening their keys, so this is the union of the
 * group names, and a new group extends it by itself.
 */
export type Special = keyof typeof makers;
/**
 * The maker runs anew on each call; nothing is kept here.
 */
export const specialContests = (special: Special, fixture: Fixture): Template[] => makers[special](fixture);
