/*
 * Draws all sections of a match as one flat list, in which heads, contest cards, share cards and
 * zone cards are rows of different kinds. The rows are built anew on each render from the
 * sections, the contests in the store, the zone cards meant for this match and three flags about
 * the match. Each row is then drawn by its kind, and a contest row carries only an id, from which
 * its card finds the record.
 */
import { StyleSheet, View } from 'react-native';
import { isCardRow } from '@/components/Commons/zoneTemplates/insertZoneCards';
import { useAppSelector } from '@/core/store/hooks';
import { openContests } from '@/core/store/selectors/contests';
import { selectZone } from '@/core/store/selectors/notifier';
import { LongList } from '@/ui/list/LongList';
import { CardText } from '@/ui/text/CardText';
import { windowSize } from '@/ui/theme/windowSize';
import { useContestPlace } from '../contestPlace';
import { ZoneCardV2 } from '../newerCards/ZoneCardV2';
import { DYWShare } from '../olderCards/doubled/DYWShare';
import { ListedCard } from './ListedCard';
import type { ListedSection } from './listedContests';
import { SectionHead } from './SectionHead';
import { groundOf, type SectionRow, sectionRowKey, sectionRows } from './sectionRows';

/**
 * Zone cards must be sorted out first: kind is read only from the rows that remain. The result
 * tells the list which rows are alike.
 */
const kindOf = (row: SectionRow) => (isCardRow(row) ? 'card' : row.kind);

function Row({ row }: { row: SectionRow }) {
  const { matchId } = useContestPlace();
  // Read for every row, though only a share row uses it, since a hook can't be called after a
  // condition.
  const shareCard = useAppSelector(({ contests }) => contests.list.shareCard);
  if (isCardRow(row)) {
    return (
      <View style={styles.zone}>
        <ZoneCardV2 item={row.card} />
      </View>
    );
  }
  const { section } = row;
  const { id: sectionId, type: sectionType } = section;
  if (row.kind === 'head') return <SectionHead section={section} hasTrophy={row.hasTrophy} />;
  if (row.kind === 'share') {
    return (
      <View style={styles.inset}>
        <DYWShare data={shareCard} matchId={matchId} sectionId={sectionId} sourceTab="from_contest_tile" />
      </View>
    );
  }
  // Whatever is neither a zone card, a head nor a share is taken for a contest here, so a new kind
  // of row needs a branch of its own above. The colour is the section's, the same that its head
  // uses.
  return (
    <ListedCard
      contestId={row.contestId}
      place="section"
      section={{ sectionId, sectionType }}
      isFirst={row.isFirst}
      color={groundOf(section)}
    />
  );
}

/** All sections of a match's contests. */
export function ContestSectionView({ sections }: { sections: readonly ListedSection[] }) {
  const { matchId, match } = useContestPlace();
  const contests = useAppSelector(openContests.places);
  const zone = useAppSelector((state) => selectZone(state, 'nonIntrusiveContestZone')) ?? [];
  const dyw = match?.addInfo?.dYWProps;
  // A zone card stays only if its matchofDisplay names this match: for match 7, a card with [3, 7]
  // is kept, and one with [3] or with no such field is dropped. The cup needs both a special
  // series and an image, so a row never promises a trophy that can't be drawn.
  const rows = sectionRows({
    sections,
    contests,
    cards: zone.filter(({ matchofDisplay }) => matchofDisplay?.includes(matchId)),
    match: {
      isDoubled: !!dyw?.isDYW,
      hasAssets: !!dyw?.assets,
      hasCup: !!match?.specialSeries && !!match.seriesAssets?.cupImg,
    },
  });
  return (
    <LongList
      data={rows}
      keyExtractor={sectionRowKey}
      getItemType={kindOf}
      rowHeight={132}
      renderItem={({ item }) => <Row row={item} />}
      ListEmptyComponent={<CardText style={styles.empty}>EMPTY</CardText>}
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
}

/**
 * The space below the last row is a tenth of the window's height, 80 for a window 800 high.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: windowSize.height * 0.1 },
  // The section above may have a ground of its own, which ends here.
  zone: { paddingHorizontal: 10, paddingTop: 12 },
  inset: { paddingHorizontal: 10, paddingBottom: 12 },
  empty: { marginTop: 40, textAlign: 'center' },
});
