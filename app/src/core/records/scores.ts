import type { Sport } from './matches';

export type LeaderboardEntry = {
  teamId: number /* = userTeamId for the user's teams */;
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
}; // same value twice: the BTE table reads `vip`
export type ExpertTeam = LeaderboardEntry & { loginid: string; leaderboardImgUrl: string; userId: number };
export type ContestLeaderboardPage = {
  contestId: number;
  leaderboard: LeaderboardEntry[] /* at most 100; fewer than 100 = last page; may repeat own and expert teams */;
  myTeam: LeaderboardEntry[];
  pagingToken?: string /* opaque, differs per page */;
  expertTeamDetails?: ExpertTeam /* BTE */;
  lbDetails?: {
    percent: number;
    rank?: number /* box only with rank */;
    score: number;
    formulaType: 1 | 2 /* 2 needed on BTE */;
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
  cleenSheets?: number /* sic */;
};
export type TeamScoreboard = {
  teamDName: string;
  starters: PlayerScoreLine[];
  nonStarters: PlayerScoreLine[];
  eventTimeline?: FootballEvent[];
  allEvents?: FootballEvent[];
};
export type FootballBoard = { teams: [TeamScoreboard, TeamScoreboard] };
export type FullScorecard = {
  sportsType: Sport; // plus exactly one of:
  fullScoreCard?: {
    teamScoreInfo: {
      teamId: number;
      teamName: string;
      score: number;
      wickets: number;
      overs: number;
      runRate: number;
      extras: number;
      batsmanScores: {
        playerId: number;
        id: number;
        dname: string;
        status: string;
        runs: number;
        balls: number;
        fours: number;
        sixes: number;
        strikeRate: number;
      }[];
      bowlerScores: {
        playerId: number;
        id: number;
        dname: string;
        overs: number;
        maiden: number;
        runs: number;
        wickets: number;
        economyRate: number;
      }[];
    }[];
  };
  kabaddiFullScoreboard?: { teams: [TeamScoreboard, TeamScoreboard] };
  footballFullScoreboard?: FootballBoard;
}; // values are drawn as sent
