import { Events as EventNames } from '@/core/constants/Events';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

const isShown = () =>
  NavigationService.getCurrentRoute(NavigationService.getNavigator()?.getRootState()) === Screen.CHALLENGER;

/** Never two of them: one that is open below comes back. */
export const openChallengesOnce = () => NavigationService.navigate(Screen.CHALLENGER);

/** The one in front is made anew, so that it loads again. No join stays over it. */
export function openChallenges() {
  Events.emit(EventNames.LINK_OPENS_SCREEN);
  if (isShown()) NavigationService.replace(Screen.CHALLENGER);
  else openChallengesOnce();
}
