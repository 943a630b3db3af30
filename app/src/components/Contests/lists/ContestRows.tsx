/*
 * Draws rows of three sorts, headings, zone cards and contests, in one long list. A contest row
 * passes on only its id and the kind of its tile; TileRow then looks the record up in the store
 * through the find function it was given. The caller must therefore pass a find that searches the
 * same list its rows were made from.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector } from '@/core/store/hooks';
import { LongList } from '@/ui/list/LongList';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isCardRow } from '../../Commons/zoneTemplates/insertZoneCards';
import { ZoneCard } from '../../Commons/zoneTemplates/ZoneCard';
import { ContestTile } from '../tiles/ContestTile';
import type { TileKind } from '../tiles/chooseTile';
import { type ContestRow, isHeading, rowKey } from './contestRows';

/** Finds a contest of the list that the rows come from. */
export type FindContest = (state: AppState, contestId: number) => ContestRecord | undefined;

type TileRowProps = { contestId: number; kind: TileKind; find: FindContest };

/** Reads its own record, so that a team that joins redraws this tile and no other. */
function TileRow({ contestId, kind, find }: TileRowProps) {
  // A contest that has left the store since the rows were made gives undefined here, and its row
  // then draws nothing instead of failing.
  const contest = useAppSelector((state) => find(state, contestId));
  return contest ? (
    <View style={styles.tile}>
      <ContestTile kind={kind} contest={contest} />
    </View>
  ) : null;
}

type ContestRowsProps = {
  rows: readonly ContestRow[];
  /**
   * Is asked with the record held in the row, not with the one that TileRow reads from the store.
   */
  kindOf: (contest: ContestRecord) => TileKind;
  find: FindContest;
  emptyText: string;
};

/**
 * Tells the list which rows are alike, so that a view is reused for a row of its own sort and a
 * heading is not rebuilt as a tile.
 */
const rowKind = (row: ContestRow) => (isHeading(row) ? 'heading' : isCardRow(row) ? 'card' : 'contest');

export function ContestRows({ rows, kindOf, find, emptyText }: ContestRowsProps) {
  return (
    <LongList
      data={rows}
      keyExtractor={rowKey}
      getItemType={rowKind}
      rowHeight={TILE_HEIGHT}
      renderItem={({ item }) => {
        // Headings and cards have to be ruled out first, because the last return reads
        // item.contest, which neither of them has.
        if (isHeading(item)) {
          return (
            <CardText weight="bold" size={13} color={colors.textGrayDarker7} style={styles.heading}>
              {item.heading}
            </CardText>
          );
        }
        if (isCardRow(item)) return <ZoneCard item={item.card} zoneType="VPX_NIC_CONTEST" />;
        return <TileRow contestId={item.contest.contestId} kind={kindOf(item.contest)} find={find} />;
      }}
      ListEmptyComponent={
        <CardText size={14} color={colors.textGrayDarker6} style={styles.empty}>
          {emptyText}
        </CardText>
      }
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
}

/** Most tiles, with the gap below them. */
const TILE_HEIGHT = 124;

/**
 * The gap of 12 belongs to the tile's wrapper, so a contest that draws nothing leaves no gap
 * either.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 8, paddingTop: 6, paddingBottom: 16 },
  tile: { marginBottom: 12 },
  heading: { marginTop: 4, marginBottom: 10 },
  empty: {
    marginTop: 10,
    padding: 24,
    textAlign: 'center',
    borderRadius: 8,
    backgroundColor: colors.bgWhite,
  },
});
