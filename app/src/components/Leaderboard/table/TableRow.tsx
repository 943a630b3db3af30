/*
 * Draws one row of the leaderboard table. It reads its team from the board by id, takes the facts
 * common to the table from its parent, and gives TeamRow the finished parts: mark, rank, name,
 * side cell and winnings. The side cell depends on both the contest's kind and the match status,
 * and the expert's row has a name part of its own.
 */
import { StyleSheet } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { Picture } from '@/ui/common/Picture';
import { useStanding } from '../board';
import type { TeamRankState } from '../leaderboardModel';
import { NameText, OwnerText, PointsCell, RankText, SwitchCell, VipMark } from '../row/cells';
import { markOf } from '../row/markOf';
import { RankMark } from '../row/RankMark';
import { rowColour } from '../row/rowColour';
import { TeamRow } from '../row/TeamRow';
import { WinningsLine } from '../row/WinningsLine';
import { type WinningPart, winningsOf } from '../row/winningsOf';

const { MY_TEAM, EXPERT_TEAM } = Contest.TEAM_TYPE;
/**
 * The kinds of winnings that winningsOf is asked for here; 'boosted' isn't among them.
 */
const WINNINGS: readonly WinningPart[] = ['former', 'prize', 'ticket', 'doubled', 'goods'];

/** What is the same for all rows of the table. */
export type TableFacts = {
  matchStatus?: number;
  /** Against a mark of one's own choice, not against each other. */
  isAgainstScore: boolean;
  /** Of a contest with one great prize the goods are told elsewhere. */
  hidesGoods: boolean;
  offersVip: boolean;
  /** By the booster's id; absent for who isn't offered any. */
  boosterIcons?: Readonly<Record<string, string>>;
  onOpen: (team: TeamRankState) => void;
  onSwitch: (teamId: number) => void;
};

/**
 * The index is the row's position and is used only for its colour; test ids are built from teamId,
 * so they stay with the team when it moves.
 */
type TableRowProps = TableFacts & { teamId: number; index: number };

/**
 * The expert is named by loginid, with a picture if there is one, and never gets a VIP mark. Other
 * teams go through OwnerText, with the mark only where VIP is offered.
 */
function Name({ team, offersVip }: { team: TeamRankState; offersVip: boolean }) {
  const { data, teamType } = team;
  const { teamId, loginid = '', leaderboardImgUrl } = data;
  const id = `name-of-team-${teamId}`;
  if (teamType !== EXPERT_TEAM) {
    return (
      <>
        {offersVip && (data.isVip ?? data.vip) ? <VipMark id={`vip-img-team-${teamId}`} /> : null}
        <OwnerText id={id} team={team} />
      </>
    );
  }
  return (
    <>
      {leaderboardImgUrl ? (
        <Picture uri={leaderboardImgUrl} testID={`expert-img-team-${teamId}`} style={styles.expert} />
      ) : null}
      <NameText id={id} text={loginid} />
    </>
  );
}

/** One team: its place and how that has moved, whose it is, and its points. */
export function TableRow({ teamId, index, ...facts }: TableRowProps) {
  const { matchStatus, isAgainstScore, hidesGoods, boosterIcons, offersVip, onOpen, onSwitch } = facts;
  const team = useStanding(({ teams }) => teams.get(teamId));
  // Has to stand above the early return, since hooks must run in the same order on every render.
  // It therefore looks the team up again and may pass undefined to rowColour. The expert's rank is
  // read here too, so a change of it can recolour rows whose own team hasn't changed.
  const colour = useStanding(({ teams, expert }) =>
    rowColour(teams.get(teamId), index, {
      kind: isAgainstScore ? 'score' : 'ordinary',
      matchStatus,
      expertRank: expert?.rank,
    }),
  );
  if (!team) return null;
  const { data, teamType } = team;
  const isUpcoming = matchStatus === Match.MATCH_STATUS.UPCOMING;
  // Takes the last perk: with perkIds [3, 8] it looks up 8. An empty or absent list looks up key
  // 0, and no entry means no icon.
  const booster = boosterIcons?.[data.perkIds?.at(-1) ?? 0];
  // The goods are blanked on a copy, because data belongs to the board and is shared with its
  // other readers.
  const winnings = winningsOf(hidesGoods ? { ...data, whiteGoods: undefined } : data, WINNINGS);
  // The side cell has three cases. Against a score it holds points, shown as a dash before the
  // match; in other upcoming contests it holds the switch cell, whose handler is given for the
  // user's own teams only; after the start it holds the points.
  return (
    <TeamRow
      team={team}
      colour={colour}
      onPress={() => onOpen(team)}
      mark={
        <RankMark
          id={`rank-icon-${teamId}`}
          mark={markOf(team, { matchStatus, hasTrophy: !isAgainstScore })}
        />
      }
      rank={
        <>
          <RankText id={`rank-team-${teamId}`} rank={data.rank} />
          {booster ? (
            <Picture uri={booster} testID={`booster-team-${teamId}`} style={styles.booster} />
          ) : null}
        </>
      }
      name={<Name team={team} offersVip={offersVip} />}
      side={
        isAgainstScore ? (
          <PointsCell id={`points-${teamId}`} text={isUpcoming ? '-' : data.totalScore} />
        ) : isUpcoming ? (
          <SwitchCell teamId={teamId} onSwitch={teamType === MY_TEAM ? () => onSwitch(teamId) : undefined} />
        ) : (
          <PointsCell text={data.totalScore} />
        )
      }
      below={<WinningsLine winnings={winnings} />}
    />
  );
}

const styles = StyleSheet.create({
  expert: { width: 30, height: 30, borderRadius: 15 },
  booster: { position: 'absolute', left: 10, top: 10, width: 16, height: 16 },
});
