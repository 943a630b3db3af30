/*
 * Draws an expert's portrait and description at the right, as a strip under a group of matches. It
 * decides for itself whether to show, so a parent can mount it without checking the match first.
 */
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { MatchRecord } from '@/core/records/matches';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** Under a group of matches: the expert who plays them too, and what beating them brings. */
export function NextExpertStrip({ matchData }: { matchData: MatchRecord }) {
  const { matchId, matchStatus, expertDesc, expertImgUrl } = matchData;
  // The description is required and the portrait is not, so a match with only a picture draws
  // nothing.
  if (matchStatus !== Match.MATCH_STATUS.UPCOMING || !expertDesc) return null;
  return (
    <View testID={TestIds.MatchCenter.matchTileExpertDescText} accessible={false} style={styles.strip}>
      {expertImgUrl ? (
        <Picture
          {...setTestIdPlatform(`match-expert-img-${matchId}`, expertDesc)}
          uri={expertImgUrl}
          contentFit="cover"
          contentPosition="top"
          style={styles.portrait}
        />
      ) : null}
      <CardText
        id={`match-expert-desc-text-value-${matchId}`}
        weight="bold"
        size={11}
        color={colors.textBlue}
        lines={1}
        style={styles.text}
      >
        {expertDesc}
      </CardText>
    </View>
  );
}

/**
 * The text slides 15 under the portrait, and the zIndex keeps the portrait on top. The left
 * padding of 22 makes up for that, so the words begin 7 past the portrait's edge.
 */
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
    lineHeight: 22,
    backgroundColor: colors.bgBlueLighter5,
  },
});
