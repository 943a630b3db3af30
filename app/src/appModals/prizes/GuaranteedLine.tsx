/*
 * Draws a small hand icon and a green text side by side in one centred row.
 */
import { StyleSheet, View } from 'react-native';
import { GuaranteeHand } from '@/components/Commons/GuaranteeHand';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Without iconId the spread receives undefined and adds no props, so the icon is drawn but its
 * View carries no test id. The text's id is required.
 */
type GuaranteedLineProps = { id: string; iconId?: string; text: string };

/** Under the heading of prizes that are paid whatever happens. */
export const GuaranteedLine = ({ id, iconId, text }: GuaranteedLineProps) => (
  <View style={styles.line}>
    <View {...(iconId && setTestIdPlatform(iconId))}>
      <GuaranteeHand width={16} />
    </View>
    <CardText id={id} weight="medium" size={11} color={colors.textGreenDraker1}>
      {text}
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
