/*
 * Draws one leaderboard's badge, either from its own picture or as a built-in shield with the
 * prize. Both kinds have the size of `BADGE` and call `onReady` once there is something to see,
 * which the parent uses to bring in its arrow.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { formatPrizeForMatchTile } from '@/core/helpers/money';
import type { LobbyLeaderboard } from '@/core/store/rootTypes';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize } from '@/ui/theme/LegacyTheme';

/**
 * The sliding window, the press area and the pictures share this size, and a badge waits exactly
 * this width to the right. Change it here and they stay in step.
 */
export const BADGE = { width: 52, height: 68 } as const;

const grounds = {
  blue: { from: '#1b7ad0', to: '#062a58' },
  red: { from: '#f5473b', to: '#8b0906' },
};

const SHIELD =
  'M8 3h38a4 4 0 0 1 4 4v42c0 3-1.5 5-4 6.5L29 65a4 4 0 0 1-4 0L8 55.5c-2.5-1.5-4-3.5-4-6.5V7a4 4 0 0 1 4-4Z';

/**
 * The id carries the scheme, so that a blue and a red shield shown together don't share one
 * gradient. The drawing is 54 wide and the badge 52, so it is scaled by 52/54 to about 65.5 high
 * and centred.
 */
function Shield({ scheme }: { scheme: keyof typeof grounds }) {
  const { from, to } = grounds[scheme];
  const id = `shield-${scheme}`;
  return (
    <Svg width={BADGE.width} height={BADGE.height} viewBox="0 0 54 68" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0.4" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Path d={SHIELD} fill={`url(#${id})`} stroke="#ffd84d" strokeWidth={2} />
      <Path d="M4 20 50 4v14L4 36Z" fill="#ffffff" fillOpacity={0.1} />
      <Path d="m27 8 2.1 4.3 4.7.7-3.4 3.3.8 4.7-4.2-2.2-4.2 2.2.8-4.7-3.4-3.3 4.7-.7Z" fill="#ffd84d" />
    </Svg>
  );
}

type PrizeBadgeProps = {
  entry: Pick<LobbyLeaderboard, 'lobbyIconUrl' | 'defType' | 'totalPrize'>;
  onReady?: () => void;
};

function BuiltInBadge({ entry, onReady }: PrizeBadgeProps) {
  // Any type other than blue, a missing one included, gets the red shield.
  const isBlue = entry.defType === Leaderboard.DEFAULT_SCHEME.BLUE;
  // Nothing has to load here, so readiness is told right after mounting; a picture tells it from
  // `onLoad`.
  useEffect(() => onReady?.(), []);
  return (
    <View style={styles.badge}>
      <Shield scheme={isBlue ? 'blue' : 'red'} />
      <CardText weight="bold" size={9} color={colors.textWhite} style={styles.win}>
        WIN
      </CardText>
      <CardText size={14} color={colors.bgYellowLigher2} lines={1} adjustsFontSizeToFit style={styles.prize}>
        ₹{formatPrizeForMatchTile(entry.totalPrize, { isRestrictedSpace: true })}
      </CardText>
    </View>
  );
}

/** A leaderboard's own picture, or a shield with what it pays. */
export function PrizeBadge({ entry, onReady }: PrizeBadgeProps) {
  if (!entry.lobbyIconUrl) return <BuiltInBadge entry={entry} onReady={onReady} />;
  return <Image source={{ uri: entry.lobbyIconUrl }} contentFit="contain" onLoad={onReady} style={BADGE} />;
}

/**
 * The padding of 23 sets the text just below the star, which ends at about 21.5. The prize gets 52
 * - 8 = 44 points of width, and a longer amount shrinks to fit on its line.
 */
const styles = StyleSheet.create({
  badge: { ...BADGE, alignItems: 'center', paddingTop: 23 },
  win: { lineHeight: 11, letterSpacing: 1.2 },
  prize: { maxWidth: BADGE.width - 8, fontFamily: fontSize.basefontBold, lineHeight: 18 },
});
