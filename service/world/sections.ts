/*
 * Groups a match's contests into lobby sections, and filters and sorts contest lists. sectionsOf
 * collects drafts in the order of display, drops the empty ones and only then swaps the contests
 * for their ids. The filters rest on one table: filterGroups numbers its ranges for the choice,
 * and passes looks them up again by those numbers. The arrays passed in are never reordered.
 */
import type { ContestFilterGroup, ContestRecord, ContestSection, FilterTag } from '@/core/records/contests';
import type { Fixture } from './fixtures';

const TROPHY = 2;
const RECOMMENDED = 3;
const DOUBLE_WINNINGS = 6;
const PLAIN = 1;
/** Ids of the sections by tag begin here. */
const BY_TAG = 100;
/**
 * How many ids a section shows at first; the final holds no more than these, the recommendations
 * up to twice as many.
 */
const SHOWN = 3;

type Draft = Pick<ContestSection, 'id' | 'type' | 'name' | 'desc' | 'color'> & { of: ContestRecord[] };

/** The fee that a card asks for. */
const feeOf = ({ entryFee, discountedEntryFee = entryFee }: ContestRecord) => discountedEntryFee;
/**
 * A contest without tags gives undefined, which the comparison turns into false.
 */
const hasTag = (tagId: number) => (contest: ContestRecord) =>
  contest.displayAttributes.filterTags?.includes(tagId) === true;
const byPrize = (a: ContestRecord, b: ContestRecord) => b.totalPrizeAmount - a.totalPrizeAmount;

/** The user's own contests, then what is near to what they have joined before, else to what most people join. */
function recommended(contests: ContestRecord[], isVip: boolean) {
  const joined = contests.filter(({ userJoinedTeams }) => userJoinedTeams.length);
  // The average of the full fees: contests joined at 25 and 75 make 50. Private ones count, too,
  // and 49 stands in when nothing has been joined.
  const fee = joined.length ? joined.reduce((sum, { entryFee }) => sum + entryFee, 0) / joined.length : 49;
  const others = contests
    .filter(({ isPrivate, entryFee, vipExclusive, displayAttributes }) => {
      return !isPrivate && entryFee > 0 && (isVip || !vipExclusive) && !displayAttributes.dyw;
    })
    .sort((a, b) => Math.abs(a.entryFee - fee) - Math.abs(b.entryFee - fee));
  // Private contests skip the checks above and come first in the order given, so six of them fill
  // the whole section.
  return [...contests.filter(({ isPrivate }) => isPrivate), ...others];
}

/** A match's contests as the newer lobby groups them. */
export function sectionsOf(
  { traits }: Fixture,
  contests: ContestRecord[],
  tags: FilterTag[],
  isVip: boolean,
): ContestSection[] {
  const doubling = contests.filter(({ displayAttributes }) => displayAttributes.dyw);
  const drafts: Draft[] = [
    { id: DOUBLE_WINNINGS, type: DOUBLE_WINNINGS, of: traits.isMarquee ? doubling : [] },
    {
      id: TROPHY,
      type: TROPHY,
      name: 'The Final',
      desc: 'The largest prizes of the season',
      of: traits.isFinal ? contests.toSorted(byPrize).slice(0, SHOWN) : [],
    },
    {
      id: RECOMMENDED,
      type: RECOMMENDED,
      name: 'Recommended for You',
      desc: 'Like the contests that you play',
      color: '#eef5ff',
      of: recommended(contests, isVip).slice(0, SHOWN * 2),
    },
    ...tags.map(({ id, name }) => ({
      id: BY_TAG + id,
      type: PLAIN,
      name,
      of: contests.filter(hasTag(id)).sort(byPrize),
    })),
  ];
  // Conditions such as isMarquee only empty a draft; here it disappears.
  return drafts
    .filter(({ of }) => of.length)
    .map(({ of, ...section }) => {
      const allcIds = of.map(({ contestId }) => contestId);
      // With four contests hasMore is true and cIds has the first three, while allcIds has them
      // all.
      return { ...section, hasMore: allcIds.length > SHOWN, cIds: allcIds.slice(0, SHOWN), allcIds };
    });
}

type Range = [from: number, to: number, name: string];
type Group = { name: string; ranges: Range[]; measure: (contest: ContestRecord) => number };

/**
 * Upper end of the open ranges.
 */
const more = Number.POSITIVE_INFINITY;
/**
 * A range's place in its list decides its bucket id, counted from 1, so moving a range changes
 * what a chosen id means.
 */
const groups: Record<number, Group> = {
  1: {
    name: 'Entry Fee',
    ranges: [
      [0, 0, 'Free'],
      [1, 49, '₹1 - ₹49'],
      [50, 199, '₹50 - ₹199'],
      [200, more, '₹200 and more'],
    ],
    measure: feeOf,
  },
  2: {
    name: 'Teams',
    ranges: [
      [2, 10, '2 - 10'],
      [11, 500, '11 - 500'],
      [501, more, 'More than 500'],
    ],
    // A limit of 0 counts as no limit and so falls under "More than 500".
    measure: ({ maxJoinees }) => maxJoinees || more,
  },
  3: {
    name: 'Prize Pool',
    ranges: [
      [1, 9999, 'Up to ₹10,000'],
      [10_000, 99_999, '₹10,000 - ₹1 Lakh'],
      [100_000, more, '₹1 Lakh and more'],
    ],
    // A contest without prize money is in none of these ranges, so any choice here hides it.
    measure: ({ totalPrizeAmount }) => totalPrizeAmount,
  },
};

export const filterGroups: ContestFilterGroup[] = Object.entries(groups).map(([type, { name, ranges }]) => ({
  type: Number(type),
  name,
  buckets: ranges.map(([, , range], index) => ({ id: index + 1, name: range })),
}));

/** Within a group one match is enough, and every group that has a choice must match. */
export const passes = (contest: ContestRecord, filters: Record<string, readonly number[]>) =>
  Object.entries(filters).every(([type, buckets]) => {
    const group = groups[Number(type)];
    // An unknown group, or one with nothing chosen, excludes no contest.
    if (!group || !buckets.length) return true;
    const value = group.measure(contest);
    return buckets.some((bucket) => {
      // Bucket 2 of the fees is index 1, from 1 to 49. An unknown bucket gets a range from
      // Infinity to 0, which no value fits.
      const [from, to] = group.ranges[bucket - 1] ?? [more, 0];
      return value >= from && value <= to;
    });
  });

const keys = {
  1: feeOf,
  2: ({ totalPrizeAmount }: ContestRecord) => totalPrizeAmount,
};

/** By entry fee or prize; otherwise as the lobby has them. */
export function sorted(contests: ContestRecord[], sortBy: 0 | 1 | 2, direction: 1 | -1) {
  // Hands back the same array, not a copy, unlike the sorted case.
  if (!sortBy) return contests;
  const key = keys[sortBy];
  // Direction 1 puts the smallest first, -1 the largest; equal contests keep their order.
  return contests.toSorted((a, b) => (key(a) - key(b)) * direction);
}
