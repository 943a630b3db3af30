import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../contestPlace';

/** Names the two sides of the tiles below. A match that doubles winnings has a heading of its own. */
export function ListHeader() {
  if (useContestPlace().isDoubled) return null;
  return (
    <View style={styles.row}>
      <CardText id="total-prize-header" weight="medium" size={11} color={colors.textGrayDarker4}>
        Total Prize
      </CardText>
      <CardText id="entry-fee-header" weight="medium" size={11} color={colors.textGrayDarker4}>
        Entry Fee
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
  },
});
