/*
 * Fills the remaining space with one centred sentence for a match that has no scorecard; unlike
 * the error screen it offers no retry.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

export const NoScorecard = () => (
  <View style={styles.area}>
    <CardText size={15} weight="bold" color={colors.textGrayDarker7} style={styles.text}>
      Scorecard not available for this match
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
});
