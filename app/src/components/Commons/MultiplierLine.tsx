/*
 * Sets one centred line of text out of nested pieces, so that the multiplier can be larger and
 * coloured while the whole still flows as a single text.
 */
import { StyleSheet } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const { bteChooseEntryFeeMultiplier, bteChooseEntryFeeValue, bteChooseEntryFeeWinnings } = TestIds.Contests;

/**
 * Fee and winnings arrive as finished strings. Nothing is multiplied here, so the caller must keep
 * the three values consistent. The inner test ids are the same on every line; "id" tells lines
 * apart.
 */
type MultiplierLineProps = { id?: string; label: string; multiplier: number; fee: string; winnings: string };

/** "Win:  2X ₹50 = ₹100", with the multiplier in the middle of attention. */
export function MultiplierLine({ id, label, multiplier, fee, winnings }: MultiplierLineProps) {
  return (
    <CardText id={id} size={14} color={colors.textGrayDarker7} style={styles.line}>
      {`${label}  `}
      <CardText id={bteChooseEntryFeeMultiplier} weight="bold" size={20} color={colors.textOrange}>
        {multiplier}
      </CardText>
      <CardText weight="bold" color={colors.textOrange}>
        {'X '}
      </CardText>
      <CardText id={bteChooseEntryFeeValue}>{fee}</CardText>
      {' = '}
      <CardText id={bteChooseEntryFeeWinnings}>{winnings}</CardText>
    </CardText>
  );
}

const styles = StyleSheet.create({ line: { textAlign: 'center' } });
