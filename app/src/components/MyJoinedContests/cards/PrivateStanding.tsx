/*
 * Shows how the user's best team stands in a private contest, with one layout for a finished match
 * and one for any other state. Both start with the rank and share the team's name, owner and
 * points id; the finished one stacks name and points and adds the winnings, the other uses
 * separate columns and a team count. The winnings are read from all joined teams and not just the
 * best.
 */
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import { rupeesRounded } from '@/core/helpers/money';
import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { bestTeam, winningsOf } from '../joinedTeams';
import { Fact, factLook } from './Fact';
import { OwnTeam } from './OwnTeam';
import { TeamLines, teamLook } from './TeamLines';

const ids = TestIds.PrivateContest;

/**
 * The winnings part of the finished layout; it vanishes when there is neither cash nor a ticket.
 */
function Won({ contestId, teams }: { contestId: number; teams: readonly JoinedTeamEntry[] }) {
  const { cash, ticketName } = winningsOf(teams);
  if (!cash && !ticketName) return null;
  const amount = cash ? rupeesRounded(cash) : '';
  // A ticket is spoken as the word "tickets" and not by its name, because on screen it is only an
  // icon. Cash and a ticket give the rounded sum followed by " + tickets"; a ticket alone gives
  // "tickets".
  const spoken = [amount, ticketName && 'tickets'].filter(Boolean).join(' + ');
  return (
    <View style={styles.won}>
      <View {...setTestIdPlatform(`pc-trophy-icon-${contestId}`)}>
        <Trophy width={24} />
      </View>
      <View {...setTestIdPlatform(ids.privateContestWinningAmount(contestId), spoken)} style={styles.prize}>
        <CardText weight="bold" size={12} color={colors.textGreenDraker1} lines={1}>
          {ticketName && amount ? `${amount} + ` : amount}
        </CardText>
        {ticketName ? <TicketIcon /> : null}
      </View>
    </View>
  );
}

/** How the user's best team does. Before there are ranks there is nothing to tell. */
export function PrivateStanding({ contest, isOver }: { contest: ContestRecord; isOver: boolean }) {
  const { contestId, userJoinedTeams: teams } = contest;
  const best = bestTeam(teams);
  // An empty list has no best team, so the whole row goes, along with its border and padding.
  if (!best) return null;
  // A best team that lacks a rank or score is still shown, with 0 in its place.
  const { rank = 0, score = 0, uName, userTeamName } = best;
  // Shared by both layouts, so the name keeps one test id when the match ends. The ids here are
  // built on the contest and not on the team, and so stay the same when another team becomes the
  // best.
  const team = { id: ids.privateContestTeam(contestId), owner: uName, name: userTeamName };
  const pointsId = ids.privateContestPoints(contestId);
  return (
    <View style={styles.row}>
      <Fact label="RANK" value={rank} valueId={ids.privateContestRank(contestId)} />
      {isOver ? (
        <>
          <View style={styles.team}>
            <TeamLines
              team={<OwnTeam {...team} label="TEAM - " look={teamLook} />}
              points={`POINTS - ${score}`}
              pointsId={pointsId}
            />
          </View>
          <Won contestId={contestId} teams={teams} />
        </>
      ) : (
        <>
          <Fact label="POINTS" value={score} valueId={pointsId} />
          <View style={styles.named}>
            <Fact
              label="TEAM"
              value={<OwnTeam {...team} look={factLook} />}
              teams={{ count: teams.length, id: `pc-joined-teams-${contestId}` }}
            />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The team and named wrappers are rows, so that the flex of what they hold acts on the width. In
 * the running layout the parts are 1 : 1 : 1.8, leaving the name the most room; winnings take only
 * the width they need.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 9,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter7,
  },
  team: { flex: 3, flexDirection: 'row' },
  named: { flex: 1.8, flexDirection: 'row' },
  won: { alignItems: 'center', gap: 2, marginLeft: 8 },
  prize: { flexDirection: 'row', alignItems: 'center' },
});
