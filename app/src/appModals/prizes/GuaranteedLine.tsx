import { StyleSheet, View } from 'react-native';
import { GuaranteeHand } from '@/components/Commons/GuaranteeHand';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** Under the heading of prizes that are paid whatever happens. */
export const GuaranteedLine = ({ id, text }: { id: string; text: string }) => (
  <View style={styles.line}>
    <GuaranteeHand width={16} />
    <CardText id={id} weight="medium" size={11} color={colors.textGreenDraker1}>
      {text}
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
