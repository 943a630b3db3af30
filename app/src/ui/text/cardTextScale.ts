import { isSmallPhone } from '../theme/windowSize';

/** How far text grows with the system's font on a card that keeps its size. The smallest phones have no room for it. */
export const cardTextScale = isSmallPhone ? 1 : 1.15;
