/*
 * Checks the rules behind a leaderboard row as plain functions, without rendering anything: its
 * mark, its colour, its line of winnings and the last rank that wins. Tables of cases feed most of
 * the tests, and a small helper builds the teams in them from a sample entry, so that a case names
 * just what matters to it.
 */
import { colors } from '@/ui/theme/LegacyTheme';
import type { TeamRankState } from '../leaderboardModel';
import { sampleTeam } from '../testing/sampleBoard';
import { lastPrizeRank } from './lastPrizeRank';
import { markOf } from './markOf';
import { rowColour } from './rowColour';
import { winningsOf } from './winningsOf';

/**
 * Plain numbers instead of Match.MATCH_STATUS, so the cases hold only while the constants keep
 * these values. LIVE and ABANDONED take the same way through markOf, which asks just for UPCOMING
 * and COMPLETED.
 */
const [UPCOMING, LIVE, COMPLETED, ABANDONED] = [1, 2, 3, 4];
/**
 * The first argument changes the entry, the second the team around it. Left alone it is the user's
 * own team, moved up and without a prize; the colour cases count on its rank being 10.
 */
const team = (
  fields: Parameters<typeof sampleTeam>[1] = {},
  state: Partial<TeamRankState> = {},
): TeamRankState => ({ data: sampleTeam(10, fields), change: 1, teamType: 'M', ...state });

test.each([
  [team(), UPCOMING, null],
  [team(), LIVE, 'rank-up'],
  [team({}, { change: 0 }), LIVE, 'rank-same'],
  [team({}, { change: -1 }), ABANDONED, 'rank-down'],
  [team({}, { change: null }), LIVE, null],
  [team(), COMPLETED, null],
  [team({ prizeAmount: 1 }), COMPLETED, 'badge'],
  [team({ ticketName: 'Daily' }), COMPLETED, 'badge'],
  [team({ whiteGoods: 'Watch' }), COMPLETED, 'badge'],
  [team({ rank: 1 }), COMPLETED, 'trophy'],
])('the mark before a rank (%#)', (state, matchStatus, mark) => {
  // hasTrophy is left out, so its default of true applies, and rank 1 gets the trophy without any
  // prize.
  expect(markOf(state, { matchStatus })).toBe(mark);
});

test('against a mark of one’s own the first rank is no trophy', () => {
  expect(markOf(team({ rank: 1 }), { matchStatus: COMPLETED, hasTrophy: false })).toBeNull();
});

const { bgGreenLighther1: GREEN, bgRedLighter1: RED, bgRowColor1: WHITE, bgBlueLighter3: PALE } = colors;

// Being ahead is a strict comparison: 10 < 12 is green, 10 < 10 is red. The last case shows that a
// finished 'score' contest is judged before the team type, or the other team would be pale.
test.each([
  ['an own team before the match', team(), { kind: 'ordinary', matchStatus: UPCOMING, expertRank: 12 }, RED],
  ['ahead of the expert', team(), { kind: 'expert', matchStatus: LIVE, expertRank: 12 }, GREEN],
  ['level with the expert', team(), { kind: 'expert', matchStatus: LIVE, expertRank: 10 }, RED],
  ['without an expert', team(), { kind: 'ordinary', matchStatus: LIVE }, RED],
  ['without the expert to beat', team(), { kind: 'expert', matchStatus: LIVE }, WHITE],
  ['another team', team({}, { teamType: 'O' }), { kind: 'ordinary', matchStatus: LIVE }, PALE],
  ['has beaten its mark', team({ prizeAmount: 9 }), { kind: 'score', matchStatus: COMPLETED }, GREEN],
  ['has missed its mark', team({}, { teamType: 'O' }), { kind: 'score', matchStatus: COMPLETED }, RED],
] as const)('%s: the colour of a row', (_what, state, board, colour) => {
  // The index is 1 throughout, so a row of another team gets the shade for odd rows.
  expect(rowColour(state, 1, board)).toBe(colour);
});

test('what a rank wins stands in one line, and nothing that is zero', () => {
  // 1_50_000 is 150000 in Indian grouping, as the expected text has it. Five parts are asked for
  // and four come back, because the 0 of the doubled one gives no text.
  const entry = sampleTeam(1, {
    prevPrizeAmount: 100,
    prizeAmount: 1_50_000,
    ticketName: 'Daily Ticket',
    additionalDYWWinning: 0,
    whiteGoods: 'Phone',
  });
  const texts = winningsOf(entry, ['former', 'prize', 'ticket', 'doubled', 'goods']).map(({ text }) => text);
  expect(texts).toEqual(['₹100', '₹1,50,000', 'Daily Ticket', 'Phone']);
});

test.each([
  [[{ rank: '1' }, { rank: '101-500' }], 500],
  [[{ rank: '1' }], 1],
  [[], 0],
])('the last rank that wins (%#)', (bands, rank) => {
  // In '101-500' the dash is at 3, so slice(4) leaves '500'. '1' has none, and -1 + 1 = 0 keeps it
  // whole. Without bands the text is empty, which counts as 0.
  expect(lastPrizeRank(bands)).toBe(rank);
});
