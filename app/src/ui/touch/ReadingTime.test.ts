/*
 * Checks which presses count after a reading time has begun at 0, on a mocked clock.
 */
import { ReadingTime } from './ReadingTime';

const now = jest.spyOn(performance, 'now');

// Times are in milliseconds. In the last row each early press puts the end off, until `latest`
// stops that and the seventh press counts.
test.each([
  ['whoever has read it', [1010], [true]],
  ['a short burst', [300, 900, 1500], [false, false, false]],
  ['whoever goes on pressing', [600, 1200, 1810], [false, false, true]],
  [
    'whoever does so without a pause',
    [200, 500, 800, 1100, 1400, 1700, 2000],
    [...Array(6).fill(false), true],
  ],
])('a price that has changed is pressed %s, at %j', (_, presses, counts) => {
  const reading = new ReadingTime();
  now.mockReturnValue(0);
  reading.begin();
  const press = (at: number) => {
    now.mockReturnValue(at);
    return reading.takesPress();
  };
  expect(presses.map(press)).toEqual(counts);
});
