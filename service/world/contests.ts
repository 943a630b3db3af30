import type { ContestRecord, PrizeStructureEntry } from '@/core/records/contests';
import type { Millis } from '@/core/records/units';
import { catalogue, type Template } from './contestCatalogue';
import { dice } from './dice';
import { doublingOf } from './doubling';
import type { Fixture } from './fixtures';
import { inPaise, prizeBands, sumOf, withRest } from './prizes';

const TEMPLATE_STEP = 1000;
const MATCH_STEP = 10_000_000;

/** One opening of a template: when it's full, the next one opens. */
export type Contest = { id: number; fixture: Fixture; template: Template; opening: number };

export const templateId = ({ no }: Template) => 500 + no;

export const contestOf = (fixture: Fixture, template: Template, opening: number): Contest => ({
  id: fixture.id * MATCH_STEP + template.no * TEMPLATE_STEP + opening,
  fixture,
  template,
  opening,
});

export function findContest(fixture: Fixture, contestId: number): Contest | undefined {
  const wanted = Math.floor((contestId % MATCH_STEP) / TEMPLATE_STEP);
  const template = [catalogue, fixture.templates].flatMap(
    (list) => list.find(({ no }) => no === wanted) ?? [],
  )[0];
  const isOurs = Number.isInteger(contestId) && matchIdOf(contestId) === fixture.id;
  const opening = contestId % TEMPLATE_STEP;
  // A private contest opens once, by its host's hand.
  if (!isOurs || !template || (template.isPrivate && opening)) return undefined;
  return contestOf(fixture, template, opening);
}

/** What the contest says beside its size and prizes. */
export const detailsOf = ({ fixture, template }: Contest, now: Millis): Partial<ContestRecord> =>
  template.more?.(now, fixture.sport) ?? {};

export const matchIdOf = (contestId: number) => Math.floor(contestId / MATCH_STEP);

const SIGNS = 36;
/** None shares a divisor with the number of signs: a single wrong letter always shows. */
const CHECK_WEIGHTS = [1, 5, 7, 11, 13, 17, 19, 23, 25];

/** Letters that tell nothing of the contest, and one that checks them: a mistyped code is nobody's. */
export function inviteCodeOf(contestId: number) {
  const { int } = dice('invitation', contestId);
  const signs = CHECK_WEIGHTS.map(() => int(0, SIGNS - 1));
  const check = signs.reduce((sum, sign, place) => sum + sign * (CHECK_WEIGHTS[place] as number), 0) % SIGNS;
  return [...signs, check]
    .map((sign) => sign.toString(SIGNS))
    .join('')
    .toUpperCase();
}

/** What everybody sees in a match's lists. */
export function templatesOf(fixture: Fixture, hidesCash: boolean) {
  const { id, templates } = fixture;
  const { groupId } = fixture.traits;
  const canDouble = doublingOf(fixture) !== undefined;
  return [...catalogue, ...templates].filter(({ cashOnly, inParent, isPrivate, isDoubled }) => {
    if (isPrivate || (cashOnly && hidesCash) || (isDoubled && !canDouble)) return false;
    if (inParent === undefined) return true;
    return groupId !== undefined && inParent === (groupId === id);
  });
}

/** The teams that have asked for a template's contests so far: slowly at first, in a rush before the deadline. */
function takers(fixture: Fixture, { demand, size, opensAt = fixture.opensAt }: Template, now: Millis) {
  const { startsAt } = fixture;
  if (size && demand < size && demand > size * 0.97) return demand;
  const passed = Math.min(1, Math.max(0, (now - opensAt) / (startsAt - opensAt)));
  return Math.floor(demand * (0.3 * passed + 0.7 * passed ** 3));
}

/** The first one with room; `usersIn` counts the teams of the world's users in a contest. */
export function openContest(
  fixture: Fixture,
  template: Template,
  now: Millis,
  usersIn: (contestId: number) => number = () => 0,
): Contest {
  const { size, isPrivate } = template;
  let opening = size && !isPrivate ? Math.floor(takers(fixture, template, now) / size) : 0;
  const isFull = (contest: Contest) => {
    const users = usersIn(contest.id);
    return users + crowdIn(contest, users, now) >= size;
  };
  while (size && !isPrivate && isFull(contestOf(fixture, template, opening))) opening++;
  return contestOf(fixture, template, opening);
}

/** How many teams are in beside those of the world's users, who take places too. */
export function crowdIn({ fixture, template, opening }: Contest, usersTeams: number, now: Millis): number {
  const all = takers(fixture, template, now);
  const { size } = template;
  return size ? Math.max(0, Math.min(size - usersTeams, all - opening * size)) : all;
}

/**
 * In a private contest only what was paid in is shared: once the match has begun, half of the places taken
 * are half of each prize.
 */
export function bandsOf(contest: Contest, teams: number, now: Millis): PrizeStructureEntry[] {
  const { fixture, template } = contest;
  const { prizeStructure, displayAttributes } = detailsOf(contest, now);
  const bands = prizeStructure ?? prizeBands(template);
  if (bands[0] && displayAttributes?.prizeEditedRealTime) bands[0].prevAmount = 10_000_000;
  if (!template.host || now < fixture.startsAt) return bands;
  const part = (amount: number) => Math.floor((inPaise(amount) * teams) / template.size) / 100;
  const shared = bands.map((band) => ({ ...band, amount: part(band.amount ?? 0) }));
  return withRest(shared, part(sumOf(bands)));
}

export const withoutOffer = {
  userPromoCodeId: undefined,
  discountedEntryFee: undefined,
  discountEndTime: undefined,
};

/** A discount ends with the last chance to join. */
function offerUntil(startsAt: Millis, now: Millis, { discountEndTime }: Partial<ContestRecord>) {
  if (discountEndTime === undefined) return {};
  return now < startsAt ? { discountEndTime: Math.min(discountEndTime, startsAt) } : withoutOffer;
}

export function contestRecord(contest: Contest, usersTeams: number, now: Millis): ContestRecord {
  const { id, fixture, template } = contest;
  const { size, fee, pool, winners } = template;
  const more = detailsOf(contest, now);
  const teams = crowdIn(contest, usersTeams, now) + usersTeams;
  const bands = bandsOf(contest, teams, now);
  const isShared = template.host && now >= fixture.startsAt;
  return {
    contestId: id,
    contestTemplateId: templateId(template),
    matchId: fixture.id,
    sportsType: fixture.sport,
    contestTabNumber: 1,
    contestTabName: 'All',
    contestCategoryType: 1,
    prizeType: 2,
    creationType: 1,
    entryType: '1',
    entryFee: fee,
    serviceFee: 15,
    serviceFeeType: 1,
    totalPrizeAmount: isShared ? sumOf(bands) : pool,
    noOfWinners: winners,
    joinedTeamCount: teams,
    maxJoinees: size,
    maxJoinTeamCount: 1,
    multiTeamJoinAllowed: (more.maxJoinTeamCount ?? 1) > 1,
    userJoinedTeams: [],
    displayAttributes: {},
    seriesLboardAppl: false,
    inviteCode: template.isPrivate && inviteCodeOf(id),
    ...more,
    ...offerUntil(fixture.startsAt, now, more),
    prizeStructure: bands,
  };
}
