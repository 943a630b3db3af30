/*
 * Draws a row for a prize that isn't money: a picture, a text of up to two lines, or both. Each
 * half is left out when its data is missing, and without either there is no row at all.
 */
import { StyleSheet, View } from 'react-native';
import { getPrizeImageUrl } from '@/core/helpers/contest/prizes';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const ids = TestIds.Contests;

/** What is won besides money: a phone, a journey. */
export function ExtraPrizeRow({ contest }: { contest: ContestRecord }) {
  const { contestId, prizeDetailsOnTile: text, displayAttributes } = contest;
  // The contest may carry two image addresses; the helper gets both and settles which one, if any,
  // is shown.
  const picture = getPrizeImageUrl(displayAttributes?.imgUrl, displayAttributes?.przIconUrl);
  if (!text && !picture) return null;
  return (
    <View style={styles.row}>
      {picture ? (
        <Picture
          uri={picture}
          contentFit="contain"
          testID={ids.newContestCardWhiteGoodIcon(contestId)}
          style={styles.picture}
        />
      ) : null}
      {text ? (
        <CardText
          id={ids.newContestCardWhiteGoodText(contestId)}
          size={11}
          color={colors.textGrayDarker7}
          lines={2}
          style={styles.text}
        >
          {text}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * The row brings its own space below, so a card without such a prize has no gap left over. The
 * text may shrink, which lets it wrap beside the picture of fixed width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingBottom: 8 },
  picture: { width: 34, height: 24 },
  text: { flexShrink: 1 },
});
