import type { ContestRecord } from './contests';
import type { UserTeam } from './teams';
import type { Millis } from './units';

export type BundleOffer = {
  info: {
    id: number;
    /** Percent off for 1..n joined; 0 allowed; every count present */
    disc: { [count: string]: number };
    exiryMs?: Millis;
  };
  bundledContests: (ContestRecord & { available: boolean; checked: boolean /* preselected */ })[];
  intentContests: ContestRecord[];
  /** Validation replies */
  userTeams?: { matchId: number; userTeams: UserTeam[] };
  /** Without a code nothing is wrong, but the offer has changed since the user chose from it. */
  msg?: { code?: 702 | 703 | 705 | 119 };
  balance?: number;
};
export type PrivateContestRecord = ContestRecord & {
  isPrivate: true;
  /** Exactly 10 letters and digits */
  inviteCode: string;
  contestName: string;
  creatorId: number;
  creatorLogin: string;
  revSharePerc?: number;
};
export type PrivateContestDefaults = {
  uName: string;
  minTeams: number;
  maxTeams: number;
  maxEfee: number;
  maxWnrPerc: number;
  wnrCntMap: { min: number; max: number; wnr: number /* -1 = maxWnrPerc % of the size */ }[];
  rangesList: {
    minWnr: number;
    maxWnr: number;
    ranges: { frm: number; to: number /* -1 = last winner */; przPerc: number }[];
  }[];
  sfeeRevShare: number;
  sfeeNoRevShare: number;
  revSharePerc: number;
};
export type HostTransaction = {
  id: number;
  updateTime: Millis;
  txnHead: string;
  amount: number;
  /** 1 game, 2|4 withdrawal, else other */
  txnType: number;
  updatedBal: number;
  updatedTdsDeductedBal?: number;
};
export type NestedTeams = { userTeams: UserTeam[]; maxTeamsPerUser: number; currUserTeamCount: number };
