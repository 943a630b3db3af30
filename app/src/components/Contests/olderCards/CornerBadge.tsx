import type { ReactNode } from 'react';
import type { ContestRecord } from '@/core/records/contests';
import { useContestPlace } from '../contestPlace';
import { ContestLBBadge } from '../leaderboard/ContestLBBadge';

type CornerBadgeProps = {
  contest: ContestRecord;
  isOnPage?: boolean;
  /** Stands there when the leaderboard doesn't. */
  otherwise?: ReactNode;
};

/** The leaderboard that a contest counts for. Where every contest does, the list says so once for all. */
export function CornerBadge({ contest, isOnPage, otherwise = null }: CornerBadgeProps) {
  const { isLBOnAllContests, lbDetails = contest.lbDetails } = useContestPlace();
  const isSaidOnce = isLBOnAllContests && !isOnPage;
  if (isSaidOnce || !(contest.contestCardIcon || lbDetails)) return otherwise;
  return <ContestLBBadge contest={contest} lbDetails={lbDetails} />;
}
