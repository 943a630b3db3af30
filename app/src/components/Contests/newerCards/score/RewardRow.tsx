/*
 * Draws the sum behind a chosen milestone: its multiplier, the fee and the resulting prize, with
 * the target score at the right. The same pieces make up the visible text and the label for the
 * test id, so the two agree. Nothing is multiplied here; the prize comes from the milestone.
 */
import { StyleSheet, View } from 'react-native';
import type { Milestone } from '@/components/JoinContest/joinCall';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TargetScore } from '../../olderCards/score/TargetScore';

const ids = TestIds.Contests;

type RewardRowProps = { contestId: number; fee: string; milestone: Milestone };

/** What the chosen mark brings, and how high it is. */
export function RewardRow({ contestId, fee, milestone }: RewardRowProps) {
  const { multiplier, prizeValue, score } = milestone;
  // The spaces belong to the factor because the three pieces are joined without any others. With
  // multiplier 2 and fee "₹50" the text begins "Reward : 2X of ₹50 = ", and the formatted prize
  // follows.
  const factor = ` ${multiplier}X `;
  const sum = `of ${fee} = ${formatPrizeMoneyInCrores(prizeValue)}`;
  const id = ids.btsContestCardPrizeStructure(contestId);
  return (
    <View style={styles.row}>
      <CardText
        {...setTestIdPlatform(id, `Reward :${factor}${sum}`)}
        size={12}
        color={colors.textGrayDarker7}
        style={styles.reward}
      >
        {'Reward :'}
        <CardText weight="bold" size={14} color={colors.textOrange}>
          {factor}
        </CardText>
        {sum}
      </CardText>
      <TargetScore id={ids.btsSliderTargetValue(contestId)} score={score} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingTop: 4 },
  reward: { flex: 1, fontVariant: ['tabular-nums'] },
});
