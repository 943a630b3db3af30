/*
 * Turns contests, selected tags and zone cards into the flat rows of a list. Tags split the
 * contests into matches and others, the doubled ones are taken out of the matches, and cards are
 * inserted among the rest. When few rows remain, the others follow under a heading.
 */
import { separateDywContestData } from '@/core/helpers/contest/doubleYourWinnings';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { ContestRecord } from '@/core/records/contests';
import { type CardRow, insertZoneCards, isCardRow } from '../../Commons/zoneTemplates/insertZoneCards';

type Heading = { heading: string };
export type ContestRow = { contest: ContestRecord } | CardRow | Heading;

export const isHeading = (row: ContestRow): row is Heading => 'heading' in row;

export const OTHERS = 'Other contests you may like';
const FEW = 4;

/** Any one of the selected tags is enough. */
function byTags(contests: readonly ContestRecord[], selected: readonly number[]) {
  // A contest without filter tags never fits, so it lands among the others.
  const fits = ({ displayAttributes }: ContestRecord) =>
    !!displayAttributes.filterTags?.some((tag) => selected.includes(tag));
  // Contests without display attributes are dropped from both halves; fits would fail on them.
  const shown = contests.filter(({ displayAttributes }) => displayAttributes);
  return { matched: shown.filter(fits), others: shown.filter((contest) => !fits(contest)) };
}

type Wanted = {
  contests: readonly ContestRecord[];
  selected: readonly number[];
  /** The cards of this match; they show only while no tag is selected. */
  cards: readonly NicZoneItem[];
};

export function contestRows({ contests, selected, cards }: Wanted) {
  const { matched, others } = selected.length
    ? byTags(contests, selected)
    : { matched: contests, others: [] };
  const { dywContestList, normalContestList } = separateDywContestData(matched);
  const own = insertZoneCards(
    normalContestList.map((contest) => ({ contest })),
    selected.length ? [] : cards,
  );
  const rows: ContestRow[] = [...own];
  // With tags that leave 2 own rows and 5 others, the result is 2 + 1 heading + 5 = 8 rows; with 4
  // own rows the others stay away. Without tags there are no others, so no heading either.
  if (own.length < FEW && others.length) {
    rows.push({ heading: OTHERS }, ...others.map((contest) => ({ contest })));
  }
  // Doubled contests are handed back apart and are not counted in hasOwn.
  return { doubled: dywContestList, rows, hasOwn: own.length > 0 };
}

/**
 * The prefixes keep a card and a contest with the same id from sharing a key.
 */
export function rowKey(row: ContestRow): string {
  if (isHeading(row)) return row.heading;
  return isCardRow(row) ? `card-${row.card.id}` : `contest-${row.contest.contestId}`;
}
