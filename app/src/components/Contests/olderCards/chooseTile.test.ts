/*
 * Checks chooseTile row by row: each row names the expected kind, the contest fields that differ
 * from the sample, and the offers that differ from "everything".
 */
import type { ContestRecord } from '@/core/records/contests';
import { sampleContest } from '../testing/sampleContest';
import { chooseTile, type TileKind } from './chooseTile';

/**
 * Both offers are on by default, so a row only names the one it turns off.
 */
const everything = { isVipExclusiveExp: true, offersVip: true };
const expert = { contestCategoryType: 2 } as const;
const special = { vipExclusive: true, displayAttributes: { bgDesign: 2 } } as const;
/**
 * A vipMultiplier other than zero is what lets an expert contest become "expertVip".
 */
const prizeDetails = { multiplier: 2, vipMultiplier: 3, entryPerPlayer: 20, winningPerPlayer: 40 };
const parentContest = { contestName: '5 in a row' } as ContestRecord['parentContest'];

// Several rows fit more than one rule on purpose, to pin the order: the "score" row also has
// isParent and a parentContest, and the category still wins.
test.each<[TileKind, Partial<ContestRecord>, object]>([
  ['normal', {}, {}],
  ['normal', special, {}],
  ['vipPromotion', { ...special, prizeType: 3 }, {}],
  ['normal', { ...special, prizeType: 3 }, { isVipExclusiveExp: false }],
  ['parent', { ...special, prizeType: 3, isParent: true }, {}],
  ['expert', expert, {}],
  ['expert', { contestCategoryType: 3, isParent: true }, {}],
  ['expertVip', { ...expert, prizeDetails }, {}],
  ['expert', { ...expert, prizeDetails }, { offersVip: false }],
  ['expertVipSpecial', { ...expert, ...special, prizeDetails }, {}],
  ['expertParent', { ...expert, ...special, prizeDetails, parentContest }, {}],
  ['score', { contestCategoryType: 4, isParent: true, parentContest }, {}],
])('%s: %j', (kind, fields, offers) => {
  expect(chooseTile(sampleContest(fields), { ...everything, ...offers })).toBe(kind);
});
