/*
 * Draws a cup picture, 40 by 40, or the letters VS in a circle of 30.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize } from '@/ui/theme/LegacyTheme';

/** Between two teams that have no score yet; a special series shows its cup instead. */
export function VsMark({ cup }: { cup?: string }) {
  // Both branches carry the same id, so a test that finds 'vs-block' knows that no score is shown,
  // but not which of the two forms is.
  const testId = setTestIdPlatform('vs-block', 'vs');
  // An empty url counts as no cup. `contain` fits the whole picture into its square without
  // cropping it.
  if (cup) {
    return (
      <View {...testId}>
        <Picture uri={cup} contentFit="contain" style={styles.cup} />
      </View>
    );
  }
  return (
    <View {...testId} style={styles.mark}>
      <CardText size={13} color={colors.textGrayDarker3} style={styles.text}>
        VS
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  cup: { width: 40, height: 40 },
  mark: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderGrayLighter6,
    backgroundColor: colors.bgGrayLighter7,
  },
  text: { fontFamily: fontSize.basefontBold },
});
