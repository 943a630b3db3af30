/*
 * Lists the contests of a match for the lobby, grouped into sections or as filtered and sorted
 * pages. Both requests go through sectioned, which gets the user's contest list, derives the
 * sections from it and drops those that the client excludes. The paged request then narrows the
 * same list, so both start from the same contests.
 */
import { type Answers, operation } from '../http/operation';
import { anything, flag, listOf, number, oneOf, optional, recordOf, text } from '../http/shape';
import { filterGroups, passes, sectionsOf, sorted } from '../world/sections';
import type { User } from '../world/users';
import type { World } from '../world/World';
import { contestListFor } from './contests';
import { fixtureOf } from './lookups';

const PAGE = 20;

type Question = { matchId: number; excludeSecType?: readonly number[] | null; isNonCashAppVersion: boolean };

function sectioned(world: World, user: User, { matchId, excludeSecType, isNonCashAppVersion }: Question) {
  const fixture = fixtureOf(world, matchId);
  world.watch(fixture.id);
  const list = contestListFor(world, user, fixture, isNonCashAppVersion);
  const sections = sectionsOf(fixture, list.contests, list.filterTags, user.isVip);
  // Without excludeSecType the optional chaining gives undefined, so all sections stay. Only the
  // sections are filtered here; the contests in the list are left as they are.
  return { ...list, sections: sections.filter(({ type }) => !excludeSecType?.includes(type)) };
}

export const sectionAnswers = {
  '/api/lobbyApi/v1/getContestsWithSections': operation(
    { matchId: number, excludeSecType: optional(listOf(number)), isNonCashAppVersion: flag },
    ({ world, user, body }) => ({ ...sectioned(world, user, body), filters: filterGroups }),
  ),
  '/api/lobbyApi/v2/getContests': operation(
    {
      matchId: number,
      filters: recordOf(listOf(number)),
      sortBy: optional(oneOf<0 | 1 | 2>(0, 1, 2)),
      sortDir: optional(oneOf<1 | -1>(1, -1)),
      sectionId: optional(number),
      pagingToken: optional(text),
      excludeSecType: optional(listOf(number)),
      disableDSSecOrder: anything,
      disableDSConOrder: anything,
      isNonCashAppVersion: flag,
    },
    ({ world, user, body }) => {
      const { sections, contests, ...list } = sectioned(world, user, body);
      // An unknown or excluded section is undefined here. The filter below then matches nothing
      // and the page is empty, whereas a request without sectionId looks through all contests.
      const section = sections.find(({ id }) => id === body.sectionId);
      const wanted = contests.filter(
        (contest) =>
          (body.sectionId == null || section?.allcIds.includes(contest.contestId)) &&
          passes(contest, body.filters),
      );
      // The token is the offset of the next page as text. A missing token, or one that is no
      // number, starts at the first contest.
      const start = Number(body.pagingToken) || 0;
      const end = start + PAGE;
      // The count covers all matches of the filter, not just this page. With 45 contests the
      // tokens run '20', '40' and then null, which ends the paging. Sorting comes before slicing,
      // so pages follow one another in order.
      return {
        matchId: list.matchId,
        contests: sorted(wanted, body.sortBy ?? 0, body.sortDir ?? -1).slice(start, end),
        userTeams: list.userTeams,
        pagingToken: end < wanted.length ? `${end}` : null,
        totalConCnt: wanted.length,
        lbDetails: list.lbDetails,
        usrVip: list.usrVip,
        rulesDisclaimer: list.rulesDisclaimer,
      };
    },
  ),
} satisfies Answers;
