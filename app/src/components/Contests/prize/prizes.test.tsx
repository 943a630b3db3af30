/*
 * Checks the cutting of decimals and the count of a raised prize, with fake timers that move both
 * the clock and the animation frames.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AnimatedPrizeAmount, formatter } from './AnimatedPrizeAmount';

test.each([
  [undefined, '0.00'],
  [0.5, '0.50'],
  [12.3456, '12.34'],
  [7.1, '7.10'],
  [100, '100.00'],
])('%s reads %s', (value, text) => {
  expect(formatter(value)).toBe(text);
});

describe('a raised first prize', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Renders a raised prize unless more overrides it, and returns the mock that stands for the
  // owner's callback.
  const show = (prizeAmount: number, more = {}) => {
    const done = jest.fn();
    const prize = { contestId: 1, prizeAmount, showAnimation: true, animatePrizeCompleted: done, ...more };
    render(<AnimatedPrizeAmount {...prize} />);
    return done;
  };

  test('counts up above a crore, and tells once that it has arrived', () => {
    const done = show(15_000_000);
    expect(screen.getByText('₹1.00 Crores')).toBeVisible();
    // 250 ms make 25 steps, near 1.25; the pattern leaves the last digit open because frames need
    // not land on exact steps.
    act(() => jest.advanceTimersByTime(250));
    expect(screen.getByText(/^₹1\.2\d Crores$/)).toBeVisible();
    expect(done).not.toHaveBeenCalled();
    // 1.50 is due after 500 ms; the time beyond that would bring out a second report.
    act(() => jest.advanceTimersByTime(5000));
    expect(screen.getByText('₹1.50 Crores')).toBeVisible();
    expect(done).toHaveBeenCalledTimes(1);
  });

  // The last column is the number of reports: a raised prize that stands still reports too.
  test.each([
    ['up to a crore', 10_000_000, {}, 1],
    ['on its page', 15_000_000, { fromContestDetailPage: true }, 1],
    ['that was not raised', 15_000_000, { showAnimation: false }, 0],
  ])('stands still %s', (_, prizeAmount, more, times) => {
    const done = show(prizeAmount, more);
    expect(screen.getByText(/^₹1(\.5)? Crores?$/)).toBeVisible();
    expect(done).toHaveBeenCalledTimes(times);
  });
});
