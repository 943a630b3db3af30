/*
 * Requests VIP details at each focus and sends experiment feedback once per mount, both only if
 * the caller wants it and the stored list has tiles for VIPs.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ExperimentFeedback } from '@/core/actions/experimentFeedback';
import { getVipInfo } from '@/core/actions/vipActions';
import { hasVipExclusiveContest } from '@/core/helpers/contest/vipCards';
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import type { AppState } from '@/core/store/appStore';
import { useAppStore } from '@/core/store/hooks';

const hasVipTiles = (state: AppState) =>
  isVipExclusiveExp(state) && hasVipExclusiveContest(state.contests.list.contests);

/** Tiles for VIPs tell how far the user has come: that is asked for at each return to them. */
export function useVipContests(isWanted: boolean) {
  const { dispatch, getState } = useAppStore();
  // The memoised callback matters: a new function at each render would run the effect again while
  // the screen is focused.
  useFocusEffect(
    useCallback(() => {
      if (isWanted && hasVipTiles(getState())) void dispatch(getVipInfo());
    }, [isWanted, dispatch, getState]),
  );
  useEffect(() => {
    if (isWanted && hasVipTiles(getState())) void dispatch(ExperimentFeedback('VIP_Exclusive_Contest'));
  }, []);
}
