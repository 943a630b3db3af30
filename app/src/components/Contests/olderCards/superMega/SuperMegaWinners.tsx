/*
 * Shows the number of winners in one of two shapes, chosen by whether a handler is given: a plain
 * figure under a caption, or a bordered button with a chevron.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { numberAsSent } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { DownChevron } from '../ordinary/DownChevron';

const ids = TestIds.SuperMega;
const caption = { size: 10, color: colors.textGrayDarker4 } as const;

/** How many win; where there is more to see it opens the prizes rank by rank. */
export function SuperMegaWinners({ contest, onOpen }: { contest: ContestRecord; onOpen?: () => void }) {
  const { contestId, noOfWinners } = contest;
  const count = numberAsSent(noOfWinners);
  // Both shapes put this id on the text with the count, while the button around it has an id of
  // its own. The text differs: the count alone in the figure, "Winners : " before it in the
  // button.
  const id = ids.smPrizeStructureTotalWinners(contestId);
  const number = { id, weight: 'medium', size: 12, color: colors.textGrayDarker6 } as const;
  if (!onOpen) {
    return (
      <View style={styles.figure}>
        <CardText {...caption}>Winners</CardText>
        <CardText {...number}>{count}</CardText>
      </View>
    );
  }
  // The hitSlop of 6 on each side lets a button 25.5 high answer touches over up to 37.5.
  return (
    <TouchableOpacity
      {...setTestIdPlatform(ids.smGoToPrizeStructure(contestId), `Winners : ${count}`)}
      role="button"
      hitSlop={6}
      onPress={onOpen}
      style={styles.winners}
    >
      <CardText {...number}>{`Winners : ${count}`}</CardText>
      <DownChevron />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  figure: { alignItems: 'center', gap: 4 },
  winners: {
    height: 25.5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderGrayLighter5,
  },
});
