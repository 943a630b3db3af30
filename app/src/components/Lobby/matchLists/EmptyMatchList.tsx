/*
 * Draws the centred notice that stands in for a list without matches: a title, a description and
 * the sketch of the given sport. The texts fall back to those for upcoming matches, so a caller
 * that means something else passes its own.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Msg } from '@/core/constants/Msg';
import type { Sport } from '@/core/records/matches';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** What a sport is played with, for places where there is nothing to show. */
export const sketches: Record<Sport, number> = {
  1: require('@assets/images/empty_list/sketch_1.svg'),
  2: require('@assets/images/empty_list/KabaddiSketch.svg'),
  3: require('@assets/images/empty_list/FootballSketch.svg'),
};

type EmptyMatchListProps = { title?: string; desc?: string; sportsType: Sport };

/**
 * The defaults apply only to undefined; an empty string is kept and leaves its line blank.
 */
export function EmptyMatchList({
  title = Msg.UI_MSGS.EMPTY_UPCOMING_MATCH_HEAD,
  desc = Msg.UI_MSGS.EMPTY_UPCOMING_MATCH_DESC,
  sportsType,
}: EmptyMatchListProps) {
  return (
    <View style={styles.area}>
      <CardText weight="bold" size={14} color={colors.emptyDesc} grows style={styles.title}>
        {title}
      </CardText>
      <CardText size={13} color={colors.textGrayDarker4} grows style={styles.description}>
        {desc}
      </CardText>
      <Image source={sketches[sportsType]} contentFit="contain" style={styles.sketch} />
    </View>
  );
}

/**
 * The sketch gets its height from its width: at the limit of 280 it is 210 high.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingTop: 28 },
  title: { lineHeight: 20 },
  description: { lineHeight: 18 },
  sketch: { width: '72%', maxWidth: 280, aspectRatio: 4 / 3, marginTop: 13 },
});
