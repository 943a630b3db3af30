/*
 * Draws the shell that the game and tournament cards share: a rounded gradient frame and a darker
 * top part with rays behind its content. The card's width and side margins add up to the exported
 * step, so whoever lays the cards in a row can count in whole steps.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { windowSize } from '@/ui/theme/windowSize';

const { base, widthToDp } = CarromDesignTokens;

/** A card and the gap beside it. */
export const CARD_STEP = widthToDp(78);
/** A whole card has to stand between the tabs and the choice of a fee. */
export const isLowPhone = windowSize.height < 680;
/**
 * Units of the drawing's own view box, not of the screen. The rays' centre at 150 150 and the
 * corner figures, such as 286 for 300 less 14, are written for this size.
 */
const TOP = { width: 300, height: 150 };
/**
 * Nine wedges fan upwards from the middle of the lower edge. A step is 10 degrees, counted from
 * the left: the first wedge runs from step 0.5 to 1.5, or 185 to 195 degrees, and the last ends at
 * 355. Each is as wide as the gap after it. The radius of 260 reaches beyond the upper corners,
 * which are about 212 away, so no ray ends in sight.
 */
const RAYS = Array.from({ length: 9 }, (_, at) => {
  const edge = (step: number) => {
    const angle = Math.PI * (1 + step / 18);
    return `${150 + 260 * Math.cos(angle)} ${150 + 260 * Math.sin(angle)}`;
  };
  // Pairs that follow the first one of an M command are drawn as lines, and Z closes the wedge at
  // the centre.
  return `M150 150 ${edge(at * 2 + 0.5)} ${edge(at * 2 + 1.5)}Z`;
}).join('');

/** The upper part of a card: a carrom board's arrows in a spotlight. */
export const CardTop = ({ hasCorners = false, children }: { hasCorners?: boolean; children: ReactNode }) => (
  <View style={[styles.top, !hasCorners && styles.even]}>
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${TOP.width} ${TOP.height}`} preserveAspectRatio="none">
        <Path d={RAYS} fill={base.light0} opacity={0.07} />
        {hasCorners ? (
          <>
            <Path
              d="M20 14h60M280 14h-60M14 20v46M286 20v46"
              stroke={base.primary670}
              strokeWidth={1.2}
              opacity={0.55}
            />
            <Circle cx={14} cy={14} r={4} fill={base.primary670} opacity={0.55} />
            <Circle cx={286} cy={14} r={4} fill={base.primary670} opacity={0.55} />
          </>
        ) : null}
      </Svg>
    </View>
    {children}
  </View>
);

type Props = { isCompact: boolean; children: ReactNode };

export const CardFrame = ({ isCompact, children }: Props) => (
  <LinearGradient
    colors={[base.secondary390, '#123e6e']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={[styles.card, isCompact && styles.compact]}
  >
    {children}
  </LinearGradient>
);

/**
 * The 16 taken off the width come back as a margin of 8 on either side; change them together, or
 * the cards drift away from CARD_STEP.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_STEP - 16,
    marginHorizontal: 8,
    paddingBottom: 18,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.16)',
    overflow: 'hidden',
    boxShadow: '0 8px 22px rgba(0, 0, 0, 0.35)',
  },
  compact: { paddingBottom: 10 },
  /** Tournaments say more or less, and are as high all the same. */
  even: { minHeight: widthToDp(50), justifyContent: 'space-evenly' },
  top: {
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 14,
    gap: 6,
    backgroundColor: 'rgba(3, 18, 40, 0.45)',
  },
});
