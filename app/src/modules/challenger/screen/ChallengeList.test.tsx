/*
 * Renders ChallengeList with a played API and an app store, and checks when it loads again and
 * which answer it shows. The replies differ from call to call, so the text on the screen tells
 * which load it came from.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Notifier } from '@/core/constants/Notifier';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import type { ChallengeChain } from '@/core/records/challenges';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { ChallengeList } from './ChallengeList';

/**
 * The name has to begin with `mock`: Jest lifts jest.mock above the other code and lets its
 * factory use outer variables only by such names. It is read on each call, so a rerender picks up
 * a new value.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

test('the list loads again when the user comes back, and drops what was asked for before', async () => {
  // Holds the resolver of each call in order, so that the test can answer them late or out of
  // turn.
  const answers: ((reply: ChallengeChain[]) => void)[] = [];
  playApi({ getActiveChallenges: () => new Promise((resolve) => answers.push(resolve)) });
  const answer = (at: number, header: string) => act(async () => answers[at]?.([{ id: 1, header }]));
  const list = () => <ChallengeList tab="active" listeners={{} as never} />;
  const view = render(list(), withStore(createAppStore()));
  const focus = (isFocused: boolean) => {
    mockIsFocused = isFocused;
    view.rerender(list());
  };
  await answer(0, 'before the contest');
  screen.getByText('before the contest');
  focus(false);
  expect(answers).toHaveLength(1);
  // Calls 1 and 2 start here, and the focus is lost before call 1 is answered. Call 2 is answered
  // first; the late reply to call 1 must not replace it.
  focus(true);
  focus(false);
  focus(true);
  await answer(2, 'after the contest');
  await answer(1, 'late');
  screen.getByText('after the contest');
});

test('a challenge that ends while the user looks at it leaves the active ones', async () => {
  jest.useFakeTimers();
  const live = { id: 1, status: 2, displayAttributes: {}, progress: {} };
  // Ends in 2 seconds, well within the 10 that the fake clock is moved on; the second call then
  // finds no challenge.
  const milestones = [{ ...live, expiryAt: Date.now() + 2000 }];
  const getActiveChallenges = jest.fn().mockResolvedValueOnce([{ id: 1, header: 'Late Night', milestones }]);
  getActiveChallenges.mockResolvedValue([]);
  playApi({ getActiveChallenges });
  render(<ChallengeList tab="active" listeners={{} as never} />, withStore(createAppStore()));
  await act(async () => {});
  screen.getByText('Late Night');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('No challenge in your bucket');
  // One ending leads to one more load, not to one for each tick.
  expect(getActiveChallenges).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a challenge that is won while the user looks at the list is not offered any more', async () => {
  const getActiveChallenges = jest.fn().mockResolvedValueOnce([{ id: 1, header: 'Join 2 more contests' }]);
  getActiveChallenges.mockResolvedValue([{ id: 1, header: 'Spend ₹100' }]);
  playApi({ getActiveChallenges });
  const store = createAppStore();
  render(<ChallengeList tab="active" listeners={{} as never} />, withStore(store));
  await act(async () => {});
  screen.getByText('Join 2 more contests');
  const zoneDataList = [{ zone: Notifier.ios.challengeWon, dataList: [{ id: 1, message: '{"amount":10}' }] }];
  // Nothing is rerendered by hand: the win has to reach the list through the store they share.
  await act(async () => handleNotifierMessage({ zoneDataList, OS: 'ios' }, store.dispatch));
  screen.getByText('Spend ₹100');
});

test('a list that could not be had is not taken for an empty one', async () => {
  playApi({ getPastChallenges: async () => apiError(503, 'Down') });
  render(<ChallengeList tab="past" listeners={{} as never} />, withStore(createAppStore()));
  await act(async () => {});
  screen.getByText('Down');
  // The API is changed before the press, so only the retry can bring the empty list.
  playApi({ getPastChallenges: async () => [] });
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  screen.getByText('No challenges played yet');
});
