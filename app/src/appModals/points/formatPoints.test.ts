/*
 * Checks that a lone nought is cut and undefined reads as empty.
 */
import { formatPoints } from './formatPoints';

test.each([
  ['12.0', '12'],
  ['-2.0', '-2'],
  ['3.00', '3.00'],
  ['0.5', '0.5'],
  [10, '10'],
  [0, '0'],
  [undefined, ''],
])('points %s read "%s"', (points, text) => expect(formatPoints(points)).toBe(text));
