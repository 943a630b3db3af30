/*
 * Tells the user what another milestone asked for and what it would have paid, beside a star.
 * TipNote draws whatever milestone it is given; whether there is a tip at all is for the caller to
 * decide.
 */
import { StyleSheet, View } from 'react-native';
import type { Milestone } from '@/components/JoinContest/joinCall';
import { feeAsSent } from '@/core/helpers/money';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';

const text = { size: 12, color: base.dark200 } as const;

/** For the next time: which reward the same points would have brought. */
export function TipNote({ milestone }: { milestone: Milestone }) {
  // A multiplier of 3 with a score of 420 reads "With 3X rewards, target was 420."
  const { multiplier, score, prizeValue } = milestone;
  // Formatted once, because the test label and the visible sentence both quote it and have to show
  // the same amount.
  const amount = feeAsSent(prizeValue);
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <CardText id="bts-tip-title" {...text} weight="bold">
          Winning Tips
        </CardText>
        <CardText id="bts-tip-target" {...text}>
          {`With ${multiplier}X rewards, target was ${score}.`}
        </CardText>
        <CardText
          {...setTestIdPlatform('bts-tip-prize', `You could have won ${amount} with this team!`)}
          {...text}
          weight="bold"
        >
          {`You could have won ${amount}.`}
        </CardText>
      </View>
      <Icon name="star" size={34} color={colors.bgYellow} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderRadius: 6,
    backgroundColor: colors.bgLightBlue,
  },
  texts: { flex: 1, gap: 5 },
});
