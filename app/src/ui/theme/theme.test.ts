/*
 * Checks the tiers at their borders, the size lookup and the spacing steps, the last against the
 * window that the theme itself has read.
 */
import { DesignTokens } from './DesignTokens';
import { fontSize, Resp } from './LegacyTheme';
import { sizeTier } from './Resp';
import { windowSize } from './windowSize';

// A tier includes its lower limit but not its upper one, so each border is tried from both sides.
test.each([
  [499, 'lg'],
  [500, 'sm'],
  [730, 'sm'],
  [731, 'md'],
  [812, 'md'],
  [813, 'lg'],
])('a window %s high has the tier %s', (height, tier) => expect(sizeTier(height)).toBe(tier));

test('a size that the table lacks leaves the property unset', () => {
  expect(Resp(undefined)).toBeNull();
  // 34.2 is the size of `md` and `lg` alike, so this holds as long as the test's window isn't 500
  // to 730 high.
  expect(Resp(fontSize.Size32)).toBe(34.2);
});

test('vertical spacing follows the height, or the width where its name ends in h', () => {
  const { spacing, widthToDp } = DesignTokens;
  expect(spacing.mb.x2.marginBottom).toBeCloseTo(windowSize.height * 0.0125);
  expect(spacing.mbh.x2.marginBottom).toBeCloseTo(windowSize.width * 0.0223);
  expect(widthToDp('-2.22')).toBeCloseTo(windowSize.width * -0.0222);
});
