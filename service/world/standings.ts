/*
 * Ranks the teams of a contest at one moment and works out their prizes. standings merges the
 * users' joinings and the crowd into one order and returns functions that build entries on demand.
 * These share the points, bands and crowd taken when standings was called, so another moment needs
 * another call. leaderboardPage wraps them for one user, and winningsOf adds up the money of an
 * entry.
 */
import type { PrizeStructureEntry } from '@/core/records/contests';
import type { ContestLeaderboardPage, ExpertTeam, LeaderboardEntry } from '@/core/records/scores';
import { CUTOFF } from './campaigns';
import { firstNames } from './clubs';
import { winStreak } from './contestCatalogue';
import { bandsOf, type Contest, crowdIn, detailsOf } from './contests';
import { CROWD_TEAMS, type Lineup, scoreOf } from './crowd';
import { multiplierOf } from './doubling';
import { countsForLeaderboard } from './leaderboards';
import { inPaise, prizeOf } from './prizes';
import { playing } from './substitutions';
import type { Joining, User } from './users';
import type { World } from './World';

const PAGE = 100;
const NORMAL_FORMULA = 2;
const CROWDS_TEAM = 'Team 1';

/**
 * One shape for users, crowd and expert, so that entry ranks and pays them all by the same rules.
 */
type Row = {
  teamId: number;
  score: number;
  username: string;
  teamName: string;
  isVip: boolean;
  fee: number;
  perkIds: number[];
  milestone?: Joining['milestone'];
};
type Page = Pick<ContestLeaderboardPage, 'leaderboard' | 'pagingToken' | 'lbDetails' | 'baseRankPercent'>;

const nameOf = (teamId: number) => `${firstNames[teamId % firstNames.length]}${teamId % 9973}`;

const bandOf = (bands: PrizeStructureEntry[], place: number) =>
  bands.find(({ rank }) => {
    // A rank of '4-10' gives 4 and 10; a single '3' has no second part, so the end falls back to
    // 3.
    const [from, to = from] = rank.split('-').map(Number) as [number, number?];
    return place >= from && place <= to;
  });

/** Everything that a team has won, in money. */
export const winningsOf = ({
  prizeAmount = 0,
  additionalPerkWinning = 0,
  additionalDYWWinning = 0,
}: LeaderboardEntry) => prizeAmount + additionalPerkWinning + additionalDYWWinning;

/** Who is where in a contest at a moment, and what that pays. Without scores nobody has a rank. */
export function standings(world: World, contest: Contest, at = world.now()) {
  const { fixture, template } = contest;
  // Whole seconds of the match, as on its board, so that its contests share the work.
  const now = fixture.startsAt + Math.floor((at - fixture.startsAt) / 1000) * 1000;
  // Looks at the exact moment, while scores and crowd use the whole second: 12,345 ms after the
  // start counts as 12,000 for them.
  const isOver = fixture.phase(at) === 'over';
  const hasScores = fixture.hasScores(now);
  const { points } = fixture.board(now);
  const more = detailsOf(contest, now);
  const { prizeDetails, expertName, expertImgUrl = '', displayAttributes } = more;
  const bands = bandsOf(contest, world.teamsIn(contest), now);
  const boosters = displayAttributes?.boosterDetails ?? [];

  // Goes through playing, so substitutes who have come in count. Each team id given here must have
  // a line-up.
  const scoreOfTeam = (teamId: number) =>
    scoreOf(playing(fixture, world.lineup(fixture, teamId) as Lineup), points);
  // A crowd team has no joining, so its traits come from its id: with two boosters, a remainder of
  // 0 or 1 by 7 means the first or the second, and the rest have none.
  const stranger = (teamId: number, username: string): Row => ({
    teamId,
    score: scoreOfTeam(teamId),
    username,
    teamName: CROWDS_TEAM,
    isVip: teamId % 11 === 0,
    fee: template.fee,
    perkIds: boosters.filter((_, index) => teamId % 7 === index).map(({ perkId }) => perkId),
    milestone: more.mileStoneDetails?.find(({ selected }) => selected),
  });
  const rowOf = ({ userId, teamId, fee, perkIds = [], milestone }: Joining): Row => {
    const { loginId, isVip } = world.users.byId(userId) as User;
    const teamName = `Team ${world.teams.find(({ id }) => id === teamId)?.number}`;
    return {
      teamId,
      score: scoreOfTeam(teamId),
      username: loginId,
      teamName,
      isVip,
      fee,
      perkIds,
      milestone,
    };
  };
  // Best first, because the places below add a user's index to the number of crowd teams ahead.
  // The sort is stable, so equal scores keep their order in world.joinings.
  const users = world.joinings
    .filter(({ contestId }) => contestId === contest.id)
    .map(rowOf)
    .sort((a, b) => b.score - a.score);
  const crowd = world.crowd(fixture).field(contest.id, crowdIn(contest, users.length, now), now);
  const count = crowd.size + users.length;
  // Zero-based places of the users in the common order. With 3 crowd teams ahead of the first user
  // and 5 ahead of the second, they are 3 and 6; place 5 then has one user before it and goes to
  // the crowd's team 4.
  const places = users.map(({ score }, index) => crowd.ahead(score) + index);
  const teamAt = (place: number): Row | number =>
    users[places.indexOf(place)] ?? crowd.teamAt(place - places.filter((other) => other < place).length);
  const rowAt = (place: number): Row => {
    const team = teamAt(place);
    return typeof team === 'number' ? stranger(team, nameOf(team)) : team;
  };
  // Equal scores share a rank, and the ranks they use up are skipped: two users at rank 1 are
  // followed by rank 3.
  const rankOf = (score: number) =>
    1 + crowd.ahead(score) + users.filter((other) => other.score > score).length;

  // Built even if the contest names no expert. It isn't part of count, so it takes no place in the
  // list.
  const expertsRow = stranger(CROWD_TEAMS, expertName ?? '');
  const sharing = (score: number) =>
    crowd.level(score) + users.filter((other) => other.score === score).length;
  /** Before a prize was raised. */
  const formerBands = bands.some(({ prevAmount }) => prevAmount)
    ? bands.map((band) => ({ ...band, amount: band.prevAmount ?? band.amount }))
    : undefined;
  // A milestone goes before the multiplier, and that before the bands. A tie with the expert wins
  // nothing. At a fee of 45 a VIP multiplier of 3 pays 135; where there is none, a VIP gets the
  // ordinary one.
  const prizeFor = (rank: number, { score, fee, isVip, milestone }: Row) => {
    if (milestone) return score >= milestone.score ? milestone.prizeValue : 0;
    if (prizeDetails?.multiplier) {
      const { multiplier, vipMultiplier } = prizeDetails;
      return score > expertsRow.score ? fee * ((isVip && vipMultiplier) || multiplier) : 0;
    }
    return prizeOf(bands, rank, sharing(score));
  };
  const entry = (row: Row): LeaderboardEntry => {
    const { teamId, score, username, teamName, isVip, perkIds } = row;
    const team = { teamId, username, teamName, isVip, vip: isVip, perkIds };
    if (!hasScores) return { ...team, rank: 0, totalScore: 0 };
    const rank = rankOf(score);
    const prizeAmount = prizeFor(rank, row);
    const former = formerBands && prizeOf(formerBands, rank, sharing(score));
    // The client congratulates on what a booster has won.
    const booster = isOver ? boosters.find(({ perkId }) => perkIds.includes(perkId)) : undefined;
    const doubled = displayAttributes?.dyw ? multiplierOf(fixture, now) : 1;
    const { ticketName, whiteGoods } = bandOf(bands, rank) ?? {};
    // A win over the expert lowers the fee of a contest over several matches; fine matches say so beside the prize.
    const lowersFee = prizeAmount > 0 && !!prizeDetails?.multiplier && !!fixture.traits.expert;
    // prizeAmount stays the plain prize, and both extras are reckoned on it, not on each other:
    // 100 with a booster of 1.5 and a doubling gives 50 and 100 on top, which winningsOf adds up
    // to 250.
    return {
      ...team,
      rank,
      totalScore: score,
      prizeAmount,
      prevPrizeAmount: former === prizeAmount ? undefined : former,
      ticketName,
      whiteGoods,
      winDiscTxt: lowersFee ? `₹${winStreak.perWinDisc} Off` : undefined,
      additionalPerkWinning: booster && inPaise(prizeAmount * (booster.boosterMultiplier - 1)) / 100,
      additionalDYWWinning: doubled > 1 ? prizeAmount * (doubled - 1) : undefined,
    };
  };
  const expert: ExpertTeam | undefined = expertName
    ? { ...entry(expertsRow), loginid: expertName, leaderboardImgUrl: expertImgUrl, userId: 0 }
    : undefined;

  /** Changes with anybody's points, and with the number of teams. */
  const state = [...points].reduce((sum, [id, value]) => (sum * 31 + id + value) % 1_000_003, count);

  /** Where the points begin that count for the leaderboard over several matches. */
  function cutoff(): Page['lbDetails'] {
    // An empty contest has no row to read a score from, so it must stop here.
    if (!hasScores || !count || !countsForLeaderboard(template)) return undefined;
    // Of 250 teams at a cutoff of 30 percent this would read place 74, the 75th team. The rank
    // comes from its score, so a tie can make it smaller than 75.
    const { score } = rowAt(Math.ceil((count * CUTOFF) / 100) - 1);
    return { percent: CUTOFF, rank: rankOf(score), score, formulaType: NORMAL_FORMULA };
  }

  return {
    expert,
    of: (joining: Joining) => entry(rowOf(joining)),
    everybody: (): Pick<Row, 'teamId' | 'username' | 'teamName'>[] =>
      Array.from({ length: count }, (_, place) => {
        const team = teamAt(place);
        return typeof team === 'number'
          ? { teamId: team, username: nameOf(team), teamName: CROWDS_TEAM }
          : team;
      }),
    /** The rows after a token; a full page always names another one, if only an empty one. */
    page(token?: string | null): Page {
      // parseInt stops at the dash, so '100-k3' starts at 100, and the state behind it has no say
      // in where the page begins. A missing, unreadable or negative token starts at 0.
      const start = Math.max(0, Number.parseInt(token ?? '', 10) || 0);
      const rows = Array.from({ length: Math.max(0, Math.min(PAGE, count - start)) }, (_, index) =>
        rowAt(start + index),
      );
      // For baseRankPercent, an expert at rank 30 among 200 teams gives 15. It is undefined
      // without an expert, and 0 as long as there are no scores.
      return {
        leaderboard: rows.map(entry),
        pagingToken: rows.length === PAGE ? `${start + PAGE}-${state.toString(36)}` : undefined,
        lbDetails: cutoff(),
        baseRankPercent: expert?.rank && Math.ceil((expert.rank * 100) / Math.max(1, count)),
      };
    },
  };
}

export function leaderboardPage(
  world: World,
  contest: Contest,
  user: User,
  token?: string | null,
): ContestLeaderboardPage {
  const { of, page, expert } = standings(world, contest);
  // A user can be in the contest with several teams, so there is an entry for each joining,
  // whichever page was asked for.
  const own = world.joiningsOf(user, contest.fixture.id).filter(({ contestId }) => contestId === contest.id);
  return { contestId: contest.id, ...page(token), myTeam: own.map(of), expertTeamDetails: expert };
}
