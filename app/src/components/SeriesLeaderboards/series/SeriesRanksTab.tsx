/*
 * Lists the ranks of a series under a fixed head, with the user's own row pinned above the
 * scrolling ones. The own row is built from the facts of the first page, the others from the paged
 * rows, and both report a tap through onOpen with a flag that tells them apart. Reaching the end
 * asks for the next page, and after a failure the footer offers the same request again.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PagedRows } from '@/core/paging/pagedRows';
import { LongList } from '@/ui/list/LongList';
import { PageAgain } from '@/ui/list/PageAgain';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { SERIES_ROW, SeriesRankRow } from './SeriesRankRow';
import type { SeriesFacts, SeriesLeaderboardEntry } from './useSeriesLeaderboard';

type SeriesRanksTabProps = {
  data: SeriesFacts;
  ranks: PagedRows<SeriesLeaderboardEntry>;
  onOpen: (entry: SeriesLeaderboardEntry, isOwn: boolean) => void;
  onRefresh: () => void;
  onEndReached: () => void;
};

/**
 * The facts use other names than a list entry, so a tap builds an entry from them: loginid becomes
 * username and score becomes totalScore. Without a rank there is no own row; a negative rank is
 * shown as words.
 */
function OwnRow({ data, onOpen }: Pick<SeriesRanksTabProps, 'data' | 'onOpen'>) {
  const { rank, score = 0, loginid: username = '', userId = 0, prizeAmount } = data;
  if (rank === undefined) return null;
  return (
    <SeriesRankRow
      rank={rank}
      rankText={rank < 0 ? 'Not Eligible' : rank}
      name={username}
      points={score}
      prize={prizeAmount}
      color={colors.bgLeaderboardRowRed}
      onPress={() => onOpen({ userId, rank, username, totalScore: score, prizeAmount }, true)}
    />
  );
}

/**
 * Rows count only once a load has finished, so the spinner comes before the test for an empty
 * list, which shows the server's text in place of head and rows. In the list a rank of 0 reads
 * "N/A", and rows with an even index get the blue ground. The footer appears only if the last page
 * failed and more are to come.
 */
export function SeriesRanksTab({ data, ranks, onOpen, onRefresh, onEndReached }: SeriesRanksTabProps) {
  if (!ranks.isLoaded) return <ActivityIndicator size="large" style={styles.none} />;
  if (!ranks.rows.length) {
    return (
      <CardText size={14} color={colors.textGrayDarker4} style={styles.none}>
        {data.seriesNotStartedText}
      </CardText>
    );
  }
  // The const assertion keeps 'medium' a literal type; as a plain string it might not fit the
  // weight prop when spread.
  const heading = { weight: 'medium', size: 11, color: colors.textGrayDarker4 } as const;
  return (
    <View style={styles.tab}>
      <View style={styles.head}>
        <CardText {...heading} style={styles.rank}>
          Ranks
        </CardText>
        <CardText {...heading} style={styles.tab}>
          Team Name
        </CardText>
        <CardText {...heading}>Points</CardText>
      </View>
      <OwnRow data={data} onOpen={onOpen} />
      <LongList
        data={ranks.rows}
        keyExtractor={({ userId }) => String(userId)}
        rowHeight={SERIES_ROW}
        renderItem={({ item, index }) => (
          <SeriesRankRow
            rank={item.rank}
            rankText={item.rank || 'N/A'}
            name={item.username}
            points={item.totalScore || 'N/A'}
            prize={item.prizeAmount}
            color={index % 2 ? colors.bgWhite : colors.bgBlueLighter4}
            onPress={() => onOpen(item, false)}
          />
        )}
        refreshing={!!ranks.pending}
        onRefresh={onRefresh}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.7}
        ListFooterComponent={ranks.error && !ranks.isComplete ? <PageAgain onPress={onEndReached} /> : null}
        style={styles.tab}
      />
    </View>
  );
}

/**
 * The first column is 88 wide because a row has 84 for the rank plus a gap of 4, and both start 14
 * from the left.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  none: { marginTop: 48, marginHorizontal: 28, textAlign: 'center', lineHeight: 20 },
  head: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 30,
    backgroundColor: colors.bgTableHeader,
  },
  rank: { width: 88 },
});
