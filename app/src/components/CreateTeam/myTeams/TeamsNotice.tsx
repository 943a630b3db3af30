/*
 * Shows a single message, centred, in the space where a list of teams would be.
 */
import { StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** In the place of teams, where there are none to choose from. */
export const TeamsNotice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <CardText
      id={TestIds.MyTeam.noTeamsAvailableMessage}
      size={14}
      color={colors.textGrayDarker5}
      style={styles.text}
    >
      {text}
    </CardText>
  </View>
);

/**
 * The flex makes the notice as high as the space its parent leaves, without which the text would
 * sit at the top.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', paddingHorizontal: 24 },
  text: { lineHeight: 21, textAlign: 'center' },
});
