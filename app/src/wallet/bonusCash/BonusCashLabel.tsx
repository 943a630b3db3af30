/*
 * Sets the coin icon, at its default size, before the words Bonus Cash as a small caption for an
 * amount.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CoinIcon } from './CoinIcon';

export const BonusCashLabel = () => (
  <View style={styles.row}>
    <CoinIcon />
    <CardText size={11} color={colors.textGrayDarker5}>
      Bonus Cash
    </CardText>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
