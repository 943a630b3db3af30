/*
 * Draws a flat array of mixed rows (contests, zone cards, offers, a share card, texts) in one long
 * list. Contest rows hand only an id to TileRow, which reads the current record from the store
 * through find. Whether older or newer cards are drawn comes from the surrounding contest place,
 * so the list must be rendered inside ContestListPlace or a like provider.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { isCardRow } from '@/components/Commons/zoneTemplates/insertZoneCards';
import { ZoneCard } from '@/components/Commons/zoneTemplates/ZoneCard';
import type { ContestRecord } from '@/core/records/contests';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector } from '@/core/store/hooks';
import { LongList } from '@/ui/list/LongList';
import type { LongListHandle } from '@/ui/list/LongListProps';
import { useContestPlace } from '../contestPlace';
import { ContestCardV2 } from '../newerCards/ContestCardV2';
import { ZoneCardV2 } from '../newerCards/ZoneCardV2';
import { ContestTile } from '../olderCards/ContestTile';
import type { TileKind } from '../olderCards/chooseTile';
import { ListShareCard } from '../olderCards/doubled/ListShareCard';
import { MatchOffer } from '../olderCards/doubled/MatchOffer';
import { type ContestRow, isContestRow, rowKey } from './contestRows';
import { JoinHint } from './JoinHint';
import { ListText } from './ListText';

/**
 * Carries the id and not the record: the row array may be older than the store, and the tile
 * should show what the store holds now.
 */
type TileRowProps = {
  contestId: number;
  kind: TileKind;
  find: ContestRowsProps['find'];
};

/** Reads its own record, so that a team that joins redraws this tile and no other. */
function TileRow({ contestId, kind, find }: TileRowProps) {
  // find must return the same object while a contest is unchanged; one built anew at each call
  // would look like a change.
  const contest = useAppSelector((state) => find(state, contestId));
  const { hasNewerCards } = useContestPlace();
  // A contest that has left the store since the rows were made draws nothing, instead of failing
  // on a missing record.
  return contest ? (
    <View style={styles.tile}>
      {hasNewerCards ? (
        <ContestCardV2 contest={contest} place="list" />
      ) : (
        <>
          <ContestTile kind={kind} contest={contest} />
          {contest.isPrivate ? <JoinHint contestId={contestId} /> : null}
        </>
      )}
    </View>
  ) : null;
}

type ContestRowsProps = {
  ref?: Ref<LongListHandle>;
  rows: readonly ContestRow[];
  kindOf: (contest: ContestRecord) => TileKind;
  /** Finds a contest of the list that the rows come from. */
  find: (state: AppState, contestId: number) => ContestRecord | undefined;
};

/**
 * Tells the list which rows are alike. Contest and zone rows carry no kind that is used here, so
 * they are tested first and get a fixed name; other rows answer with their own kind. A new sort of
 * row needs a branch in renderItem too.
 */
const rowKind = (row: ContestRow) => {
  if (isContestRow(row)) return 'contest';
  return isCardRow(row) ? 'card' : row.kind;
};

export function ContestRows({ ref, rows, kindOf, find }: ContestRowsProps) {
  const { hasNewerCards } = useContestPlace();
  return (
    <LongList
      ref={ref}
      data={rows}
      keyExtractor={rowKey}
      getItemType={rowKind}
      rowHeight={TILE_HEIGHT}
      renderItem={({ item }) => {
        // Both guards must come before item.kind is read below, as they narrow the type to the
        // rows that have one.
        if (isCardRow(item)) {
          return hasNewerCards ? (
            <ZoneCardV2 item={item.card} />
          ) : (
            <ZoneCard item={item.card} zoneType="VPX_NIC_CONTEST" />
          );
        }
        // A doubled row gets the normal tile without asking kindOf. The kind matters to the older
        // tiles alone, because TileRow ignores it when newer cards are on.
        if (isContestRow(item)) {
          return (
            <TileRow
              contestId={item.contest.contestId}
              kind={item.isDoubled ? 'normal' : kindOf(item.contest)}
              find={find}
            />
          );
        }
        if (item.kind === 'offer') return <MatchOffer />;
        // Whatever is neither an offer nor a share card ends up as text, so a new kind without its
        // own branch would be passed to ListText.
        return item.kind === 'share' ? <ListShareCard /> : <ListText row={item} />;
      }}
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
}

/** Most tiles, with the gap below them. */
const TILE_HEIGHT = 124;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 8, paddingTop: 6, paddingBottom: 16 },
  tile: { marginBottom: 12 },
});
