import type { ContestRecord } from '@/core/records/contests';
import type { WsMessage } from '@/shell/services/sockets/WsMessage';

type Standing = { rank: number; totalScore: number };
type TeamStanding = Standing & { teamId: number };

/** How one of the user's teams stands in a contest, and the expert that it plays against. */
export type RankPush = TeamStanding & {
  matchId: number;
  contestId: number;
  expert?: Standing;
};

const numberOf = (value: unknown) => (typeof value === 'number' ? value : 0);

/** A push in which a rank or a score is missing, or still 0, says nothing yet. */
export function readRankPush(message: WsMessage): RankPush | null {
  const [matchId, contestId, teamId] = [message.matchId, message.contestId, message.teamId].map(numberOf);
  const rank = numberOf(message.rank);
  const totalScore = numberOf(message.totalScore);
  if (!matchId || !contestId || !teamId || !rank || !totalScore) return null;
  const expert = message.expertTeamDetails as Partial<Standing> | null | undefined;
  const expertRank = numberOf(expert?.rank);
  return {
    matchId,
    contestId,
    teamId,
    rank,
    totalScore,
    ...(expertRank && { expert: { rank: expertRank, totalScore: expert?.totalScore ?? 0 } }),
  };
}

/** The contest with the team's new place; the same record when the team isn't one of the user's. */
export function withRank(contest: ContestRecord, { teamId, rank, totalScore }: TeamStanding): ContestRecord {
  const teams = contest.userJoinedTeams;
  if (!teams.some(({ userTeamId }) => userTeamId === teamId)) return contest;
  const userJoinedTeams = teams.map((team) =>
    team.userTeamId === teamId ? { ...team, rank, score: totalScore } : team,
  );
  return { ...contest, userJoinedTeams };
}
