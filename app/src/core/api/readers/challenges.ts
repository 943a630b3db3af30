/*
 * Reads challenge chains from the inside out: milestones and summaries first, then the chain,
 * which may lack any of them.
 */
import type { ChainSummary, ChallengeChain, Milestone } from '../../records/challenges';
import { list, record } from '../readReply';

const summary = record<ChainSummary>({}, { rewards: record({}, {}) });

const milestone = record<Milestone>(
  { displayAttributes: record({}, {}), progress: record({}, {}) },
  { streak: record({}, {}) },
);

export const challengeChain = record<ChallengeChain>(
  {},
  { completedMilestones: summary, upcomingMilestones: summary, milestones: list(milestone) },
);
