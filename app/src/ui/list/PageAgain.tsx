import { StyleSheet, TouchableOpacity } from 'react-native';
import { useNewSession } from '@/ui/common/appCover';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * At the end of the list there is nothing left to scroll. So after a failure the next page comes at a press.
 */
export function PageAgain({ onPress }: { onPress: () => void }) {
  useNewSession(onPress);
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.again}>
      <CardText weight="bold" size={13} color={colors.textBlue}>
        Try Again
      </CardText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  again: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
