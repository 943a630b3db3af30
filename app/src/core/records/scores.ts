import type { Sport } from './matches';

export type LeaderboardEntry = {
  /** A user team's `userTeamId`. */
  teamId: number;
  rank: number;
  totalScore: number;
  username: string;
  teamName: string;
  prizeAmount?: number;
  prevPrizeAmount?: number;
  ticketName?: string;
  whiteGoods?: string;
  winDiscTxt?: string;
  additionalDYWWinning?: number;
  additionalPerkWinning?: number;
  perkIds?: number[];
  isVip?: boolean;
  vip?: boolean;
};
export type ExpertTeam = LeaderboardEntry & { loginid: string; leaderboardImgUrl: string; userId: number };
export type ContestLeaderboardPage = {
  contestId: number;
  /** At most 100; fewer than 100 = last page; may repeat own and expert teams */
  leaderboard: LeaderboardEntry[];
  myTeam: LeaderboardEntry[];
  /** Opaque, differs per page */
  pagingToken?: string;
  /** BTE */
  expertTeamDetails?: ExpertTeam;
  lbDetails?: {
    percent: number;
    /** Box only with rank */
    rank?: number;
    score: number;
    /** 2 needed on BTE */
    formulaType: 1 | 2;
  };
  baseRankPercent?: number;
};
export type FootballEvent = {
  eventType: 'GOAL_SCORED' | 'OWN_GOAL' | 'SUBSTITUTION' | 'YELLOW_CARD' | 'RED_CARD' | 'SECOND_YELLOW_CARD';
  minute: number;
  playerId: number;
  playerDName: string;
  substituteDname?: string;
  assistingPlayerDName?: string;
};
export type PlayerScoreLine = {
  playerId: number;
  playerDName: string;
  roleName: string;
  totalPoints: number;
  scoreBreakup: { [action: string]: { value: number | string; points: string /* "12.0" */ } };
  successfulRaids?: number;
  successfulTackles?: number;
  goals?: number;
  assists?: number;
  cleenSheets?: number;
};
export type TeamScoreboard = {
  teamDName: string;
  starters: PlayerScoreLine[];
  nonStarters: PlayerScoreLine[];
  eventTimeline?: FootballEvent[];
  allEvents?: FootballEvent[];
};
/** Of kabaddi and football. Two teams, as a rule; a board may come with fewer. */
export type TeamsBoard = { teams: TeamScoreboard[] };
export type BattingLine = {
  playerId: number;
  id: number;
  dname: string;
  /** How he got out. */
  status: string;
  runs: number;
  balls: number;
  fours: number;
  sixes: number;
  strikeRate: number;
};
export type BowlingLine = {
  playerId: number;
  id: number;
  dname: string;
  overs: number;
  maiden: number;
  runs: number;
  wickets: number;
  economyRate: number;
};
export type InningsScore = {
  teamId: number;
  teamName: string;
  score: number;
  wickets: number;
  overs: number;
  runRate: number;
  extras: number;
  batsmanScores: BattingLine[];
  bowlerScores: BowlingLine[];
};
export type FullScorecard = {
  /** With the board of that sport, and no other. */
  sportsType: Sport;
  fullScoreCard?: { teamScoreInfo: InningsScore[] };
  kabaddiFullScoreboard?: TeamsBoard;
  footballFullScoreboard?: TeamsBoard;
};
