import { Screen } from '@/core/constants/Screen';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { openStartedMatch } from '../Commons/openStartedMatch';
import { useMatchBegins } from '../Commons/useMatchBegins';

/** A list of contests gives way to the user's own once joining has ended. Who comes back from those goes to the lobby. */
export function useEndOfJoining(matchId: number) {
  useMatchBegins(matchId, (hasSeen) => {
    if (hasSeen) NavigationService.navigate(Screen.MATCH_CENTER);
    else openStartedMatch(matchId);
  });
}
