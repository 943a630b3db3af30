/*
 * Shows the ranks of a leaderboard, or a text with a way to the lobby where its status means that
 * there are none. The status is checked first, so those texts don't wait for ranks to load. With
 * ranks there, a heading, the user's own row and a paged list of rows follow from top to bottom.
 * Loading is left to the parent: the list reports a pull, its end or a tap on the retry footer
 * through the callbacks and draws what comes back in ranks.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import type { PagedRows } from '@/core/paging/pagedRows';
import type { LBRankEntry } from '@/core/records/leaderboards';
import { useAppSelector } from '@/core/store/hooks';
import { LongList } from '@/ui/list/LongList';
import { PageAgain } from '@/ui/list/PageAgain';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LBRankRow, ROW_HEIGHT } from './LBRankRow';

const { INITIAL, UPCOMING, ABANDONED, LIVE, SETTLEMENT_IN_PROGRESS } = Leaderboard.STATUS;

type LBRankListProps = {
  lbId: number | undefined;
  ranks: PagedRows<LBRankEntry>;
  /**
   * The user's own entry is pinned above the list and stays there while the list scrolls. Without
   * an entry or without a rank in it, the pinned row is left out; a rank of -1 still shows it.
   */
  own: LBRankEntry | undefined;
  status: number | undefined;
  /**
   * isOwn is true for the pinned row and false for a row of the list, even if that row is the same
   * user's.
   */
  onOpen: (entry: LBRankEntry, isOwn: boolean) => void;
  onRefresh: () => void;
  /**
   * Serves two cases: the list nears its end, or the user taps the footer that appears after a
   * failed page. The footer needs an error and an incomplete list.
   */
  onEndReached: () => void;
  onLobby: () => void;
};

/** Before its first match, and after one that was called off, a leaderboard has no ranks. */
function NoRanks({ text, onLobby }: { text: string | undefined; onLobby: () => void }) {
  return (
    <View style={styles.none}>
      <CardText size={14} color={colors.textGrayDarker6} style={styles.centred}>
        {text}
      </CardText>
      <TouchableOpacity role="button" onPress={onLobby} style={styles.lobby}>
        <CardText weight="bold" size={14} color={colors.textWhite}>
          Go To Lobby
        </CardText>
      </TouchableOpacity>
    </View>
  );
}

export function LBRankList(props: LBRankListProps) {
  const { lbId, ranks, own, status, onOpen, onRefresh, onEndReached, onLobby } = props;
  // The texts come with the remote configuration, and each step to them may be undefined; NoRanks
  // then shows its button without a text.
  const texts = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.newLeaderboard);
  if (status === UPCOMING || status === INITIAL) {
    return <NoRanks text={texts?.lbPageInitialUpcomingText} onLobby={onLobby} />;
  }
  if (status === ABANDONED) return <NoRanks text={texts?.lbPageAbandonedText} onLobby={onLobby} />;
  // Until the first page is in, an empty area keeps the space, so neither a heading nor an empty
  // list flashes up.
  if (!ranks.isLoaded) return <View style={styles.area} />;
  // Prizes aren't final in these two statuses, so the heading calls them estimated. The rows
  // choose their amounts by the same two in prizeText.
  const isOpen = status === LIVE || status === SETTLEMENT_IN_PROGRESS;
  const heading = { weight: 'medium', size: 11, color: colors.textGrayDarker4 } as const;
  return (
    <View style={styles.area}>
      <View style={styles.head}>
        <CardText {...heading} style={styles.narrow}>
          Ranks
        </CardText>
        <CardText {...heading} style={styles.wide}>
          {isOpen ? 'Team & Estimated Prize*' : 'Team & Prizes'}
        </CardText>
        <CardText {...heading} style={styles.narrow}>
          Points
        </CardText>
      </View>
      {own?.rank === undefined ? null : (
        <LBRankRow
          entry={own}
          status={status}
          color={colors.bgLeaderboardRowRed}
          onPress={() => onOpen(own, true)}
        />
      )}
      <LongList
        // Another leaderboard starts at its first rank.
        key={lbId}
        data={ranks.rows}
        keyExtractor={({ userId }) => String(userId)}
        rowHeight={ROW_HEIGHT}
        renderItem={({ item, index }) => (
          <LBRankRow
            entry={item}
            status={status}
            color={index % 2 ? colors.bgWhite : colors.bgBlueLighter4}
            onPress={() => onOpen(item, false)}
          />
        )}
        refreshing={!!ranks.pending}
        onRefresh={onRefresh}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.7}
        ListFooterComponent={ranks.error && !ranks.isComplete ? <PageAgain onPress={onEndReached} /> : null}
        style={styles.area}
      />
    </View>
  );
}

/**
 * The width of narrow and the padding of head equal those of a row's columns in LBRankRow (82 and
 * 14). They must change together, or the headings no longer stand above their columns.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  head: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    backgroundColor: colors.bgTableHeader,
  },
  narrow: { width: 82 },
  wide: { flex: 1, marginRight: 8 },
  none: { flex: 1, alignItems: 'center', paddingTop: 48, paddingHorizontal: 28, gap: 18 },
  centred: { textAlign: 'center', lineHeight: 20 },
  lobby: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 5,
    backgroundColor: colors.bgBlueDarker1,
  },
});
