/*
 * Shapes of a player once a match has points, and of the profile with career and match figures.
 * `role` takes its type from `SquadPlayer`, so the role codes are kept in one place.
 */
import type { Sport } from './matches';
import type { CricketForm, SquadPlayer } from './teams';

export type CompletedPlayer = {
  id: number;
  name: string;
  teamName: string;
  teamId: number;
  sportsType: Sport;
  role: SquadPlayer['role'];
  imgURL?: string;
  selectPerc: number;
  points: number;
  /**
   * A number and not a boolean: `=== true` never matches, and `isMyPlayer && x` gives 0, not
   * false.
   */
  isMyPlayer: 0 | 1;
  isUltimatePlayer?: boolean;
};

/** `gameType`: 1 T20, 2 ODI, 3 Test, 100 "Black & White", 6 shows `seriesName`. */
type CareerLine = { gameType: number; seriesName?: string; innings: number; average: number };

export type PlayerProfile = {
  playerName: string;
  roleName: string;
  teamName: string;
  battingStyle: string;
  bowlingStyle: string;
  nationality: string;
  careerStatistics: {
    batting: (CareerLine & {
      runs: number;
      highestScore: number;
      strikeRate: number;
      num100s: number;
      num50s: number;
    })[];
    /**
     * `bestBowling` is text, unlike the figures beside it, so it can't be compared as a number.
     */
    bowling: (CareerLine & { wickets: number; economy: number; balls: number; bestBowling: string })[];
  };
  lastNMatchStatistics: CricketForm;
  matchwiseStatistics: {
    matchName: string;
    runs: number;
    ballsFaced: number;
    wicketsTaken: number;
    runsGiven: number;
    selectedPercentage: number;
    points: number;
  }[];
};
