import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { setSportsType } from '@/core/actions/homeActions';
import { LocalStorage } from '@/core/constants/LocalStorage';
import type { Sport } from '@/core/records/matches';
import type { AppDispatch } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { goToLobby } from '@/shell/services/deeplinks/matchTargets';

/** Leaves for the lobby, which is built anew and finds there which sport it shall show. */
export async function playNow(dispatch: AppDispatch, sportsType: Sport) {
  Taxonomy.queue(TaxonomyEvents.BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_PLAYNOW__CLICK, {});
  await keyValueStore.setItem(LocalStorage.SERIES_LB_SPORTS_TYPE, String(sportsType));
  dispatch(setSportsType(sportsType));
  goToLobby();
}
