import type { ReactElement, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { ScreenError } from '@/ui/common/ScreenError';
import { LongList } from '@/ui/list/LongList';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../Contests/contestPlace';
import { useBoard, useStanding } from './board';
import { ROW_HEIGHT } from './LiveLeaderboard';

const NONE: readonly number[] = [];

/** In the rows' place until they come. */
function NoRows() {
  const board = useBoard();
  const isLoaded = useStanding((view) => view.isLoaded);
  const failure = useStanding((view) => view.failure);
  if (failure) return <ScreenError errorMessage={failure} onPress={board.reload} isPart />;
  return isLoaded ? null : (
    <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.waiting} />
  );
}

/** Whoever has read to the end can't scroll on: after a failure the next page comes for a touch. */
function Foot({ tellsWaiting }: { tellsWaiting: boolean }) {
  const board = useBoard();
  const isLoadingMore = useStanding((view) => view.isLoadingMore);
  const hasFailed = useStanding((view) => !!view.failure && view.order.length > 0);
  if (hasFailed) {
    return (
      <TouchableOpacity role="button" onPress={board.loadMore} style={styles.again}>
        <CardText weight="bold" size={13} color={colors.textBlue}>
          Try Again
        </CardText>
      </TouchableOpacity>
    );
  }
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
        onRefresh={isLive ? board.pull : undefined}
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
  again: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
