/*
 * Draws an amount beside the bonus-cash icon, for both sorts of booster card.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import type { TestIdProps } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { shownAmount } from './perks';

type Props = { amount: unknown; isBold?: boolean; testIds?: TestIdProps };

/**
 * `amount` may be of any type, as `shownAmount` turns it into what is displayed. Without `testIds`
 * the spread adds nothing, and the row carries no test id.
 */
export const BonusAmount = ({ amount, isBold, testIds }: Props) => (
  <View {...testIds} style={styles.row}>
    <Picture source={require('@assets/images/bonus-cash.svg')} style={styles.icon} />
    <CardText weight={isBold ? 'bold' : 'regular'} size={13} color={colors.textGrayDarker7}>
      {shownAmount(amount)}
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 14, height: 14 },
});
