/*
 * Shows rank, points and name of the user's best team during a match, in one of two layouts. If
 * the place offers boosters and the teams have a perk applied, name and points are stacked to make
 * room for the booster; otherwise they stand as three equal columns. Both layouts share the same
 * rank element and the same fallbacks.
 */
import { StyleSheet, View } from 'react-native';
import { getMostExpensiveBooster, isPerkApplied } from '@/core/helpers/Loyalty';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { useContestPlace } from '../../Contests/contestPlace';
import { bestTeam } from '../joinedTeams';
import { Fact } from './Fact';
import { OwnTeam } from './OwnTeam';
import { TeamCount } from './TeamCount';
import { TeamLines, teamLook } from './TeamLines';

const ids = TestIds.JoinedContests;
/** Beside a booster most phones have room for the owner's first letters, if that. */
const isNarrow = windowSize.width < 410;

/**
 * The booster is picked from the perks and all of the user's teams, so it need not belong to the
 * best one; teamId serves only the test id. With no booster found the box is left out, and the
 * rest of the row spreads over its room.
 */
function AppliedBooster({ contest, teamId }: { contest: ContestRecord; teamId: number }) {
  const booster = getMostExpensiveBooster(contest.perks, contest.userJoinedTeams);
  if (!booster) return null;
  return (
    <View style={styles.booster}>
      <Picture uri={booster.imgUrl} contentFit="contain" style={styles.icon} />
      <View style={styles.boosterTexts}>
        <CardText
          id={ids.boosterInfo(teamId)}
          weight="bold"
          size={10}
          color={colors.textGrayDarker8}
          lines={2}
        >
          {booster.name}
        </CardText>
        <CardText id={ids.boosterStatus} size={10} color={colors.textGreenDraker1}>
          Applied
        </CardText>
      </View>
    </View>
  );
}

/** The user's best team while the match runs, and the booster that helps it. */
export function LiveStanding({ contest }: { contest: ContestRecord }) {
  const { offersBoosters } = useContestPlace();
  const teams = contest.userJoinedTeams;
  const best = bestTeam(teams);
  // When there is no best team, the ids are built on 0 and the name is a dash. The owner has no
  // fallback, and OwnTeam then prints its plain one-line text.
  const { userTeamId = 0, userTeamName = '-', uName } = best ?? {};
  const rank = (
    <Fact
      label="RANK"
      labelId={ids.rank(userTeamId)}
      value={best?.rank ?? '0'}
      valueId={ids.rankValue(userTeamId)}
    />
  );
  // Both conditions are needed: a perk on the teams does not bring up this layout where the place
  // offers no boosters.
  if (offersBoosters && isPerkApplied(teams)) {
    return (
      <View style={styles.row}>
        {rank}
        <View style={styles.team}>
          <TeamCount count={teams.length} />
          <TeamLines
            team={
              <OwnTeam
                id={ids.team(userTeamId)}
                label="TEAM - "
                owner={uName}
                name={userTeamName}
                isShort={isNarrow}
                look={teamLook}
              />
            }
            points={`POINTS - ${best?.score ?? '0'}`}
            pointsId={ids.points(userTeamId)}
          />
        </View>
        <AppliedBooster contest={contest} teamId={userTeamId} />
      </View>
    );
  }
  // Here the team count goes through Fact and sits beside the TEAM label, while the booster layout
  // places the same badge before the name.
  return (
    <View style={styles.row}>
      {rank}
      <Fact
        label="POINTS"
        labelId={ids.points(userTeamId)}
        value={best?.score ?? '0'}
        valueId={`points-value-${userTeamId}`}
      />
      <Fact
        label="TEAM"
        labelId={`team-header-${userTeamId}`}
        value={userTeamName}
        valueId={ids.team(userTeamId)}
        teams={{ count: teams.length, id: `total-teams-${userTeamId}` }}
      />
    </View>
  );
}

/**
 * In the booster layout the rank column has flex 1 from Fact, so the row is split 1 : 2.6 : 1.6.
 * Of 5.2 parts the team gets half, and a wider booster box would come out of the team's name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  team: { flex: 2.6, flexDirection: 'row', alignItems: 'center', gap: 4 },
  booster: {
    flex: 1.6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 4,
    padding: 4,
    borderRadius: 4,
    backgroundColor: colors.bgBlueLighter4,
  },
  boosterTexts: { flex: 1 },
  icon: { width: 20, height: 20 },
});
