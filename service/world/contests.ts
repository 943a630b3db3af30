import type { ContestRecord } from '@/core/records/contests';
import type { Millis } from '@/core/records/units';
import { catalogue, type Template } from './contestCatalogue';
import type { Fixture } from './fixtures';
import { prizeBands } from './prizes';

const TEMPLATE_STEP = 1000;
const MATCH_STEP = 100_000;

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
  const template = catalogue.find(({ no }) => no === Math.floor((contestId % MATCH_STEP) / TEMPLATE_STEP));
  const isOurs = Math.floor(contestId / MATCH_STEP) === fixture.id;
  return isOurs && template ? contestOf(fixture, template, contestId % TEMPLATE_STEP) : undefined;
}

export const matchIdOf = (contestId: number) => Math.floor(contestId / MATCH_STEP);

export function templatesOf({ id, traits: { groupId } }: Fixture, hidesCash: boolean) {
  return catalogue.filter(({ cashOnly, inParent, isPrivate }) => {
    if (isPrivate || (cashOnly && hidesCash)) return false;
    if (inParent === undefined) return true;
    return groupId !== undefined && inParent === (groupId === id);
  });
}

/** The teams that have asked for a template's contests so far: slowly at first, in a rush before the deadline. */
function takers({ opensAt, startsAt }: Fixture, { demand, size }: Template, now: Millis) {
  if (size && demand < size && demand > size * 0.97) return demand;
  const passed = Math.min(1, Math.max(0, (now - opensAt) / (startsAt - opensAt)));
  return Math.floor(demand * (0.3 * passed + 0.7 * passed ** 3));
}

export function openContest(fixture: Fixture, template: Template, now: Millis): Contest {
  const { size } = template;
  return contestOf(fixture, template, size ? Math.floor(takers(fixture, template, now) / size) : 0);
}

/** How many teams are in beside those of the world's users, who take places too. */
export function crowdIn({ fixture, template, opening }: Contest, usersTeams: number, now: Millis): number {
  const all = takers(fixture, template, now);
  const { size } = template;
  return size ? Math.max(0, Math.min(size - usersTeams, all - opening * size)) : all;
}

export function contestRecord(contest: Contest, usersTeams: number, now: Millis): ContestRecord {
  const { id, fixture, template } = contest;
  const { size, fee, pool, winners } = template;
  const more = template.more?.(now) ?? {};
  const bands = prizeBands(template);
  const [first] = bands;
  if (first && more.displayAttributes?.prizeEditedRealTime) first.prevAmount = 10_000_000;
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
    totalPrizeAmount: pool,
    noOfWinners: winners,
    prizeStructure: bands,
    joinedTeamCount: crowdIn(contest, usersTeams, now) + usersTeams,
    maxJoinees: size,
    maxJoinTeamCount: 1,
    multiTeamJoinAllowed: (more.maxJoinTeamCount ?? 1) > 1,
    userJoinedTeams: [],
    displayAttributes: {},
    seriesLboardAppl: false,
    inviteCode: template.isPrivate && id.toString(36).toUpperCase().padStart(10, '0'),
    ...more,
  };
}
