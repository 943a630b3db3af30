/*
 * Draws two lines of text for a player and leaves their container to the caller, as it returns a
 * fragment. The side's tag is dark for the first of teamIds and outlined for the other, by the
 * same isFirstSide test that picks the figure in PlayerImage, so the two agree when given the same
 * teamIds.
 */
import { StyleSheet, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isFirstSide } from './matchSides';
import { TeamTag } from './TeamTag';

type PlayerNameLinesProps = {
  player: SquadPlayer;
  teamIds: readonly number[];
  /**
   * Handed in by the caller, so that the same lines can carry other ids on another screen.
   */
  ids: { name: string; team: string; points: string };
  /**
   * Size of the name. The points are drawn 2 smaller, so 15 gives 13.
   */
  size?: number;
};

/** Who a player is: his name, with a star for those to watch, over his side and his points. */
export function PlayerNameLines({ player, teamIds, ids, size = 15 }: PlayerNameLinesProps) {
  // Points that are missing or 0 read "0 Pts"; others get one decimal, so 45 reads "45.0 Pts".
  const { dName, teamName, teamId, points, isTopPlayer } = player;
  return (
    <>
      <View style={styles.line}>
        {isTopPlayer ? (
          <View {...setTestIdPlatform(TestIds.CreateTeam.createTeamStarImg)}>
            <Icon name="star" size={14} color={colors.textYellowDarker2} />
          </View>
        ) : null}
        <CardText
          id={ids.name}
          size={size}
          weight="bold"
          lines={1}
          color={colors.textGrayDarker9}
          style={styles.name}
        >
          {dName}
        </CardText>
      </View>
      <View style={styles.line}>
        <TeamTag
          title={teamName}
          tagType={isFirstSide(teamId, teamIds) ? 'dark' : 'darkBorder'}
          testID={ids.team}
        />
        <CardText id={ids.points} size={size - 2} lines={1} color={colors.textGrayDarker5}>
          {`${points ? Number(points).toFixed(1) : 0} Pts`}
        </CardText>
      </View>
    </>
  );
}

/**
 * A long name shrinks to the room left on its line, so it is cut short and the star keeps its
 * place.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
