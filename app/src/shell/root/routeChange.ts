/*
 * Reacts to a change of route in three ways: it records the routes in the store, queues the
 * analytics events and, on the way from a contest list to the lobby, empties three slices. The
 * first two happen before `routeChanged` returns, the last from a timer.
 */
import { resetContestStore } from '@/core/actions/contestActions';
import { resetJoinedContestStore } from '@/core/actions/joinedContestActions';
import { resetMyTeams } from '@/core/actions/myTeamActions';
import { setNavigation } from '@/core/actions/rootActions';
import { PageChangeTaxScreenEnum } from '@/core/constants/PageChangeTaxScreenEnum';
import { Screen } from '@/core/constants/Screen';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

/** Contest lists whose data is of no use once the lobby is reached. */
const CONTEST_LISTS: (string | undefined)[] = [
  Screen.CONTESTS,
  Screen.CONTEST_SECTION,
  Screen.CONTESTS_OLD_LIST_VIEW_NEW_TILES,
];

function report(previous: string | undefined, current: string | undefined, { getState }: StoreAccess) {
  const { configData, currentActivePexoApp } = getState().root;
  const leftPage = previous === Screen.PEXOCONTAINER && previous !== current;
  // With the setting on, a call with two equal routes is reported as well; otherwise leaving the
  // container is the one change that is.
  if (leftPage || configData.zkData?.appConfigs?.sendCompleteCreateTeamTaxonomy) {
    const { E_SCREEN_CHANGED } = TaxonomyEvents.GENERIC;
    if (previous === Screen.PEXOCONTAINER) {
      // The container hosts several apps, so the active one is named in its place, provided it is
      // listed. The `return` also keeps the lobby events below from being queued.
      const isReported = PageChangeTaxScreenEnum.PEXOAPPS.some((app) => app === currentActivePexoApp);
      if (isReported) Taxonomy.queue(E_SCREEN_CHANGED, { previous: currentActivePexoApp, current });
      return;
    }
    Taxonomy.queue(E_SCREEN_CHANGED, { previous, current });
  }
  if (current !== Screen.MATCH_CENTER) return;
  if (previous === Screen.CONTESTS) Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_CLICK_OF_BACK_INITIATOR);
  // Without a previous route, as on a first call, no load of the lobby is reported.
  if (previous && previous !== current) Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_LOAD_OF_LOBBY, {});
}

/** Follows the user from route to route. The contest slices are emptied once the lobby has been drawn. */
export function routeChanged(previous: string | undefined, current: string | undefined, store: StoreAccess) {
  if (previous !== current) store.dispatch(setNavigation(previous ?? '', current ?? ''));
  // Set before `report` but run after it. It decides by the routes of its own call, even if the
  // user has moved on since.
  setTimeout(() => {
    if (current !== Screen.MATCH_CENTER || !CONTEST_LISTS.includes(previous)) return;
    store.dispatch(resetJoinedContestStore());
    store.dispatch(resetContestStore());
    store.dispatch(resetMyTeams());
  }, 0);
  report(previous, current, store);
}
