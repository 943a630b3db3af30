import { widthToDp } from '@/ui/theme/DesignTokens';

const TURN = { duration: 10_000, delay: 3000 };
const ICON_SHIFT = widthToDp(20);
const PROMOTION_SHIFT = -widthToDp(100 / 32);

/**
 * A highlighted tab shows its name for five seconds and its promotion for three, with a second between.
 * The name has gone before the promotion comes: one over the other nobody could read.
 */
export const highlightTurn = {
  icon: {
    ...TURN,
    frames: [
      { at: 0 },
      { at: 0.1, translateX: ICON_SHIFT },
      { at: 0.4, translateX: ICON_SHIFT },
      { at: 0.5 },
      { at: 1 },
    ],
  },
  name: {
    ...TURN,
    frames: [{ at: 0 }, { at: 0.04, opacity: 0 }, { at: 0.46, opacity: 0 }, { at: 0.5 }, { at: 1 }],
  },
  promotion: {
    ...TURN,
    frames: [
      { at: 0, opacity: 0 },
      { at: 0.05, opacity: 0, translateX: PROMOTION_SHIFT / 2 },
      { at: 0.1, translateX: PROMOTION_SHIFT },
      { at: 0.4, translateX: PROMOTION_SHIFT },
      { at: 0.45, opacity: 0, translateX: PROMOTION_SHIFT / 2 },
      { at: 0.5, opacity: 0 },
      { at: 1, opacity: 0 },
    ],
  },
};
