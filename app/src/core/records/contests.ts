import type { MatchRecord, Sport } from './matches';
import type { UserTeam } from './teams';
import type { Millis } from './units';

export type ContestRecord = {
  // identity
  contestId: number;
  contestTemplateId: number /* unique within a match; key of join-count pushes and page merges */;
  oldContestId?: number /* set by the client: the template's contest before a later page replaced it */;
  matchId: number;
  sportsType?: Sport;
  contestTabNumber?: number /* 9999 = private tab */;
  contestTabName?: string /* analytics */;
  // kind
  contestCategoryType: 1 | 2 | 3 | 4; // normal, beat-the-expert (BTE), BTE with chosen fee, beat-the-score (BTS)
  prizeType: 1 | 2 | 3; // practice, cash, promotional
  prizePoolType?: number; // 1 guaranteed, 3 ultimate guaranteed, other = not guaranteed
  creationType?: 1 | 2; // auto, normal
  isParent?: boolean;
  childMatches?: unknown[] /* [] = show the configured footer text */; // multi-match parent contest
  parentContest?: Partial<ContestRecord> & { contestName: string; winDiscInfo: WinDiscount };
  parentMatch?: MatchRecord; // BTE child of such a parent
  vipExclusive?: boolean;
  usrVip?: boolean;
  // entry
  entryType: '0' | '1' | '2' | '1,2'; // TEXT: free, cash, ticket, both
  entryFee: number;
  discountedEntryFee?: number;
  userPromoCodeId?: number;
  discountEndTime?: Millis; // both set = the user's time-limited discount
  efParts?: { cash: number; bonus: number; vcash: number; vbonus: number }; // split of the fee: cash, coins; v* = for VIPs; e.g. 37.5/12.5/30/20
  entryFeeDetails?: {
    tileNumVsEfeeMap: { '1': number; '2': number; '3': number };
    defaultTileNum: 1 | 2 | 3;
    minEntryFee: number;
    maxEntryFee: number;
  }; // category 3
  entryFeeDesc?: string; // JSON TEXT of a list: "[\"note one\",\"note two\"]"
  ticketName?: string;
  ticketAmount?: number;
  serviceFee?: number;
  serviceFeeType?: number /* 1 percentage; analytics */;
  // prizes
  totalPrizeAmount: number;
  noOfWinners: number;
  prizeStructure: PrizeStructureEntry[]; // best band first; always send it unless prizeType is 1
  prizeDetails?: {
    multiplier: number;
    vipMultiplier?: number;
    entryPerPlayer: number;
    winningPerPlayer: number;
    descOnPrizeTile?: string;
    prizeDescription?: string[];
  }; // BTE all; others prizeDescription only
  prizeDetailsOnTile?: string; // extra prize text
  contestDetailsOnTile?: string; // BTE text, two lines
  winDiscInfo?: WinDiscount; // parent contests
  mileStoneDetails?: {
    score: number;
    multiplier: number /* distinct */;
    prizeValue: number;
    selected: boolean /* exactly one */;
  }[]; // BTS, smallest reward first
  // fill
  joinedTeamCount: number;
  maxJoinees: number /* 0 = unlimited on BTE and BTS */;
  maxJoinTeamCount: number;
  multiTeamJoinAllowed: boolean;
  userJoinedTeams: JoinedTeamEntry[]; // [] when not joined
  // display
  contestName?: string;
  contestDisplayName?: string /* BTE ribbon */;
  contestTileTag?: string;
  contestCardIcon?: string;
  lbDetails?: LbDetails;
  seriesLboardAppl?: boolean;
  displayAttributes: ContestDisplayAttributes; // ALWAYS send it: without it a contest vanishes from tag-filtered lists
  // private, sharing
  isPrivate?: boolean;
  inviteCode?: string;
  creatorId?: number /* compared as text with the user id */;
  creatorLogin?: string;
  revSharePerc?: number;
  bafShareLinkText?: string;
  bafMsgText?: string;
  joinConfirmationOverlayText?: string;
  // expert, boosters
  expertName?: string;
  expertImgUrl?: string;
  expertVideoLink?: string /* with ?v=ID */;
  expertScore?: number;
  expertRank?: number;
  perks?: ContestPerk[]; // one for every boosterDetails entry
  // files
  teamsDownloadLink?: string; // ABSOLUTE, last segment like teams.zip; fileUrl?: string is an older twin
};
export type ContestDisplayAttributes = {
  bgDesign?: 1 | 2 | 3; // normal, special, enhanced first prize
  dispStyle?: number /* 1 hides the tag, 3 highlights it */;
  winnerDtl?: number /* 1 allows the compact tile */;
  showFirstPz?: 1 | 2;
  showWinPct?: 1 | 2; // 2 = show
  filterTags?: number[]; // ids of FilterTag
  dyw?: boolean;
  imgUrl?: string;
  przIconUrl?: string;
  addtnlInfoTxt?: string;
  conLine?: string;
  conLineImgUrl?: string;
  footerText?: string;
  prizeEditedRealTime?: boolean; // with prevAmount in band 1: first prize counts up
  perkWinThreshold?: number;
  boosterDetails?: {
    perkId: number;
    name: string;
    iconUrl: string;
    usp?: string;
    boosterMultiplier: number;
  }[];
};
export type PrizeStructureEntry = {
  rank: string /* "1" or "2-50" */;
  amount?: number;
  prevAmount?: number;
  ticketId?: number;
  ticketAmount?: number;
  ticketName?: string;
  whiteGoods?: string;
  whiteGoodsUrl?: string;
};
export type WinDiscount = { winDiscIds: number[]; perWinDisc: number; totalWonCnt: number; discPerc: number };
export type ContestPerk = {
  id: number;
  name: string;
  iconUrl?: string;
  imgUrl: string;
  usp?: string;
  cost: number /* coins */;
  appliedTimes: number;
  coinsDeficient: number;
};
export type LbDetails = {
  lbId: number;
  lbText?: string;
  lbIcon?: string;
  defType?: 1 | 2 /* blue, brown */;
  totalPrize?: number;
};
export type JoinedTeamEntry = {
  userTeamId: number;
  userTeamName: string /* "Team 1" */;
  uName: string;
  username?: string;
  loginid?: string;
  teamName?: string;
  isVip?: boolean; // team preview titles; send them
  rank?: number /* 0/absent = none yet */;
  score?: number;
  prizeAmount?: number;
  ticketName?: string;
  whiteGoods?: string;
  additionalPerkWinning?: number;
  additionalDYWWinning?: number;
  perkIds?: number[];
  entryFee?: number; // category 3: fee paid for this team
  multiplier?: number;
  scoreToBeat?: number;
}; // category 4: chosen milestone's multiplier and target
export type FilterTag = { id: number; name: string; orderNo: number };
export type ContestListResponse = {
  matchId: number;
  contests: ContestRecord[];
  userTeams: UserTeam[];
  joinedContests: number;
  hostedContests: number; // NUMBERS, 0 when none (never absent)
  maxTeamsPerUser: number /* e.g. 20 */;
  maxSubsAllowed: number /* 4 */;
  filterTags?: FilterTag[];
  lbDetails?: LbDetails;
  isLBOnAllContests?: boolean;
  usrVip?: boolean;
  rulesDisclaimer?: string /* football */;
  shareCard?: { title: string; bonusAmt: number; shareLinkTxt: string };
};
export type ContestSection = {
  id: number;
  type: number /* 2 trophy, 3 recommended, 6 double-your-winnings, other plain */;
  name?: string;
  desc?: string;
  color?: string;
  hasMore?: boolean;
  cIds: number[] /* each a contestId in `contests` */;
  allcIds: number[];
};
export type ContestFilterGroup = { type: number; name: string; buckets: { id: number; name: string }[] };
