import { StyleSheet, TouchableOpacity } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** Whoever has read to the end can't scroll on: after a failure the next page comes for a touch. */
export const PageAgain = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity role="button" onPress={onPress} style={styles.again}>
    <CardText weight="bold" size={13} color={colors.textBlue}>
      Try Again
    </CardText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  again: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
