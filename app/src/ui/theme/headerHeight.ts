import { isIOS } from '@/core/platformName';

/** Of the bar over every screen, below the phone's own. */
export const headerHeight = isIOS() ? 44 : 56;
