/*
 * Draws one row for a match that is no longer live: the rank and points of the user's best team
 * and, where a prize may be shown, a trophy with a ribbon below it. The best team fills the texts
 * and test ids, while the winnings are worked out from all the joined teams. The caller decides
 * through its two flags whether the prize appears at all and whether the ribbon is left out.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { Trophy } from '../../Commons/Trophy';
import { bestTeam, hasWon, winningsOf } from '../joinedTeams';
import { Fact } from './Fact';
import { TeamLines } from './TeamLines';
import { WonRibbon } from './WonRibbon';

const ids = TestIds.JoinedContests;

type FinalStandingProps = {
  contest: ContestRecord;
  /** An abandoned match pays nothing. */
  showsPrize: boolean;
  /** The sum then stands at the card's foot. */
  isDoubled: boolean;
};

/** Where the user's best team has ended, and what it was worth. */
export function FinalStanding({ contest, showsPrize, isDoubled }: FinalStandingProps) {
  const { userJoinedTeams } = contest;
  const best = bestTeam(userJoinedTeams);
  const won = winningsOf(userJoinedTeams);
  // Without a best team the row still stands, with rank 0, a dash for the name and test ids built
  // on 0.
  const { userTeamId = 0, userTeamName = '-', rank, score } = best ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.rank}>
        <Fact
          label="RANK"
          labelId={ids.rank(userTeamId)}
          value={rank ?? '0'}
          valueId={ids.rankValue(userTeamId)}
        />
      </View>
      <TeamLines
        team={`TEAM - ${userTeamName}`}
        teamId={ids.team(userTeamId)}
        points={`POINTS - ${score ?? '0'}`}
        pointsId={ids.points(userTeamId)}
      />
      {showsPrize && best && hasWon(won) ? (
        <View style={styles.won}>
          <Trophy />
          {isDoubled ? null : <WonRibbon won={won} contest={contest} />}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rank: { width: '25%', flexDirection: 'row' },
  won: { minWidth: 78, alignItems: 'center', gap: 2 },
});
