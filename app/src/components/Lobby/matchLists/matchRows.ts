import { type CardRow, cardKey, insertZoneCards } from '@/components/Commons/zoneTemplates/insertZoneCards';
import { getFinalMatchData, getMatchlistByJoinedFlag } from '@/core/helpers/matchGroups';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { MatchGroupInfo, MatchRecord, Sport } from '@/core/records/matches';
import type { MatchPlace } from '@/core/store/selectors/matches';

/** Matches that are played for together, under one header. */
export type MatchGroup = {
  groupId: number;
  groupName?: string;
  first: MatchRecord[];
  more: MatchRecord[];
  /** The group's own matches; there is at least one. */
  mains: MatchRecord[];
};
export type GroupRow = { group: MatchGroup; isJoined?: false };
export type MatchListRow = MatchPlace | GroupRow | CardRow;

export const isGroupRow = (row: MatchListRow): row is GroupRow => 'group' in row;

const present = (matches: readonly (MatchRecord | undefined)[] = []) => matches.filter((match) => !!match);

/** The cards of a tab for the shown sport. */
export const cardsOf = (zone: readonly NicZoneItem[] | undefined, tab: number, sport: Sport) =>
  (zone ?? []).filter(({ tabofDisplay, sportsType }) => tabofDisplay === tab && sportsType?.includes(sport));

/**
 * Upcoming matches keep the order of the service, and cards come only among matches. A group may still name
 * a match that has gone live, or its main match stand in the list without it: neither leaves anything to draw.
 */
export function upcomingRows(
  matches: readonly MatchRecord[],
  groups: readonly MatchGroupInfo[] | undefined,
  cards: readonly NicZoneItem[],
): MatchListRow[] {
  if (!matches.length) return [];
  const rows = getFinalMatchData(matches, groups).flatMap((entry): (MatchPlace | GroupRow)[] => {
    if (!('isGroup' in entry)) return [{ matchId: entry.matchId, isJoined: entry.isJoined }];
    const { groupId, groupName, initialMatchData, moreMatchData, megaCardData: mains } = entry;
    if (!mains?.length) return [];
    const first = present(initialMatchData);
    return [{ group: { groupId, groupName, first, more: present(moreMatchData), mains } }];
  });
  return insertZoneCards(rows, cards);
}

/** Live and completed matches: the user's own come first, also before a card that stood above them. */
export const startedRows = (places: readonly MatchPlace[], cards: readonly NicZoneItem[]) =>
  places.length ? getMatchlistByJoinedFlag(insertZoneCards(places, cards)) : [];

export function rowKey(row: MatchListRow): string {
  if ('card' in row) return cardKey(row);
  return 'group' in row ? `group-${row.group.groupId}` : String(row.matchId);
}
