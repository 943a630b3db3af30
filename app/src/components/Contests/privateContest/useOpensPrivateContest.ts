import { useEffect } from 'react';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { knows, NavigationService } from '@/shell/services/navigation/NavigationService';

/** The store flavour has no contests among friends. */
export const hasPrivateContests = () => !isPlaystoreBuild && knows(Screen.PRIVATE_CONTEST);

/** A link to the contests among friends opens a match's contests first, and leads on from there, once. */
export function useOpensPrivateContest(matchId: number, isAsked: boolean | undefined) {
  useEffect(() => {
    if (isAsked && hasPrivateContests()) NavigationService.navigate(Screen.PRIVATE_CONTEST, { matchId });
  }, [isAsked]);
}
