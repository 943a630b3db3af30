/*
 * Shows one paged list of a match's contests, for a single section or for the whole match, with
 * sort and filter controls above it. The paging hook holds the order, the loaded pages and any
 * error, while the contest records come from the store, and each render joins the two just before
 * drawing. Sorting, filtering, clearing and reaching the end all go back through that hook, so the
 * screen's own state is only whether the filter overlay is open. The chosen filter lives in the
 * store, where the overlay's callbacks and the empty dot on the bar both find it.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { clearSelectedFilters } from '@/core/actions/contestFilterActions';
import { getJoinedContests } from '@/core/actions/joinedContestActions';
import { EE } from '@/core/constants/EE';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { openContests } from '@/core/store/selectors/contests';
import { selectContestRevampArm } from '@/core/store/selectors/experiments';
import { Picture } from '@/ui/common/Picture';
import { ScreenError } from '@/ui/common/ScreenError';
import { LongList } from '@/ui/list/LongList';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { ContestsFooter } from '../flatList/ContestsFooter';
import { useLeaveContests } from '../flatList/useContestsBack';
import { useEndOfJoining } from '../useEndOfJoining';
import { ContestAllHeader } from './ContestAllHeader';
import { ContestFilterOverlay } from './ContestFilterOverlay';
import { FilterSec } from './FilterSec';
import { ListedCard } from './ListedCard';
import { findListed } from './listedContests';
import { NothingFound } from './NothingFound';
import { SectionedPlace } from './SectionedPlace';
import { useLostContests } from './useLostContests';
import { useMatchOfScreen } from './useMatchOfScreen';
import { usePagedContests } from './usePagedContests';

export type ContestListParams = {
  matchId: number;
  /** Null for all contests of the match. */
  sectionId?: number | null;
  name?: string;
  /**
   * The order to start with. The lobby's sort buttons send both fields, but a section's "View All"
   * sends only SORT_DIR, so a direction can arrive without a column.
   */
  SORT_BY?: number;
  SORT_DIR?: number;
};

/** One list of a match's contests, in the order and choice that the user asks for. */
export function ContestListViewV2Screen({ route }: StaticScreenProps<ContestListParams>) {
  const { matchId, sectionId, name, SORT_BY: sortBy, SORT_DIR: sortDir } = route.params;
  const { dispatch, getState } = useAppStore();
  const goBack = useLeaveContests(matchId);
  const match = useMatchOfScreen({ route, header: 'Contests', testid: ['contests', 'match-status'], goBack });
  const list = usePagedContests({ matchId, sectionId, sortBy, sortDir });
  const isLost = useLostContests(matchId, list, () => {
    list.restart();
    // The pages don't carry the numbers that the foot shows.
    void dispatch(getJoinedContests(matchId));
  });
  const contests = useAppSelector(openContests.places);
  const filters = useAppSelector(({ contestFilter }) => contestFilter.selectedFilter);
  // Decides only about the footer here; the list itself is the same in both cases.
  const isFull = useAppSelector((state) => selectContestRevampArm(state) === EE.CRE_AB.PATH_C);
  const [isFiltering, setFiltering] = useState(false);
  useEndOfJoining(matchId);
  // The choice belongs to this list; the lobby below begins anew.
  useEffect(() => () => void dispatch(clearSelectedFilters()), []);

  // The early returns stand below all hook calls, because React needs the same hooks in the same
  // order on each render. A lost list shows the spinner even if it still has rows, so stale cards
  // aren't offered while the callback above loads afresh.
  if (list.isLoading || isLost) {
    return <ActivityIndicator size="large" color={colors.textRedDarker8} style={styles.area} />;
  }
  // One element serves two cases. If the first page fails there is nothing to keep, and the error
  // is the whole screen; if page 3 fails, the rows of pages 1 and 2 stay mounted and the error is
  // laid over them at the end of the tree.
  const failure = list.error === null ? null : <ScreenError errorMessage={list.error} onPress={list.retry} />;
  if (failure && !list.listed.length) return failure;
  // From here on, emptiness is judged by the joined rows: they disable the sort buttons, bring up
  // the empty text and hide the footer.
  const shown = findListed(list.listed, contests);
  const ground = match.addInfo?.dYWProps?.assets?.csBgImg;
  return (
    <SectionedPlace matchId={matchId} match={match}>
      <View style={styles.screen}>
        {ground ? <Picture uri={ground} style={styles.ground} /> : null}
        <ContestAllHeader noOfContests={list.total} sectionTitle={name} />
        <FilterSec
          matchId={matchId}
          sorting={list.wish}
          sectionId={sectionId}
          hasSelection={Object.keys(filters).length > 0}
          isEmpty={!shown.length}
          onSort={list.sort}
          onFilter={() => setFiltering(true)}
        />
        <LongList
          data={shown}
          keyExtractor={({ key }) => String(key)}
          rowHeight={132}
          renderItem={({ item }) => (
            <ListedCard
              contestId={item.contest.contestId}
              place="list"
              section={{ sectionId: sectionId ?? undefined, filters, sortBy }}
            />
          )}
          ListEmptyComponent={
            <NothingFound
              titleText="No contests found"
              subtitleText="Clear filters or try changing the filters"
            />
          }
          ListFooterComponent={
            list.isLoadingMore ? <ActivityIndicator size="large" color={colors.textGrayDarker2} /> : null
          }
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.5}
          contentContainerStyle={styles.content}
          style={styles.area}
        />
        {isFull && shown.length ? <ContestsFooter matchId={matchId} match={match} isSectioned /> : null}
      </View>
      {/* A further page has failed: the list keeps its place below the error. */}
      {failure ? <View style={StyleSheet.absoluteFill}>{failure}</View> : null}
      {isFiltering ? (
        <ContestFilterOverlay
          matchId={matchId}
          onClose={() => setFiltering(false)}
          onClearFilter={() => {
            // Clearing leaves the overlay open, unlike applying. The store's choice and the list
            // are reset by separate calls, and both are needed.
            dispatch(clearSelectedFilters());
            list.clear();
          }}
          onApplyFilter={() => {
            setFiltering(false);
            // Reads the store at the moment of the press, not the filters of the last render, so
            // that a choice made just before is included.
            list.narrow(getState().contestFilter.selectedFilter);
          }}
        />
      ) : null}
    </SectionedPlace>
  );
}

/**
 * The ground is absolute and comes first among its siblings, so the header, the bar and the rows
 * are drawn over it and it takes no room. Its height follows the width: a window 400 wide gives
 * 140.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  area: { flex: 1 },
  ground: { position: 'absolute', top: 0, width: '100%', height: windowSize.width * 0.35 },
  content: { paddingTop: 8, paddingBottom: 24 },
});
