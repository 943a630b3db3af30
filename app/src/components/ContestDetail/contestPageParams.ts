import type { ContestRecord } from '@/core/records/contests';
import type { Milestone, SectionData } from '../JoinContest/joinCall';

/** What both forms of a contest's page are opened with. */
export type ContestPageParams = {
  matchId: number;
  contestId: number;
  /** One of the user's teams, where each plays for itself. */
  teamId?: number;
  /** What was chosen on the contest's tile. */
  contestParams?: { selectedMultiplierObj?: Milestone };
  /** The user comes from a list of contests to join. */
  details?: boolean;
  matchStatus?: number;
  isComingFromMarque?: boolean;
  /** Of the list's section that the contest was opened from. */
  sectionData?: SectionData;
  /** The contest as it is with a booster that was applied a moment ago. */
  boosterAppliedResponse?: ContestRecord;
  /** The contest itself, when the user has just got into it instead of one that was full. */
  joinedContest?: ContestRecord;
};
