import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { boxedTextScale } from '@/ui/text/boxedTextScale';
import { colors } from '@/ui/theme/LegacyTheme';

type ScreenErrorProps = {
  errorMessage?: string;
  onPress: () => void;
  /** In the place of a list on a page that has its own ground. */
  isPart?: boolean;
};

/** Stands in for a screen whose content failed to load. */
export function ScreenError({ errorMessage, onPress, isPart }: ScreenErrorProps) {
  return (
    <View style={[styles.area, !isPart && styles.ground]}>
      <Text style={styles.message}>{errorMessage}</Text>
      <TouchableOpacity role="button" onPress={onPress} style={styles.button}>
        <Text maxFontSizeMultiplier={boxedTextScale} style={styles.buttonText}>
          Try Again
        </Text>
      </TouchableOpacity>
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
  button: {
    width: 100,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgBlueDarker1,
    borderWidth: 1,
    borderColor: colors.borderBlue,
    borderRadius: 5,
  },
  buttonText: { color: colors.textWhite, fontSize: 13, fontWeight: 'bold' },
});
