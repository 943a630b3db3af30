/*
 * Draws the marks that lie over a match tile: a group's tag picture, a ribbon with the number of
 * joined contests, an icon for a joined match and a hint that explains this icon. Each mark hangs
 * on its own field of the match or the tile, so they come and go independently. Whether a tile may
 * show the hint is settled once, when it mounts; a counter then decides whether the hint is really
 * shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Match } from '@/core/constants/Match';
import { Picture } from '@/ui/common/Picture';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { RibbonTag } from '../../Commons/RibbonTag';
import type { TileProps } from './tileContext';

const HINT = 'You have joined this match';

/** Only the first joined match of a list may explain its icon. */
const mayExplainIcon = ({ match, index, joinedTooltipIndex = -1 }: TileProps) =>
  match.matchStatus === Match.MATCH_STATUS.UPCOMING &&
  match.isJoined &&
  joinedTooltipIndex > -1 &&
  joinedTooltipIndex === index;

/**
 * Mounted only in the tile that may explain its icon, so the counter's hook doesn't run in the
 * other tiles of the list.
 */
function JoinedHint() {
  const isShown = useCountedHint({ feature: 'lobby', counter: 'joinedMatchesTooltip' });
  return isShown ? (
    <View {...setTestIdPlatform('teams-joined-info-tooltip', HINT)} style={styles.hint}>
      <View style={styles.hintArrow} />
      <CardText weight="bold" size={Resp(fontSize.Size12)} color={colors.textWhite}>
        {HINT}
      </CardText>
    </View>
  ) : null;
}

function JoinedIcon({ matchId }: { matchId: number }) {
  return (
    <View {...setTestIdPlatform(`teams-joined-info-${matchId}`, HINT)} style={styles.joined}>
      <Svg width="100%" height="100%" viewBox="0 0 15 12.6">
        <Path
          d="M2 0h11a2 2 0 0 1 2 2v2.4a2 2 0 0 0 0 3.8v2.4a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V8.2a2 2 0 0 0 0-3.8V2a2 2 0 0 1 2-2z"
          fill={colors.bgGreenDaker2}
        />
        <Path d="M4.2 6.5l2.3 2.2 4.3-4.7" fill="none" stroke={colors.bgWhite} strokeWidth={1.7} />
      </Svg>
    </View>
  );
}

export function JoinedMarker({ matchId, text }: { matchId: number; text: string }) {
  return (
    <RibbonTag
      {...setTestIdPlatform(`contest-joined-marker-${matchId}`, text)}
      text={text}
      width={104}
      height={12}
    />
  );
}

/** What lies over a tile's content: whether and how often the user has joined, and a group's own tag. */
export function TileMarks({ tile }: { tile: TileProps }) {
  const { matchId, isJoined, joinedContests, addInfo } = tile.match;
  // The initializer runs only on the first render. With joinedTooltipIndex 2, the joined upcoming
  // tile at index 2 gets true and keeps it, even if the list is reordered later; a tile that began
  // with false doesn't gain the hint either.
  const [hasHint] = useState(() => mayExplainIcon(tile));
  const tag = tile.isSuperMegaCardOnPathA && addInfo?.tileTagImgUrl;
  return (
    <>
      {tag ? <Picture uri={tag} contentFit="contain" style={styles.tag} /> : null}
      {joinedContests ? <JoinedMarker matchId={matchId} text={`Contest Joined ${joinedContests}`} /> : null}
      {isJoined ? <JoinedIcon matchId={matchId} /> : null}
      {hasHint ? <JoinedHint /> : null}
    </>
  );
}

/**
 * Shared by the icon and the hint's arrow. Both boxes stand 4 from the right, so an arrow 8 wide
 * needs iconWidth / 2 - 4 to point at the icon's middle: for 15 that is 3.5, which puts its centre
 * at 7.5.
 */
const iconWidth = Resp({ sm: 12.7, md: 13.8, lg: 15 });

const styles = StyleSheet.create({
  joined: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: iconWidth,
    height: Resp({ sm: 10.6, md: 11.6, lg: 12.6 }),
  },
  hint: {
    position: 'absolute',
    top: 23,
    right: 4,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: colors.bgGraydarker4,
  },
  hintArrow: {
    position: 'absolute',
    top: -4,
    right: iconWidth / 2 - 4,
    width: 8,
    height: 8,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.bgGraydarker4,
  },
  tag: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: Resp({ sm: 114, md: 125, lg: 131 }),
    height: Resp({ sm: 21, md: 23, lg: 24 }),
  },
});
