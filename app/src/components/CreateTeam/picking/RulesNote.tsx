/*
 * Shows a line of rules text beside an information icon on a dark strip; the caller decides
 * whether there is a text to show.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

export function RulesNote({ text }: { text: string }) {
  return (
    <View style={styles.note}>
      <Icon name="information-circle" size={14} color={colors.textWhite} />
      <CardText id="contest-screen-disclaimer-msg" size={11} color={colors.textWhite} style={styles.text}>
        {text}
      </CardText>
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap within the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 5,
    backgroundColor: colors.bgGraydarker2,
  },
  text: { flexShrink: 1, lineHeight: 15 },
});
