import {
  type CardRow,
  cardKey,
  insertZoneCards,
  isCardRow,
} from '@/components/Commons/zoneTemplates/insertZoneCards';
import { NO_ATTRIBUTES } from '@/core/api/readers/contests';
import { separateDywContestData } from '@/core/helpers/contest/doubleYourWinnings';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { ContestRecord } from '@/core/records/contests';

/** `isDoubled`: stands among those whose prizes the match's result can double. */
type ContestRowItem = { contest: ContestRecord; isDoubled?: boolean };
export type TextRowItem = { text: string; kind: 'heading' | 'note'; id?: string };
/** Around the doubled ones: what doubles them, and below a bonus for who brings friends. */
type DoubledRowItem = { text: string; kind: 'offer' } | { text: string; kind: 'share' };
export type ContestRow = ContestRowItem | CardRow | TextRowItem | DoubledRowItem;

export const isContestRow = (row: ContestRow): row is ContestRowItem => 'contest' in row;

const OFFER: DoubledRowItem = { kind: 'offer', text: 'offer' };
const SHARE: DoubledRowItem = { kind: 'share', text: 'share' };
const NOTHING: TextRowItem = { kind: 'note', text: 'Sorry, No Contest found matching this filter.' };
const MORE: TextRowItem = { kind: 'heading', text: 'More Contests', id: 'more-contests-text' };
const OTHERS: TextRowItem = { kind: 'heading', text: 'Other contests you may like' };
const FEW = 4;

/** Any one of the selected tags is enough. */
function byTags(contests: readonly ContestRecord[], selected: readonly number[]) {
  const fits = ({ displayAttributes }: ContestRecord) =>
    !!displayAttributes.filterTags?.some((tag) => selected.includes(tag));
  const shown = contests.filter(({ displayAttributes }) => displayAttributes !== NO_ATTRIBUTES);
  return { matched: shown.filter(fits), others: shown.filter((contest) => !fits(contest)) };
}

const rowsOf = (contests: readonly ContestRecord[], isDoubled?: true): ContestRowItem[] =>
  contests.map((contest) => ({ contest, isDoubled }));

type Wanted = {
  contests: readonly ContestRecord[];
  selected?: readonly number[];
  /** The promotional cards of this match; they show only while no tag is selected. */
  cards?: readonly NicZoneItem[];
  /** The match's result can double prizes: the contests that take part stand first. */
  hasDoubled: boolean;
  /** Shown when there are no such contests. Without this text the match's offer isn't shown then, either. */
  noneDoubled?: string;
  isUpcoming: boolean;
};

/** A match's contests in the order of their list, with what stands between them. */
export function contestRows({
  contests,
  selected = [],
  cards = [],
  hasDoubled,
  noneDoubled,
  isUpcoming,
}: Wanted) {
  const { matched, others } = selected.length
    ? byTags(contests, selected)
    : { matched: contests, others: [] };
  const { dywContestList, normalContestList } = separateDywContestData(matched);
  const own = insertZoneCards(rowsOf(normalContestList), selected.length ? [] : cards);
  const doubled: ContestRow[] = hasDoubled ? rowsOf(dywContestList, true) : [];
  if (hasDoubled && !doubled.length && noneDoubled) doubled.push({ text: noneDoubled, kind: 'heading' });
  const rows: ContestRow[] = doubled.length ? [OFFER, ...doubled, SHARE] : [];
  if (rows.length && own.length) rows.push(MORE);
  rows.push(...own);
  if (!rows.length && isUpcoming) rows.push(NOTHING);
  if (own.length < FEW && others.length) rows.push(OTHERS, ...rowsOf(others));
  return rows;
}

export function rowKey(row: ContestRow): string {
  if (isContestRow(row)) return `contest-${row.contest.contestId}`;
  return isCardRow(row) ? cardKey(row) : row.text;
}
