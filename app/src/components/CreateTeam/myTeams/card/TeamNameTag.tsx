/*
 * Draws a team's name on a coloured strip with a slanted end, with a ring before it where teams
 * can be chosen. A booster changes the colours and keeps the ring empty.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * A gradient needs at least two colours, so the plain ground of a boosted team names the same one
 * twice. The end colours the slanted piece, which is a view of its own outside the gradient.
 */
const looks = {
  free: { ground: colors.redGradient, end: colors.borderRed },
  boosted: { ground: [colors.bgBoostedTeamTag, colors.bgBoostedTeamTag], end: colors.bgBoostedTeamTag },
} as const;
/**
 * Both points are at half the height, so the colours run straight from left to right.
 */
const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

type TeamNameTagProps = {
  teamId: number;
  name: string;
  /** A team that has a booster can't be chosen, and looks like it. */
  hasBooster: boolean;
  isSelectable: boolean;
  /**
   * Fills the ring with a dot, unless the team has a booster.
   */
  isChosen: boolean;
};

/** The team's name on a pennant, with the mark of a choice before it where there is one to make. */
export function TeamNameTag({ teamId, name, hasBooster, isSelectable, isChosen }: TeamNameTagProps) {
  const { ground, end } = looks[hasBooster ? 'boosted' : 'free'];
  return (
    <View style={styles.tag}>
      <LinearGradient colors={ground} {...across} style={styles.ground}>
        {isSelectable ? (
          <View style={styles.ring}>{isChosen && !hasBooster ? <View style={styles.dot} /> : null}</View>
        ) : null}
        <CardText
          id={TestIds.MyTeam.myTeamName(teamId)}
          size={13}
          weight="bold"
          color={colors.textWhite}
          lines={1}
        >
          {name}
        </CardText>
      </LinearGradient>
      <View style={[styles.end, { borderTopColor: end }]} />
    </View>
  );
}

/**
 * Shared by the ground and the slanted end, which must be equally high to look like one piece.
 */
const HEIGHT = 26;

/**
 * The end is a box without size, drawn by its borders alone: a coloured top border of 26 meets a
 * transparent right one of 13, which leaves a triangle 13 wide at the top and running to a point
 * at the bottom. Tag and ground may shrink, so a long name is cut before it pushes out what stands
 * beside it.
 */
const styles = StyleSheet.create({
  tag: { flexShrink: 1, flexDirection: 'row' },
  ground: {
    flexShrink: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingLeft: 12,
    paddingRight: 4,
  },
  end: {
    width: 0,
    height: 0,
    borderTopWidth: HEIGHT,
    borderRightWidth: 13,
    borderRightColor: colors.transparent,
  },
  ring: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: colors.borderWhite,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.bgWhite },
});
