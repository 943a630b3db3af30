import type { Sport } from './matches';

export type LbStatus = 1 | 11 | 21 | 31 | 41 | 51; // initial, upcoming, live, settlement in progress, abandoned, completed
export type SeriesLeaderboardInfo = {
  seriesId: number;
  headerTitle: string;
  seriesPhasedOut?: boolean;
  isSeriesLBNormalContestActive?: boolean;
  lobbyIcon?: string;
  bnzLobbyIcon?: string /* wins when not blank */;
  lbCardTopPannelUrl?: string /* sic */;
  lbCardBottomTxt?: string;
  moreMenuTitle?: string;
  moreMenuIcon?: string;
  contestLBSeriesIconUrl?: string;
  totalPrize?: number;
  defType?: 1 | 2;
};
export type LeaderboardSummary = {
  lbId: number;
  lbDName: string;
  status: LbStatus /* 31, 41, 51 hidden in the lobby */;
  totalPrize?: number;
  defType?: 1 | 2;
  lobbyIconUrl?: string;
};
export type LBDetails = {
  lbId: number /* the page adopts it */;
  lbName: string;
  lbDName: string;
  sportsType: Sport;
  status: LbStatus;
  howToPlayUrl: string;
  scoreUrl: string;
  lbBnrUrl?: string;
  defType: 1 | 2;
  lbStartDate?: string | number;
  lbEndDate?: string | number;
  firstPrize: number;
  totalPrize: number;
  prizeStructure: {
    prizeStructureDO: { rank: string /* unique */; amount: number }[];
    prizeDescription?: string[];
  };
};
export type LBRankEntry = {
  userId: number;
  userName: string;
  rank: number /* 0 "NA", -1 "Not Eligible" */;
  points: number;
  prize?: number;
  estPrize?: number /* while live */;
  rankDelta?: number /* >0 up, <0 down, 0 level */;
};
export type LBCard = {
  leaderboardDataDO: {
    lbId?: number;
    seriesId?: number;
    status: LbStatus;
    lastPrizeRank?: number;
    lobbyIconUrl?: string;
    cardTopBnrUrl?: string;
    lbText?: string;
    defType?: 1 | 2;
    totalPrize: number;
    lbDName: string;
  };
  userData?: { rank?: number; rankDelta?: number; points?: number; prize?: number; estPrize?: number };
};
export type LBMatch = {
  matchId: number /* as in the lobby lists */;
  seriesName: string;
  team1DName: string;
  team2DName: string;
  team1ImgUrl: string;
  team2ImgUrl: string;
  startTime: string | number;
};
export type LBScoreBreakup = {
  rank: number;
  userName: string;
  totalPoints: number;
  matchScores: {
    matchId: number;
    matchDName: string;
    points: number;
    basePoints: number;
    addtnlPoints?: number;
    lbPoints: number /* may be < 0 */;
    contestCnt?: number;
    totalEFee?: number;
  }[];
  scoringDetails: {
    scoringFormulaType: 1 | 2 /* BTE, normal */;
    cutoffPercentile?: number;
    additionalScoreType?: 0 | 1 | 2 /* by entry fee 1, by joins 2 */;
    additionalScoreBuckets?: { from: number; to: number; extraPoint: number }[];
  };
};
export type SeriesLeaderboardPage = {
  leaderboard: {
    userId: number;
    rank: number /* 0 "N/A" */;
    username: string;
    totalScore: number;
    prizeAmount?: number;
  }[];
  pagingToken?: string;
  sportsType: Sport;
  rank?: number /* own standing, top level; < 0 not eligible */;
  score?: number;
  loginid?: string;
  userId?: number;
  prizeAmount?: number;
  seriesBannerUrl?: string;
  expertSeriesVideoLink?: string /* ?v=ID */;
  seriesPhasedOut?: boolean;
  seriesCompleted?: boolean;
  tabHeaderTitle: string;
  seriesNotStartedText?: string;
  seriesPrizeDetail: { rank: string; amount: number }[];
  seriesPrizeText?: string[];
  minContestJoinNeededForPrize?: number;
};
