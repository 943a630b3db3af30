/*
 * Pins down how a stored contest list takes in news: pushed join counts, further pages, and
 * answers that may be older than the user's last join. Small lists are built with `contest` and
 * `listOf`, passed through one function, and compared by ids and counts. Where nothing should
 * change, several tests ask for the very same object, since a copy would look like a change to
 * code that compares references.
 */
import type { ContestRecord } from '../records/contests';
import {
  type ContestList,
  countJoinedTeams,
  keepTeams,
  mergePage,
  moveToOpenContests,
  replaceContest,
  withOwnTeams,
} from './contestLists';

/**
 * The template comes first, then the contest. Ten teams have joined unless `more` says otherwise,
 * and the cast hides the fields left out.
 */
const contest = (contestTemplateId: number, contestId: number, more: Partial<ContestRecord> = {}) =>
  ({
    contestTemplateId,
    contestId,
    joinedTeamCount: 10,
    userJoinedTeams: [],
    ...more,
  }) as ContestRecord;

const listOf = (...contests: ContestRecord[]): ContestList => ({ matchId: 1, contests });

/**
 * Each row reads template, contest, joined count.
 */
const rows = (list: ContestList) =>
  list.contests?.map((each) => [each.contestTemplateId, each.contestId, each.joinedTeamCount]);

describe('join counts', () => {
  // Template 7 has moved on to contest 102, which has one team so far.
  const next = { contestTemplateId: 7, contestId: 102, joined: 1 };

  test('a full contest of the lobby gives way to the next one', () => {
    const userJoinedTeams = [{ userTeamId: 1, userTeamName: 'Team 1', uName: 'asha' }];
    const list = listOf(contest(7, 101, { oldContestId: 99, userJoinedTeams }), contest(8, 201));
    // Still contest 101, so only the count changes, from 10 to 11, and the user's teams stay.
    const same = { contestTemplateId: 7, contestId: 101, joined: 11 };
    const counted = moveToOpenContests(list, { matchId: 1, contests: [same] });
    expect(counted.contests?.[0]).toMatchObject({ joinedTeamCount: 11, userJoinedTeams });
    const moved = moveToOpenContests(list, { matchId: 1, contests: [next] });
    // The user's teams were in 101, so they must not be carried over to 102.
    expect(moved.contests?.[0]?.userJoinedTeams).toEqual([]);
    expect(rows(moved)).toEqual([
      [7, 102, 1],
      [8, 201, 10],
    ]);
    // A push sets no `oldContestId`, so the 99 from before stays and 101 isn't noted.
    expect(moved.contests?.[0]?.oldContestId).toBe(99);
    // A contest that the push doesn't touch keeps its identity.
    expect(moved.contests?.[1]).toBe(list.contests?.[1]);
  });

  test('a joined contest never becomes another one', () => {
    const list = listOf(contest(7, 101));
    // Counts are matched by `contestId` here, and the list has no 102.
    expect(countJoinedTeams(list, { matchId: 1, contests: [next] })).toBe(list);
  });

  test('two joined contests of one template count each their own teams', () => {
    const list = listOf(contest(7, 101), contest(7, 102));
    const full = { contestTemplateId: 7, contestId: 101, joined: 100 };
    // Matched by template, both entries would share the key 7 and only the later would survive;
    // matched by contest, 101 gets 100 and 102 gets 1.
    expect(rows(countJoinedTeams(list, { matchId: 1, contests: [full, next] }))).toEqual([
      [7, 101, 100],
      [7, 102, 1],
    ]);
  });

  test('an entry goes to the last contest of its template, and the last entry of a push counts', () => {
    const list = listOf(contest(7, 101), contest(7, 102));
    // Two entries for one template, with counts 10 and 11. The later one overwrites the first in
    // the map, and the walk from the end of the list hands it to 102, so 101 keeps its own 10.
    const entries = [10, 11].map((joined) => ({ ...next, joined }));
    expect(rows(moveToOpenContests(list, { matchId: 1, contests: entries }))).toEqual([
      [7, 101, 10],
      [7, 102, 11],
    ]);
  });

  test.each([
    ['another match', listOf(contest(7, 101)), { matchId: 2, contests: [next] }],
    ['unknown templates', listOf(contest(8, 201)), { matchId: 1, contests: [next] }],
    ['a list that has not come', { matchId: 1 }, { matchId: 1, contests: [next] }],
  ])('%s changes nothing', (_, list, push) => {
    expect(moveToOpenContests(list, push)).toBe(list);
  });
});

describe('a further page', () => {
  test('replaces contests of the same template and adds the rest', () => {
    const list = {
      ...listOf(contest(7, 101), contest(8, 201), contest(9, 301, { oldContestId: 299 })),
      usrVip: true,
    };
    // One new template, two successors and one contest that is already listed, in an order unlike
    // the list's.
    const page = listOf(
      contest(5, 1),
      contest(9, 302),
      contest(7, 102),
      contest(8, 201, { joinedTeamCount: 11 }),
    );
    const merged = mergePage(list, { ...page, joinedContests: 3 });
    expect(merged).toMatchObject({ matchId: 1, usrVip: true });
    // Only the contests are taken from a further page; its other fields, such as this 3, are
    // dropped.
    expect(merged.joinedContests).toBeUndefined();
    // Replaced contests keep their places and the new one goes to the end. 102 notes 101 as its
    // forerunner, while 302 takes over the older 299 and not 301.
    expect(merged.contests?.map((each) => [each.contestId, each.oldContestId])).toEqual([
      [102, 101],
      [201, undefined],
      [302, 299],
      [1, undefined],
    ]);
  });

  test('a full contest of the user stands beside the one that has followed it', () => {
    const page = listOf(contest(7, 102), contest(7, 101, { joinedTeamCount: 20 }));
    const both = [
      [7, 101, 20],
      [7, 102, 10],
    ];
    // The page holds 101 as well, so 101 is no place for 102 to take: 102 is added, and 101 is
    // updated where it stands.
    expect(rows(mergePage(listOf(contest(7, 101)), page))).toEqual(both);
    expect(rows(mergePage(listOf(contest(7, 101), contest(7, 102)), page))).toEqual(both);
  });

  test.each([
    ['an emptied list', {}],
    ['the list of another match', { matchId: 2, contests: [contest(7, 900)], joinedContests: 5 }],
  ])('onto %s begins the list of its own match', (_, list) => {
    const page = { ...listOf(contest(7, 101)), joinedContests: 1 };
    // Nothing of the former list is left, and here the page's own `joinedContests` does count.
    expect(mergePage(list, page)).toEqual(page);
  });
});

test('details take the place of their contest and keep where it came from', () => {
  const list = listOf(contest(7, 102, { oldContestId: 101 }), contest(8, 201));
  const detailed = replaceContest(list, contest(7, 102, { joinedTeamCount: 12 }));
  expect(detailed.contests?.[0]).toMatchObject({ joinedTeamCount: 12, oldContestId: 101 });
  // A list without contests has nothing to replace, so the details aren't added to it.
  expect(replaceContest({}, contest(7, 102))).toEqual({});
});

describe("an answer for a contest that the user's teams are in", () => {
  const teams = (...ids: number[]) => ({
    userJoinedTeams: ids.map((userTeamId) => ({ userTeamId, userTeamName: '', uName: '' })),
  });
  // What the store knows: the user has teams 1 and 2 in contest 101, which counts 12 teams.
  const known = listOf(contest(7, 101, { ...teams(1, 2), joinedTeamCount: 12 }), contest(8, 201));
  const offer = { discountedEntryFee: 59, userPromoCodeId: 71, discountEndTime: 1000 };
  // `toEqual` treats an undefined field like a missing one, so this demands that no offer is left.
  const noOffer = { discountedEntryFee: undefined, userPromoCodeId: undefined, discountEndTime: undefined };

  // Each case has a name, the answer, and the fields in which the result differs from that answer.
  // The number of the user's teams decides: one team against the known two makes the answer older,
  // while two or three are accepted. When it is older, the larger count wins, 12 over 10.
  test.each<[string, ContestRecord, Partial<ContestRecord>]>([
    [
      'is older when it knows fewer of them',
      contest(7, 101, teams(1)),
      { ...teams(1, 2), joinedTeamCount: 12 },
    ],
    ['may know a team that has taken the place of another', contest(7, 101, teams(1, 3)), teams(1, 3)],
    ['may know one more, from another device', contest(7, 101, teams(1, 2, 3)), teams(1, 2, 3)],
    [
      'brings back no offer that the last join has used',
      contest(7, 101, { ...teams(1), ...offer, contestTileTag: 'Hot' }),
      { ...teams(1, 2), ...noOffer, joinedTeamCount: 12 },
    ],
    ['may bring a new offer', contest(7, 101, { ...teams(1, 2), ...offer }), offer],
    [
      'may leave them out',
      contest(7, 101, { userJoinedTeams: undefined }),
      { ...teams(1, 2), joinedTeamCount: 12 },
    ],
  ])('%s', (_, answer, expected) => {
    // A whole list and a single detail must come to the same result, as both go through
    // `withOwnTeams`.
    for (const list of [keepTeams(listOf(answer), known), replaceContest(known, answer)])
      expect(list.contests?.[0]).toEqual({ ...answer, ...expected });
  });

  test('takes no offer away that has come with the last join', () => {
    const joined = contest(7, 101, { ...teams(1, 2), ...offer });
    // The known record has more teams, so its offer holds, and the tag that only the answer has is
    // kept.
    expect(withOwnTeams(contest(7, 101, { ...teams(1), contestTileTag: 'Hot' }), joined)).toEqual({
      ...joined,
      contestTileTag: 'Hot',
    });
  });

  test('says nothing of it when it has gone, or when the match is another one', () => {
    const without = listOf(contest(8, 201));
    // A known contest that the new list lacks isn't put back.
    expect(keepTeams(without, known)).toEqual(without);
    const other = { matchId: 2, contests: [contest(7, 101)] };
    expect(keepTeams(other, known)).toBe(other);
  });
});
