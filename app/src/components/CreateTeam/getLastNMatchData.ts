/*
 * Turns a player's recent statistics into labelled columns. Each table entry pairs a label with a
 * function that reads its value, and getLastNMatchData finds the entry by sport, or by role for
 * football, and runs it. A new sport needs a table here, and the order of entries is the order on
 * screen.
 */
import { BaseConstants } from '@/core/constants/BaseConstants';
import { CreateTeam } from '@/core/constants/CreateTeam';
import type { CricketForm, FootballForm, KabaddiForm, SquadPlayer } from '@/core/records/teams';

/**
 * All sports' fields merged and optional, so one reader type serves every table; a field of
 * another sport just reads as undefined.
 */
type Form = Partial<CricketForm & KabaddiForm & FootballForm>;
type Column = readonly [name: string, read: (form: Form) => number | string | undefined];

const { CRICKET, KABADDI, FOOTBALL } = BaseConstants.SPORTS_TYPE;
const { GK, DF_F, MF, FW } = CreateTeam.PLAYER_ROLES;

/**
 * Columns shared by several football roles are defined once, which keeps their labels the same.
 */
const minutes: Column = ['Mins', (form) => form.minutesPlayed];
const goals: Column = ['Goals', (form) => form.goals];
const assists: Column = ['Assists', (form) => form.assists];
const cleanSheets: Column = ['CS', (form) => form.cleanSheets];
const passes: Column = ['Passes', (form) => form.goodPasses];

/**
 * The second cricket column joins two counts into text: 2 and none give "2/0".
 */
const bySport: Readonly<Record<number, readonly Column[]>> = {
  [CRICKET]: [
    ['Run', (form) => form.runs],
    ['100/50', (form) => `${form.num100s ?? 0}/${form.num50s ?? 0}`],
    ['SR', (form) => form.strikeRate],
    ['Wkts', (form) => form.wickets],
    ['Econ', (form) => form.economy],
  ],
  [KABADDI]: [
    ['TP', (form) => form.totalPoints],
    ['Tackles', (form) => form.successfulTackles],
    ['Raids', (form) => form.successfulRaids],
    ['Super T', (form) => form.superTackles],
    ['Super R', (form) => form.superRaids],
  ],
};

/**
 * Football alone is split by role, so the same column number can mean different figures for two
 * players.
 */
const byFootballRole: Readonly<Record<number, readonly Column[]>> = {
  [GK]: [
    minutes,
    ['Saves', (form) => form.penaltiesSaved],
    cleanSheets,
    ['PS', (form) => form.penaltiesSaved],
    ['GC', (form) => form.goalsConceded],
  ],
  [DF_F]: [minutes, goals, assists, cleanSheets, ['Tackles', (form) => form.tackles]],
  [MF]: [minutes, goals, assists, cleanSheets, passes],
  [FW]: [minutes, goals, assists, ['Target', (form) => form.shotsOnTarget], passes],
};

/** One of the five columns, from 1, that tell how a player did lately. */
export function getLastNMatchData(
  sport: number,
  column: number,
  statistics: SquadPlayer['lastNMatchStatistics'],
  role: number,
): { name: string; value: number | string | undefined } | undefined {
  // A forward's column 4 is index 3, 'Target'. An unknown sport or role, or a column outside the
  // table, gives undefined rather than throwing.
  const found = (sport === FOOTBALL ? byFootballRole[role] : bySport[sport])?.[column - 1];
  if (!found) return undefined;
  const [name, read] = found;
  // Without statistics the readers get an empty object: the value is undefined, except for the
  // joined cricket column, which gives "0/0".
  return { name, value: read(statistics ?? {}) };
}
