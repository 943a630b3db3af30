/*
 * Reads the experiment and the screen's VIP offer once and returns a plain function, which may be
 * called for contest after contest in a loop, where a hook may not.
 */
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { useContestPlace } from '../contestPlace';
import { chooseTile } from './chooseTile';

/** Chooses the tile of a contest for this user. */
export function useTileKind() {
  const { offersVip } = useContestPlace();
  const vipExclusive = useAppSelector(isVipExclusiveExp);
  return (contest: ContestRecord) => chooseTile(contest, { isVipExclusiveExp: vipExclusive, offersVip });
}
