/*
 * Opens a contest on one of two screens with the same params.
 */
import { Screen } from '@/core/constants/Screen';
import type { AppState } from '@/core/store/appStore';
import { selectIsControlArm } from '@/core/store/selectors/experiments';
import { knows, NavigationService } from '@/shell/services/navigation/NavigationService';
import type { ContestPageParams } from './contestPageParams';

const { CONTEST_DETAIL_SCREEN, LEADERBOARD_V2 } = Screen;

/** A contest's page, in the form that the user's arm has. */
export function openContestPage(state: AppState, params: ContestPageParams) {
  // Both must hold: a user outside the control arm still gets the older screen if the navigation
  // doesn't know the newer one.
  const isNewer = !selectIsControlArm(state) && knows(LEADERBOARD_V2);
  NavigationService.navigate(isNewer ? LEADERBOARD_V2 : CONTEST_DETAIL_SCREEN, params);
}
