import type { Sport } from './matches';

export type SquadPlayer = {
  // squad, team players, substitutes, best possible team
  id: number;
  name: string;
  dName: string;
  sportsType: Sport;
  role: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11; // cricket 1 BAT 2 BOWL 3 WK 4 ALL-R; kabaddi 5 RAID 6 ALL-R 7 DEF; football 8 FWD 9 MID 10 DEF 11 GK
  roleName: string;
  roleOrder?: number; // preview bands. cricket: WICKET_KEEPER 1, BATSMAN 2, ALL_ROUNDER 3, BOWLER 4 (client defaults); always send roleOrder for the others
  teamName: string; // MUST equal dName of the match's team1 or team2
  teamId: number; // side; lower id = side 1
  credits: number /* may be 8.5 */;
  points: number;
  selectedBy: number /* percent */;
  selCapPerc: number;
  selVcPerc: number;
  isTopPlayer: boolean;
  imgURL: string /* "" = stock figure */;
  selectionStatus?: 1 | 2 | 3; // playing, not playing, bench; absent/0 = not announced
  isLastMatchPlayed?: boolean;
  playerPerformanceDO?: { overAllValue: number; currentValue: number }; // 0 to 5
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
  players: SquadPlayer[] /* default list order */;
  maxCreditsAllowed: number /* 100 */;
  teamRule: {
    maxPlayerAllowed: number /* size of a team, e.g. 11 */;
    maxPlayersPerTeam: number /* most from one side, e.g. 7 */;
    captainCount: 1;
    viceCaptainCount: 1;
    maxSubstitutes?: number;
    minSubstitutes?: number; // absent/0 = 4 and 1
    playerRoleRule: {
      role: number;
      minPlayersPerRole: number;
      maxPlayersPerRole: number;
      roleOrder: number;
    }[];
  }; // every role of the sport
  pointRule: { captainMultiplier: number /* 2 */; viceCaptainMultiplier: number /* 1.5 */ };
  rulesDisclaimer?: string /* football */;
  isFirstTeam?: boolean;
};
export type UserTeam = {
  userTeamId: number;
  userTeamName: string;
  captainName: string[];
  viceCaptainName: string[];
  substituteCnt?: number; // substitutes row drawn only when PRESENT (0 counts)
  perkIds?: number[];
};
export type TeamDetail = {
  userTeamId: number;
  players: SquadPlayer[];
  captainIds: number[];
  viceCaptainIds: number[];
  substitutes: SquadPlayer[] /* priority order */;
  subInfo?: {
    outPlayerId: number /* a SUBSTITUTE of the team */;
    inPlayerId: number /* the field player who gets its mark */;
  }[];
  totalPoints?: number;
  score?: number /* shown when totalPoints is 0/absent */;
  rulesDisclaimer?: string;
};
export type UltimateTeam = {
  matchId: number;
  totalPoints: number /* a NUMBER */;
  players: (SquadPlayer & { isCaptain: boolean; isViceCaptain: boolean })[];
  rulesDisclaimer?: string;
};
