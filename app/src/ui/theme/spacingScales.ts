/*
 * Turns per cents of the window into ten spacing steps for each axis, reckoned once as the module
 * loads.
 */
import { mapRecord } from './mapRecord';
import { heightToDp, widthToDp } from './scale';

const shareOfWidth = {
  x1: 1.12,
  x2: 2.23,
  x3: 3.34,
  x4: 4.45,
  x5: 5.56,
  x6: 6.67,
  x7: 7.78,
  x8: 8.9,
  x9: 10,
  x10: 11.12,
};
const shareOfHeight = {
  x1: 0.63,
  x2: 1.25,
  x3: 1.88,
  x4: 2.5,
  x5: 3.13,
  x6: 3.75,
  x7: 4.38,
  x8: 5,
  x9: 5.63,
  x10: 6.25,
};

/**
 * Taken from the width's table but also used for the height's steps, so both tables must keep the
 * same keys.
 */
export type SpacingStep = keyof typeof shareOfWidth;

export const spacingX = mapRecord(shareOfWidth, (share) => ({ key: widthToDp(share) }));
export const spacingY = mapRecord(shareOfHeight, (share) => ({ key: heightToDp(share) }));
