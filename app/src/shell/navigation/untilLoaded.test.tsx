/*
 * Checks the two ways a screen can fail inside untilLoaded: its code doesn't arrive, or it throws
 * while drawing. The first must mend itself with time, the second when the user presses Try Again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyView } from '@/core/helpers/lazyView';
import { untilLoaded } from './untilLoaded';

const Page = () => <Text>the page</Text>;
let isBroken = true;
function Fragile() {
  if (isBroken) throw new Error('no such field');
  return <Page />;
}
const offline = Object.assign(new Error('Loading module failed'), { name: 'AsyncRequireError' });
/**
 * Moves the fake clock inside act, so promises and state updates settle before the next
 * expectation.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => jest.useFakeTimers());

test('a screen opened without a network is there as soon as its code can come', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(offline)
    .mockRejectedValueOnce(offline)
    .mockResolvedValue(Page);
  const View = lazyView(load);
  render(untilLoaded({ children: <View /> }));
  await wait(1_000);
  expect(screen.queryByText('the page')).toBeNull();
  // The load fails twice before it yields the page, so at least three calls must fit into these
  // 2,000 ms.
  await wait(1_000);
  screen.getByText('the page');
});

test('a screen that cannot draw its data says so, and may try again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(untilLoaded({ children: <Fragile /> }));
  screen.getByText('Something went wrong');
  isBroken = false;
  fireEvent.press(screen.getByText('Try Again'));
  screen.getByText('the page');
});
