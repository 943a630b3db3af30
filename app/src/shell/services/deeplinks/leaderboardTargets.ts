/*
 * Opens the leaderboard screens and finishes the waiting link on the way. Those that call `land`
 * do so before they navigate, because the landing report reads the link that is then cleared.
 * Without a link nothing is reported.
 */
import { Screen } from '@/core/constants/Screen';
import { NavigationService } from '../navigation/NavigationService';
import { land, resetDeeplinkData } from './linkSession';

type Id = number | string;
/** Links carry ids as text, the screens want numbers. */
const idOf = (id?: Id) => (id === undefined ? undefined : Number(id));

type Leaderboard = { initPoint?: string; seriesId?: Id; lbId?: Id; sportsType?: number };

export function navigateToLeaderboardPage({ seriesId, initPoint, lbId, sportsType }: Leaderboard) {
  resetDeeplinkData();
  // A missing or unreadable series becomes NaN, which fails this comparison just as 0 does, so
  // `lbId` decides then. A `seriesId` of "6" opens series 6.
  if (Number(seriesId) > 0)
    NavigationService.navigate(Screen.SERIES_LEADERBOARD, { seriesId: idOf(seriesId) });
  else NavigationService.navigate(Screen.NEW_LEADERBOARD, { initPoint, lbId: Number(lbId), sportsType });
}

export function navigateToSeriesLeaderboardScreen(seriesId?: Id) {
  land();
  NavigationService.navigate(Screen.SERIES_LEADERBOARD, { seriesId: idOf(seriesId) });
}

export function navigateToSeriesLbHowToPlay(seriesId?: Id) {
  land();
  NavigationService.navigate(Screen.SERIES_LB_HOW_TO_PLAY, { seriesId: idOf(seriesId) });
}

export function navigateToNewLBHowToPlay({ initPoint, lbId }: Pick<Leaderboard, 'initPoint' | 'lbId'>) {
  land();
  NavigationService.navigate(Screen.NEW_LB_HOW_TO_PLAY, { initPoint, lbId: Number(lbId) });
}
