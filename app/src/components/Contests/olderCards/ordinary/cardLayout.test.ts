/*
 * Checks cardLayout through tables of cases: when a card is compact, what stands in its corner,
 * when it has a tag and when it has a title row. Contests come from sampleContest with just the
 * fields a case is about, and layoutOf fills in a plain list as the surroundings.
 */
import type { ContestRecord } from '@/core/records/contests';
import { sampleContest } from '../../testing/sampleContest';
import { cardLayout } from './cardLayout';

/**
 * The extra surroundings are spread last, so a case can override the mode or either flag.
 */
const layoutOf = (fields: Partial<ContestRecord>, more = {}) =>
  cardLayout(sampleContest(fields), { mode: 'list', isDiscounted: false, isLBOnAllContests: false, ...more });

/**
 * A contest that costs money needs winnerDtl 1 to be compact, so cases built on this differ only
 * in what they add.
 */
const plain = { displayAttributes: { winnerDtl: 1 } };
/**
 * cardLayout only asks whether there is such an object, so the id does not matter.
 */
const lbDetails = { lbId: 9 };

// Practice stays compact despite its leaderboard, since a free contest skips the tests for
// winnerDtl, leaderboard and discount. A picture still counts, as extras are tested for free
// contests too.
test.each<[string, Partial<ContestRecord>, object, boolean]>([
  ['nothing to say besides prize and fee', plain, {}, true],
  ['its winners are made much of', { displayAttributes: { winnerDtl: 2 } }, {}, false],
  ['a leaderboard', { ...plain, lbDetails }, {}, false],
  ['a leaderboard of the page', plain, { lbDetails }, false],
  ['a discount', plain, { isDiscounted: true }, false],
  ['goods to win', { ...plain, prizeDetailsOnTile: 'Smart TV' }, {}, false],
  ['practice with a leaderboard', { prizeType: 1, lbDetails }, {}, true],
  ['practice with a picture', { prizeType: 1, displayAttributes: { imgUrl: 'a.png' } }, {}, false],
  ['a raised first prize', { displayAttributes: { winnerDtl: 1, bgDesign: 3 } }, {}, false],
])('compact or not: %s', (_, fields, more, isCompact) => {
  expect(layoutOf(fields, more).isCompact).toBe(isCompact);
});

// A leaderboard shuts out discount and text even where its own badge is hidden, which leaves the
// corner null. A discount without an end gives null as well and does not fall back to the text.
test.each<[string, Partial<ContestRecord>, object, string | null]>([
  ['leaderboard', { lbDetails }, {}, 'leaderboard'],
  ['one for all contests of the list', { lbDetails }, { isLBOnAllContests: true }, null],
  ['the same on its page', { lbDetails }, { isLBOnAllContests: true, mode: 'page' }, 'leaderboard'],
  ['private', { lbDetails, isPrivate: true }, {}, null],
  ['discount', { discountEndTime: 1 }, { isDiscounted: true }, 'discount'],
  ['discount without an end', {}, { isDiscounted: true }, null],
  ['discount beside a leaderboard', { lbDetails, discountEndTime: 1 }, { isDiscounted: true }, 'leaderboard'],
  ['text', { displayAttributes: { addtnlInfoTxt: 'New' } }, {}, 'text'],
])('the corner: %s', (_, fields, more, corner) => {
  expect(layoutOf(fields, more).corner).toBe(corner);
});

test('a tag names ordinary contests only, unless it is to be hidden', () => {
  const contestTileTag = 'Festival';
  expect(layoutOf({ contestTileTag })).toMatchObject({ tag: 'Festival', hasTitleRow: true });
  // The tag's text is withheld, yet the row stays, because the VIP label is drawn there.
  expect(layoutOf({ contestTileTag, vipExclusive: true })).toMatchObject({
    tag: undefined,
    hasTitleRow: true,
  });
  // With the tag hidden by dispStyle 1 nothing else calls for the row.
  expect(layoutOf({ contestTileTag, displayAttributes: { dispStyle: 1 } }).hasTitleRow).toBe(false);
});

// Starting from plain makes the card compact, so in a bundle the row hangs on private or VIP
// alone.
test.each<[string, Partial<ContestRecord>, boolean]>([
  ['for VIPs', { vipExclusive: true }, true],
  ['among friends', { isPrivate: true }, true],
  ['for everybody', {}, false],
])('in a bundle the first row only says whom a contest is for: %s', (_, fields, has) => {
  expect(layoutOf({ ...plain, ...fields }, { mode: 'bundle' }).hasTitleRow).toBe(has);
});
