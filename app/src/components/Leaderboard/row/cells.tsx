import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { VipCrown } from '../../Commons/VipCrown';
import type { TeamRankState } from '../leaderboardModel';
import { BUTTON_COLUMN, COLUMNS } from './columns';
import { ownerText } from './ownerText';

const SWITCH = 'Switch Team';

type TextCell = { id?: string; text: string | number };
type PointsCellProps = { id?: string; text?: string | number };

/** Before the first points nobody has one. */
export const RankText = ({ id, rank }: { id?: string; rank: number }) => (
  <CardText id={id} size={13} color={colors.textGrayDarker8} style={styles.centred}>
    {rank || '-'}
  </CardText>
);

export const NameText = ({ id, text }: TextCell) => (
  <CardText id={id} size={13} lines={1} color={colors.textGrayDarker8} style={styles.name}>
    {text}
  </CardText>
);

/**
 * Whose team it is. The user's own teams differ only in the team's name at the end, so a long user name is
 * cut instead.
 */
export function OwnerText({ id, team }: { id: string; team: TeamRankState }) {
  const { username, teamName } = team.data;
  const text = ownerText(username, teamName);
  if (team.teamType !== Contest.TEAM_TYPE.MY_TEAM || !teamName) return <NameText id={id} text={text} />;
  return (
    <View {...setTestIdPlatform(id, text)} style={styles.owner}>
      <NameText text={username} />
      <CardText size={13} color={colors.textGrayDarker8} style={styles.whole}>
        {`\u00a0(${teamName})`}
      </CardText>
    </View>
  );
}

export const PointsCell = ({ id, text = '-' }: PointsCellProps) => (
  <CardText id={id} size={13} weight="bold" lines={1} color={colors.textGrayDarker8} style={styles.points}>
    {text}
  </CardText>
);

/** Its owner belongs to the VIP club. */
export const VipMark = ({ id }: { id?: string }) => (
  <View {...(id !== undefined && setTestIdPlatform(id, 'VIP'))}>
    <VipCrown size={15} />
  </View>
);

/** Until the match begins another team can take a place: on the user's rows, with the same room on the others. */
export function SwitchCell({ teamId, onSwitch }: { teamId: number; onSwitch?: () => void }) {
  return (
    <View style={styles.action}>
      {onSwitch ? (
        <TouchableOpacity
          {...setTestIdPlatform(TestIds.Leaderboard.leaderboardRowSwitchTeam(teamId), SWITCH)}
          role="button"
          hitSlop={8}
          onPress={onSwitch}
          style={styles.button}
        >
          <CardText size={11} weight="medium" lines={1} color={colors.textBlue}>
            {SWITCH}
          </CardText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // A booster has its place before the number.
  centred: { textAlign: 'center' },
  name: { flexShrink: 1 },
  owner: { flexShrink: 1, flexDirection: 'row' },
  whole: { flexShrink: 0 },
  points: { flex: COLUMNS.points, textAlign: 'center' },
  action: { width: BUTTON_COLUMN, alignItems: 'flex-start' },
  button: {
    paddingHorizontal: 5,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderBlue,
    backgroundColor: colors.bgWhite,
  },
});
