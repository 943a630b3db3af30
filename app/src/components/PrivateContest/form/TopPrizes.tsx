/*
 * Shows a row of up to three medals with the amount one place in each band gets, followed by a
 * button that opens the full table. Medals go by the position of the band, not by rank, and the
 * cut at three matches the three metals that `Medal` knows.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { rupeesRounded } from '@/core/helpers/money';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Medal } from './Medal';
import type { RankRange } from './prizeBands';

const ids = TestIds.PrivateContest;

/**
 * `rankRanges` may be empty, and then the button stands alone.
 */
type TopPrizesProps = { rankRanges: readonly RankRange[]; onView: () => void };

/** What a team wins in the first three bands, and the way to the whole table. */
export const TopPrizes = ({ rankRanges, onView }: TopPrizesProps) => (
  <View style={styles.row}>
    {rankRanges.slice(0, 3).map(({ rankFrom, cashPrizePerPlayer }, place) => (
      <View key={rankFrom} style={styles.prize}>
        <Medal place={place} />
        <CardText id={ids.prizesText(place)} weight="bold" size={12} color={colors.pcMedalTxt} lines={1}>
          {rupeesRounded(cashPrizePerPlayer)}
        </CardText>
      </View>
    ))}
    <TouchableOpacity
      {...setTestIdPlatform('pc-view-prizes-button', 'View')}
      role="button"
      hitSlop={10}
      onPress={onView}
      style={!rankRanges.length && styles.alone}
    >
      <CardText weight="bold" size={13} color={colors.textBlue} style={styles.view}>
        View
      </CardText>
    </TouchableOpacity>
  </View>
);

/**
 * `alone` lets the button fill the row when there are no prizes, so that its centred text comes to
 * the middle.
 */
const styles = StyleSheet.create({
  /** Long amounts go on in a second line: none is cut. */
  row: {
    minHeight: 34,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    marginTop: 6,
  },
  prize: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  alone: { flex: 1 },
  view: { textAlign: 'center' },
});
