import { Screen } from '@/core/constants/Screen';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

export const openAccountPage = (appUrl: string) =>
  NavigationService.navigate(Screen.PEXOCONTAINER, { appUrl });
