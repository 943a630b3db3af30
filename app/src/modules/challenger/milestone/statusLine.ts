/*
 * Chooses the words, colour and flags of the line over a milestone's title from its status and the
 * list it stands in. A completed milestone is settled first and reads the same in any list. Among
 * the active the countdown handed in is the usual text; elsewhere the line mostly tells how the
 * milestone ended.
 */
import { Messages } from '@/core/challenges/ChallengerConstants';
import { listType, milestoneStatus } from '@/core/challenges/challengerEnums';
import type { Milestone } from '@/core/challenges/Milestone';
import { ChallengerColors as colors } from '../ChallengerColors';

const { UPCOMING, ONGOING, EXTENDED_EXPIRY, COMPLETED, EXPIRED } = milestoneStatus;

export type StatusLine = {
  text: string;
  color: string;
  isResult?: boolean;
  hasDate?: boolean;
  hasClock?: boolean;
};

/** What stands over a milestone's title; nothing for an expired one among the active. */
export function statusLine(
  { status, openAt }: Milestone,
  {
    position,
    length,
    list,
    countdown,
  }: { position: number; length: number; list: listType; countdown: string },
): StatusLine | null {
  const number = Messages.challengeNumber(position);
  if (status === COMPLETED) {
    const text = Messages.completedChallengeNumber(length, position);
    return { text, color: colors.success390, isResult: true, hasDate: true };
  }
  if (list === listType.ACTIVE) {
    switch (status) {
      case UPCOMING:
        // Without an opening time there is nothing to count down to, so the number stands in.
        return { text: openAt ? countdown : number, color: colors.dark670 };
      case ONGOING:
        return { text: countdown, color: colors.warning55 };
      case EXTENDED_EXPIRY:
        return { text: countdown, color: colors.warning55, hasClock: true };
      default:
        return null;
    }
  }
  if (status === UPCOMING) return { text: number, color: colors.dark670 };
  if (status === EXPIRED) {
    const text = Messages.expiredChallengeNumber(length, position);
    return { text, color: colors.dange520, isResult: true, hasDate: true };
  }
  // Whatever is left, such as ONGOING outside the active list, counts as incomplete; unlike the
  // other results it carries no date.
  return {
    text: Messages.incompleteChallengeNumber(length, position),
    color: colors.dange520,
    isResult: true,
  };
}
