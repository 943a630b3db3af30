/*
 * These types cover joining a contest in two steps, validation and then confirmation, along with
 * the forms for a private contest, PAN details and a bundle of contests. The confirmation repeats
 * the validation request and adds the team and the way of paying, so values from the first step
 * are carried into the second.
 */
import type { ContestListResponse } from './contests';
import type { BoosterPerk } from './money';
import type { NestedTeams } from './offers';
import type { UserTeam } from './teams';

export type JoinValidationRequest = {
  matchId: number;
  contestId: number;
  isFromDetails: 0 | 1;
  isForce: 0 | 1;
  userPromoCodeId?: number;
  multiplier?: number;
  winDiscIds?: number[];
  /** Coins that the user may spend. */
  useBonus?: number;
};

export type JoinValidationResponse = {
  matchId: number;
  /** Teams that may still join; nested for a private contest. */
  userTeams: UserTeam[] | NestedTeams;
  userCoins: number;
  userCash: number;
  usrVip: boolean;
  perks?: BoosterPerk[];
};

/**
 * Being an intersection, it still requires the match, the contest and both flags of the
 * validation.
 */
export type JoinConfirmRequest = JoinValidationRequest & {
  teamId: number;
  /** free, cash, ticket */
  entryFeeType: 0 | 1 | 2;
  /** Absent when a forced join is repeated. */
  entryFee?: number;
  referrerSource?: 1;
  coinMult?: number;
  perkIds?: number[];
  sectionId?: number;
  versionId?: number;
  isSortApplied?: 0 | 1;
  isFilterApplied?: 0 | 1;
  screenType?: number | string;
};

export type JoinConfirmResponse = ContestListResponse & { isPrivate?: boolean };

export type PrivateContestForm = {
  name: string;
  /**
   * May be text: convert it before adding, since '10' + 1 gives '101'.
   */
  contestSize: number | string;
  wnrCnt: number | string;
  entryFee: number;
  isMultiTeamAllowed: 0 | 1;
  rankRanges: {
    rankFrom: number;
    rankTo: number | string;
    ranges: number;
    przPerc: number;
    cashPrize: number;
    cashPrizePerPlayer: number;
  }[];
  /**
   * Null is distinct from 0, so a plain truth test would merge the two.
   */
  revSharePerc: number | null;
  matchId: number;
};

export type PanDetails = {
  panNumber: string;
  panFatherName: string;
  panDOB: string;
  panName: string;
  email?: string;
};

export type BundleSelection = {
  matchId: number;
  bundledContests: number[];
  discPerc: number;
  bundleId: number;
  triggerId: number;
  teamId?: number;
};
