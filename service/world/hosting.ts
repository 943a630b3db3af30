/*
 * Lets a user put a contest of their own on a match. A form becomes a template, which is stored
 * with the fixture and turned into a contest; later look-ups go through the stored templates by
 * host or by invitation code. The rules here also say how large a pool is and how it's split when
 * no bands are given.
 */
import type { PrizeStructureEntry } from '@/core/records/contests';
import type { PrivateContestDefaults } from '@/core/records/offers';
import type { Millis } from '@/core/records/units';
import type { Template } from './contestCatalogue';
import { type Contest, contestOf, inviteCodeOf } from './contests';
import type { Fixture } from './fixtures';
import { inPaise, sumOf, withRest } from './prizes';
import type { User } from './users';

export type HostedForm = {
  name: string;
  size: number;
  fee: number;
  winners: number;
  bands: PrizeStructureEntry[];
  hasManyTeams: boolean;
  share: number;
};

/**
 * Numbers run from 9001 to 9999, room for 999 private contests in one match.
 */
const FIRST_HOSTED = 9001;
const LAST_HOSTED = 9999;
const MANY_TEAMS = 6;

/**
 * In the ranges, a "to" of -1 means the last winner, and the percentages of each list add up to
 * 100.
 */
export const hostingRules: Omit<PrivateContestDefaults, 'uName'> = {
  minTeams: 2,
  maxTeams: 1000,
  maxEfee: 100_000,
  maxWnrPerc: 50,
  wnrCntMap: [{ min: 2, max: 1000, wnr: -1 }],
  rangesList: [
    { minWnr: 1, maxWnr: 1, ranges: [{ frm: 1, to: 1, przPerc: 100 }] },
    {
      minWnr: 2,
      maxWnr: 4,
      ranges: [
        { frm: 1, to: 1, przPerc: 60 },
        { frm: 2, to: -1, przPerc: 40 },
      ],
    },
    {
      minWnr: 5,
      maxWnr: 500,
      ranges: [
        { frm: 1, to: 1, przPerc: 40 },
        { frm: 2, to: 3, przPerc: 35 },
        { frm: 4, to: -1, przPerc: 25 },
      ],
    },
  ],
  sfeeRevShare: 15,
  sfeeNoRevShare: 10,
  revSharePerc: 10,
};

export const poolOf = (fee: number, size: number, servicePerc: number) =>
  Math.round((100 - servicePerc) * fee * size) / 100;

/** How a pool is shared among so many winners when the host doesn't say. */
export function usualBands(pool: number, winners: number): PrizeStructureEntry[] {
  // No rule covers 0 winners or more than 500; the bands are then empty.
  const rule = hostingRules.rangesList.find(({ minWnr, maxWnr }) => winners >= minWnr && winners <= maxWnr);
  const bands = (rule?.ranges ?? []).map(({ frm, to, przPerc }) => {
    const last = to === -1 ? winners : to;
    // The percentage belongs to the whole band and is split evenly over its ranks, rounded down so
    // that the bands can't exceed the pool. A pool of 100 with 4 winners gives 60 to the first and
    // 13.33 to each of ranks 2 to 4, leaving 0.01 over.
    const amount = Math.floor((inPaise(pool) * przPerc) / (100 * (last - frm + 1))) / 100;
    return { rank: frm === last ? `${frm}` : `${frm}-${last}`, amount };
  });
  return withRest(bands, pool);
}

export const hostedBy = (user: User, fixture: Fixture): Contest[] =>
  fixture.templates
    .filter(({ host }) => host?.userId === user.id)
    .map((template) => contestOf(fixture, template, 0));

export const hostedUnder = (code: string, fixtures: readonly Fixture[]): Contest | undefined =>
  fixtures
    .flatMap((fixture) => fixture.templates.map((template) => contestOf(fixture, template, 0)))
    .find(({ id, template }) => template.isPrivate && inviteCodeOf(id) === code);

/** A contest that a user makes for friends. Some of them follow the invitation by themselves. */
export function hostContest(host: User, fixture: Fixture, form: HostedForm, now: Millis): Contest | null {
  // The next number follows from the count of private templates, so they have to stay in the list:
  // with an earlier one removed, a number in use would be given out again.
  const no = FIRST_HOSTED + fixture.templates.filter(({ isPrivate }) => isPrivate).length;
  if (no > LAST_HOSTED) return null;
  const { name, size, fee, winners, bands, hasManyTeams, share } = form;
  const template: Template = {
    no,
    size,
    fee,
    pool: sumOf(bands),
    winners,
    demand: Math.floor(size * 0.6),
    isPrivate: true,
    opensAt: now,
    host: { userId: host.id, share },
    more: () => ({
      isPrivate: true,
      prizeType: fee ? 2 : 1,
      entryType: fee ? '1' : '0',
      contestName: name,
      contestTabNumber: 9999,
      // The tile then has room to name the host.
      displayAttributes: { winnerDtl: 1 },
      maxJoinTeamCount: hasManyTeams ? MANY_TEAMS : 1,
      prizeStructure: bands,
      creatorId: host.id,
      creatorLogin: host.loginId,
      revSharePerc: share,
    }),
  };
  fixture.templates.push(template);
  // Only the first contest sets this time; later ones leave it as it is.
  host.hostSince ??= now;
  return contestOf(fixture, template, 0);
}
