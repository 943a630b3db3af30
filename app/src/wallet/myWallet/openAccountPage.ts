import { Screen } from '@/core/constants/Screen';
import { avoidMultipleClicks } from '@/core/helpers/MultipleClicksHandler';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { PexoContainerParams } from '@/web/container/PexoContainer';

/** Always a page of its own: one that is open below the wallet keeps what it was opened for. */
export const openPage = avoidMultipleClicks((params: PexoContainerParams) =>
  NavigationService.push(Screen.PEXOCONTAINER, params),
);

export const openAccountPage = (appUrl: string) => openPage({ appUrl });
