/*
 * Paints a red gradient from left to right and lays three faint white slanted bands over it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/** What lies behind every navigation header. It fills its parent. */
export function HeaderBackground() {
  // The four `locations` need four colours, so `redGradient` has to hold exactly three. The
  // drawing is scaled until it covers the header and stays fixed at the right: at 720 by 56 it
  // doubles to 720 by 112 and loses 28 at the top and the bottom.
  return (
    <LinearGradient
      colors={[colors.bgRedDarker5, ...colors.redGradient]}
      locations={[0, 0.3, 0.7, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    >
      <View style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%" viewBox="0 0 360 56" preserveAspectRatio="xMaxYMid slice">
          <Path d="M214 56 250 0h34l-36 56Z" fill="#fff" fillOpacity={0.05} />
          <Path d="M262 56 298 0h62v56Z" fill="#fff" fillOpacity={0.07} />
          <Path d="M310 56 346 0h14v56Z" fill="#fff" fillOpacity={0.06} />
        </Svg>
      </View>
    </LinearGradient>
  );
}
