import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getMatchAssets } from '@/core/helpers/MatchCenter';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TileProps } from './tileContext';
import { TILE_GAP } from './tileGeometry';
import { isClosed } from './tileStatus';

type TileFrameProps = {
  tile: TileProps;
  height: number;
  onPress: () => void;
  /** Test id of the part that carries the match's picture. */
  groundId: string;
  /** Closes the card below that part. */
  foot?: ReactNode;
  children: ReactNode;
};

/** The card around a match: its size, its place among others, its ground and its touches. */
export function TileFrame({ tile, height, onPress, groundId, foot, children }: TileFrameProps) {
  const { match, isSuperMegaCardOnPathA: isMain } = tile;
  const id = TestIds.MatchCenter.listItem(match.matchId);
  const hasClosed = isClosed(match);
  const picture = getMatchAssets(match.addInfo)?.mTileBGImg;
  return (
    <View style={[{ height, marginBottom: isMain ? 0 : TILE_GAP }, hasClosed && styles.closedFrame]}>
      <Pressable
        accessible={false}
        testID={id}
        accessibilityLabel={id}
        role="button"
        {...atOnce}
        onPress={onPress}
        style={[styles.touchable, isMain && styles.mainCorners, !match.isMarquee && styles.raised]}
      >
        {({ pressed }) => (
          <View style={[styles.card, isMain && styles.mainCorners, hasClosed && styles.closed]}>
            <View
              {...setTestIdPlatform(groundId, match.seriesDname)}
              accessibilityValue={{ text: `${match.team1.dName} vs ${match.team2.dName}` }}
              style={styles.ground}
            >
              {picture ? <Picture uri={picture} style={styles.picture} /> : null}
              {children}
            </View>
            {foot}
            {pressed ? <View style={styles.pressed} /> : null}
          </View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The browser's twin of a pressable waits a moment with the pressed state, and after a touch the browser
 * holds timers back for twice as long. A phone has no such wait.
 */
const atOnce = { delayPressIn: 0 };

const RADIUS = 10;

const styles = StyleSheet.create({
  closedFrame: { pointerEvents: 'none' },
  touchable: { flex: 1, borderRadius: RADIUS },
  raised: { boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)' },
  card: { flex: 1, overflow: 'hidden', borderRadius: RADIUS, backgroundColor: colors.bgWhite },
  mainCorners: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderBottomLeftRadius: 2.5,
    borderBottomRightRadius: 2.5,
  },
  closed: { opacity: 0.6 },
  ground: { flex: 1 },
  picture: fill,
  // It comes under the pointer that presses: the release must still reach the tile.
  pressed: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.backgroungGrayLighter2,
    pointerEvents: 'none',
  },
});
