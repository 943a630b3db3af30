/*
 * Shows a player's overall and current form side by side, parted by a thin rule. FormLine hands
 * the two values to Meter, which writes the period as a label and leaves the drawing of the rating
 * to FormMeter.
 */
import { StyleSheet, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { columnWidths } from './columnWidths';
import { FormMeter } from './FormMeter';

/**
 * NonNullable leaves the check to the caller: a player without performance data can't be given
 * this line.
 */
type FormLineProps = { playerId: number; form: NonNullable<SquadPlayer['playerPerformanceDO']> };

function Meter({ period, value, playerId }: { period: string; value: number; playerId: number }) {
  return (
    <View style={styles.meter}>
      <CardText
        id={TestIds.CreateTeam.createTeamRowPerform(period, playerId)}
        size={10}
        lines={1}
        color={colors.textGrayDarker5}
        style={styles.label}
      >
        {`${period} Form`}
      </CardText>
      <FormMeter performanceValue={value} />
    </View>
  );
}

export function FormLine({ playerId, form }: FormLineProps) {
  return (
    <View style={styles.line}>
      <Meter period="Overall" value={form.overAllValue} playerId={playerId} />
      <View style={styles.separator} />
      <Meter period="Current" value={form.currentValue} playerId={playerId} />
    </View>
  );
}

/**
 * The line's right margin is negative, 10 - 44 = -34 or, on small phones, 10 - 42 = -32, so the
 * line may run that far past its parent's edge.
 */
const styles = StyleSheet.create({
  /** Ends under the button, which leaves room there; on the smallest phones the meters give way. */
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 10 - columnWidths.button },
  meter: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { flexShrink: 0 },
  separator: { width: 1, height: 12, backgroundColor: colors.bgGrayLighter3 },
});
