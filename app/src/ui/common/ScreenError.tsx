import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { TryAgain } from './TryAgain';

type ScreenErrorProps = {
  errorMessage?: string;
  onPress: () => void;
  /** Takes the place of a list, on a page with its own background. */
  isPart?: boolean;
};

/** Stands in for a screen whose content failed to load. */
export function ScreenError({ errorMessage, onPress, isPart }: ScreenErrorProps) {
  return (
    <View style={[styles.area, !isPart && styles.ground]}>
      <Text style={styles.message}>{errorMessage}</Text>
      <TryAgain onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center' },
  ground: { backgroundColor: colors.bgGrayLighter4 },
  message: {
    marginVertical: 20,
    marginHorizontal: 24,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.textGrayDarker7,
  },
});
