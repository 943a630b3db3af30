/*
 * Draws a team's name in bold on one line through CardText, which gets the test id as its id. The
 * name may shrink to make room for its neighbours.
 */
import { StyleSheet } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

export function TeamName({ testID, teamName }: { testID: string; teamName: string }) {
  return (
    <CardText
      id={testID}
      weight="bold"
      size={Resp(fontSize.Size15)}
      color={colors.textGrayDarker9}
      lines={1}
      style={styles.name}
    >
      {teamName}
    </CardText>
  );
}

const styles = StyleSheet.create({
  name: { flexShrink: 1, marginHorizontal: 6, textAlign: 'center' },
});
