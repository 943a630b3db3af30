/*
 * Tests the challenges from the countdown's words to rendered chains, the won dialog and the
 * introduction in the header. The clock is fake and starts at NOW, so times are given as distances
 * from it and waiting means advancing the timers. Replies of the service come from playApi, and
 * spies stand in for the navigation where a test asks where the user was led.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { getAllHMSData } from '@/core/actions/hmsActions';
import { setNavigation } from '@/core/actions/rootActions';
import { playApi } from '@/core/api/testing/playApi';
import { ChallengeChain } from '@/core/challenges/ChallengeChain';
import { Screen } from '@/core/constants/Screen';
import type { ChallengeChain as ChainReply, Milestone } from '@/core/records/challenges';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { HEADER_CALM } from '@/ui/toast/bubbles';
import { ActiveChallengeChain } from './chain/ActiveChallengeChain';
import { ChallengerUseCases } from './challengerUseCases';
import { countdownText } from './milestone/countdownText';
import { sumPercent } from './milestone/ProgressBar';
import { useChallengeTooltip } from './useChallengeTooltip';
import { ChallengerCongratsModal } from './won/ChallengerCongratsModal';

// The components are rendered without a navigation container, where the real useIsFocused would
// throw.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

const NOW = 1_800_000_000_000;
const HOUR = 3_600_000;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

// Status 2 counts down to the end and status 1 to the opening, and the position is named when the
// chain is longer than one. 2 h and 5 min read "2h:5m", 61,000 ms read "1m:1s", and exactly 24
// hours already read "1 day". The spaces at the end of the first four texts are compared too.
test.each([
  [2 * HOUR + 5 * 60_000, { position: 2, length: 3, status: 2 }, 'Challenge 2 expires in 2h:5m '],
  [61_000, { position: 1, length: 1, status: 2 }, 'Expires in 1m:1s '],
  [24 * HOUR, { position: 1, length: 1, status: 2 }, 'Expires in 1 day '],
  [45_000, { position: 1, length: 1, status: 1 }, 'Unlocks in 45s '],
  [3 * 24 * HOUR, { position: 1, length: 2, status: 1 }, 'Challenge 1 unlocks in 3 days'],
  [-1, { position: 1, length: 1, status: 1 }, 'unlocked'],
  [-1, { position: 1, length: 1, status: 2 }, 'expired'],
])('%i ms before the time: %j', (left, place, text) => {
  expect(countdownText(NOW + left, place, NOW)).toBe(text);
});

test('an amount never fills more than its track', () => {
  // A total of 0 must give 0 and not the result of a division by it; 120 of 100 is cut to 100.
  expect(
    [
      { completed: 5, total: 0 },
      { completed: 120, total: 100 },
    ].map(sumPercent),
  ).toEqual([0, 100]);
});

/**
 * The header "goal" plus the id is what the tests look for on the screen. The expiry lies an hour
 * after the fake present.
 */
const milestone = (id: number, status: Milestone['status']): Milestone => ({
  id,
  status,
  qualifyCriteriaType: 1,
  displayAttributes: { header: `goal ${id}`, desc: '', icon: '/icon.svg' },
  expiryAt: NOW + HOUR,
  progress: { completed: 1, total: 2 },
});

test('done and coming milestones unfold at a touch, and fold again', async () => {
  // The second milestone is the live one, so the first starts folded above it and the third below.
  const reply: ChainReply = { id: 1, milestones: [milestone(1, 4), milestone(2, 2), milestone(3, 1)] };
  render(<ActiveChallengeChain chain={new ChallengeChain(reply)} />, withStore(createAppStore()));
  screen.getByText('goal 2');
  expect(screen.queryByText('goal 3')).toBeNull();
  // The test id sits on the view around the chevron, and the press climbs from there to the
  // touchable row. The async act lets the hint's reading of the storage settle before the test
  // goes on.
  await act(async () => fireEvent.press(screen.getByTestId('UpcomingAccordion-1')));
  await act(async () => fireEvent.press(screen.getByText('goal 3')));
  expect(screen.queryByText('goal 3')).toBeNull();
});

test('where links lead nowhere, the button of a challenge leads to a lobby with the matches to come', async () => {
  const reset = jest.spyOn(NavigationService, 'resetAndNavigate').mockImplementation(() => {});
  const live = milestone(1, 2);
  // A link is given on purpose: the lobby expected below can then come just from the check for the
  // store flavour in goOn, not from a lack of a link.
  live.displayAttributes = { ...live.displayAttributes, ctaText: 'Join', ctaDeepLink: 'lobby/contests/5' };
  render(
    <ActiveChallengeChain chain={new ChallengeChain({ id: 1, milestones: [live] })} />,
    withStore(createAppStore()),
  );
  await act(async () => fireEvent.press(screen.getByText('Join')));
  expect(reset.mock.calls).toEqual([[0, 'MainTabbar']]);
  reset.mockRestore();
});

test('a list that comes after its screen has gone is dropped', async () => {
  playApi({ getActiveChallenges: async () => [{ id: 1 }] });
  const { dispatch, getState } = createAppStore();
  // The reply does hold a chain, but isWanted answers false, so it must not reach the store.
  await ChallengerUseCases.getActiveChallenges(dispatch, () => false);
  expect(getState().challenger.ActiveChallenges.challengeChainArr).toEqual([]);
});

test('a won dialog that is closed while its box opens leads nowhere', () => {
  // This request never settles, so whatever waits for the balance stays waiting.
  playApi({ getAccountBalance: () => new Promise(() => {}) });
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const onSuccess = jest.fn();
  const view = render(
    <ChallengerCongratsModal winData={{ currency: 'CASH', amount: 50 }} onSuccess={onSuccess} />,
    withStore(createAppStore()),
  );
  screen.getByText('You Won ₹50');
  fireEvent.press(screen.getByText('View next challenge'));
  fireEvent.press(screen.getByText('View next challenge'));
  view.unmount();
  // After two presses and the unmounting, a timer left running would fire within these three
  // seconds and show up in the spies.
  jest.advanceTimersByTime(3000);
  expect(navigate).not.toHaveBeenCalled();
  expect(onSuccess).not.toHaveBeenCalled();
});

test.each([
  ['has chosen a team', Screen.MY_TEAM],
  ['has left carrom, whose tabs it would cover', Screen.CARROM_LOBBY],
])('the introduction waits until the user %s', (_, screenWithout) => {
  playApi({ updateHMSData: async () => ({}) });
  const store = createAppStore();
  const configData = { challenger: { FTTooltipCount: { count: 0, maxcount: 1 } } };
  store.dispatch(getAllHMSData({ attributes: {}, configData }));
  store.dispatch(setNavigation(Screen.CONTESTS, screenWithout));
  const isShown = () => store.getState().headerTooltip.tooltipPayload.visible;
  // This stub never calls back with a position, so the tooltip has to become visible without
  // waiting for a measurement.
  const icon = { measureInWindow: () => {} };
  renderHook(() => useChallengeTooltip(icon), withStore(store));
  // Ten times the calm goes by to show that waiting alone brings nothing. After the change of
  // screen a single one is enough.
  act(() => jest.advanceTimersByTime(10 * HEADER_CALM));
  expect(isShown()).toBe(false);
  act(() => void store.dispatch(setNavigation(screenWithout, Screen.CONTESTS)));
  act(() => jest.advanceTimersByTime(HEADER_CALM));
  expect(isShown()).toBe(true);
});
