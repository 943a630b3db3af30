/*
 * Reads scorecards and contest leaderboards. The boards are built up from player lines to teams to
 * `teamsBoard`, which the mini score of a football match uses as well.
 */
import type {
  ContestLeaderboardPage,
  ExpertTeam,
  FootballEvent,
  FullScorecard,
  InningsScore,
  LeaderboardEntry,
  PlayerScoreLine,
  TeamScoreboard,
  TeamsBoard,
} from '../../records/scores';
import { list, mapOf, plain, record } from '../readReply';

type CricketCard = NonNullable<FullScorecard['fullScoreCard']>;
type Points = PlayerScoreLine['scoreBreakup'][string];

/**
 * The keys of `scoreBreakup` are data, so each entry is checked by itself, and one that isn't a
 * record is dropped.
 */
const playerLine = record<PlayerScoreLine>({ scoreBreakup: mapOf(record<Points>({}, {})) }, {});
const events = list(record<FootballEvent>({}, {}));

const teamScoreboard = record<TeamScoreboard>(
  { starters: list(playerLine), nonStarters: list(playerLine) },
  { eventTimeline: events, allEvents: events },
);

export const teamsBoard = record<TeamsBoard>({ teams: list(teamScoreboard) }, {}, ['teams']);

const innings = record<InningsScore>(
  { batsmanScores: list(record({}, {})), bowlerScores: list(record({}, {})) },
  {},
);

/**
 * A board without `teams` is removed from the card, but the card stays: only a missing
 * `sportsType` makes it unusable.
 */
export const fullScorecard = record<FullScorecard>(
  {},
  {
    fullScoreCard: record<CricketCard>({ teamScoreInfo: list(innings) }, {}),
    kabaddiFullScoreboard: teamsBoard,
    footballFullScoreboard: teamsBoard,
  },
  ['sportsType'],
);

const perkIds = list(plain<number>());
/**
 * An entry without `teamId` is left out of both `leaderboard` and `myTeam`.
 */
const entry = record<LeaderboardEntry>({}, { perkIds }, ['teamId']);

/** Past the last page nothing is listed. */
export const leaderboardPage = record<ContestLeaderboardPage>(
  { leaderboard: list(entry), myTeam: list(entry) },
  { expertTeamDetails: record<ExpertTeam>({}, { perkIds }), lbDetails: record({}, {}) },
);
