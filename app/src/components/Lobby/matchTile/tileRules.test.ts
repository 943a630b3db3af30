/*
 * Pins down the pure rules behind a match tile: when it is closed, what its status says, how a
 * banner breaks, how high it is and whether it has a bonus strip. Each test starts from
 * sampleMatch and overrides just the fields that the rule reads.
 */
import { sampleMatch } from '../testing/sampleMatch';
import { hasBonusStrip } from './hasBonusStrip';
import { inTwoLines } from './inTwoLines';
import { basicTileHeight, dywTileHeight, roomAfterRows } from './tileGeometry';
import { hasCentralScore, isClosed, tileStatus } from './tileStatus';

// tileGeometry works out its heights once, while it loads, so the window's size has to be fixed
// before that; jest lifts this call above the imports.
jest.mock('@/ui/theme/windowSize', () => ({ windowSize: { width: 360, height: 740 } }));

test('only an upcoming match whose contests have not opened is closed', () => {
  expect(isClosed(sampleMatch(1))).toBe(false);
  expect(isClosed(sampleMatch(1, { matchSubStatus: 11 }))).toBe(true);
  expect(isClosed(sampleMatch(1, { matchStatus: 2, matchSubStatus: 16 }))).toBe(false);
});

// A countdown loses its prefix, while other texts of an upcoming match stay as they are. Of two
// innings the last one is shown, and a football score comes back as an object without a tone.
test.each([
  [1, 'Starts in: 2h 5m 9s', { text: '2h 5m 9s', tone: 'countdown' }],
  [1, 'Preparing', { text: 'Preparing', tone: 'plain' }],
  [1, '24 DEC 26', { text: '24 DEC 26', tone: 'plain' }],
  [1, undefined, { text: '', tone: 'plain' }],
  [2, undefined, { text: 'Live', tone: 'live' }],
  [2, 'HIM 150/6 (20) : ARV 12/0 (1.4)', { text: 'ARV 12/0 (1.4)', tone: 'live' }],
  [3, '', { text: 'Completed', tone: 'plain' }],
  [4, 'ARV 12/0 (1.4)', { text: 'Abandoned', tone: 'plain' }],
  [
    2,
    'QUE 2,67 min,1 TAL',
    { team1Name: 'QUE', team1Score: '2', time: '67 min', team2Score: '1', team2Name: 'TAL' },
  ],
] as const)('status %s with %p', (status, stored, shown) => {
  expect(tileStatus(status, stored)).toEqual(shown);
});

// The first text has 16 characters, so its middle is 7.5; of the spaces at 3, 7 and 11 the one at
// 7 is nearest.
test.each([
  ['ARV won the toss', 'ARV won\nthe toss'],
  ['Teams\nAnnounced', 'Teams\nAnnounced'],
  ['Toss', 'Toss'],
])('the line-up banner breaks %j evenly', (text, lines) => {
  expect(inTwoLines(text)).toBe(lines);
});

test('a started match without innings shows its score between the teams', () => {
  expect(hasCentralScore(sampleMatch(1, { matchStatus: 2 }))).toBe(false);
  expect(hasCentralScore(sampleMatch(1, { matchStatus: 2, sportsType: 3 }))).toBe(true);
  expect(hasCentralScore(sampleMatch(1, { sportsType: 3 }))).toBe(false);
});

// 83 is 70 plus a series line of 13, and 107 adds 24. An expertDesc raises only dywTileHeight, and
// only before the match starts.
test('tiles grow with what they have to tell', () => {
  expect(basicTileHeight(sampleMatch(1, { expertDesc: 'Win 2x' }))).toBe(83);
  expect(basicTileHeight(sampleMatch(1, { joinedContests: 3 }))).toBe(107);
  expect(dywTileHeight(sampleMatch(1, { expertDesc: 'Win 2x' }))).toBe(107);
  expect(dywTileHeight(sampleMatch(1, { expertDesc: 'Win 2x', matchStatus: 3 }))).toBe(83);
});

test('the last of several tiles stays clear of the bar of the hub', () => {
  // The bar takes 800 * 0.16 = 128 on top of the usual 24.
  expect(roomAfterRows(4, 800)).toBe(24 + 128);
  expect(roomAfterRows(1, 800)).toBe(24);
  expect(roomAfterRows(4)).toBe(24);
});

test('the bonus strip belongs to open matches, and in a group to its main match', () => {
  const match = sampleMatch(1, { coinMult: 2 });
  expect(hasBonusStrip({ match })).toBe(true);
  expect(hasBonusStrip({ match, isPrivateContest: true })).toBe(false);
  expect(hasBonusStrip({ match, isSuperMegaCardOnPathA: true })).toBe(false);
  expect(hasBonusStrip({ match: { ...match, isParent: true }, isSuperMegaCardOnPathA: true })).toBe(true);
  expect(hasBonusStrip({ match: { ...match, matchStatus: 2 } })).toBe(false);
});
