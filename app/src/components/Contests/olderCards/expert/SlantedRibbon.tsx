import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const HEIGHT = 19;
const SLANT = 8;
const GREY = ['#d0d0d0', '#d0d0d0'] as const;
const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

type Colors = typeof GREY | typeof colors.redGradient;

/** The ends overlap the band by half a point, or a hairline would show between them. */
const Slanted = ({ colors: shades, children }: { colors: Colors; children?: ReactNode }) => (
  <View style={styles.shape}>
    <Svg width={SLANT} height={HEIGHT} viewBox={`0 0 ${SLANT} ${HEIGHT}`} style={styles.start}>
      <Path d={`M${SLANT} 0V${HEIGHT}H0Z`} fill={shades[0]} />
    </Svg>
    <LinearGradient colors={shades} {...across} style={styles.band}>
      {children}
    </LinearGradient>
    <Svg width={SLANT} height={HEIGHT} viewBox={`0 0 ${SLANT} ${HEIGHT}`} style={styles.end}>
      <Path d={`M0 0H${SLANT}L0 ${HEIGHT}Z`} fill={shades.at(-1)} />
    </Svg>
  </View>
);

type SlantedRibbonProps = { id: string; text: string; maxWidth?: DimensionValue };

/** The name of a contest on a red ribbon with a grey one behind it. */
export const SlantedRibbon = ({ id, text, maxWidth = '42%' }: SlantedRibbonProps) => (
  <View style={[styles.ribbon, { maxWidth }]}>
    <View style={styles.shadow}>
      <Slanted colors={GREY} />
    </View>
    <Slanted colors={colors.redGradient}>
      <CardText id={id} weight="bold" size={10} color={colors.textWhite} lines={1} style={styles.text}>
        {text.toUpperCase()}
      </CardText>
    </Slanted>
  </View>
);

const styles = StyleSheet.create({
  ribbon: { flexShrink: 1 },
  shape: { flexDirection: 'row', height: HEIGHT },
  start: { flexShrink: 0, marginRight: -0.5 },
  end: { flexShrink: 0, marginLeft: -0.5 },
  band: { flexShrink: 1, flexGrow: 1, justifyContent: 'center', paddingLeft: 4, paddingRight: 2 },
  shadow: { position: 'absolute', left: 4, right: -4, top: 3 },
  // A browser cuts what leans out of the text's own box.
  text: { fontStyle: 'italic', paddingRight: 2 },
});
