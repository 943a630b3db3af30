import { StyleSheet, View, type ViewProps } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type RibbonTagProps = Omit<ViewProps, 'style' | 'children'> & {
  text: string;
  width: number;
  height: number;
  color?: string;
};

/** How far the slanted end reaches beyond the band. */
const SLANT = 10;

/** A band for the lower right corner of a card, cut at a slant on its left. */
export function RibbonTag({
  text,
  width,
  height,
  color = colors.bgcontestJoinedMarker,
  ...others
}: RibbonTagProps) {
  return (
    <View {...others} style={[styles.tag, { width, height }]}>
      <View style={[styles.band, { backgroundColor: color }]} />
      <View
        style={[
          styles.slant,
          { borderBottomWidth: height, borderLeftWidth: SLANT * 2, borderBottomColor: color },
        ]}
      />
      <CardText
        weight="medium"
        size={11}
        color={colors.textWhite}
        lines={1}
        style={{ lineHeight: height + 1 }}
      >
        {text}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { position: 'absolute', right: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', left: SLANT, right: 0, top: 0, bottom: 0 },
  slant: { position: 'absolute', left: -SLANT, bottom: 0, borderLeftColor: colors.transparent },
});
