import type { LeaderboardSummary, SeriesLeaderboardInfo } from './leaderboards';
import type { TeamsBoard } from './scores';
import type { Millis } from './units';

/** 1 cricket, 2 kabaddi, 3 football */
export type Sport = 1 | 2 | 3;
export type MatchRecord = {
  matchId: number;
  seriesId: number;
  sportsType: Sport;
  /** Upcoming, live, completed, abandoned */
  matchStatus: 1 | 2 | 3 | 4;
  /** Upcoming: 14 = contests open (any other: cannot be opened); live: 20 = under review */
  matchSubStatus: number;
  matchStartTime: Millis;
  /** The deadline for teams and joins. */
  matchFreezeTime: Millis;
  /** Analytics only */
  matchRegStartTime?: Millis;
  /** Length of the window before the deadline in which a countdown replaces the date */
  regHoursInMillis: number;
  team1: MatchTeam;
  team2: MatchTeam;
  seriesDname?: string;
  seriesName?: string;
  displayName?: string;
  gameType?: number;
  gameTypeStr?: string;
  /** Cricket "IND 120/3 (14.2) : AUS yet to bat"; the others "MUM 2,67 min,1 GOA". */
  score?: string;
  miniScore?: CricketMiniScore | { football: TeamsBoard };
  coverageInfo?: string;
  isJoined: boolean;
  /** How many of the match's contests the user has joined. */
  joinedContests: number;
  isParent?: boolean;
  /** Main match of a multi-match group */
  groupId?: number;
  displayPlayerSelection?: boolean;
  /** Line-ups announced */
  tossResultText?: string;
  isMarquee?: boolean;
  specialSeries?: boolean;
  seriesAssets?: { cupImg?: string };
  /** Sent back by the join */
  coinMult?: number;
  /** Absent counts as true. */
  restrictSeriesLeaderboard: boolean;
  expertDesc?: string;
  expertImgUrl?: string;
  addInfo?: {
    lbIds?: number[];
    totalLBPrize?: number;
    tileTagImgUrl?: string;
    nxtMatchStartTime?: Millis;
    /** 1 = bold expert text */
    infoType?: number;
    mTileBGImg?: string;
    mTileSrsImg?: string;
    substitutionEnabled?: boolean;
    /** 1 none, 2 the match preview page, 3 and 4 one of the two videos. */
    expertAdviceType?: 1 | 2 | 3 | 4;
    cricBuzzVideoLink?: string;
    cricInfoVideoLink?: string;
    /** Double-your-winnings; never shown in the store flavour */
    dYWProps?: DYWProps;
    /** Once over */
    matchResult?: { isDraw: boolean; winnerTid?: number };
  };
};
export type MatchTeam = {
  id: number;
  name?: string;
  /** "IND" */
  dName: string;
  teamFlagURL?: string;
  /** Used without a flag */
  teamJerseyURL?: string;
};
export type DYWProps = {
  isDYW: boolean;
  wngTid?: number;
  wngMult?: number;
  drawMult?: number;
  assets?: {
    cSImg: string;
    cSSubTxt: string;
    csBgImg: string;
    animUrl: string;
    mTileBGImg: string;
    mTileSrsImg: string;
  };
};
/** By status; abandoned matches are among the completed. */
export type MatchMap = { 1: MatchRecord[]; 2: MatchRecord[]; 3: MatchRecord[] };
export type MatchGroupInfo = {
  /** The parent's match id. */
  groupId: number;
  groupName?: string;
  /** Parent included, display order */
  matchIdList: number[];
};
export type SportsTabInfo = {
  sportsType: Sport;
  displayName: string;
  orderNum: number;
  /** False = tab dropped */
  displayOption: boolean;
  isHighlight?: boolean;
  highlightCnt?: number;
  assetUrl?: string;
};
export type MatchListReply = {
  matches: MatchMap;
  /** Server clock, drives every countdown */
  systemTime: Millis;
  groupInfo?: { 1?: MatchGroupInfo[]; 2?: MatchGroupInfo[]; 3?: MatchGroupInfo[] };
  /** Kept whole for the screens. */
  controlFlags?: object;
  seriesLeaderBoards?: { [sport: string]: SeriesLeaderboardInfo };
  lbDetails?: LeaderboardSummary[];
};
export type CricketMiniScore = {
  /** Replaces the rest */
  message?: string;
  /** Striker first */
  batsmen?: { dname: string; runs: number; balls: number }[];
  bowlers?: { dname: string; wickets: number; runs: number; overs: number }[];
  /** "1","W","4"; last 8 shown */
  thisOvers?: string[];
};
