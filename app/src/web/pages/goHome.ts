/*
 * Offers the way home: a navigation reset to the main tab bar.
 */
import { Screen } from '@/core/constants/Screen';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

export const goHome = () => NavigationService.resetAndNavigate(0, Screen.MAIN_TAB_BAR);
