import type { Sport } from './matches';

/** Initial, upcoming, live, settlement in progress, abandoned, completed. */
export type LbStatus = 1 | 11 | 21 | 31 | 41 | 51;
export type SeriesLeaderboardInfo = {
  seriesId: number;
  headerTitle: string;
  seriesPhasedOut?: boolean;
  isSeriesLBNormalContestActive?: boolean;
  lobbyIcon?: string;
  /** Wins when not blank */
  bnzLobbyIcon?: string;
  lbCardTopPannelUrl?: string;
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
  /** 31, 41, 51 hidden in the lobby */
  status: LbStatus;
  totalPrize?: number;
  defType?: 1 | 2;
  lobbyIconUrl?: string;
};
export type LBDetails = {
  lbId: number;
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
/** Another leaderboard that the page of one tells of. */
export type AssociatedLB = {
  url?: string;
  lbName: string;
  fromDate: string | number;
  toDate: string | number;
  totalPrize: number;
};
export type LBRankEntry = {
  userId: number;
  userName: string;
  /** 0 "NA", -1 "Not Eligible" */
  rank: number;
  points: number;
  prize?: number;
  /** While live */
  estPrize?: number;
  /** >0 up, <0 down, 0 level */
  rankDelta?: number;
};
export type LBCard = {
  leaderboardDataDO: {
    lbId?: number;
    seriesId?: number;
    /** Missing for a series, as its prize and name are. */
    status?: LbStatus;
    lastPrizeRank?: number;
    lobbyIconUrl?: string;
    cardTopBnrUrl?: string;
    lbText?: string;
    defType?: 1 | 2;
    totalPrize?: number;
    lbDName?: string;
  };
  userData?: { rank?: number; rankDelta?: number; points?: number; prize?: number; estPrize?: number };
};
export type LBMatch = {
  /** As in the lobby lists */
  matchId: number;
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
    /** May be < 0 */
    lbPoints: number;
    contestCnt?: number;
    totalEFee?: number;
  }[];
  scoringDetails: {
    /** BTE, normal */
    scoringFormulaType: 1 | 2;
    cutoffPercentile?: number;
    /** By entry fee 1, by joins 2 */
    additionalScoreType?: 0 | 1 | 2;
    additionalScoreBuckets?: { from: number; to: number; extraPoint: number }[];
  };
};
export type SeriesLeaderboardPage = {
  leaderboard: {
    userId: number;
    /** 0 "N/A" */
    rank: number;
    username: string;
    totalScore: number;
    prizeAmount?: number;
  }[];
  pagingToken?: string;
  sportsType: Sport;
  /** Own standing, top level; < 0 not eligible */
  rank?: number;
  score?: number;
  loginid?: string;
  userId?: number;
  prizeAmount?: number;
  seriesBannerUrl?: string;
  /** ?v=ID */
  expertSeriesVideoLink?: string;
  seriesPhasedOut?: boolean;
  seriesCompleted?: boolean;
  tabHeaderTitle: string;
  seriesNotStartedText?: string;
  seriesPrizeDetail: { rank: string; amount: number }[];
  seriesPrizeText?: string[];
  minContestJoinNeededForPrize?: number;
};
