import { Image } from 'expo-image';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { TestIdProps } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { shownAmount } from './perks';

type Props = { amount: unknown; textStyle?: TextStyle; testIds?: TestIdProps };

export const BonusAmount = ({ amount, textStyle, testIds }: Props) => (
  <View {...testIds} style={styles.row}>
    <Image source={require('@assets/images/bonus-cash.svg')} style={styles.icon} />
    <Text style={[styles.text, textStyle]}>{shownAmount(amount)}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 14, height: 14 },
  text: { fontSize: 13, color: colors.textGrayDarker7 },
});
