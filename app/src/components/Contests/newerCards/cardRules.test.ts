/*
 * Checks the rules behind the newer cards as plain functions, without drawing anything. The cases
 * cover what events tell of a section, which label, leaderboard, heading or offer a card shows,
 * and the marks at its foot. Most start from sampleContest and change only the fields that the
 * rule reads, so an expectation that flips points to one condition.
 */
import { sampleContest } from '../testing/sampleContest';
import { sectionDataOf } from './cardPlace';
import { bannerOf, isUnderBanner, labelOf, leaderboardFor, parentOffer } from './cardRules';
import { legendsOf } from './parts/legends';

test('events tell the section, and whether the user has sorted or filtered it', () => {
  expect(sectionDataOf(undefined)).toEqual({});
  // A section without fields still gets a version and both flags as 0; only a missing section
  // gives an empty object.
  expect(sectionDataOf({})).toMatchObject({ versionId: 1, isSortApplied: 0, isFilterApplied: 0 });
  const told = sectionDataOf({ sectionId: 7, sectionType: 6, sortBy: 2, filters: { 1: [3] } });
  expect(told).toEqual({
    sectionId: 7,
    sectionType: 6,
    versionId: 1,
    isSortApplied: 1,
    isFilterApplied: 1,
  });
  // A contest's page hands on what its list has told it.
  expect(sectionDataOf(told)).toMatchObject({ sectionId: 7, sectionType: 6, isSortApplied: 0 });
});

test('a label for members goes before the own one, and a style can forbid both', () => {
  const tagged = { contestTileTag: 'Mega' };
  expect(labelOf(sampleContest(tagged))).toBe('Mega');
  expect(labelOf(sampleContest({ ...tagged, vipExclusive: true }))).toBe('VIP Exclusive');
  // The style is looked at before membership, so even a contest for members stays without a label.
  expect(labelOf(sampleContest({ vipExclusive: true, displayAttributes: { dispStyle: 1 } }))).toBeUndefined();
});

test('a leaderboard for all contests is told on their pages only', () => {
  const ofList = { lbId: 1 };
  const own = { lbId: 2 };
  const contest = sampleContest();
  const forAll = { lbDetails: ofList, isLBOnAllContests: true };
  expect(leaderboardFor(contest, 'section', forAll)).toBeUndefined();
  expect(leaderboardFor(contest, 'detail', forAll)).toBe(ofList);
  const some = { lbDetails: ofList, isLBOnAllContests: false };
  // With isLBOnAllContests false the place doesn't matter, and the contest's own leaderboard goes
  // before that of the list.
  expect(leaderboardFor({ ...contest, lbDetails: own }, 'list', some)).toBe(own);
});

test.each([
  ['1', null, null],
  ['2', true, null],
  ['4', true, false],
  ['5', true, true],
  [undefined, true, false],
])('in arm %s the heading has a trophy: %s, over an enhanced prize: %s', (arm, normal, enhanced) => {
  // Null stands for no heading at all, which keeps it apart from false, a heading without a
  // trophy. An arm that is undefined gives the same as arm 4.
  expect(bannerOf('NORMAL', arm)?.hasTrophy ?? null).toBe(normal);
  expect(bannerOf('ENHANCED_FIRST_PRIZE', arm)?.hasTrophy ?? null).toBe(enhanced);
});

test('only doubled contests for cash in their own section have a heading', () => {
  const doubled = sampleContest({ displayAttributes: { dyw: true } });
  // The cases below each break one of three conditions: the kind of card, the section type, and
  // the contest's own dyw flag.
  expect(isUnderBanner(doubled, 'SPECIAL', 6)).toBe(true);
  expect(isUnderBanner(doubled, 'PRACTICE', 6)).toBe(false);
  expect(isUnderBanner(doubled, 'NORMAL', 3)).toBe(false);
  expect(isUnderBanner(sampleContest(), 'NORMAL', 6)).toBe(false);
});

test('an offer without a discount or a name is none', () => {
  const winDiscInfo = { winDiscIds: [], perWinDisc: 0, totalWonCnt: 0, discPerc: 20 };
  const parent = sampleContest({ contestName: 'Weekly Mega', winDiscInfo });
  expect(parentOffer(parent)).toBe('Avail 20% off on Weekly Mega');
  // A percentage of 0 fails the check for more than zero, so no card promises 0% off.
  expect(parentOffer({ ...parent, winDiscInfo: { ...winDiscInfo, discPerc: 0 } })).toBeUndefined();
  expect(parentOffer({ ...parent, contestName: '' })).toBeUndefined();
});

test('the marks at the foot count from the right, and explaining boosters leaves the record as it was', () => {
  const booster = (boosterMultiplier: number) => ({ perkId: 1, name: '', iconUrl: '', boosterMultiplier });
  // The multipliers stand in falling order on purpose: the text lists 2x before 3x, while the
  // record must still begin with 3 afterwards. Sorting the record's own array would break the
  // second check.
  const boosterDetails = [booster(3), booster(2)];
  const contest = sampleContest({ prizePoolType: 3, displayAttributes: { boosterDetails } });
  const legends = legendsOf(contest, true, true);
  expect(legends.map(({ kind, place, label }) => [kind, place, label])).toEqual([
    ['guarantee', 2, '100%'],
    ['boosters', 1, '2'],
    ['teams', 0, '3'],
  ]);
  expect(legends[1]?.text).toBe('2x,3x booster(s) applicable in this contest');
  expect(boosterDetails[0]?.boosterMultiplier).toBe(3);
  // Places are counted from the marks that are left, so without boosters the guarantee moves from
  // 2 to 1 and teams stay at 0.
  expect(legendsOf(contest, true, false).map(({ place }) => place)).toEqual([1, 0]);
  expect(legendsOf(contest, false, true)).toHaveLength(1);
});
