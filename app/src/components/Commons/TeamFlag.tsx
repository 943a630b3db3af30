import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { colors } from '@/ui/theme/LegacyTheme';

const SIZE = 40;

type TeamFlagProps = { uri?: string; testID?: string };

/** A team's flag in a round frame; a copy on the device is used for as long as there is one. */
export function TeamFlag({ uri, testID = '' }: TeamFlagProps) {
  return (
    <View testID={testID} style={styles.frame}>
      {uri ? <Picture uri={uri} style={styles.picture} /> : null}
      <View style={styles.edge} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: colors.bgGrayLighter5,
  },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  // Keeps a white flag apart from a white card.
  edge: {
    ...StyleSheet.absoluteFill,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: colors.backgroungGrayLighter3,
    pointerEvents: 'none',
  },
});
