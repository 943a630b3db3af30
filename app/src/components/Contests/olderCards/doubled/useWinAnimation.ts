/*
 * Decides whether a loaded contest deserves a win picture and records that it was shown. The
 * effect reads the settings and the record of shown animations straight from the store and sets
 * picture; the caller has to run end when the animation is over, which clears the picture and
 * marks the contest.
 */
import { useEffect, useState } from 'react';
import { markDYWAnimationAsShownForContest } from '@/core/actions/rootActions';
import { checkConditionsForAnimations } from '@/core/helpers/contest/doubleYourWinnings';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import type { MatchOfContests } from '../../contestPlace';

/** A win in a match that can double it is celebrated once, when its page opens. */
export function useWinAnimation(contest: ContestRecord | null, match: MatchOfContests) {
  const { dispatch, getState } = useAppStore();
  const [picture, setPicture] = useState<string | undefined>();
  // The effect depends on this flag and not on the contest, so a refreshed record does not set the
  // picture anew.
  const isLoaded = !!contest;
  useEffect(() => {
    const { matchStatus } = match;
    if (!contest || !matchStatus) return;
    const { configData, animationRecord } = getState().root;
    const { showAnimation, genericAnimationUrl } =
      configData.zkData?.appConfigs?.doubleYourWinnings?.animation ?? {};
    if (!showAnimation) return;
    const { contestId } = contest;
    const win = checkConditionsForAnimations(contest, matchStatus, match, animationRecord, contestId);
    // A win with a type takes the common picture, one without a type its own; no win leaves
    // picture undefined.
    setPicture(win?.type ? genericAnimationUrl : win?.imageUrl);
  }, [isLoaded]);
  const end = () => {
    setPicture(undefined);
    if (contest) dispatch(markDYWAnimationAsShownForContest(contest.contestId, true));
  };
  return { picture, end };
}
