/*
 * Hands `leaveScreens` a callback that resets navigation to the main tab bar, never calling it
 * directly.
 */
import { Screen } from '@/core/constants/Screen';
import { leaveScreens } from '@/shell/services/navigation/leaving';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

export const goHome = () => leaveScreens(() => NavigationService.resetAndNavigate(0, Screen.MAIN_TAB_BAR));
