/*
 * Lists the teams with which the user has joined, one row each with target score, reward and
 * names, and a button to put another team in that place. YourInformation takes the teams from the
 * contest and gives each TeamRow a callback bound to that row's team. Pressing the button calls
 * the function from useTeamSwitch with the id of the team that is to be replaced. A user without
 * teams sees a placeholder text instead of the table.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { orDash } from '../../Commons/orDash';
import { useTeamSwitch } from '../useTeamSwitch';

const ids = TestIds.Contests;
/**
 * Shared by the cells of a row; the headings have a smaller, lighter style of their own.
 */
const text = { size: 13, color: colors.textGrayDarker8 } as const;

function TeamRow({
  team,
  isTinted,
  onSwitch,
}: {
  team: JoinedTeamEntry;
  isTinted: boolean;
  /**
   * Takes no argument: the parent has already bound the team's id, so the row needn't know how a
   * switch works.
   */
  onSwitch: () => void;
}) {
  // The target and the multiplier go through orDash, as a team may come without them. The
  // multiplier also passes a formatter, which turns 2 into '2x'. An empty userTeamName leaves out
  // the brackets as well.
  const { userTeamId, scoreToBeat, multiplier, uName, userTeamName } = team;
  return (
    <View style={[styles.row, isTinted && styles.tinted]}>
      <CardText id={ids.btsContestDetailTarget(userTeamId)} {...text} style={styles.target}>
        {orDash(scoreToBeat)}
      </CardText>
      <CardText id={ids.btsContestDetailMultiplier(userTeamId)} {...text} style={styles.reward}>
        {orDash(multiplier, (times) => `${times}x`)}
      </CardText>
      <View style={styles.team}>
        <CardText
          id={`bts-contest-detail-username-${userTeamId}`}
          {...text}
          lines={1}
          style={styles.userName}
        >
          {uName}
        </CardText>
        <CardText id={ids.btsContestDetailTeam(userTeamId)} {...text} style={styles.teamName}>
          {userTeamName ? `(${userTeamName})` : null}
        </CardText>
      </View>
      <View style={styles.action}>
        <TouchableOpacity
          {...setTestIdPlatform(ids.btsContestDetailSwitchTeam(userTeamId), 'Switch Team')}
          role="button"
          hitSlop={8}
          onPress={onSwitch}
          style={styles.button}
        >
          <CardText size={11} color={colors.textBlue} lines={1}>
            Switch Team
          </CardText>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** With which marks the user's teams have joined. Until the match begins another team can take a place. */
export function YourInformation({ contest }: { contest: ContestRecord }) {
  // Has to stay above the early return: React needs the same hooks in the same order on every
  // render, also when the list of teams goes from empty to filled.
  const startSwitch = useTeamSwitch(contest);
  const teams = contest.userJoinedTeams;
  // Returning here also keeps the headings from standing over an empty table.
  if (!teams.length) {
    return (
      <CardText id="your-joining-info" size={13} color={colors.textGrayDarker4} style={styles.nothing}>
        Your joining information will be displayed here.
      </CardText>
    );
  }
  const title = { size: 11, color: colors.textGrayDarker1 } as const;
  // The headings lie outside the ScrollView, so they stay in place while the rows scroll. They use
  // the same column styles as the rows, which keeps both aligned; the column of the buttons has no
  // heading. Rows 0, 2, 4 and so on are tinted.
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <CardText id="col-target-score" {...title} style={styles.target}>
          Target Score
        </CardText>
        <CardText id="col-reward" {...title} style={styles.reward}>
          Reward
        </CardText>
        <CardText id="col-team" {...title} style={styles.team}>
          Team
        </CardText>
      </View>
      <ScrollView nestedScrollEnabled>
        {teams.map((team, at) => (
          <TeamRow
            key={team.userTeamId}
            team={team}
            isTinted={at % 2 === 0}
            onSwitch={() => startSwitch(team.userTeamId)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The four column widths add up to the full row: 23 + 22 + 30 + 25 = 100%. To widen one, take the
 * same from another. In the team column the user name gives way first, as it may shrink and the
 * team name may not. Its maximum width is worked out once, when the module loads, so it doesn't
 * follow a later change of the window size.
 */
const styles = StyleSheet.create({
  nothing: { padding: 30, textAlign: 'center' },
  table: { flex: 1 },
  row: { minHeight: 34, flexDirection: 'row', alignItems: 'center' },
  tinted: { backgroundColor: colors.bgBlueLighter4 },
  target: { width: '23%', textAlign: 'center' },
  reward: { width: '22%', textAlign: 'center' },
  team: { width: '30%', flexDirection: 'row', gap: 4 },
  // The user knows who he is, and wants to see which team it is.
  userName: { flexShrink: 1, maxWidth: windowSize.width / 6 },
  teamName: { flexShrink: 0 },
  action: { width: '25%', alignItems: 'center' },
  button: {
    paddingHorizontal: 6,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderBlue,
  },
});
