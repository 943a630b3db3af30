import { useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { getPeerMatchList } from '@/core/actions/homeActions';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { LBMatch } from '@/core/records/leaderboards';
import type { AppState } from '@/core/store/appStore';
import { useAppStore } from '@/core/store/hooks';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { openStartedMatch } from '../../Commons/openStartedMatch';
import { matchNow } from '../../Commons/useOpenedMatch';

const { MATCHCENTER, CONTESTS } = TaxonomyEvents;

/** The lobby may not have the match: then its time decides. */
function hasBegun(state: AppState, { matchId, startTime }: LBMatch) {
  const { matchStatus } = matchNow(state, matchId);
  return matchStatus ? matchStatus !== Match.MATCH_STATUS.UPCOMING : !dayjs(startTime).isAfter(serviceNow());
}

function openMatch(state: AppState, match: LBMatch) {
  const { matchId } = match;
  if (hasBegun(state, match)) {
    openStartedMatch(matchId);
    return;
  }
  NavigationService.popToTop();
  const route = selectIsNewerArm(state) ? Screen.CONTEST_SECTION : Screen.CONTEST_LIST_LOADING;
  NavigationService.push(route, { matchId });
}

/**
 * Leads from a match of a leaderboard to its contests. Those screens ask the lobby's lists for the match: when it is of
 * another sport, they change to that one first.
 */
export function useLBMatchTap(lbId: number, initPoint: string | undefined) {
  const { key } = useRoute();
  const { dispatch, getState } = useAppStore();
  const [isAsking, setAsking] = useState(false);

  /** False when the line has failed, which has been told by then. */
  const findMatch = async (matchId: number) => {
    setAsking(true);
    const isLoaded = await dispatch(getPeerMatchList(matchId));
    setAsking(false);
    return isLoaded;
  };

  const tap = async (match: LBMatch) => {
    // The first tap closes the page; a second one may still reach it.
    if (isAsking || !NavigationService.isOpen(key)) return;
    const { matchId } = match;
    if (!matchNow(getState(), matchId).matchStatus) {
      const isFound = await findMatch(matchId);
      if (!isFound || !NavigationService.isInFront(key)) return;
    }
    openMatch(getState(), match);
    Taxonomy.queue(MATCHCENTER.T_MATCH_SELECTED_INITIATOR, {
      lbList: [lbId],
      matchId,
      contestFlag: 0,
      initSource: initPoint,
    });
    Taxonomy.queue(CONTESTS.T_CONTEST_LOADED_ON_MATCH_CLICK_INITIATOR, { initPoint });
  };
  return { isAsking, tap: (match: LBMatch) => void tap(match) };
}
