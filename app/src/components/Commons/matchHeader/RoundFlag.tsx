/*
 * Draws a round flag from a picture, or a flag icon at half the size when the url is missing or
 * empty.
 */
import { StyleSheet, View } from 'react-native';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';

type RoundFlagProps = { url?: string; size: number; testID: string; name?: string };

/**
 * Equal sides with a radius of half their length make the circle, and `overflow: 'hidden'` cuts
 * the picture to it. `name` goes to the test id helper only and isn't drawn.
 */
export function RoundFlag({ url, size, testID, name }: RoundFlagProps) {
  return (
    <View
      {...setTestIdPlatform(testID, name)}
      style={[styles.flag, { width: size, height: size, borderRadius: size / 2 }]}
    >
      {url ? (
        <Picture uri={url} style={styles.picture} />
      ) : (
        <Icon name="flag" size={size * 0.5} color={colors.textGrayLighter3} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  flag: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderFlagContaniner,
    backgroundColor: colors.bgGrayLighter7,
  },
  picture: fill,
});
