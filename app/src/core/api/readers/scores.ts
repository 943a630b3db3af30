import type {
  ContestLeaderboardPage,
  ExpertTeam,
  FootballBoard,
  FootballEvent,
  FullScorecard,
  LeaderboardEntry,
  PlayerScoreLine,
  TeamScoreboard,
} from '../../records/scores';
import { list, mapOf, plain, type Reader, record } from '../readReply';

type CricketCard = NonNullable<FullScorecard['fullScoreCard']>;
type Innings = CricketCard['teamScoreInfo'][number];
type Points = PlayerScoreLine['scoreBreakup'][string];

const playerLine = record<PlayerScoreLine>({ scoreBreakup: mapOf(record<Points>({}, {})) }, {});
const events = list(record<FootballEvent>({}, {}));

const teamScoreboard = record<TeamScoreboard>(
  { starters: list(playerLine), nonStarters: list(playerLine) },
  { eventTimeline: events, allEvents: events },
);

const bothTeams: Reader<[TeamScoreboard, TeamScoreboard]> = (value) => {
  const [first, second] = list(teamScoreboard)(value) ?? [];
  return first && second && [first, second];
};

export const footballBoard = record<FootballBoard>({ teams: bothTeams }, {}, ['teams']);

const innings = record<Innings>(
  { batsmanScores: list(record({}, {})), bowlerScores: list(record({}, {})) },
  {},
);

export const fullScorecard = record<FullScorecard>(
  {},
  {
    fullScoreCard: record<CricketCard>({ teamScoreInfo: list(innings) }, {}),
    kabaddiFullScoreboard: footballBoard,
    footballFullScoreboard: footballBoard,
  },
  ['sportsType'],
);

const perkIds = list(plain<number>());
const entry = record<LeaderboardEntry>({}, { perkIds }, ['teamId']);

/** Past the last page nothing is listed. */
export const leaderboardPage = record<ContestLeaderboardPage>(
  { leaderboard: list(entry), myTeam: list(entry) },
  { expertTeamDetails: record<ExpertTeam>({}, { perkIds }), lbDetails: record({}, {}) },
);
