/*
 * Offers the same four theme pieces as one object and by name.
 */
import { colors } from './colors';
import { fontSize } from './fontSize';
import { Resp } from './Resp';
import { Utilities } from './Utilities';

export const LegacyTheme = { colors, fontSize, Resp, Utilities };
export { colors, fontSize, Resp, Utilities };
