import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';

export type MarqueeData = {
  /** The match that is offered, and a contest of it. */
  match?: MatchRecord;
  contest?: ContestRecord;
  /** What could have been won in the match that is over. */
  completedContest?: ContestRecord;
};
