/*
 * Hangs a tab with the contest's name in capitals over the top of its parent, with a dark triangle
 * at each side that makes it look folded over the edge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const GROUND = [colors.bgWhite, colors.bgBlueLighter6] as const;
/**
 * Both the size of a triangle and the height by which the tag rises above its parent, so the
 * triangles end exactly at the edge.
 */
const FOLD = 5;

/**
 * The right angle lies at the lower right, next to the tab; the other side uses the same shape
 * mirrored.
 */
const Fold = ({ isRight }: { isRight?: boolean }) => (
  <Svg width={FOLD} height={FOLD} viewBox="0 0 5 5" style={isRight && styles.turned}>
    <Path d="M5 0v5L0 5Z" fill={colors.bgBlueDarker1} />
  </Svg>
);

/** What the contest is called, on a tab over the upper edge of its card. */
export const ScoreTag = ({ contestId, text }: { contestId: number; text: string }) => (
  <View style={styles.place}>
    <View style={styles.tag}>
      <Fold />
      <LinearGradient colors={GROUND} style={styles.tab}>
        <CardText
          id={TestIds.Contests.btsContestTileTag(contestId)}
          weight="bold"
          size={11}
          color={colors.textBlue}
          lines={1}
        >
          {text.toUpperCase()}
        </CardText>
      </LinearGradient>
      <Fold isRight />
    </View>
  </View>
);

/**
 * The place spans the full width above the card, so it lets touches through. A long name gets at
 * most half of that width.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 1, left: 0, right: 0, top: -FOLD, pointerEvents: 'none' },
  tag: { flexDirection: 'row', alignSelf: 'center', maxWidth: '50%' },
  tab: {
    flexShrink: 1,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    boxShadow: '0 1px 2px rgba(16, 32, 56, 0.2)',
  },
  turned: { transform: [{ scaleX: -1 }] },
});
