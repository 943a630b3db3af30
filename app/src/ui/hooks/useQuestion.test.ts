/*
 * Checks which answer is acted on, and for which choice, when presses overlap. `setUp` keeps each
 * question open until the test answers it by its number, counted from 0, so answers can come late
 * or out of order.
 */
import { renderHook } from '@testing-library/react-native';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { useQuestion } from './useQuestion';

const front = jest.spyOn(NavigationService, 'frontKey');

/** A phone that answers its questions in any order. */
function setUp() {
  const answers: (() => Promise<void>)[] = [];
  const ask = () =>
    new Promise<string>((resolve) => {
      answers.push(async () => resolve('yes'));
    });
  const acted: string[] = [];
  // The callback holds the choice of its own render, so `acted` tells from which render the
  // callback that ran was taken.
  const { result, rerender } = renderHook(
    ({ chosen }: { chosen: string }) => useQuestion(ask, () => acted.push(chosen)),
    { initialProps: { chosen: 'first' } },
  );
  const press = async () => {
    // Not awaited: the promise settles only after an answer, which the test gives later.
    void result.current();
    // Long enough for the next press to ask again, which is why four presses leave four entries in
    // `answers`.
    await jest.advanceTimersByTimeAsync(1200);
  };
  const answer = async (turn: number) => {
    await answers[turn]?.();
    // Lets the code behind the `await` in the hook run before the test goes on.
    await jest.advanceTimersByTimeAsync(0);
  };
  return { answers, acted, press, answer, choose: (chosen: string) => rerender({ chosen }) };
}

beforeEach(() => {
  jest.useFakeTimers();
  front.mockReturnValue('Teams-1');
});
afterEach(() => jest.useRealTimers());

// The expected choice is `second`, since `third` was chosen without a press and a question keeps
// the callback of the latest press.
test.each([0, 1, 2])(
  'of three presses the first answer counts, here number %i, for the last choice',
  async (turn) => {
    const { answers, acted, press, answer, choose } = setUp();
    await press();
    await press();
    choose('second');
    await press();
    choose('third');
    await answer(turn);
    expect(acted).toEqual(['second']);
    // The next press is a new one, which no earlier answer reaches.
    await press();
    // One of these has been answered already, and resolving a promise twice does nothing. The
    // other two belong to a question that is closed.
    for (const late of [0, 1, 2]) await answer(late);
    expect([answers.length, acted.length]).toEqual([4, 1]);
    await answer(3);
    expect(acted).toEqual(['second', 'third']);
  },
);

// The changed key makes the second press a question of its own, so it asks at once and answer 0
// finds another question open.
test('what was asked on the screen before neither acts on the next one nor holds it up', async () => {
  const { acted, press, answer, choose } = setUp();
  await press();
  front.mockReturnValue('Wallet-2');
  choose('second');
  await press();
  await answer(0);
  expect(acted).toEqual([]);
  await answer(1);
  expect(acted).toEqual(['second']);
});
