import { Match } from '@/core/constants/Match';
import { roundToTwoDecimal } from '@/core/helpers/money';
import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';
import type { Milestone } from '../../JoinContest/joinCall';

const { LIVE, COMPLETED, ABANDONED } = Match.MATCH_STATUS;

export type Performance = {
  target: 'ahead' | 'reached' | 'missed' | 'won' | 'abandoned';
  score: number;
  scoreToBeat: number;
  /** Points that are missing. */
  gap: number;
  /** 1 reaches the mark. */
  ratio: number;
  /** What there is to win, or was won; nothing when that is unknown or nothing was paid. */
  amount?: number;
};

/** How one of the user's teams does against the mark that it was joined with. */
export function performanceOf(
  contest: ContestRecord,
  team: JoinedTeamEntry,
  matchStatus?: number,
): Performance {
  const { score = 0, scoreToBeat = 0, multiplier, prizeAmount } = team;
  const isLive = matchStatus === LIVE;
  const isCalledOff = matchStatus === ABANDONED && !prizeAmount;
  const isReached = score >= scoreToBeat;
  const outcome = isReached ? 'won' : 'missed';
  const reward = contest.mileStoneDetails?.find((milestone) => milestone.multiplier === multiplier);
  return {
    target: isLive ? (isReached ? 'reached' : 'ahead') : isCalledOff ? 'abandoned' : outcome,
    score,
    scoreToBeat,
    gap: roundToTwoDecimal(scoreToBeat - score),
    ratio: scoreToBeat ? score / scoreToBeat : 0,
    // An abandoned match pays nothing, whatever the milestone promised.
    amount: isLive ? reward?.prizeValue : prizeAmount || undefined,
  };
}

/** Another reward that the same points would have brought: a greater one for who has won, a lesser one otherwise. */
export function tipOf(
  { mileStoneDetails: milestones = [] }: ContestRecord,
  team: JoinedTeamEntry,
  matchStatus?: number,
): Milestone | undefined {
  const { score = 0, scoreToBeat = 0, multiplier } = team;
  const own = milestones.findIndex((milestone) => milestone.multiplier === multiplier);
  if (matchStatus !== COMPLETED || own < 0) return undefined;
  const others = score >= scoreToBeat ? milestones.slice(own + 1) : milestones.slice(0, own);
  return others.findLast((milestone) => milestone.score <= score);
}
