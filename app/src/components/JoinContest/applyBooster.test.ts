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
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

const choice = { matchId: 5, contestId: 70, teamId: 3, perkId: 9 };
const boosted = { contestId: 70, userCoins: 4, userJoinedTeams: [{ userTeamId: 3, perkIds: [9] }] };
const plain = { ...boosted, userJoinedTeams: [{ userTeamId: 3 }] };
const NOT_JOINED = 'You cannot apply booster without joining a team!';

beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockClear();
});
afterEach(() => jest.useRealTimers());

async function press(answer: object, contest: object = plain, teamId = choice.teamId) {
  const apply = jest.fn(async () => answer);
  playApi({ applyBoosterToSelectedTeam: apply, getContestDetails: async () => contest });
  const { dispatch, getState } = createAppStore();
  const report = { perk: 9, matchData: null, contestId: 70, teamId, perkInfo: undefined };
  // Two of the client's places offer boosters, and fingers are quick.
  for (let tap = 0; tap < 5; tap++) void dispatch(applyBooster({ ...choice, teamId }, report));
  await jest.advanceTimersByTimeAsync(2500);
  const { text } = topToasts.current() ?? {};
  return { sent: apply.mock.calls.length, text, coins: getState().root.userCoins, shown: navigate.mock.calls.length };
}
