import type { LeaderboardSummary, SeriesLeaderboardInfo } from './leaderboards';
import type { FootballBoard } from './scores';
import type { Millis } from './units';

/** cricket, kabaddi, football */
export type Sport = 1 | 2 | 3;
export type MatchRecord = {
  matchId: number;
  seriesId: number;
  sportsType: Sport;
  matchStatus: 1 | 2 | 3 | 4; // upcoming, live, completed, abandoned
  matchSubStatus: number; // upcoming: 14 = contests open (any other: cannot be opened); live: 20 = under review
  matchStartTime: Millis;
  matchFreezeTime: Millis; // freeze = deadline for teams and joins
  matchRegStartTime?: Millis; // analytics only
  regHoursInMillis: number; // length of the window before the deadline in which a countdown replaces the date
  team1: MatchTeam;
  team2: MatchTeam;
  seriesDname?: string;
  seriesName?: string;
  displayName?: string;
  gameType?: number;
  gameTypeStr?: string; // last three and seriesName: analytics, group header
  score?: string; // TEXT, see below
  miniScore?: CricketMiniScore | { football: FootballBoard };
  coverageInfo?: string;
  isJoined: boolean;
  joinedContests: number; // the user's; update after every join
  isParent?: boolean;
  groupId?: number; // main match of a multi-match group
  displayPlayerSelection?: boolean;
  tossResultText?: string; // line-ups announced
  isMarquee?: boolean;
  specialSeries?: boolean;
  seriesAssets?: { cupImg?: string };
  coinMult?: number; // sent back by the join
  restrictSeriesLeaderboard: boolean; // absent counts as TRUE: send false
  expertDesc?: string;
  expertImgUrl?: string; // beat-the-expert
  addInfo?: {
    lbIds?: number[];
    totalLBPrize?: number;
    tileTagImgUrl?: string;
    nxtMatchStartTime?: Millis;
    infoType?: number /* 1 = bold expert text */;
    mTileBGImg?: string;
    mTileSrsImg?: string;
    substitutionEnabled?: boolean;
    expertAdviceType?: 1 | 2 | 3 | 4; // none, match preview page, video cricBuzzVideoLink, video cricInfoVideoLink
    cricBuzzVideoLink?: string;
    cricInfoVideoLink?: string;
    dYWProps?: DYWProps; // double-your-winnings; never shown in the store flavour
    matchResult?: { isDraw: boolean; winnerTid?: number }; // once over
  };
};
export type MatchTeam = {
  id: number;
  name?: string;
  dName: string /* "IND" */;
  teamFlagURL?: string;
  teamJerseyURL?: string /* used without a flag */;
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
export type MatchMap = { 1: MatchRecord[]; 2: MatchRecord[]; 3: MatchRecord[] }; // by status; all three keys, or {} for none at all; (dev) abandoned ones go into 3
export type MatchGroupInfo = {
  groupId: number /* = matchId of the parent */;
  groupName?: string;
  matchIdList: number[] /* parent included, display order */;
};
export type SportsTabInfo = {
  sportsType: Sport;
  displayName: string;
  orderNum: number;
  displayOption: boolean /* false = tab dropped */;
  isHighlight?: boolean;
  highlightCnt?: number;
  assetUrl?: string;
};
export type MatchListReply = {
  matches: MatchMap;
  systemTime: Millis /* server clock, drives every countdown */;
  groupInfo?: { 1?: MatchGroupInfo[]; 2?: MatchGroupInfo[]; 3?: MatchGroupInfo[] };
  controlFlags?: object; // stored whole, not read
  seriesLeaderBoards?: { [sport: string]: SeriesLeaderboardInfo };
  lbDetails?: LeaderboardSummary[];
};
export type CricketMiniScore = {
  message?: string /* replaces the rest */;
  batsmen?: { dname: string; runs: number; balls: number }[] /* striker first */;
  bowlers?: { dname: string; wickets: number; runs: number; overs: number }[];
  thisOvers?: string[] /* "1","W","4"; last 8 shown */;
};
