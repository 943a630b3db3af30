/*
 * Checks the pure functions that turn replies and pushes into the state of a leaderboard. Each
 * test builds a board with a first page, feeds a further update into it and compares the order,
 * the marks or the cut-off. The state is never changed in place, so one board can serve several
 * updates within a test. The rules say how far the match is and where the expert stands.
 */
import {
  emptyLeaderboard,
  type LeaderboardRules,
  type LeaderboardState,
  type LeaderboardUpdate,
  takePush,
  takeReply,
} from './leaderboardModel';
import { sampleExpert, samplePage, sampleTeam, teamsFrom } from './testing/sampleBoard';

/**
 * The status has to be the live one: only then does takeFirstPage treat equal tokens as a repeat.
 */
const live: LeaderboardRules = { matchStatus: 2, expert: 'first' };
/**
 * Starts from an empty board unless a state is given; with one it acts as a refresh of the first
 * page.
 */
const first = (reply: LeaderboardUpdate, rules = live, state = emptyLeaderboard) =>
  takeReply(state, reply, true, rules);
const later = (state: LeaderboardState, reply: LeaderboardUpdate) => takeReply(state, reply, false, live);
/**
 * Gives undefined for a team that was never seen, which differs from null, the missing mark of a
 * finished match.
 */
const marks = ({ teams }: LeaderboardState, ...ids: number[]) => ids.map((id) => teams.get(id)?.change);

/**
 * The order is mixed on purpose, and 51 and 49 share rank 5: sorted they give 50, 49, 51.
 */
const own = [sampleTeam(51, { rank: 5 }), sampleTeam(50, { rank: 3 }), sampleTeam(49, { rank: 5 })];

// Teams 50 and 51 are also among the rows, and the expert is 900. In the first two cases the rows
// lose all three and only 1 and 2 are left; among others, 900 keeps its place between them.
test("the user's teams stand on top by rank, then by id, and nobody stands there twice", () => {
  const rows = [sampleTeam(1), sampleTeam(50, { rank: 3 }), sampleTeam(900), sampleTeam(2), sampleTeam(51)];
  const reply = samplePage(rows, { myTeam: own, expertTeamDetails: sampleExpert() });
  expect(first(reply).order).toEqual([900, 50, 49, 51, 1, 2]);
  expect(first(reply, { ...live, expert: 'apart' }).order).toEqual([50, 49, 51, 1, 2]);
  expect(first(reply, { ...live, expert: 'among others' }).order).toEqual([50, 49, 51, 1, 900, 2]);
  // The expert stays out of the rows when an update doesn't name him.
  expect(takePush(first(reply), { leaderboard: rows }, live).order).toEqual([50, 49, 51, 1, 2]);
});

// A reply with teams of the user starts their list from nothing, so 50 and 49 vanish although they
// are still in the map of seen teams.
test('a team that has given up its place on another phone goes with the next first page', () => {
  const upcoming = { ...live, matchStatus: 1 };
  const board = first(samplePage([sampleTeam(1)], { myTeam: own }), upcoming);
  const myTeam = [sampleTeam(52), sampleTeam(51, { rank: 5 })];
  expect(first(samplePage([sampleTeam(1)], { myTeam }), upcoming, board).order).toEqual([51, 52, 1]);
  // A reply that names none of them says nothing of them.
  expect(first(samplePage([sampleTeam(1)]), upcoming, board).order).toEqual([50, 49, 51, 1]);
});

// A smaller rank is a better one: team 7 with rank 4 rises, team 4 with rank 9 falls. Without the
// check for equal tokens the repeated page would compare each rank with itself and set both marks
// back to 0.
test('marks tell how a rank has moved since it was last seen', () => {
  const before = first(samplePage([sampleTeam(7), sampleTeam(4), sampleTeam(5)], { pagingToken: 'a' }));
  expect(marks(before, 7, 4, 5)).toEqual([0, 0, 0]);
  const moved = [sampleTeam(7, { rank: 4 }), sampleTeam(4, { rank: 9 }), sampleTeam(5), sampleTeam(6)];
  const after = takePush(before, samplePage(moved, { pagingToken: 'b' }), live);
  expect(marks(after, 7, 4, 5)).toEqual([1, -1, 0]);
  // Equal tokens are equal standings: what is known stays, and who is new gets a row.
  const repeated = first(samplePage([...moved, sampleTeam(8)], { pagingToken: 'b' }), live, after);
  expect(marks(repeated, 7, 4, 5, 8)).toEqual([1, -1, 0, 0]);
  expect(marks(first(samplePage([sampleTeam(7)]), { ...live, matchStatus: 3 }), 7)).toEqual([null]);
});

// Rank 0 means no rank. Compared as plain numbers, going from 0 to 1 would look like a fall and
// from 1 to 0 like a rise.
test.each([
  ['the first points of a match let nobody fall from the rank that they had not yet', 0, 1],
  ['a match that is called off lets nobody rise', 1, 0],
])('%s', (_what, former, next) => {
  const before = first(samplePage([sampleTeam(7, { rank: former })], { pagingToken: 'a' }));
  const after = takePush(before, samplePage([sampleTeam(7, { rank: next })], { pagingToken: 'b' }), live);
  expect(marks(after, 7)).toEqual([0]);
});

// Without rows the old order is kept, and the expert still leads because he stood first in it.
test("a push with nothing but the user's new rank leaves the others where they are", () => {
  const board = first(
    samplePage(teamsFrom(1, 3), { myTeam: [sampleTeam(50)], expertTeamDetails: sampleExpert() }),
  );
  const after = takePush(board, { myTeam: [sampleTeam(50, { rank: 2 })] }, live);
  expect(after.order).toEqual([900, 50, 1, 2, 3]);
  expect(marks(after, 50)).toEqual([1]);
});

test("the user's row keeps through a push what still holds", () => {
  const won = { isVip: true, perkIds: [3], prizeAmount: 500 };
  const board = first(samplePage(teamsFrom(1, 3), { myTeam: [sampleTeam(50, won)] }));
  // The key has to be gone, not just undefined: the entry is spread last and would wipe out the
  // known perks.
  const told = ({ perkIds: _, ...entry } = sampleTeam(50)) => entry;
  // Each call starts from the same board, so the three pushes don't build on one another.
  const prizeAfter = (update: LeaderboardUpdate) => {
    const { isVip, perkIds, prizeAmount } = takePush(board, update, live).teams.get(50)?.data ?? {};
    expect([isVip, perkIds]).toEqual([true, [3]]);
    return prizeAmount;
  };
  // With the same rank all that was known stays, so the prize is still 500. With a new rank only
  // the VIP flags and the perks last, and the prize is unknown until the push's own list brings
  // 900.
  expect(prizeAfter({ myTeam: [told()] })).toBe(500);
  const moved = { ...told(), rank: 2 };
  expect(prizeAfter({ myTeam: [moved] })).toBeUndefined();
  const listed = sampleTeam(50, { ...won, rank: 2, prizeAmount: 900 });
  expect(prizeAfter({ myTeam: [moved], leaderboard: [listed] })).toBe(900);
});

test('a push gives new records to the teams that it changes, and to no others', () => {
  const rows = teamsFrom(1, 100);
  const board = first(samplePage(rows, { pagingToken: 'a' }));
  // Every row is a new object, but 80 of them are equal in content and so keep their old record.
  // Only the 20 ids that divide by 5 get another score.
  const scored = rows.map((row) => (row.teamId % 5 ? { ...row, perkIds: [] } : { ...row, totalScore: 2000 }));
  const after = takePush(board, samplePage(scored, { pagingToken: 'b' }), live);
  expect([...after.teams].filter(([id, team]) => team !== board.teams.get(id))).toHaveLength(20);
  expect(after.order).toBe(board.order);
});

describe('later pages', () => {
  const board = first(samplePage(teamsFrom(1, 100), { pagingToken: '100' }));

  // In the first case 91 to 100 are known already, so 90 new teams make 190. A full page without
  // anybody new ends the list, or scrolling would ask forever. Under an equal token the rows are
  // passed over and the list stays open.
  test.each([
    ['are appended, without teams that have moved onto them', teamsFrom(91, 190), '200', 190, false],
    ['end the list when they are not full', teamsFrom(101, 150), undefined, 150, true],
    ['end it when they bring nobody new', teamsFrom(1, 100), undefined, 100, true],
    ['end it when they are empty', [], undefined, 100, true],
    ['are repeated, not ended, under an equal token', teamsFrom(101, 200), '100', 100, false],
  ])('%s', (_what, rows, pagingToken, count, isComplete) => {
    const { order, isComplete: isEnd } = later(board, samplePage(rows, { pagingToken }));
    expect([order.length, new Set(order).size, isEnd]).toEqual([count, count, isComplete]);
  });

  // The order of a first page is built from its own rows, so the 50 teams of the later page leave
  // it even when the token is equal.
  test('leave the list again with the next first page, which opens it anew', () => {
    const whole = later(board, samplePage(teamsFrom(101, 150)));
    const again = first(samplePage(teamsFrom(1, 100), { pagingToken: '100' }), live, whole);
    expect([again.order.length, again.isFirstPage, again.isComplete]).toEqual([100, true, false]);
  });
});

// A rule of 'apart' drops the cut-off with any reply or push that lacks it. With pairsCutOff it
// goes only when the reply names the expert, which is why the last page without him keeps it.
test('the cut-off stays until a page brings another; beside an expert each update has to repeat it', () => {
  const lbDetails = { percent: 50, rank: 9, score: 300, formulaType: 2 } as const;
  const beside: LeaderboardRules = { ...live, expert: 'apart' };
  for (const [rules, left] of [
    [live, lbDetails],
    [beside, undefined],
  ] as const) {
    const board = first(samplePage(teamsFrom(1, 3), { lbDetails }), rules);
    expect(first(samplePage(teamsFrom(1, 3)), rules, board).lbDetails).toEqual(left);
    expect(takePush(board, { leaderboard: [] }, rules).lbDetails).toEqual(left);
  }
  // The newer page believes a reply that tells of the expert alone.
  const paired: LeaderboardRules = { ...live, pairsCutOff: true };
  const board = first(samplePage(teamsFrom(1, 3), { lbDetails }), paired);
  const ofExpert = samplePage(teamsFrom(1, 3), { expertTeamDetails: sampleExpert() });
  expect(first(ofExpert, paired, board).lbDetails).toBeUndefined();
  expect(first(samplePage(teamsFrom(1, 3)), paired, board).lbDetails).toEqual(lbDetails);
});
