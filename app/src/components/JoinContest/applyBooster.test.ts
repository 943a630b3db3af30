/*
 * Runs applyBooster against a real store with a scripted service, and counts what comes out:
 * requests sent, navigations, coins stored and toast texts. Fake timers carry each press past the
 * waits between a lost answer and the look for its payment. The module under test keeps its memory
 * of users and unclear choices across tests, so the order of the cases and the user ids they pick
 * matter.
 */
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { topToasts } from '@/ui/toast/topToasts';
import { applyBooster } from './applyBooster';

jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
jest.spyOn(NavigationService, 'frontKey').mockReturnValue('MyTeam-1');
jest.spyOn(NavigationService, 'isInFront').mockReturnValue(true);
const toast = jest.spyOn(topToasts, 'show').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

/**
 * The contests below answer for this choice: one has the booster on team 3, one has no team
 * joined, one has team 3 without a booster.
 */
const choice = { matchId: 5, contestId: 70, teamId: 3, perkId: 9 };
const boosted = { contestId: 70, userCoins: 4, userJoinedTeams: [{ userTeamId: 3, perkIds: [9] }] };
const notJoined = { ...boosted, userJoinedTeams: [] };
const plain = { ...boosted, userJoinedTeams: [{ userTeamId: 3 }] };
const NOT_JOINED = 'You cannot apply booster without joining a team!';

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls only; the mocked implementations set above stay in force.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

async function press(answer: object, contest: object, teamId: number) {
  const apply = jest.fn(async () => answer);
  playApi({ applyBoosterToSelectedTeam: apply, getContestDetails: async () => contest });
  const store = createAppStore();
  const report = { perk: 9, matchData: null, contestId: 70, teamId, perkInfo: undefined };
  // Five taps in one go: the first marks the user as spending before it awaits anything, so the
  // other four return at once. With team 0 nothing is marked, and all five warn.
  for (let tap = 0; tap < 5; tap++) void applyBooster(store, { ...choice, teamId }, report);
  await jest.advanceTimersByTimeAsync(5000);
  // A set, since the five warnings of the case without a team must count as one text.
  const texts = new Set(toast.mock.calls.map(([{ text }]) => text));
  const { updatedCoins } = store.getState().root.coinInfo;
  return [apply.mock.calls.length, navigate.mock.calls.length, updatedCoins, ...texts];
}

// Each outcome lists requests, navigations, coins, then toasts. The fourth row leaves its choice
// remembered as unclear, so the fifth looks first, finds the booster and sends nothing; run alone,
// the fifth would send.
test.each([
  ['a booster is paid once and shown', boosted, plain, 3, [1, 1, 4]],
  ['a team that has not joined', apiError(154, 'Join first'), notJoined, 3, [1, 0, 0, NOT_JOINED]],
  ['too few coins', apiError(103, 'Too few coins'), plain, 3, [1, 0, 0, 'Too few coins']],
  ['a lost answer, and nothing was spent', apiError('ETIMEDOUT', 'offline'), plain, 3, [1, 0, 0, 'offline']],
  ['the press after it, when the coins have gone all the same', boosted, boosted, 3, [0, 1, 4]],
  ['a lost answer, and the booster is there', apiError(9999, 'offline'), boosted, 3, [1, 1, 4]],
  ['no team', boosted, plain, 0, [0, 0, 0, 'Kindly select a Team first!.']],
])('%s', async (_, answer, contest, teamId, outcome) => {
  expect(await press(answer, contest, teamId)).toEqual(outcome);
});

test('the next user need not wait until the coins of the one before are spent', async () => {
  // Never settles, so users 1 and 2 stay marked as spending for the rest of the module's life. The
  // next test therefore uses users 3 and 4.
  const apply = jest.fn(() => new Promise<object>(() => {}));
  playApi({ applyBoosterToSelectedTeam: apply });
  const store = createAppStore();
  const report = { perk: 9, matchData: null, contestId: 70, teamId: 3, perkInfo: undefined };
  for (const userId of [1, 1, 2, 2, 1]) {
    store.dispatch(setCheckLoginResponse({ userId }));
    void applyBooster(store, choice, report);
  }
  await jest.advanceTimersByTimeAsync(0);
  expect(apply).toHaveBeenCalledTimes(2);
});

test('a booster that is still looked for when somebody else is found is not asked for in their name', async () => {
  const store = createAppStore();
  const report = { perk: 9, matchData: null, contestId: 70, teamId: 3, perkInfo: undefined };
  const apply = jest.fn(async () => apiError('ETIMEDOUT', 'offline'));
  const look = jest.fn(async (): Promise<object> => apiError('ETIMEDOUT', 'offline'));
  playApi({ applyBoosterToSelectedTeam: apply, getContestDetails: look });
  store.dispatch(setCheckLoginResponse({ userId: 3 }));
  void applyBooster(store, choice, report);
  await jest.advanceTimersByTimeAsync(5000);
  // The second press starts with a look, as the first was left unclear. The user changes during
  // that look, and the contest comes back without the booster, which would otherwise lead to a
  // second request.
  look.mockImplementation(async () => {
    store.dispatch(setCheckLoginResponse({ userId: 4 }));
    return plain;
  });
  void applyBooster(store, choice, report);
  await jest.advanceTimersByTimeAsync(5000);
  expect(apply).toHaveBeenCalledTimes(1);
});
