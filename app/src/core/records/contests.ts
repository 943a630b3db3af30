import type { MatchRecord, Sport } from './matches';
import type { UserTeam } from './teams';
import type { Millis } from './units';

export type ContestRecord = {
  // identity
  contestId: number;
  /** Unique within a match; key of join-count pushes and page merges */
  contestTemplateId: number;
  /** Set by the client: the template's contest before a later page replaced it */
  oldContestId?: number;
  matchId: number;
  sportsType?: Sport;
  /** 9999 = private tab */
  contestTabNumber?: number;
  contestTabName?: string;
  // kind
  /** Normal, beat-the-expert (BTE), BTE with chosen fee, beat-the-score (BTS) */
  contestCategoryType: 1 | 2 | 3 | 4;
  /** Practice, cash, promotional */
  prizeType: 1 | 2 | 3;
  /** 1 guaranteed, 3 ultimate guaranteed, other = not guaranteed */
  prizePoolType?: number;
  /** Auto, normal */
  creationType?: 1 | 2;
  isParent?: boolean;
  /** When this list is empty, the footer shows the configured text. */
  childMatches?: unknown[];
  /** The contest over several matches that this one, against an expert, counts for. */
  parentContest?: ContestRecord;
  parentMatch?: MatchRecord;
  vipExclusive?: boolean;
  usrVip?: boolean;
  // entry
  /** Free, cash, ticket, both. */
  entryType: '0' | '1' | '2' | '1,2';
  entryFee: number;
  discountedEntryFee?: number;
  userPromoCodeId?: number;
  /** Both set = the user's time-limited discount */
  discountEndTime?: Millis;
  /** Split of the fee: cash, coins; v* = for VIPs; e.g. 37.5/12.5/30/20 */
  efParts?: { cash: number; bonus: number; vcash: number; vbonus: number };
  entryFeeDetails?: {
    tileNumVsEfeeMap: { '1': number; '2': number; '3': number };
    defaultTileNum: 1 | 2 | 3;
    minEntryFee: number;
    maxEntryFee: number;
  };
  /** A list of notes as JSON text. */
  entryFeeDesc?: string;
  ticketName?: string;
  ticketAmount?: number;
  serviceFee?: number;
  /** 1 percentage; analytics */
  serviceFeeType?: number;
  // prizes
  totalPrizeAmount: number;
  noOfWinners: number;
  /** Best band first. */
  prizeStructure: PrizeStructureEntry[];
  prizeDetails?: {
    multiplier: number;
    vipMultiplier?: number;
    entryPerPlayer: number;
    winningPerPlayer: number;
    descOnPrizeTile?: string;
    prizeDescription?: string[];
  };
  /** Extra prize text */
  prizeDetailsOnTile?: string;
  /** BTE text, two lines */
  contestDetailsOnTile?: string;
  /** Parent contests */
  winDiscInfo?: WinDiscount;
  mileStoneDetails?: {
    score: number;
    multiplier: number;
    prizeValue: number;
    selected: boolean;
  }[];
  // fill
  joinedTeamCount: number;
  /** 0 = unlimited on BTE and BTS */
  maxJoinees: number;
  maxJoinTeamCount: number;
  multiTeamJoinAllowed: boolean;
  /** [] when not joined */
  userJoinedTeams: JoinedTeamEntry[];
  // display
  contestName?: string;
  /** BTE ribbon */
  contestDisplayName?: string;
  contestTileTag?: string;
  contestCardIcon?: string;
  lbDetails?: LbDetails;
  seriesLboardAppl?: boolean;
  /** Without it a contest is in no filtered list. */
  displayAttributes: ContestDisplayAttributes;
  // private, sharing
  isPrivate?: boolean;
  inviteCode?: string;
  /** Compared as text with the user id */
  creatorId?: number;
  creatorLogin?: string;
  revSharePerc?: number;
  bafShareLinkText?: string;
  bafMsgText?: string;
  joinConfirmationOverlayText?: string;
  // expert, boosters
  expertName?: string;
  expertImgUrl?: string;
  /** With ?v=ID */
  expertVideoLink?: string;
  expertScore?: number;
  expertRank?: number;
  /** One for every boosterDetails entry */
  perks?: ContestPerk[];
  // files
  /** The ZIP of the locked teams. */
  teamsDownloadLink?: string;
};
export type ContestDisplayAttributes = {
  /** Normal, special, enhanced first prize */
  bgDesign?: 1 | 2 | 3;
  /** 1 hides the tag, 3 highlights it */
  dispStyle?: number;
  /** 1 allows the compact tile */
  winnerDtl?: number;
  showFirstPz?: 1 | 2;
  /** 2 = show */
  showWinPct?: 1 | 2;
  /** Ids of FilterTag */
  filterTags?: number[];
  dyw?: boolean;
  imgUrl?: string;
  przIconUrl?: string;
  addtnlInfoTxt?: string;
  conLine?: string;
  conLineImgUrl?: string;
  footerText?: string;
  /** With prevAmount in band 1: first prize counts up */
  prizeEditedRealTime?: boolean;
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
  /** "1" or "2-50" */
  rank: string;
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
  /** Coins */
  cost: number;
  appliedTimes: number;
  coinsDeficient: number;
};
export type LbDetails = {
  lbId: number;
  lbText?: string;
  lbIcon?: string;
  /** Blue, brown */
  defType?: 1 | 2;
  totalPrize?: number;
};
export type JoinedTeamEntry = {
  userTeamId: number;
  /** "Team 1" */
  userTeamName: string;
  uName: string;
  username?: string;
  loginid?: string;
  teamName?: string;
  /** For the title of the team's preview. */
  isVip?: boolean;
  /** 0/absent = none yet */
  rank?: number;
  score?: number;
  prizeAmount?: number;
  ticketName?: string;
  whiteGoods?: string;
  additionalPerkWinning?: number;
  additionalDYWWinning?: number;
  perkIds?: number[];
  /** Category 3: fee paid for this team */
  entryFee?: number;
  multiplier?: number;
  scoreToBeat?: number;
};
export type FilterTag = { id: number; name: string; orderNo: number };
export type ContestListResponse = {
  matchId: number;
  contests: ContestRecord[];
  userTeams: UserTeam[];
  joinedContests: number;
  hostedContests: number;
  maxTeamsPerUser: number;
  maxSubsAllowed: number;
  filterTags?: FilterTag[];
  lbDetails?: LbDetails;
  isLBOnAllContests?: boolean;
  usrVip?: boolean;
  rulesDisclaimer?: string;
  shareCard?: { title: string; bonusAmt: number; shareLinkTxt: string };
};
export type ContestSection = {
  id: number;
  /** 2 trophy, 3 recommended, 6 double-your-winnings, other plain */
  type: number;
  name?: string;
  desc?: string;
  color?: string;
  hasMore?: boolean;
  /** Each a contestId in `contests` */
  cIds: number[];
  allcIds: number[];
};
export type ContestFilterGroup = { type: number; name: string; buckets: { id: number; name: string }[] };
