/*
 * Draws the small chip that names a contest, with a crown before the text for a VIP one. Both
 * flags lead to the same dark look with white text, but only isVip adds the crown and switches to
 * the VIP test id. A chip that is merely dark therefore keeps the ordinary id.
 */
import { StyleSheet, View } from 'react-native';
import { VipCrown } from '@/components/Commons/VipCrown';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';

type CardLabelProps = { contestId: number; text: string; isVip?: boolean; isDark?: boolean };

/** What kind of contest this is, as a chip that hangs from the card's upper edge. */
export const CardLabel = ({ contestId, text, isVip, isDark }: CardLabelProps) => (
  <View style={[styles.chip, (isVip || isDark) && styles.dark]}>
    {isVip ? <VipCrown size={13} /> : null}
    <CardText
      id={
        isVip
          ? TestIds.ContestsV2.newContestCardTitleVIP(contestId)
          : TestIds.Contests.newContestCardTitle(contestId)
      }
      weight="medium"
      size={10}
      color={isVip || isDark ? colors.textWhite : base.primary0}
      lines={1}
      style={styles.text}
    >
      {text}
    </CardText>
  </View>
);

/**
 * The chip has no top border and rounds only its lower corners, so it seems to grow out of the
 * edge above. Dark colours win because that style comes later in the array. Chip and text may both
 * shrink, so a long label is cut to its one line.
 */
const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    height: 19,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
    borderColor: base.primary910,
    backgroundColor: base.primary960,
  },
  dark: { borderColor: colors.bgGraydarker4, backgroundColor: colors.bgGraydarker4 },
  text: { flexShrink: 1 },
});
