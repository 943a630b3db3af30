/*
 * Draws a round badge with two figures and a short red strip near its foot. Without an id the
 * spread adds no test props, and the badge looks the same.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';

/** Marks what has to do with contests among friends. */
export const PrivateBadge = ({ id }: { id?: string }) => (
  <View {...(id !== undefined && setTestIdPlatform(id))} style={styles.ring}>
    <Svg width={21} height={17} viewBox="0 0 17 14">
      <Path
        d="M6 0a3 3 0 1 1 0 6 3 3 0 0 1 0-6ZM0 12.4C0 9.4 2.6 7.4 6 7.4s6 2 6 5V14H0Z"
        fill={colors.textBlue}
      />
      <Path
        d="M11.6.6a2.600 2.600 0 1 1-.3 5.100 4.600 4.600 0 0 0 .3-5.100ZM13.4 14H17v-1.800c0-2.500-1.900-4.200-4.600-4.500 1 1.100 1.400 2.700 1 6.300Z"
        fill="#4a90c4"
      />
    </Svg>
    <View style={styles.strip} />
  </View>
);

/**
 * A radius of 19 is half of 38, which makes the ring a circle. The strip is taken out of the flow
 * so that it does not shift the icon; it names no side, so `alignItems` centres it.
 */
const styles = StyleSheet.create({
  ring: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 19,
    borderColor: colors.pcIconContBorder,
    backgroundColor: colors.pcIconContbg,
  },
  strip: {
    position: 'absolute',
    bottom: 3,
    width: 14,
    height: 2.5,
    borderRadius: 2,
    backgroundColor: colors.bgRed,
  },
});
