import type { ContestLeaderboardPage, ExpertTeam, LeaderboardEntry } from '@/core/records/scores';
import { firstNames } from './clubs';
import { type Contest, crowdIn } from './contests';
import { CROWD_TEAMS, type Lineup, scoreOf } from './crowd';
import { prizeBands, prizeOf } from './prizes';
import type { Joining, User } from './users';
import type { World } from './World';

const PAGE = 100;

type Row = { teamId: number; score: number; username: string; teamName: string; isVip: boolean; fee: number };

const nameOf = (teamId: number) => `${firstNames[teamId % firstNames.length]}${teamId % 9973}`;

/** Who is where in a contest now, and what that pays. Without scores nobody has a rank. */
export function standings(world: World, contest: Contest) {
  // Whole seconds, so that the contests of a match share the work.
  const now = Math.floor(world.now() / 1000) * 1000;
  const { fixture, template } = contest;
  const hasScores = ['live', 'review', 'over'].includes(fixture.phase(now));
  const { points } = fixture.board(now);
  const { prizeDetails, expertName, expertImgUrl = '' } = template.more?.(now) ?? {};
  const bands = prizeBands(template);

  const scoreOfTeam = (teamId: number) => scoreOf(world.lineup(fixture, teamId) as Lineup, points);
  const stranger = (teamId: number, username: string): Row => {
    const score = scoreOfTeam(teamId);
    return { teamId, score, username, teamName: 'Team 1', isVip: false, fee: template.fee };
  };
  const rowOf = ({ userId, teamId, fee }: Joining): Row => {
    const { loginId, isVip } = world.users.byId(userId) as User;
    const teamName = `Team ${world.teams.find(({ id }) => id === teamId)?.number}`;
    return { teamId, score: scoreOfTeam(teamId), username: loginId, teamName, isVip, fee };
  };
  const users = world.joinings
    .filter(({ contestId }) => contestId === contest.id)
    .map(rowOf)
    .sort((a, b) => b.score - a.score);
  const crowd = world.crowd(fixture).field(contest.id, crowdIn(contest, users.length, now), now);
  const places = users.map(({ score }, index) => crowd.ahead(score) + index);
  const rowAt = (place: number): Row => {
    const user = users[places.indexOf(place)];
    if (user) return user;
    const teamId = crowd.teamAt(place - places.filter((other) => other < place).length);
    return stranger(teamId, nameOf(teamId));
  };

  const expertsRow = stranger(CROWD_TEAMS, expertName ?? '');
  const prizeFor = (rank: number, { score, fee }: Row) => {
    if (prizeDetails) return score > expertsRow.score ? fee * prizeDetails.multiplier : 0;
    return prizeOf(bands, rank, crowd.level(score) + users.filter((other) => other.score === score).length);
  };
  const entry = (row: Row): LeaderboardEntry => {
    const { teamId, score, username, teamName, isVip } = row;
    const team = { teamId, username, teamName, isVip, vip: isVip };
    if (!hasScores) return { ...team, rank: 0, totalScore: 0 };
    const rank = 1 + crowd.ahead(score) + users.filter((other) => other.score > score).length;
    return { ...team, rank, totalScore: score, prizeAmount: prizeFor(rank, row) };
  };
  const expert: ExpertTeam | undefined = expertName
    ? { ...entry(expertsRow), loginid: expertName, leaderboardImgUrl: expertImgUrl, userId: 0 }
    : undefined;

  return {
    expert,
    of: (joining: Joining) => entry(rowOf(joining)),
    page(start: number) {
      const count = crowd.size + users.length;
      const end = Math.min(start + PAGE, count);
      const rows = Array.from({ length: Math.max(0, end - start) }, (_, index) => rowAt(start + index));
      return { leaderboard: rows.map(entry), pagingToken: end < count ? `${end}` : undefined };
    },
  };
}

export function leaderboardPage(
  world: World,
  contest: Contest,
  user: User,
  start = 0,
): ContestLeaderboardPage {
  const { of, page, expert } = standings(world, contest);
  const own = world.joiningsOf(user, contest.fixture.id).filter(({ contestId }) => contestId === contest.id);
  return { contestId: contest.id, ...page(start), myTeam: own.map(of), expertTeamDetails: expert };
}
