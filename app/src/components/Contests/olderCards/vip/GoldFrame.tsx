/*
 * Puts its children on a gold gradient inside the common tile frame. On a page it takes no press
 * and has square corners; elsewhere both the press and the rounding are on.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { TileFrame } from '../TileFrame';

const GOLD = [
  colors.bgYellowLigher7,
  colors.bgYellowLigher8,
  colors.bgYellowLigher9,
  colors.bgYellowLigher10,
] as const;
/**
 * Only x changes, from 0 to 1 at half height, so the colours run level from left to right.
 */
const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

type GoldFrameProps = { id: string; isOnPage: boolean; onPress: () => void; children: ReactNode };

/** The ground of what is for members of the VIP club only. */
export const GoldFrame = ({ id, isOnPage, onPress, children }: GoldFrameProps) => (
  <TileFrame id={id} onPress={isOnPage ? undefined : onPress} style={isOnPage && styles.square}>
    <LinearGradient colors={GOLD} {...across} style={isOnPage ? undefined : styles.round}>
      {children}
    </LinearGradient>
  </TileFrame>
);

const styles = StyleSheet.create({
  round: { borderRadius: 8 },
  square: { borderRadius: 0 },
});
