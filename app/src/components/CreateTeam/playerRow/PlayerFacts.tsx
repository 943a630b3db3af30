import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isFirstSide } from '../matchSides';
import { TeamTag } from '../TeamTag';
import { columnWidths } from './columnWidths';

const ids = TestIds.CreateTeam;

export const pointsText = (points?: number) => `${points ? points.toFixed(1) : 0} Pts`;

type PlayerFactsProps = { player: SquadPlayer; teamIds: readonly number[] };

/** What decides a pick: who he is, his side, points, popularity and price. */
export function PlayerFacts({ player, teamIds }: PlayerFactsProps) {
  const { id, dName, teamName, teamId, points, selectedBy, credits, isTopPlayer } = player;
  return (
    <>
      <View style={styles.who}>
        <View style={styles.line}>
          {isTopPlayer ? (
            <View {...setTestIdPlatform(ids.createTeamStarImg)}>
              <Ionicons name="star" size={14} color={colors.textYellowDarker2} />
            </View>
          ) : null}
          <CardText
            id={ids.createTeamRowPlayerName(dName, id)}
            size={15}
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
            testID={ids.createTeamRowPlayerTeam(id)}
          />
          <CardText id={ids.createTeamRowPlayerPoints(id)} size={13} lines={1} color={colors.textGrayDarker5}>
            {pointsText(points)}
          </CardText>
        </View>
      </View>
      <CardText
        id={ids.createTeamRowPlayerSelectedBy(id)}
        size={14}
        color={colors.textGrayDarker5}
        style={styles.selectedBy}
      >
        {`${selectedBy || 0}%`}
      </CardText>
      <CardText
        id={ids.createTeamRowPlayerCredit(id)}
        size={17}
        weight="bold"
        color={colors.textGrayDarker9}
        style={styles.credits}
      >
        {credits}
      </CardText>
    </>
  );
}

const styles = StyleSheet.create({
  who: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  selectedBy: { width: columnWidths.selectedBy, textAlign: 'center' },
  credits: { width: columnWidths.credits, textAlign: 'center' },
});
