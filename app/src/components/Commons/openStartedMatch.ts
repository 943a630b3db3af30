import { Screen } from '@/core/constants/Screen';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

/** What a tap on a started match opens, in the place of all that lies over the lobby. */
export function openStartedMatch(matchId: number) {
  NavigationService.navigate(Screen.MATCH_CENTER);
  NavigationService.push(Screen.MY_JOINED_CONTESTS_LOADING, { matchId });
}
