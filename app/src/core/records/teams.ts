import type { Sport } from './matches';

export type SquadPlayer = {
  id: number;
  name: string;
  dName: string;
  sportsType: Sport;
  /** Cricket 1 BAT 2 BOWL 3 WK 4 ALL-R; kabaddi 5 RAID 6 ALL-R 7 DEF; football 8 FWD 9 MID 10 DEF 11 GK */
  role: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11;
  roleName: string;
  /** The row of the field view; cricket has defaults of its own. */
  roleOrder?: number;
  /** The `dName` of one of the match's teams. */
  teamName: string;
  /** Side; lower id = side 1 */
  teamId: number;
  credits: number;
  points: number;
  /** Percent */
  selectedBy: number;
  selCapPerc: number;
  selVcPerc: number;
  isTopPlayer: boolean;
  /** Empty for the stock figure. */
  imgURL: string;
  /** Playing, not playing, bench; absent/0 = not announced */
  selectionStatus?: 1 | 2 | 3;
  isLastMatchPlayed?: boolean;
  /** 0 to 5 */
  playerPerformanceDO?: { overAllValue: number; currentValue: number };
  lastNMatchStatistics?: CricketForm | KabaddiForm | FootballForm;
  playerIdTp?: number;
};
export type CricketForm = {
  runs: number;
  num100s: number;
  num50s: number;
  strikeRate: number;
  wickets: number;
  economy: number;
};
export type KabaddiForm = {
  totalPoints: number;
  successfulTackles: number;
  successfulRaids: number;
  superTackles: number;
  superRaids: number;
};
export type FootballForm = {
  minutesPlayed: number;
  penaltiesSaved: number;
  cleanSheets: number;
  goalsConceded: number;
  goals: number;
  assists: number;
  tackles: number;
  goodPasses: number;
  shotsOnTarget: number;
};
export type MatchSquad = {
  matchId: number;
  /** Default list order */
  players: SquadPlayer[];
  maxCreditsAllowed: number;
  teamRule: {
    /** Size of a team, e.g. 11 */
    maxPlayerAllowed: number;
    /** Most from one side, e.g. 7 */
    maxPlayersPerTeam: number;
    captainCount: 1;
    viceCaptainCount: 1;
    maxSubstitutes?: number;
    /** Absent/0 = 4 and 1 */
    minSubstitutes?: number;
    playerRoleRule: {
      role: number;
      minPlayersPerRole: number;
      maxPlayersPerRole: number;
      roleOrder: number;
    }[];
  };
  pointRule: { captainMultiplier: number /* 2 */; viceCaptainMultiplier: number /* 1.5 */ };
  /** Football */
  rulesDisclaimer?: string;
  isFirstTeam?: boolean;
};
export type UserTeam = {
  userTeamId: number;
  userTeamName: string;
  captainName: string[];
  viceCaptainName: string[];
  /** Absent where substitutes are not offered. */
  substituteCnt?: number;
  perkIds?: number[];
};
export type TeamDetail = {
  userTeamId: number;
  players: SquadPlayer[];
  captainIds: number[];
  viceCaptainIds: number[];
  /** Priority order */
  substitutes: SquadPlayer[];
  subInfo?: {
    /** A substitute of the team. */
    outPlayerId: number;
    /** The field player who gets its mark */
    inPlayerId: number;
  }[];
  totalPoints?: number;
  /** Shown while there are no total points. */
  score?: number;
  rulesDisclaimer?: string;
};
export type UltimateTeam = {
  matchId: number;
  totalPoints: number;
  players: (SquadPlayer & { isCaptain: boolean; isViceCaptain: boolean })[];
  rulesDisclaimer?: string;
};
