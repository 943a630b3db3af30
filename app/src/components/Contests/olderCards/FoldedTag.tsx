/*
 * Draws a coloured band with an optional icon and one line of text, and under its left end a small
 * triangle that looks like the ribbon turning behind the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The fold takes another colour than its band, so that it reads as the ribbon's back.
 */
const tones = {
  pink: { band: '#c2387a', fold: colors.bgOrange },
  dark: { band: colors.bgGrayDarker6, fold: colors.bgBlack },
};

type FoldedTagProps = { id?: string; text?: string; tone: keyof typeof tones; icon?: ReactNode };

/**
 * Size of the triangle and also the tag's negative left margin. The two must stay equal, so that
 * the fold fills just the strip that hangs over the card's edge.
 */
const FOLD = 4;

/** A ribbon around the upper left edge of a card. */
export function FoldedTag({ id, text, tone, icon }: FoldedTagProps) {
  const { band, fold } = tones[tone];
  return (
    <View style={styles.tag}>
      <View style={[styles.band, { backgroundColor: band }]}>
        {icon}
        <CardText id={id} weight="bold" size={10} color={colors.textWhite} lines={1} style={styles.text}>
          {text}
        </CardText>
      </View>
      <Svg width={FOLD} height={FOLD} viewBox="0 0 4 4">
        <Path d="M0 0h4v4Z" fill={fold} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { flexShrink: 1, alignSelf: 'flex-start', marginLeft: -FOLD, marginTop: 5 },
  band: {
    minHeight: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingLeft: 10,
    paddingRight: 12,
    borderTopLeftRadius: 2,
    borderTopRightRadius: 9,
    borderBottomRightRadius: 9,
  },
  text: { flexShrink: 1 },
});
