import { Platform } from 'react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { JoinFlow } from './JoinFlow';
import { JoinGate } from './JoinGate';
import { splitOf } from './openJoin';
import { validateJoin } from './publicJoin/validateJoin';

jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
const inFront = jest.spyOn(NavigationService, 'isInFront').mockReturnValue(true);
jest.spyOn(NavigationService, 'isOpen').mockReturnValue(true);

jest.replaceProperty(Platform, 'OS', 'android');
jest.spyOn(SplitTest, 'showPerksOrCoinsInfo').mockReturnValue(true);

const contest = {
  contestId: 70,
  contestTemplateId: 7,
  contestCategoryType: 1,
  prizeType: 2,
  entryType: '1',
  entryFee: 50,
  efParts: { cash: 37.5, bonus: 12.5, vcash: 30, vbonus: 20 },
  userJoinedTeams: [],
  displayAttributes: {},
} as unknown as ContestRecord;

const team = (userTeamId: number) => ({ userTeamId });
const holding = (...teamIds: number[]) => ({
  matchId: 5,
  contests: [{ ...contest, userJoinedTeams: teamIds.map(team) }],
});
/** Long enough for every look for a lost payment. */
const later = () => jest.advanceTimersByTimeAsync(5000);

/** `answers`: what each confirmation gets, in turn. */
function setUp(answers: unknown[], { teams = [3], contests = holding() as unknown } = {}) {
  const confirm = jest.fn(async (_request: object) => answers.shift() ?? apiError(500, 'asked too often'));
  const validate = jest.fn(async () => ({
    matchId: 5,
    userTeams: teams.map(team),
    userCoins: 15,
    userCash: 100,
  }));
  playApi({
    joinContestValidation: validate,
    joinContestConfirm: confirm,
    getContests: async () => holding(),
    getJoinedContests: async () => contests,
    getAccountBalance: async () => apiError(),
    getMatches: () => new Promise(() => {}),
  } as never);
  const store = createAppStore();
  const flow = new JoinFlow(store);
  const origin = { routeKey: 'Contests-1', gate: new JoinGate() };
  const ask = (more = {}) =>
    validateJoin(flow, origin, { matchId: 5, contest, isFromDetails: 0, isForce: 0, ...more });
  const dialogs = () => store.getState().appModals.modals.map(({ modalType }) => modalType);
  return { flow, ask, confirm, validate, store, dialogs };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('of many taps one join is asked for, and of many presses one is paid', async () => {
  const { flow, ask, confirm, validate } = setUp([holding(3)]);
  await Promise.all([ask(), ask(), ask()]);
  expect(validate).toHaveBeenCalledTimes(1);
  for (let press = 0; press < 5; press++) flow.confirm();
  flow.cancel(true);
  expect(flow.current()?.isPaying).toBe(true);
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(flow.current()).toBeNull();
});

test.each([
  ['a lost answer, and the team is in', apiError(9999, 'offline'), holding(3), null],
  ['a lost answer, and the team is not in', apiError(9999, 'offline'), holding(), 'offline'],
  ['a lost answer, and nobody can tell', apiError(9999, 'offline'), apiError(), /could not find out/],
  ['a refusal, though the team is in', apiError(153, 'in already'), holding(3), null],
  ['a refusal', apiError(304, 'too late'), holding(), 'too late'],
])('%s: the screen says whether the money has gone', async (_, answer, contests, error) => {
  const { flow, ask, confirm, store } = setUp([answer], { contests });
  await ask();
  flow.confirm();
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  if (error) expect(store.getState().error.errorMsg).toMatch(error);
  else expect(store.getState().error.showGenericError).toBe(false);
  expect(flow.current()?.isPaying).toBe(error ? false : undefined);
});

test('a payment that went through late is found at the next press, and not made again', async () => {
  const contests = holding();
  const { flow, ask, confirm } = setUp([apiError('ETIMEDOUT', 'offline')], { contests });
  await ask();
  flow.confirm();
  await later();
  expect(flow.current()?.mayBePaid).toBe(true);
  contests.contests = holding(3).contests;
  flow.confirm();
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(flow.current()).toBeNull();
});

test('a contest that filled up: the similar one is paid with the same booster and coins', async () => {
  const { flow, ask, confirm, store } = setUp([apiError(150, 'full'), holding(3)]);
  await ask({ joinData: { perkToBeApplied: 9 } });
  flow.choose({ useCoins: true });
  flow.confirm();
  await later();
  const [dialog] = store.getState().appModals.modals;
  if (dialog?.modalType !== ModalTypes.UIModal) throw new Error('no similar contest was offered');
  dialog.viewProps.modalData.confirmCallback?.();
  await later();
  const [first, forced] = confirm.mock.calls.map(([request]) => request);
  expect(first).toMatchObject({ isForce: 0, entryFee: 50, perkIds: [9] });
  expect(forced).toMatchObject({ isForce: 1, perkIds: [9] });
  expect(forced).toMatchObject({ useBonus: (first as { useBonus?: number }).useBonus });
  expect(JSON.parse(JSON.stringify(forced))).not.toHaveProperty('entryFee');
});

test('a page that names no booster by -1 pays for none', async () => {
  const { flow, ask, confirm } = setUp([holding(3)]);
  await ask({ joinData: { perkToBeApplied: -1 } });
  flow.confirm();
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(confirm.mock.calls[0]?.[0]).toMatchObject({ perkIds: undefined });
});

test('an answer that comes after the user has gone on opens nothing', async () => {
  const { flow, ask } = setUp([], { teams: [] });
  inFront.mockReturnValueOnce(false);
  await ask();
  expect(flow.current()).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
});

test('coins never pay more than the fee, and leave less for boosters', async () => {
  const { flow, ask } = setUp([]);
  await ask({ contest: { ...contest, entryFee: 10 } });
  const join = flow.current();
  if (!join) throw new Error('no dialog');
  expect(splitOf(join)).toEqual({ coins: 10, cash: 0, coinsForBooster: 15 });
  flow.choose({ useCoins: true });
  expect(splitOf(flow.current() ?? join)).toEqual({ coins: 10, cash: 0, coinsForBooster: 5 });
});
