import { type ReactElement, type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { ScreenError } from '@/ui/common/ScreenError';
import { LongList } from '@/ui/list/LongList';
import { PageAgain } from '@/ui/list/PageAgain';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../Contests/contestPlace';
import { useBoard, useStanding } from './board';
import { ROW_HEIGHT } from './LiveLeaderboard';
import { EmptyNote } from './table/EmptyNote';
import { nobody } from './table/emptyText';

const NONE: readonly number[] = [];

/** In the rows' place until they come, or while nobody is in. */
function NoRows() {
  const board = useBoard();
  const { match } = useContestPlace();
  const isLoaded = useStanding((view) => view.isLoaded);
  const failure = useStanding((view) => view.failure);
  if (failure) return <ScreenError errorMessage={failure} onPress={board.reload} isPart />;
  if (!isLoaded) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.waiting} />;
  }
  return match?.matchStatus === Match.MATCH_STATUS.UPCOMING ? <EmptyNote {...nobody} /> : null;
}

function Foot({ tellsWaiting }: { tellsWaiting: boolean }) {
  const board = useBoard();
  const isLoadingMore = useStanding((view) => view.isLoadingMore);
  const hasFailed = useStanding((view) => !!view.failure && view.order.length > 0);
  if (hasFailed) return <PageAgain onPress={board.loadMore} />;
  return isLoadingMore && tellsWaiting ? (
    <ActivityIndicator size="small" color={colors.ActivityIndicatorcolor} style={styles.more} />
  ) : null;
}

type BoardRowsProps = {
  renderRow: (teamId: number, index: number) => ReactElement;
  /** Scrolls away with the rows. */
  head?: ReactElement;
  /** Stays over the rows. It tells that more of them are coming. */
  bar?: ReactElement;
  /** In the rows' place, for as long as something else is shown there. */
  instead?: ReactElement | null;
  onDrag?: () => void;
  /** Lies over the rows. */
  children?: ReactNode;
};

/** The teams of a leaderboard, page after page. Each row reads its own team. */
export function BoardRows({ renderRow, head, bar, instead, onDrag, children }: BoardRowsProps) {
  const { match } = useContestPlace();
  const board = useBoard();
  const order = useStanding((view) => view.order);
  const isRefreshing = useStanding((view) => view.isRefreshing);
  const isLive = match?.matchStatus === Match.MATCH_STATUS.LIVE;
  // Stays when the match ends: Android builds the whole list anew without it, and the user would lose their place.
  const [isPullable, setPullable] = useState(isLive);
  if (isLive && !isPullable) setPullable(true);
  return (
    <View style={styles.area}>
      <LongList
        data={instead ? NONE : order}
        keyExtractor={String}
        rowHeight={ROW_HEIGHT}
        renderItem={({ item, index }) => renderRow(item, index)}
        onEndReached={instead ? undefined : board.loadMore}
        onEndReachedThreshold={1}
        onScrollBeginDrag={onDrag}
        onRest={board.rest}
        refreshing={isRefreshing}
        onRefresh={isPullable ? board.pull : undefined}
        ListHeaderComponent={head}
        StickyComponent={bar}
        ListEmptyComponent={instead ?? <NoRows />}
        ListFooterComponent={instead ? null : <Foot tellsWaiting={!bar} />}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  waiting: { marginTop: 40 },
  more: { marginVertical: 10 },
});
