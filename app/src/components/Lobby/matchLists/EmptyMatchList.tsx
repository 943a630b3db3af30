import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { Msg } from '@/core/constants/Msg';
import type { Sport } from '@/core/records/matches';
import { typography } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';

const sketches: Record<Sport, number> = {
  1: require('@assets/images/empty_list/sketch_1.svg'),
  2: require('@assets/images/empty_list/KabaddiSketch.svg'),
  3: require('@assets/images/empty_list/FootballSketch.svg'),
};

type EmptyMatchListProps = { title?: string; desc?: string; sportsType: Sport };

export function EmptyMatchList({
  title = Msg.UI_MSGS.EMPTY_UPCOMING_MATCH_HEAD,
  desc = Msg.UI_MSGS.EMPTY_UPCOMING_MATCH_DESC,
  sportsType,
}: EmptyMatchListProps) {
  return (
    <View style={styles.area}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{desc}</Text>
      <Image source={sketches[sportsType]} contentFit="contain" style={styles.sketch} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingTop: 28 },
  title: { fontFamily: typography.fontFamily.bold, fontSize: 14, lineHeight: 20, color: colors.emptyDesc },
  description: {
    fontFamily: typography.fontFamily.regular,
    fontSize: 13,
    lineHeight: 18,
    color: colors.textGrayDarker4,
  },
  sketch: { width: '72%', maxWidth: 280, aspectRatio: 4 / 3, marginTop: 13 },
});
