/*
 * Draws a two-column table of ranks and prizes with notes below, all in one scroll view. The
 * caller gives the headings, so the table isn't tied to one kind of leaderboard.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrizeDescriptionList } from '@/appModals/prizes/PrizeNotes';
import { prizeInWords } from '@/core/helpers/money';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';

type PrizeBandsProps = {
  /**
   * The headings also serve as React keys, so the two must differ.
   */
  titles: readonly [ranks: string, prizes: string];
  /**
   * A rank is a ready text, shown as it is. It is the key of its row as well, so no two bands may
   * share one.
   */
  bands: readonly { rank: string; amount: number }[] | undefined;
  notes: readonly string[] | undefined;
};

/** What each rank of a leaderboard earns. */
export function PrizeBands({ titles, bands = [], notes }: PrizeBandsProps) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={[styles.row, styles.head]}>
        {titles.map((title) => (
          <CardText key={title} weight="medium" size={12} style={styles.half}>
            {title}
          </CardText>
        ))}
      </View>
      {bands.map(({ rank, amount }, at) => (
        <View key={rank} style={[styles.row, at % 2 === 1 && styles.blue]}>
          <CardText size={13} style={styles.half}>
            {rank}
          </CardText>
          <CardText size={13}>-</CardText>
          <CardText weight="medium" size={13} style={styles.half}>
            {orDash(amount, prizeInWords)}
          </CardText>
        </View>
      ))}
      <PrizeDescriptionList descText={notes} />
    </ScrollView>
  );
}

/**
 * row sets a white ground, and head or blue replaces it because the later style in the array wins.
 * With at counted from 0, the second and fourth bands are blue.
 */
const styles = StyleSheet.create({
  content: { padding: 12, paddingBottom: 30 },
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', backgroundColor: colors.bgWhite },
  head: { backgroundColor: colors.bgTableHeader },
  blue: { backgroundColor: colors.bgBlueLighter4 },
  half: { flex: 1, textAlign: 'center' },
});
