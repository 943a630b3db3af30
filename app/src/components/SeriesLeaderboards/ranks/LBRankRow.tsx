/*
 * Draws one row of the ranks: mark and rank, name and prize, then points. The entry and the
 * leaderboard's status together decide the mark and the prize text, in two pure functions that run
 * before the row is drawn. The row keeps no state; color and tap come from the list, which uses it
 * for the pinned entry as well.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { prizeInWords } from '@/core/helpers/money';
import type { LBRankEntry } from '@/core/records/leaderboards';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type Mark, RankMark } from './RankMark';

const { LIVE, SETTLEMENT_IN_PROGRESS, COMPLETED } = Leaderboard.STATUS;

/**
 * Picks the mark beside the rank, or null for none. A completed leaderboard marks its winners, a
 * live one the movement; a completed one without a prize falls through to null.
 */
function markOf({ rank, prize, rankDelta }: LBRankEntry, status: number | undefined): Mark | null {
  // Rank 1 with a prize gets the trophy and rank 5 with a prize the badge. The test for rank > 0
  // keeps out the -1 of users who aren't eligible.
  if (status === COMPLETED && prize && rank > 0) return rank === 1 ? 'trophy' : 'badge';
  if (status !== LIVE || rankDelta === undefined) return null;
  // A delta of 0 means an unchanged rank and has its own mark, so it must be told apart from a
  // missing delta, which shows none.
  if (rankDelta === 0) return 'level';
  return rankDelta > 0 ? 'up' : 'down';
}

/** While matches run a rank earns what it would if all ended now, and so it does until it is paid. */
export function prizeText({ rank, prize, estPrize }: LBRankEntry, status: number | undefined): string {
  // This comes before the amounts, so an ineligible user sees the words even if the entry carries
  // a prize.
  if (rank === -1) return 'Not Eligible';
  if (!prize && !estPrize) return '';
  // In settlement the estimate stands until a real prize is there: prize 0 with estPrize 500 shows
  // 500, and prize 400 with estPrize 500 shows 400. A live leaderboard shows the estimate in both
  // cases.
  const isEstimate = status === LIVE || (status === SETTLEMENT_IN_PROGRESS && !prize);
  return prizeInWords(isEstimate ? estPrize : prize);
}

type LBRankRowProps = { entry: LBRankEntry; status: number | undefined; color: string; onPress: () => void };

const Column = ({ children }: { children: ReactNode }) => <View style={styles.column}>{children}</View>;

export function LBRankRow({ entry, status, color, onPress }: LBRankRowProps) {
  const mark = markOf(entry, status);
  const prize = prizeText(entry, status);
  return (
    <TouchableOpacity activeOpacity={0.7} onPress={onPress} style={[styles.row, { backgroundColor: color }]}>
      <Column>
        {mark ? <RankMark mark={mark} /> : null}
        <CardText weight="medium" size={13}>
          {entry.rank > 0 ? entry.rank : 'NA'}
        </CardText>
      </Column>
      <View style={styles.team}>
        <CardText size={13} lines={1}>
          {entry.userName ?? '-'}
        </CardText>
        {prize ? (
          <CardText
            weight="bold"
            size={12}
            color={entry.rank === -1 ? colors.textRed : colors.textGrayDarker8}
          >
            {prize}
          </CardText>
        ) : null}
      </View>
      <Column>
        <CardText weight="medium" size={13} style={styles.points}>
          {entry.points ?? '-'}
        </CardText>
        <Icon name="chevron-forward" size={13} color={colors.textGrayLighter1} />
      </Column>
    </TouchableOpacity>
  );
}

/**
 * LBRankList passes this to its list as the row height, and the style below uses it too, so the
 * two can't drift apart.
 */
export const ROW_HEIGHT = 50;

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  column: { width: 82, flexDirection: 'row', alignItems: 'center', gap: 6 },
  points: { flex: 1 },
  team: { flex: 1, gap: 2, marginRight: 8 },
});
