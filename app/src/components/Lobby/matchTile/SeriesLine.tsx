/*
 * Draws the top line of a match card, with the series name, the series picture, both with a
 * divider, or just empty space. Name and picture are decided apart: the name goes when something
 * above the card already gives it, the picture when the card is in a group or is a parent match.
 * The space stays in either case, so the parts below keep their place.
 */
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { getMatchAssets } from '@/core/helpers/MatchCenter';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { typography } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TileProps } from './tileContext';
import { seriesLineHeight } from './tileGeometry';

/** A group has named the series above its matches already. */
const isNamedAbove = ({ match, fromContestPage, inCardGroup, isSuperMegaCardOnPathA }: TileProps) =>
  match.matchStatus === Match.MATCH_STATUS.UPCOMING &&
  !!(fromContestPage || inCardGroup || isSuperMegaCardOnPathA || match.isParent);

export function SeriesLine({ tile }: { tile: TileProps }) {
  const { matchId, seriesDname, isParent, addInfo } = tile.match;
  const picture = getMatchAssets(addInfo)?.mTileSrsImg;
  // An upcoming match opened from the contest page thus loses its name but may keep its picture.
  const hasPicture = !!picture && !tile.inCardGroup && !isParent;
  const hasName = !isNamedAbove(tile);
  // Empty space still has to be held. In a group it shrinks to 12 with no top margin; elsewhere it
  // stays as high as a filled line.
  if (!hasName && !hasPicture) return <View style={tile.inCardGroup ? styles.none : styles.line} />;
  return (
    <View style={styles.line}>
      {hasName ? (
        <CardText
          id={`series-name-${matchId}`}
          weight="medium"
          size={typography.fontSize.fs10}
          color={colors.textGrayDarker3}
          lines={1}
          style={[styles.name, hasPicture && styles.besidePicture]}
        >
          {seriesDname}
        </CardText>
      ) : null}
      {hasPicture ? (
        <>
          <View style={styles.divider} />
          <Picture
            {...setTestIdPlatform(`dyw-series-image-${matchId}`, seriesDname)}
            uri={picture}
            contentFit="contain"
            style={styles.picture}
          />
        </>
      ) : null}
    </View>
  );
}

/**
 * A name alone may take 65% of the width. Beside a picture besidePicture comes later in the style
 * array and cuts that to 35%.
 */
const styles = StyleSheet.create({
  line: {
    height: seriesLineHeight,
    marginTop: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  none: { height: 12 },
  name: { maxWidth: '65%', lineHeight: seriesLineHeight },
  besidePicture: { maxWidth: '35%' },
  divider: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: colors.borderGrayLighter5 },
  picture: { width: 100, height: 12 },
});
