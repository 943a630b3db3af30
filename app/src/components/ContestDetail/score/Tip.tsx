/*
 * Renders a box that names another milestone the team's score would have reached, with its
 * multiplier, its target and its prize. The milestone arrives already chosen by tipOf, so nothing
 * is compared here. Each sentence exists twice: as nested texts with bold figures, and as one
 * plain string given with the test id; a change of wording has to be made in both.
 */
import { StyleSheet, View } from 'react-native';
import { feeAsSent } from '@/core/helpers/money';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { Milestone } from '../../JoinContest/joinCall';

/**
 * Takes numbers too, because the milestone's score is passed as it is.
 */
const Strong = ({ children }: { children: string | number }) => (
  <CardText weight="bold" color={colors.textGrayDarker8}>
    {children}
  </CardText>
);

/** For the next time: which reward the same points would have brought. */
export function Tip({ teamId, milestone }: { teamId: number; milestone: Milestone }) {
  // With milestones of 1.5x at 400, 2x at 500 and 3x at 600, a team that joined for 2x and scored
  // 620 gets the 3x one here: 'For 3x reward, the target was 600.' With 450 it has missed its own
  // mark and gets the 1.5x one.
  const { multiplier, score, prizeValue } = milestone;
  const amount = feeAsSent(prizeValue);
  const text = { size: 12, color: colors.textGrayDarker4 } as const;
  return (
    <View style={styles.box}>
      <View style={styles.strip}>
        <Icon name="star" size={20} color={colors.bgYellow} />
        <CardText id="tips-label" weight="bold" size={11} color={colors.textWhite} style={styles.label}>
          TIPS
        </CardText>
      </View>
      <View style={styles.texts}>
        <CardText
          {...setTestIdPlatform(
            TestIds.Leaderboard.btsTipsText(teamId),
            `For ${multiplier}x reward the target was ${score}`,
          )}
          {...text}
        >
          {'For '}
          <Strong>{`${multiplier}x`}</Strong>
          {' reward, the target was '}
          <Strong>{score}</Strong>.
        </CardText>
        <CardText
          {...setTestIdPlatform(
            `bts-tips-secondary-text-${teamId}`,
            `You could have won ${amount} with this team!`,
          )}
          {...text}
        >
          {'You could have won '}
          <Strong>{amount}</Strong>
          {' with this team!'}
        </CardText>
      </View>
    </View>
  );
}

/**
 * The hidden overflow clips the coloured strip to the rounded corners of the box. The strip keeps
 * its 60 points of width, and the texts take what is left and wrap there.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    overflow: 'hidden',
    marginTop: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter5,
    backgroundColor: colors.bgYellowLigher6,
  },
  strip: {
    width: 60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    backgroundColor: colors.bgBlueDarker1,
  },
  label: { textDecorationLine: 'underline' },
  texts: { flex: 1, gap: 6, padding: 12 },
});
