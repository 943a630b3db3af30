/*
 * Reads teams, squads and player profiles. Small readers for ids, names and recent form are shared
 * by the larger ones. How strict a player reader is depends on its use: a squad to pick from asks
 * for more than a team that already exists.
 */
import type { CompletedPlayer, PlayerProfile } from '../../records/players';
import type {
  CricketForm,
  FootballForm,
  KabaddiForm,
  MatchSquad,
  SquadPlayer,
  TeamDetail,
  UltimateTeam,
  UserTeam,
} from '../../records/teams';
import { list, plain, type Reader, record, texts } from '../readReply';

type TeamRule = MatchSquad['teamRule'];

const ids = list(plain<number>());
const names = list(plain<string>());
const formOfPlayer = {
  playerPerformanceDO: record<NonNullable<SquadPlayer['playerPerformanceDO']>>({}, {}),
  lastNMatchStatistics: record<CricketForm & KabaddiForm & FootballForm>({}, {}),
};

/**
 * Captains' names are lists, and empty ones if missing, so they can be looped over without a
 * check. `perkIds` may stay absent.
 */
export const userTeam = record<UserTeam>({ captainName: names, viceCaptainName: names }, { perkIds: ids }, [
  'userTeamId',
]);

/**
 * These are passed as fields that are always there, so a player without a picture has `imgURL:
 * ''`.
 */
const named = texts('name', 'dName', 'teamName', 'imgURL');
const player = record<SquadPlayer>(named, formOfPlayer, ['id']);
/** Without a price or a role nobody can be picked. */
const eligible = record<SquadPlayer>(named, formOfPlayer, ['id', 'role', 'credits']);

const squad = record<MatchSquad>(
  {
    players: list(eligible),
    teamRule: record<TeamRule>({ playerRoleRule: list(record({}, {})) }, {}),
    pointRule: record({}, {}),
  },
  {},
  ['players', 'teamRule'],
);

/** An empty squad would read as if all players of a team had left it. */
export const matchSquad: Reader<MatchSquad> = (value) => {
  const read = squad(value);
  // `squad` refuses a missing list but accepts an empty one, and the list can become empty while
  // it is read: if two players arrive and neither has `credits`, both are dropped and `players` is
  // `[]`.
  return read?.players.length ? read : undefined;
};

/**
 * Uses `player`, not `eligible`: somebody already in a team is shown even without a role or a
 * price.
 */
export const teamDetail = record<TeamDetail>(
  { players: list(player), captainIds: ids, viceCaptainIds: ids, substitutes: list(player) },
  { subInfo: list(record({}, {})) },
  ['players'],
);

export const ultimateTeam = record<UltimateTeam>(
  { players: list(record<UltimateTeam['players'][number]>({}, formOfPlayer, ['id'])) },
  {},
  ['players'],
);

export const completedPlayer = record<CompletedPlayer>({}, {}, ['id']);

/**
 * Nothing is needed, so an empty record gives a profile with empty statistics, including both
 * lists inside `careerStatistics`.
 */
export const playerProfile = record<PlayerProfile>(
  {
    careerStatistics: record<PlayerProfile['careerStatistics']>(
      { batting: list(record({}, {})), bowling: list(record({}, {})) },
      {},
    ),
    lastNMatchStatistics: record({}, {}),
    matchwiseStatistics: list(record({}, {})),
  },
  {},
);
