/*
 * Turns the optional statistics of a profile into plain tables of headings and rows. The functions
 * are pure and accept missing sections, which give a table without rows. Missing single values
 * stay undefined, so that the drawing side can choose how to show them, while combined values are
 * formatted here.
 */
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { PlayerProfile } from '@/core/records/players';

export type Table = {
  headings: readonly string[];
  /**
   * Values follow the order of the headings; whoever adds or moves a column must change both
   * lists.
   */
  rows: readonly (readonly Value[])[];
};

/** A series names itself. */
const SERIES = 6;

/**
 * A series is labelled by its seriesName, other types through the GAME_TYPE map. An unknown type
 * or a nameless series gives an empty label, not undefined.
 */
const formatOf = ({ gameType, seriesName }: { gameType: number; seriesName?: string }) =>
  (gameType === SERIES ? seriesName : LegacyEnums.GAME_TYPE[gameType]) ?? '';

type Value = string | number | undefined;

/** Of two values that belong together one may be missing, or both. */
const pair = (one: Value, other: Value) =>
  one === undefined && other === undefined ? undefined : `${one ?? '-'}/${other ?? '-'}`;

type Statistics = Pick<
  Partial<PlayerProfile>,
  'careerStatistics' | 'lastNMatchStatistics' | 'matchwiseStatistics'
>;

/**
 * In the last column 1 and 2 become '1/2', 1 with a missing partner '1/-', and two missing values
 * stay undefined.
 */
export const battingTable = ({ careerStatistics }: Statistics): Table => ({
  headings: ['Batting', 'Runs', 'Inns', 'HS', 'Avg', 'SR', '100/50'],
  rows: (careerStatistics?.batting ?? []).map((line) => [
    formatOf(line),
    line.runs,
    line.innings,
    line.highestScore,
    line.average,
    line.strikeRate,
    pair(line.num100s, line.num50s),
  ]),
});

export const bowlingTable = ({ careerStatistics }: Statistics): Table => ({
  headings: ['Bowling', 'Wkts', 'Inns', 'BBI', 'Avg', 'Econ', 'Balls'],
  rows: (careerStatistics?.bowling ?? []).map((line) => [
    formatOf(line),
    line.wickets,
    line.innings,
    line.bestBowling,
    line.average,
    line.economy,
    line.balls,
  ]),
});

/**
 * Gives at most one row, a summary of the matches together, and no row name in front of it.
 */
export function lastMatchesTable({ lastNMatchStatistics: last }: Statistics): Table {
  const headings = ['Runs', '100/50', 'SR', 'Wkts', 'Econ'];
  if (!last) return { headings, rows: [] };
  const { runs, num100s, num50s, strikeRate, wickets, economy } = last;
  return { headings, rows: [[runs, pair(num100s, num50s), strikeRate, wickets, economy]] };
}

/**
 * With 45 runs and 30 balls the cell reads '45 (30)'; balls without runs give '- (30)', and runs
 * without balls stay a bare number. The percent sign is added to a known value alone, so a missing
 * one doesn't turn into text.
 */
export const matchesTable = ({ matchwiseStatistics }: Statistics): Table => ({
  headings: ['Match', 'Runs', 'Wickets', 'Selected by', 'Points'],
  rows: (matchwiseStatistics ?? []).map((match) => [
    match.matchName,
    match.ballsFaced === undefined ? match.runs : `${match.runs ?? '-'} (${match.ballsFaced})`,
    pair(match.wicketsTaken, match.runsGiven),
    match.selectedPercentage === undefined ? undefined : `${match.selectedPercentage}%`,
    match.points,
  ]),
});
