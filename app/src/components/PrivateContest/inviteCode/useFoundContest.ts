import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getPeerMatchList } from '@/core/actions/homeActions';
import { Events as EventNames } from '@/core/constants/Events';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { selectMatch } from '@/core/store/selectors/matches';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { openContestPage } from '../../ContestDetail/openContestPage';
import type { ContestActions } from '../../Contests/contestPlace';
import { useJoins } from '../../JoinContest/useJoin';
import type { FoundContest } from './useCodeSearch';

const UPCOMING = 1;

export type FoundContestWays = Required<Pick<ContestActions, 'validateJoin' | 'openContest'>> & {
  withMatch: (matchId: number, goOn: () => void) => void;
};

/** The ways on from the contest that a code has led to. Its match may be of a sport that isn't loaded yet. */
export function useFoundContest(): FoundContestWays {
  const { dispatch, getState } = useAppStore();
  const { key: routeKey } = useRoute();
  const { validatePrivateContestJoin } = useJoins();
  const last = useRef(0);
  // Another search takes the card away, and with it a step that still waits.
  useEffect(
    () => () => {
      last.current += 1;
    },
    [],
  );

  const withMatch = async (matchId: number, goOn: () => void) => {
    const turn = ++last.current;
    if (!selectMatch(getState(), UPCOMING, matchId)) {
      const isLoaded = await dispatch(getPeerMatchList(matchId));
      if (!isLoaded || turn !== last.current || !NavigationService.isInFront(routeKey)) return;
    }
    goOn();
  };
  return {
    withMatch: (matchId, goOn) => void withMatch(matchId, goOn),
    validateJoin: (matchId, contest, _isFromDetails, _isForce, joinData) =>
      void withMatch(matchId, () =>
        validatePrivateContestJoin(matchId, contest.inviteCode ?? '', contest, joinData),
      ),
    openContest: ({ contestId, matchId = 0 }, _milestone, sectionData) =>
      void withMatch(matchId, () =>
        openContestPage(getState(), { matchId, contestId, details: true, sectionData }),
      ),
  };
}

/** After a join of what was found: to the contests of the match, or from the tab back to them. */
export function useAfterJoin(found: FoundContest | null, isTab: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { getState } = useAppStore();
  const leave = useEffectEvent(({ contestId }: ContestRecord) => {
    // The user may have paid for another one before, and the answer was late.
    if (!isFocused || contestId !== found?.contest.contestId) return;
    if (isTab) return navigation.goBack();
    const list = selectIsNewerArm(getState()) ? Screen.CONTEST_SECTION : Screen.CONTEST_LIST_LOADING;
    NavigationService.navigate(list, { matchId: found.match.matchId });
  });
  useEffect(
    () => Events.listen({ [EventNames.JOIN_PRIVATE_CONTEST_SUCCESS]: (joined) => leave(joined) }),
    [],
  );
}

/** A contest that fills up, or that the user joins, isn't what was found any more. */
export function useContestFollowed(lookAgain: () => void) {
  const isFocused = useIsFocused();
  const look = useEffectEvent(lookAgain);
  useEffect(() => {
    if (isFocused) look();
  }, [isFocused]);
  useEffect(() => {
    const onAnswer = () => look();
    return Events.listen({
      [EventNames.JOIN_PRIVATE_CONTEST_SUCCESS]: onAnswer,
      [EventNames.JOIN_PRIVATE_CONTEST_REFUSED]: onAnswer,
    });
  }, []);
}
