/*
 * Finds a contest by its id, giving undefined when the list or contest is absent.
 */
import type { ContestRecord } from '@/core/records/contests';

export const getContestById = (
  contestId: number,
  list: { contests?: readonly ContestRecord[] } | null | undefined,
): ContestRecord | undefined => list?.contests?.find((contest) => contest.contestId === contestId);
