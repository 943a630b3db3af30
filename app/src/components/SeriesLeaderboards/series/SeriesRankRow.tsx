/*
 * Draws one line of the series ranks, for the user's own place as well as for the rows of the
 * list. The caller decides on the texts, the ground colour and what a tap does; the numeric rank
 * and the prize decide on the mark, the red text and the prize line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { prizeInWords } from '@/core/helpers/money';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { RankMark } from '../ranks/RankMark';

type SeriesRankRowProps = {
  rank: number;
  /**
   * Kept apart from rank, so that words can be shown while the number still governs mark and
   * colour.
   */
  rankText: ReactNode;
  name: string | undefined;
  points: ReactNode;
  prize: number | undefined;
  color: string;
  onPress: () => void;
};

/**
 * A mark needs both a prize and a positive rank: rank 1 with a prize gets the trophy, rank 7 with
 * a prize the badge. A prize of 0 counts as none, and a negative rank turns the text red.
 */
export function SeriesRankRow({ rank, rankText, name, points, prize, color, onPress }: SeriesRankRowProps) {
  return (
    <TouchableOpacity activeOpacity={0.7} onPress={onPress} style={[styles.row, { backgroundColor: color }]}>
      <View style={styles.rank}>
        {prize && rank > 0 ? <RankMark mark={rank === 1 ? 'trophy' : 'badge'} /> : null}
        <CardText weight="medium" size={13} color={rank < 0 ? colors.textRed : colors.textGrayDarker8}>
          {rankText}
        </CardText>
      </View>
      <View style={styles.name}>
        <CardText size={13} lines={1}>
          {name}
        </CardText>
        {prize ? (
          <CardText size={11} color={colors.textYellowDarker4}>
            {prizeInWords(prize)}
          </CardText>
        ) : null}
      </View>
      <CardText weight="medium" size={13}>
        {points}
      </CardText>
      <Icon name="chevron-forward" size={14} color={colors.textGrayLighter1} />
    </TouchableOpacity>
  );
}

/**
 * Exported for the list, which needs the same fixed height as its rowHeight.
 */
export const SERIES_ROW = 50;

const styles = StyleSheet.create({
  row: { height: SERIES_ROW, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 14 },
  rank: { width: 84, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, gap: 2 },
});
