/*
 * Draws a torn-ticket picture with a bold title under it, centred, for a list without passes.
 * Whatever the caller passes as children follows the title, such as a hint on where to get one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** Stands where passes would be. */
export function NoPassAvailable({ title, children }: { title: string; children?: ReactNode }) {
  // The view box has the same size as the drawing, 150 by 96, so one unit in the paths is one
  // layout unit, stroke widths included.
  return (
    <View style={styles.panel}>
      <Svg width={150} height={96} viewBox="0 0 150 96">
        <Path
          d="M12 22 120 6l4.5 28a10 10 0 0 0-7 18.5L121 74 14 88l-4-22a10 10 0 0 0 6-19Z"
          fill={colors.bgWhite}
          stroke={colors.borderGrayLighter2}
          strokeWidth={2}
          strokeLinejoin="round"
        />
        <Path
          d="m88 16 9 58M30 40l40-6M32 52l28-4M34 64l34-5"
          stroke={colors.borderGrayLighter5}
          strokeWidth={3}
          strokeDasharray="6 5"
          strokeLinecap="round"
        />
      </Svg>
      <CardText weight="bold" size={16} color={colors.textGrayDarker8} grows style={styles.title}>
        {title}
      </CardText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingTop: 64, paddingHorizontal: 24 },
  title: { marginTop: 20, marginBottom: 8 },
});
