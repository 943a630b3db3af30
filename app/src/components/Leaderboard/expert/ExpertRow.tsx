/*
 * Draws the row of one team on the board where teams are measured against an expert. The row gets
 * only an id and looks up its team, and the expert's rank for its colour, in the shared standing
 * through useStanding. It works out the parts and hands them to TeamRow, which gets the press as a
 * callback that passes the whole team record. The match status picks the end of the row: a switch
 * cell while the match is upcoming, points in any other case.
 */
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { TestIds } from '@/ui/testIds/TestIds';
import { useStanding } from '../board';
import type { TeamRankState } from '../leaderboardModel';
import { OwnerText, PointsCell, RankText, SwitchCell, VipMark } from '../row/cells';
import { markOf } from '../row/markOf';
import { RankMark } from '../row/RankMark';
import { rowColour } from '../row/rowColour';
import { TeamRow } from '../row/TeamRow';
import { WinningsLine } from '../row/WinningsLine';
import { type WinningPart, winningsOf } from '../row/winningsOf';

const ids = TestIds.Leaderboard;
const WINNINGS: readonly WinningPart[] = ['prize', 'ticket', 'discount'];

type ExpertRowProps = {
  teamId: number;
  index: number;
  matchStatus?: number;
  offersVip: boolean;
  onOpen: (team: TeamRankState) => void;
  onSwitch: (teamId: number) => void;
};

/** A team that plays against the expert: the user's own say by their colour whether they are ahead of him. */
export function ExpertRow({ teamId, index, matchStatus, offersVip, onOpen, onSwitch }: ExpertRowProps) {
  const team = useStanding(({ teams }) => teams.get(teamId));
  // The expert may not be known yet, and then expertRank is undefined. The index is the place in
  // the list and not the team's rank.
  const colour = useStanding(({ teams, expert }) =>
    rowColour(teams.get(teamId), index, { kind: 'expert', matchStatus, expertRank: expert?.rank }),
  );
  // Both hooks stand above this return because React needs the same hooks in every render, so
  // rowColour has to cope with an unknown team too.
  if (!team) return null;
  const { data, teamType } = team;
  // Other people's rows get the switch cell as well, but without a handler.
  const isOwn = teamType === Contest.TEAM_TYPE.MY_TEAM;
  return (
    <TeamRow
      team={team}
      colour={colour}
      onPress={() => onOpen(team)}
      mark={<RankMark id={`rank-icon-${index + 1}`} mark={markOf(team, { matchStatus })} />}
      rank={<RankText id={ids.bteLeaderboardRank(teamId)} rank={data.rank} />}
      name={
        <>
          {offersVip && (data.isVip ?? data.vip) ? <VipMark /> : null}
          <OwnerText id={ids.bteLeaderboardTeam(teamId)} team={team} />
        </>
      }
      side={
        matchStatus === Match.MATCH_STATUS.UPCOMING ? (
          <SwitchCell teamId={teamId} onSwitch={isOwn ? () => onSwitch(teamId) : undefined} />
        ) : (
          <PointsCell id={ids.bteLeaderboardPoints(teamId)} text={data.totalScore} />
        )
      }
      below={
        <WinningsLine id={ids.bteLeaderboardWinningText(teamId)} winnings={winningsOf(data, WINNINGS)} />
      }
    />
  );
}
