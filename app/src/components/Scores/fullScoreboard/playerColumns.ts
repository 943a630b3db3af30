/*
 * Describes the kabaddi and football tables as data: which figures to show, how wide, and how to
 * build the test ids. PlayerTable looks up one entry by sport, so another figure needs only
 * another column here.
 */
import type { PlayerScoreLine } from '@/core/records/scores';
import { TestIds } from '@/ui/testIds/TestIds';
import type { FigureColumn } from './figures';

const ids = TestIds.ScoreBoard;

type Table = {
  columns: readonly FigureColumn<PlayerScoreLine>[];
  /**
   * Called for non starters as well, whatever the name of the builder behind it.
   */
  nameId: (playerId: number) => string;
  infoId: (playerId: number) => string;
};

/**
 * Spread into the last column of both sports, which add their own head and width: "Points" at 50
 * for kabaddi, "Pts" at 46 for football.
 */
const points = {
  headId: ids.pointsHeader,
  value: ({ totalPoints }: PlayerScoreLine) => totalPoints,
  id: ({ playerId }: PlayerScoreLine) => ids.points(playerId),
  isStrong: true,
};

/** What each sport counts of a player. */
export const playerTables = {
  kabaddi: {
    columns: [
      {
        head: 'Succ. Raid',
        headId: ids.succRaidHeader,
        width: 46,
        value: ({ successfulRaids }) => successfulRaids,
        id: ({ playerId }) => ids.succRaid(playerId),
      },
      {
        head: 'Succ. Tackle',
        headId: ids.succTackleHeader,
        width: 46,
        value: ({ successfulTackles }) => successfulTackles,
        id: ({ playerId }) => ids.succTackle(playerId),
      },
      { head: 'Points', width: 50, ...points },
    ],
    nameId: ids.startersPlayerId,
    infoId: ids.iButton,
  },
  football: {
    columns: [
      {
        head: 'G',
        headId: ids.goalsHeader,
        width: 28,
        value: ({ goals }) => goals,
        id: ({ playerId }) => ids.playerGoal(playerId),
      },
      {
        head: 'A',
        headId: ids.assistsHeader,
        width: 28,
        value: ({ assists }) => assists,
        id: ({ playerId }) => ids.playerAssist(playerId),
      },
      {
        head: 'CS',
        headId: ids.cleensheetHeader,
        width: 28,
        value: ({ cleenSheets }) => cleenSheets,
        id: ({ playerId }) => ids.playerCleensheet(playerId),
      },
      { head: 'Pts', width: 46, ...points },
    ],
    nameId: ids.playerName,
    infoId: ids.playerInfo,
  },
} as const satisfies Record<string, Table>;

/**
 * Taken from the keys, so it is now "kabaddi" or "football" and grows with the table. The key also
 * ends up in the hint's test id and its counter.
 */
export type BoardSport = keyof typeof playerTables;
