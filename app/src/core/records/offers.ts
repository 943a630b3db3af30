import type { ContestRecord } from './contests';
import type { UserTeam } from './teams';
import type { Millis } from './units';

export type BundleOffer = {
  info: {
    id: number;
    disc: { [count: string]: number } /* percent off for 1..n joined; 0 allowed; every count present */;
    exiryMs?: Millis /* sic */;
  };
  bundledContests: (ContestRecord & { available: boolean; checked: boolean /* preselected */ })[];
  intentContests: ContestRecord[]; // always, may be []
  userTeams?: { matchId: number; userTeams: UserTeam[] }; // validation replies
  msg?: { code: 702 | 703 | 705 | 119 };
  balance?: number;
}; // validation, confirmation
export type PrivateContestRecord = ContestRecord & {
  isPrivate: true;
  inviteCode: string /* exactly 10 letters and digits */;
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
}; // percents
export type HostTransaction = {
  id: number;
  updateTime: Millis;
  txnHead: string;
  amount: number;
  txnType: number /* 1 game, 2|4 withdrawal, else other */;
  updatedBal: number;
  updatedTdsDeductedBal?: number;
};
export type NestedTeams = { userTeams: UserTeam[]; maxTeamsPerUser: number; currUserTeamCount: number };
