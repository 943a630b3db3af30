/*
 * Lays out one leaderboard row as a touchable frame around nodes that the caller hands in ready
 * made. The row itself works out its test id from the team's type and id, and draws a line under
 * teams that aren't of the others' type. It keeps no state: the colour and what a touch does come
 * from outside as well.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { ROW_HEIGHT } from '../LiveLeaderboard';
import type { TeamRankState } from '../leaderboardModel';
import { COLUMNS } from './columns';

const { MY_TEAM, OTHERS_TEAM, EXPERT_TEAM } = Contest.TEAM_TYPE;
const { myTeamClick, expertTeamClick, othersTeamClick } = TestIds.Leaderboard;
/**
 * Keyed by team type, so a type that a team can have needs an entry here: the row calls what it
 * finds with the team's id, and a missing one would throw while rendering.
 */
const idOf = { [MY_TEAM]: myTeamClick, [EXPERT_TEAM]: expertTeamClick, [OTHERS_TEAM]: othersTeamClick };

type TeamRowProps = {
  team: TeamRankState;
  /**
   * With undefined the row has no background of its own.
   */
  colour: string | undefined;
  onPress: () => void;
  /** How the team has moved, before its rank. */
  mark: ReactNode;
  rank: ReactNode;
  name: ReactNode;
  /** Points, or what can be done. */
  side?: ReactNode;
  /** What the rank wins. */
  below?: ReactNode;
};

/** One team of a leaderboard; a touch anywhere shows its players. */
export function TeamRow({ team, colour, onPress, mark, rank, name, side, below }: TeamRowProps) {
  const { teamType, data } = team;
  // A touchable is one accessibility element by default and hides what is inside it. Turned off, a
  // button or a test id within the row can still be reached by itself.
  return (
    <TouchableOpacity
      {...setTestIdPlatform(idOf[teamType](data.teamId))}
      accessible={false}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.row, { backgroundColor: colour }, teamType !== OTHERS_TEAM && styles.raised]}
    >
      {mark}
      <View style={styles.rank}>{rank}</View>
      <View style={styles.team}>
        <View style={styles.name}>{name}</View>
        {below}
      </View>
      {side}
    </TouchableOpacity>
  );
}

/**
 * The row's height is fixed, so name and below have to fit into it together. Rank and team share
 * the free width by COLUMNS: with a points cell of 1 at the side, 420 would split into 120, 200
 * and 100.
 */
const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  raised: { borderBottomWidth: 1, borderBottomColor: colors.borderGrayLighter5 },
  rank: { flex: COLUMNS.rank, height: '100%', justifyContent: 'center' },
  team: { flex: COLUMNS.team, gap: 3 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
