import type { ContestRecord } from '@/core/records/contests';
import { joinButtonState } from '../contestFacts';
import { JoinPill, type JoinPillProps } from './JoinPill';

type JoinContestButtonProps = JoinPillProps & {
  contest: ContestRecord;
  /** A private contest that was found by its code. */
  joinOnly?: boolean;
};

/** "Join", with the number of the user's teams once there are any; a private contest invites instead. */
export const JoinContestButton = ({ contest, joinOnly, ...pill }: JoinContestButtonProps) => (
  <JoinPill {...pill} contestId={contest.contestId} state={joinButtonState(contest, joinOnly)} />
);
