/*
 * Checks the private contest pieces, from plain helpers up to rendered components. The panel and
 * entry tests use fake timers, so waits are stepped by hand, and put the real ones back at their
 * end. The owner's callbacks and the HMS counter are mocks, and their recorded calls are what gets
 * compared.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getAllHMSData } from '@/core/actions/hmsActions';
import { HmsManager } from '@/core/featureData/HmsManager';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { sampleContest } from '../testing/sampleContest';
import { isTakenUpTo, winningsText } from './contestDraft';
import { hostEarnings } from './HostEarnings';
import { PrivateContestEntry } from './PrivateContestEntry';
import { PrivateContestPanel } from './PrivateContestPanel';

// The whole module is replaced: useIsFocused is the one export left, and it reports focus without
// a navigation container.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

test('the panel takes whole numbers up to its limits, and tells what can be won', () => {
  expect(['', '100', '101', '12a', '-1'].map((text) => isTakenUpTo(100, text))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
  // Ten teams at 100 bring in 1000, and the expected text is a tenth less, 900.0. A missing size
  // gives ₹0.0, while a free contest gives NA.
  const texts = [
    { entryFee: '100', size: '10' },
    { entryFee: '100', size: '' },
    { entryFee: '0', size: '10' },
  ].map(winningsText);
  expect(texts).toEqual(['₹900.0', '₹0.0', 'NA']);
});

test('a host earns by every team, and nothing when the match is abandoned', () => {
  // 13 teams at 50 pay 650, and 10 percent of that is 65. The limit of 20 would give 100, so the
  // figure follows the teams that joined.
  const contest = sampleContest({ entryFee: 50, maxJoinees: 20, joinedTeamCount: 13, revSharePerc: 10 });
  const texts = [2, 3, 4].map((status) => Object.values(hostEarnings(contest, status)).join(' '));
  expect(texts).toEqual(['YOU CAN EARN ₹65', 'YOU EARNED ₹65', 'YOU EARNED ₹0']);
});

test('one contest is asked for in five seconds, and a code goes on as typed', () => {
  jest.useFakeTimers();
  const create = jest.fn();
  const join = jest.fn();
  render(
    <PrivateContestPanel
      matchId={5}
      createPrivateContestValidate={create}
      getInviteDetailsAndProceedToJoin={join}
    />,
  );
  const code = screen.getByTestId('enter-invite-code-private-contest');
  // Spaces alone do not count as a code, though a real code keeps its spaces when passed on.
  fireEvent.changeText(code, '  ');
  fireEvent.press(screen.getByText('Join This Contest'));
  expect(join).not.toHaveBeenCalled();
  fireEvent.changeText(code, ' AB12 ');
  fireEvent.press(screen.getByText('Join This Contest'));
  expect(join).toHaveBeenCalledWith(' AB12 ', 5);

  fireEvent.press(screen.getByText('CREATE YOUR OWN CONTEST'));
  const press = () => fireEvent.press(screen.getByText('Create Contest & Invite'));
  press();
  fireEvent.changeText(screen.getByTestId('contest-size-private-contest'), '5');
  press();
  press();
  // Three presses leave one call: the first had no size yet, and the third came within five
  // seconds of the second.
  expect(create.mock.calls).toEqual([[5, 0, 0, 5, 1]]);
  act(() => jest.advanceTimersByTime(5000));
  press();
  expect(create).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('the store flavour draws no way to private contests, and counts their hint all the same', () => {
  jest.useFakeTimers();
  const count = jest.spyOn(HmsManager, 'setHMSFeatureData').mockImplementation(() => {});
  const store = createAppStore();
  // The stored count of 0 is under the maximum of 1, and it has to be in the store before the
  // entry renders.
  const configData = { privateContests: { launchButton: { count: 0, maxcount: 1 } } };
  store.dispatch(getAllHMSData({ attributes: {}, configData }));
  render(<PrivateContestEntry matchId={5} />, withStore(store));
  act(() => jest.advanceTimersByTime(10));
  expect(screen.toJSON()).toBeNull();
  expect(count.mock.calls).toEqual([['privateContests', 'launchButton', 1]]);
  jest.useRealTimers();
});
