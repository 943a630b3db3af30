/*
 * Puts the state of a performance into a coloured box with a sentence or two. TargetNote reckons
 * nothing itself: target picks one of five boxes, and gap, scoreToBeat and amount fill in the
 * words. The main line of each box has the id bts-status, so a test finds it whatever the state.
 */
import { StyleSheet, View } from 'react-native';
import { Confetti } from '@/components/Commons/Confetti';
import { Message } from '@/core/constants/Message';
import { feeAsSent } from '@/core/helpers/money';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import type { Performance } from '../../score/performance';

const text = { size: 13, color: base.dark200 } as const;

/** Says in words what the ring shows. */
export function TargetNote({ performance }: { performance: Performance }) {
  const { target, gap, scoreToBeat, amount } = performance;
  switch (target) {
    // Compared with undefined, so an amount of 0 is still named here. With a gap of 12 and no
    // amount it reads "You are 12 points away from your target".
    case 'ahead':
      return (
        <View style={[styles.box, styles.open]}>
          <CardText id="bts-status" {...text} weight="medium" style={styles.text}>
            {amount === undefined
              ? `You are ${gap} points away from your target`
              : `You are ${gap} points away from winning ${feeAsSent(amount)}`}
          </CardText>
        </View>
      );
    // The sentence passed to setTestIdPlatform names scoreToBeat, while the visible one leaves the
    // number out. A change of wording has to be made in both.
    case 'reached':
      return (
        <View style={[styles.box, styles.reached]}>
          <CardText
            {...setTestIdPlatform(
              'bts-status',
              `Awesome! You have achieved the target score of ${scoreToBeat}!`,
            )}
            {...text}
            style={styles.text}
          >
            Awesome! you have hit the target
          </CardText>
        </View>
      );
    // gap is printed as it comes, so it has to arrive as a positive shortfall: 3 gives "just by 3
    // points".
    case 'missed':
      return (
        <View style={[styles.box, styles.open]}>
          <CardText id="bts-status" {...text} weight="medium" style={styles.text}>
            Keep the Spirit High!
          </CardText>
          <CardText id="bts-missed" {...text} style={styles.text}>
            {`You missed the target just by ${gap} points`}
          </CardText>
        </View>
      );
    case 'abandoned':
      return (
        <View style={[styles.box, styles.open]}>
          <CardText id="bts-status" {...text} style={styles.text}>
            {Message.ABANDONED_MY_MATCH_MSG}
          </CardText>
        </View>
      );
    // Here amount is tested for truth, unlike in 'ahead': both undefined and 0 leave out the prize
    // line, and the congratulations stand alone.
    case 'won':
      return (
        <View style={[styles.box, styles.won]}>
          <Confetti />
          <CardText id="bts-status" size={14} weight="medium" color={base.dark200}>
            {'Congratulations! '}
          </CardText>
          <CardText {...text} style={styles.text}>
            You have successfully chased the target & won
          </CardText>
          {amount ? (
            <CardText id="bts-won" size={16} weight="bold" color={base.dark200}>
              {feeAsSent(amount)}
            </CardText>
          ) : null}
        </View>
      );
  }
}

/**
 * The box clips its content, so nothing a child draws shows beyond the rounded corners.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 5, padding: 14, borderRadius: 6, overflow: 'hidden' },
  open: { backgroundColor: base.yellow950 },
  reached: { backgroundColor: colors.bglightGreen },
  won: { backgroundColor: base.primary960 },
  text: { lineHeight: 19, textAlign: 'center' },
});
