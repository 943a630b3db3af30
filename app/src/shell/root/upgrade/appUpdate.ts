/*
 * Turns the host's text about a newer version into an `AppUpdate` and picks out the points worth
 * listing.
 */
import { parseEvent } from '@/shell/services/native/parseEvent';

export type AppUpdate = {
  updateAvailable?: boolean;
  versionName?: string;
  updatePoint1?: string;
  updatePoint2?: string;
  updatePoint3?: string;
  updatePoint4?: string;
  forceUpgrade?: boolean;
};

/** The host's answer: an update, none, or `undefined` when the text says nothing. */
export function readAppUpdate(answer: unknown): AppUpdate | null | undefined {
  if (typeof answer !== 'string' || !answer) return null;
  const update = parseEvent(answer) as AppUpdate | null;
  // Kept apart from `null` because `useAppUpgrade` closes its offer on `null` but leaves it alone
  // on `undefined`.
  if (!update) return undefined;
  return update.updateAvailable ? update : null;
}

/**
 * Drops missing and empty points: 'Faster' and '' give ['Faster'].
 */
export const updatePoints = ({ updatePoint1, updatePoint2, updatePoint3, updatePoint4 }: AppUpdate) =>
  [updatePoint1, updatePoint2, updatePoint3, updatePoint4].filter((point) => !!point);
