/*
 * Checks with the app's bold font that characters get shapes of their own and that widths add up.
 */
import path from 'node:path';
import { Typeface } from './Typeface';

const face = new Typeface(path.join(__dirname, '..', '..', 'app', 'assets', 'fonts', 'Roboto-Bold.ttf'));

/**
 * Each contour starts with one M, so counting them counts contours. A space has none, and match
 * then gives null.
 */
const outlines = (text: string) => (face.write(text).shape.match(/M/g) ?? []).length;

test('each character has the shape that the font gives it', () => {
  expect(outlines(' ')).toBe(0);
  expect(outlines('é')).toBe(outlines('e') + 1);
  const [unknown, ...known] = ['\uffff', '₹', '?', 'Z'].map((text) => face.write(text).shape);
  expect(new Set(known).size).toBe(3);
  expect(known).not.toContain(unknown);
});

test('letters stand side by side', () => {
  const [i, w, both] = ['i', 'W', 'iW'].map((text) => face.write(text).width);
  expect(i).toBeLessThan(w ?? 0);
  expect(both).toBe((i ?? 0) + (w ?? 0));
});
