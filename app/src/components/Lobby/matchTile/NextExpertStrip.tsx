import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { MatchRecord } from '@/core/records/matches';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { cardTextScale } from '@/ui/text/cardTextScale';
import { typography } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';

/** Under a group of matches: the expert who plays them too, and what beating them brings. */
export function NextExpertStrip({ matchData }: { matchData: MatchRecord }) {
  const { matchId, matchStatus, expertDesc, expertImgUrl } = matchData;
  if (matchStatus !== Match.MATCH_STATUS.UPCOMING || !expertDesc) return null;
  return (
    <View testID={TestIds.MatchCenter.matchTileExpertDescText} accessible={false} style={styles.strip}>
      {expertImgUrl ? (
        <Image
          {...setTestIdPlatform(`match-expert-img-${matchId}`)}
          source={{ uri: expertImgUrl }}
          contentFit="cover"
          contentPosition="top"
          style={styles.portrait}
        />
      ) : null}
      <Text
        maxFontSizeMultiplier={cardTextScale}
        {...setTestIdPlatform(`match-expert-desc-text-value-${matchId}`, expertDesc)}
        numberOfLines={1}
        style={styles.text}
      >
        {expertDesc}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'flex-end', marginHorizontal: 20 },
  portrait: { zIndex: 1, top: -3, width: 37, height: 27, borderRadius: 5 },
  text: {
    maxWidth: '93%',
    height: 22,
    marginLeft: -15,
    paddingLeft: 22,
    paddingRight: 10,
    borderBottomRightRadius: 6,
    fontFamily: typography.fontFamily.bold,
    fontSize: 11,
    lineHeight: 22,
    color: colors.textBlue,
    backgroundColor: colors.bgBlueLighter5,
  },
});
