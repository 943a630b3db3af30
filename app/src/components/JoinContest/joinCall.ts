import type { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';

/** Where a join begins decides which event reports it. */
export type JoinInitPoint = 'contestCard' | 'bteContestCard' | 'contestDetailCard' | 'Leaderboard';

export type SectionData = {
  sectionId?: number;
  versionId?: number;
  isSortApplied?: 0 | 1;
  isFilterApplied?: 0 | 1;
  sectionType?: number;
};

/** What a card tells of itself with a join. */
export type JoinContext = {
  /** Text of the pressed button. */
  joinLabel?: string;
  initPoint?: JoinInitPoint;
  /** Of a list in sections. */
  sectionData?: SectionData;
  screenType?: number | string;
  /** A booster that is chosen in advance. */
  perkToBeApplied?: number;
  /** Further fields for the analytics. */
  additionalInfo?: object;
};

export type Milestone = NonNullable<ContestRecord['mileStoneDetails']>[number];

/** The reward step of a score contest, or the mark of the offer to a user who has joined none. */
export type JoinChoice = Milestone | { isMarquee: true };

type JoinFrom = (typeof Contest.JOIN_FROM)[keyof typeof Contest.JOIN_FROM];
type ForceJoin = (typeof Contest.FORCE_JOIN)[keyof typeof Contest.FORCE_JOIN];

/** The one way into a join, from any card. It answers with dialogs, screens and toasts. */
export type ValidateJoin = (
  matchId: number,
  contest: ContestRecord,
  isFromDetails?: JoinFrom,
  isForce?: ForceJoin,
  joinData?: JoinContext,
  selectedMultiplierObj?: JoinChoice,
) => void;

/** Joins by the code of a private contest, as typed or stored. */
export type JoinByCode = (inviteCode: string, matchId?: number) => void;

export type ValidatePrivateJoin = (
  matchId: number,
  inviteCode: string,
  contest: ContestRecord,
  joinData?: JoinContext,
) => void;

/** Opens a private contest and joins it. */
export type CreatePrivateContest = (
  matchId: number,
  entryFee: number,
  totalPrizeAmount: number,
  contestSize: number,
  isMultiTeamAllowed: boolean | 0 | 1,
) => void;
