/*
 * A chain groups milestones and can also carry summaries of the completed and upcoming ones. The
 * summaries and the list are optional independently of each other, so neither can be counted on
 * when the other is there.
 */
import type { Millis } from './units';

export type ChallengeChain = {
  id: number;
  header?: string | null;
  chainName?: string | null;
  completedMilestones?: ChainSummary;
  upcomingMilestones?: ChainSummary;
  milestones?: Milestone[];
};
export type ChainSummary = {
  count: number;
  /**
   * Two absences to handle: the whole object can be null, or one key can be missing.
   */
  rewards: { '1'?: number /* rupees */; '2'?: number /* coins */ } | null;
};
export type Milestone = {
  id: number;
  name?: string;
  /** Upcoming, ongoing, extended expiry, completed, expired */
  status: 1 | 2 | 3 | 4 | 5;
  /** Count, sum of amounts */
  qualifyCriteriaType: 1 | 2;
  displayAttributes: { header: string; desc: string; icon: string; ctaText?: string; ctaDeepLink?: string };
  expiryAt: Millis;
  openAt?: Millis;
  completedAt?: Millis;
  streak?: { totalDays: number; completedDays: number; status: 0 | 1 /* 1 = broken */ };
  progress: { completed: number; total: number };
};
