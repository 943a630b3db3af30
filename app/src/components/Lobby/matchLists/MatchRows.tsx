/*
 * Draws the rows that a tab has prepared, choosing a promotional card, a group or a match tile for
 * each. Match rows carry only an id, and the tile fetches the record itself; groups are left to
 * the caller's `renderGroup`, which the live and completed tabs don't pass. While the store
 * reports loading, the skeleton replaces the whole list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isCardRow } from '@/components/Commons/zoneTemplates/insertZoneCards';
import { refreshMatches } from '@/core/actions/homeActions';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LongList } from '@/ui/list/LongList';
import { windowSize } from '@/ui/theme/windowSize';
import { ZoneCard } from '../../Commons/zoneTemplates/ZoneCard';
import { roomAfterRows, TILE_GAP, TILE_HEIGHT } from '../matchTile/tileGeometry';
import { EmptyMatchList } from './EmptyMatchList';
import { MatchListSkeleton } from './MatchListSkeleton';
import { MatchTileRow } from './MatchTileRow';
import { type GroupRow, isGroupRow, type MatchListRow, rowKey } from './matchRows';

type MatchRowsProps = {
  status: 1 | 2 | 3;
  rows: readonly MatchListRow[];
  joinedTooltipIndex?: number;
  renderGroup?: (row: GroupRow) => React.ReactElement;
};

/**
 * Looks at the keys in the same order as `rowKey`; a row with neither `card` nor `group` is a
 * match.
 */
const kindOf = (row: MatchListRow) => ('card' in row ? 'card' : 'group' in row ? 'group' : 'match');

/** One tab's list: tiles, groups and promotional cards, drawn as they come into view and pulled to refresh. */
export function MatchRows({ status, rows, joinedTooltipIndex, renderGroup }: MatchRowsProps) {
  const sport = useAppSelector(({ match }) => match.sportsType);
  const isLoading = useAppSelector(({ match }) => match.matchesLoading);
  const isInHub = useAppSelector(({ root }) => !!root.bundleType);
  const dispatch = useAppDispatch();
  const [isRefreshing, setRefreshing] = useState(false);

  // The pull's indicator is local state, apart from `matchesLoading`, and stays until
  // `refreshMatches` runs the callback.
  const refresh = () => {
    setRefreshing(true);
    void dispatch(refreshMatches(() => setRefreshing(false), LegacyEnums.HOME_TABS.MATCHES, sport));
  };

  // Comes after the hooks, which React needs in the same order on every render.
  if (isLoading) return <MatchListSkeleton />;
  return (
    <LongList
      data={rows}
      keyExtractor={rowKey}
      getItemType={kindOf}
      rowHeight={TILE_HEIGHT + TILE_GAP}
      renderItem={({ item, index }) => {
        if (isCardRow(item)) return <ZoneCard item={item.card} zoneType="VPX_NIC_LOBBY" />;
        if (isGroupRow(item)) return renderGroup?.(item) ?? null;
        // `index` is the place among all rows, cards and groups included; `UpcomingMatchList`
        // counts `joinedTooltipIndex` in the same way.
        return (
          <MatchTileRow
            status={status}
            matchId={item.matchId}
            index={index}
            joinedTooltipIndex={joinedTooltipIndex}
          />
        );
      }}
      ListEmptyComponent={<EmptyMatchList sportsType={sport} />}
      refreshing={isRefreshing}
      onRefresh={refresh}
      contentContainerStyle={{
        ...styles.content,
        paddingBottom: roomAfterRows(rows.length, isInHub ? windowSize.height : 0),
      }}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 10, paddingTop: 5 },
});
