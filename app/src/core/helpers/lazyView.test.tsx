/*
 * Checks that a lazy view retries after a failed download, and that one loaded beforehand needs no
 * waiting.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyView } from './lazyView';

const Page = () => <Text>the page</Text>;
/**
 * The error's name is what marks it as worth another try.
 */
const offline = Object.assign(new Error('Loading module failed'), { name: 'AsyncRequireError' });
/**
 * The async form lets promises settle between timers, so each retry can start the next pause.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => jest.useFakeTimers());

test('a view opened without a network is there as soon as its code can come', async () => {
  const fetchView = jest
    .fn()
    .mockRejectedValueOnce(offline)
    .mockRejectedValueOnce(offline)
    .mockResolvedValue(Page);
  const View = lazyView(fetchView);
  render(<View />);
  // The second try, after one second, fails too; the third succeeds at two.
  await wait(1_000);
  expect(screen.queryByText('the page')).toBeNull();
  await wait(1_000);
  screen.getByText('the page');
});

test('a view whose code is there already is drawn at once', async () => {
  const View = lazyView(async () => Page);
  await View.load();
  render(<View />);
  screen.getByText('the page');
});
