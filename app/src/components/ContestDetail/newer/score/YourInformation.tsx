/*
 * Lists the teams the user has joined a contest with, each with its target, its reward and a
 * button to switch it. YourInformation gets one start function from useTeamSwitch and gives each
 * TeamLine a callback bound to that line's userTeamId. Without joined teams an EmptyNote takes the
 * place of the table.
 */
import { StyleSheet, View } from 'react-native';
import { orDash } from '@/components/Commons/orDash';
import { ownerText } from '@/components/Leaderboard/row/ownerText';
import { EmptyNote } from '@/components/Leaderboard/table/EmptyNote';
import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import { Buttons } from '@/ui/buttons/Buttons';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { useTeamSwitch } from '../../useTeamSwitch';

const text = { size: 13, color: base.dark200 } as const;
const title = { size: 11, color: base.dark450 } as const;

function TeamLine({ team, onSwitch }: { team: JoinedTeamEntry; onSwitch: () => void }) {
  const { userTeamId, scoreToBeat, multiplier, uName, userTeamName } = team;
  // Serves the test ids only. The id steps in when userTeamName is null or undefined, while the
  // visible text below leaves out the brackets instead.
  const name = userTeamName ?? userTeamId;
  // orDash gets the plain score, but for the multiplier also a function that adds the sign, so 2
  // is shown as 2x.
  return (
    <View style={styles.row}>
      <CardText id={`bts-row-score-${name}`} {...text} style={styles.target}>
        {orDash(scoreToBeat)}
      </CardText>
      <CardText id={`bts-row-multiplier-${name}`} {...text} style={styles.reward}>
        {orDash(multiplier, (times) => `${times}x`)}
      </CardText>
      <View style={styles.team}>
        <View
          {...setTestIdPlatform(`bts-row-team-${name}`, ownerText(uName, userTeamName))}
          style={styles.name}
        >
          <CardText {...text} lines={1} style={styles.owner}>
            {uName}
          </CardText>
          {userTeamName ? (
            <CardText {...text} lines={1} style={styles.whole}>{`(${userTeamName})`}</CardText>
          ) : null}
        </View>
        <Buttons
          {...setTestIdPlatform(`bts-row-switch-${name}`, 'Switch Team')}
          btnType="borderPrimary"
          btnStyle="rounded"
          btnSize="small"
          title="Switch Team"
          onPress={onSwitch}
        />
      </View>
    </View>
  );
}

/** With which marks the user's teams have joined. Until the match begins another team can take a place. */
export function YourInformation({ contest }: { contest: ContestRecord }) {
  // Has to stay above the return for an empty list. React needs the same hooks in the same order
  // at each render, and the list can go from empty to filled while this component is mounted.
  const startSwitch = useTeamSwitch(contest);
  const { userJoinedTeams } = contest;
  // The length is read without a check, so userJoinedTeams must be a list, even if an empty one.
  if (!userJoinedTeams.length) {
    return (
      <EmptyNote
        title="You haven't joined the contest yet"
        subtitle="Your joining information can be seen here."
        share={55.55}
      />
    );
  }
  // The titles use the same target, reward and team styles as the lines, which keeps the columns
  // aligned. styles.titles comes second in its array, so its minHeight of 28 wins over the 46 of a
  // row.
  return (
    <View>
      <View style={[styles.row, styles.titles]}>
        <CardText {...title} style={styles.target}>
          Target
        </CardText>
        <CardText {...title} style={styles.reward}>
          Rewards
        </CardText>
        <CardText {...title} style={styles.team}>
          Team
        </CardText>
      </View>
      {userJoinedTeams.map((team) => (
        <TeamLine key={team.userTeamId} team={team} onSwitch={() => startSwitch(team.userTeamId)} />
      ))}
    </View>
  );
}

/**
 * The columns share what padding and gaps leave over. A row 320 wide loses 28 and 12, and the
 * remaining 280 split by 0.4, 0.5 and 1.9 into 40, 50 and 190.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderColor: base.dark900,
  },
  titles: { minHeight: 28, backgroundColor: base.light960 },
  target: { flex: 0.4 },
  reward: { flex: 0.5, textAlign: 'center' },
  team: { flex: 1.9, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, flexDirection: 'row' },
  // Which team it is matters more than whose: the user's own name gives way.
  owner: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});
