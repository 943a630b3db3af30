/*
 * Drives the join flow against a played API: taps go through `validateJoin` or `joinByCode`,
 * presses through `JoinFlow`, and the tests then read the requests, the open join and the store's
 * dialogs and errors. `setUp` gives each test its own store, flow and service, whose confirmations
 * are taken in turn from a list. The timers are fake, so an answer or a delay arrives only when a
 * test advances the time. Many cases turn on one question: was the payment asked for once, and
 * does the screen say how it ended?
 */
import { Platform } from 'react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { Departure } from '@/core/api/Departure';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { topToasts } from '@/ui/toast/topToasts';
import { coinSplit } from './coinSplit';
import { JoinFlow } from './JoinFlow';
import { splitOf } from './openJoin';
import { joinByCode } from './privateJoin/joinByCode';
import { validateJoin } from './publicJoin/validateJoin';

jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
/**
 * The flow drops answers and presses when its screen isn't in front. Tests switch this to false to
 * play a user who has gone elsewhere.
 */
const inFront = jest.spyOn(NavigationService, 'isInFront').mockReturnValue(true);
jest.spyOn(NavigationService, 'isOpen').mockReturnValue(true);

// `showRefusal` closes the dialog on iOS. The tests below press again after a refusal, so they
// need the platform where it stays open.
jest.replaceProperty(Platform, 'OS', 'android');
jest.spyOn(SplitTest, 'showPerksOrCoinsInfo').mockReturnValue(true);

/**
 * Each pair in `efParts` adds up to the fee: 37.5 + 12.5 and 30 + 20 are both 50. The 12.5 is what
 * the tests expect as `useBonus`.
 */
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
/**
 * An answer for match 5 with contest 70 in it. Without arguments the contest is still listed but
 * holds no team, so finding the contest alone doesn't prove a join.
 */
const holding = (...teamIds: number[]) => ({
  matchId: 5,
  contests: [{ ...contest, userJoinedTeams: teamIds.map(team) }],
});
/** Long enough for every look for a lost payment. */
const later = () => jest.advanceTimersByTimeAsync(5000);

const origin = { routeKey: 'Contests-1' };

/** `answers`: what each confirmation gets, in turn. */
function setUp(answers: unknown[], { teams = [3], contests = holding() as unknown, fresh = contest } = {}) {
  // `geo.leave()` marks the request as sent, and from then on "Cancel" can't call it off. The
  // answer takes another 200 ms, which leaves room for presses in between. A call beyond the
  // listed answers gets an error, so that a payment too many doesn't pass for a success.
  const confirm = jest.fn(async (_request: object, geo: Departure) => {
    geo.leave();
    await new Promise((resolve) => setTimeout(resolve, 200));
    return answers.shift() ?? apiError(500, 'asked too often');
  });
  // The 15 coins cover 12.5 of the fee and leave 2.5, just enough for the booster at 2.
  const validate = jest.fn(async () => ({
    matchId: 5,
    userTeams: teams.map(team),
    userCoins: 15,
    userCash: 100,
    perks: [{ id: 9, name: 'Double Captain', cost: 2, imgUrl: '' }],
  }));
  // Read again after a refusal; a test can lower it to see which choices fall back.
  const purse = jest.fn(async () => ({ balance: 100, coinInfo: { updatedCoins: 15 } }));
  playApi({
    joinContestValidation: validate,
    getContestDetails: async () => fresh,
    getUserCashAndCoins: purse,
    joinContestConfirm: confirm,
    getContests: async () => holding(),
    // Hands out the same object at each call, so a test can change its `contests` later and
    // thereby let a payment turn up late.
    getJoinedContests: async () => contests,
    getAccountBalance: async () => apiError(),
    getMatches: () => new Promise(() => {}),
  } as never);
  const store = createAppStore();
  const flow = new JoinFlow(store);
  // `more` comes last, so a test can replace any field of the attempt, the contest included.
  const ask = (more = {}) =>
    validateJoin(flow, origin, { matchId: 5, contest, isFromDetails: 0, isForce: 0, ...more });
  const dialogs = () => store.getState().appModals.modals.map(({ modalType }) => modalType);
  return { flow, ask, confirm, validate, store, dialogs, purse };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets calls but keeps the return values set above. A test that sets `inFront` to false for
  // good therefore has to set it back.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('of many taps one join is asked for, and of many presses one is paid', async () => {
  const { flow, ask, confirm, validate } = setUp([holding(3)]);
  await Promise.all([ask(), ask(), ask()]);
  expect(validate).toHaveBeenCalledTimes(1);
  for (let press = 0; press < 5; press++) flow.confirm();
  // No time passes, but pending promises run: the request leaves, and the `cancel` after it has to
  // be without effect.
  await jest.advanceTimersByTimeAsync(0);
  flow.cancel(true);
  expect(flow.current()?.isPaying).toBe(true);
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(flow.current()).toBeNull();
});

// Each row holds the answer to the payment, what the joined contests show afterwards, and the
// expected message, with null for a join that went through. The list outweighs the answer: error
// 153 with team 3 in the list counts as joined, while a list that fails too leaves the outcome
// open.
test.each([
  ['a lost answer, and the team is in', apiError(9999, 'offline'), holding(3), null],
  ['a lost answer, and the team is not in', apiError(9999, 'offline'), holding(), 'offline'],
  ['a lost answer, and nobody can tell', apiError(9999, 'offline'), apiError(), /could not find out/],
  ['a refusal, though the team is in', apiError(153, 'in already'), holding(3), null],
  ['no money for a second time', apiError(102, 'You need ₹40 more'), holding(3), null],
  ['the last place is one’s own', apiError(150, 'full'), holding(3), null],
  ['a refusal', apiError(304, 'too late'), holding(), 'too late'],
])('%s: the screen says whether the money has gone', async (_, answer, contests, error) => {
  const { flow, ask, confirm, store, dialogs } = setUp([answer], { contests });
  await ask();
  flow.confirm();
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  if (error) expect(store.getState().error.errorMsg).toMatch(error);
  else expect([store.getState().error.showGenericError, dialogs()]).toEqual([false, []]);
  // After a join there is no dialog, hence undefined; after an error it is still there and can be
  // pressed again.
  expect(flow.current()?.isPaying).toBe(error ? false : undefined);
});

test('a finger that came down before a refusal pays nothing; one that stayed down ends its message', async () => {
  const { flow, ask, confirm, store } = setUp([apiError(304, 'Not now'), holding(3)]);
  await ask();
  flow.confirm();
  // Steps of 10 ms stop right after the refusal, so the next press is one whose finger was already
  // on its way when the message came.
  while (flow.current()?.isPaying) await jest.advanceTimersByTimeAsync(10);
  flow.confirm();
  // The early press is swallowed. These 400 ms are long enough for the following one to count.
  await jest.advanceTimersByTimeAsync(400);
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(store.getState().error.showGenericError).toBe(true);
  flow.confirm();
  await later();
  expect(confirm).toHaveBeenCalledTimes(2);
  expect(store.getState().error.showGenericError).toBe(false);
});

test('a line that is gone for a moment leaves nobody in doubt, even where the list has not come', async () => {
  const { flow, ask, store } = setUp([apiError(9999, 'offline')]);
  // The first look for the payment fails like the payment itself, and the second finds team 3. One
  // failed look must not be taken for an answer.
  const looks = [apiError(9999, 'offline'), holding(3)];
  playApi({
    ...ApiWrapper.Api,
    getJoinedContests: async () => looks.shift(),
    getContests: async () => apiError(9999, 'offline'),
  } as never);
  // `getContests` fails here, so this older list is the only one in the store. The found contest
  // has to replace its entry there, which the last line checks.
  store.dispatch(getContestsSuccess({ matchId: 5, contests: [contest] }));
  await ask();
  flow.confirm();
  await later();
  expect([flow.current(), store.getState().error.showGenericError]).toEqual([null, false]);
  expect(store.getState().contests.list.contests).toEqual(holding(3).contests);
});

test('a payment that went through late is found at the next press, and not made again', async () => {
  const contests = holding();
  const { flow, ask, confirm } = setUp([apiError('ETIMEDOUT', 'offline')], { contests });
  await ask();
  flow.confirm();
  await later();
  expect(flow.current()?.isPaying).toBe(false);
  // The service now shows a payment whose answer was lost. The next press has to look for it
  // before paying, so `confirm` stays at one call.
  contests.contests = holding(3).contests;
  flow.confirm();
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(flow.current()).toBeNull();
});

test('when the dialog has closed since, the next tap finds a payment that went through late', async () => {
  const contests = holding();
  const { flow, ask, confirm, validate, store } = setUp([apiError('ETIMEDOUT', 'offline')], { contests });
  await ask();
  flow.confirm();
  await later();
  flow.cancel(true);
  contests.contests = holding(3).contests;
  await ask();
  // The tap itself finds the payment and says so in a toast. No dialog opens, and `validate` isn't
  // called a second time.
  expect([flow.current(), topToasts.current()?.text]).toEqual([null, expect.stringMatching(/successfully/)]);
  expect([confirm.mock.calls.length, validate.mock.calls.length]).toEqual([1, 1]);
  expect(store.getState().error.errorMsg).toBe('offline');
  await later();
  // The found payment is settled by now, so this tap opens a dialog in the ordinary way.
  await ask();
  expect(flow.current()?.teamId).toBe(3);
});

test('a contest that filled up: the similar one is paid with the same booster and coins', async () => {
  // The similar contest has an id of its own, 71, and already holds team 3 in the answer to the
  // second payment.
  const twin = { ...contest, contestId: 71, userJoinedTeams: [team(3)] };
  const { flow, ask, confirm, store } = setUp([apiError(150, 'full'), { matchId: 5, contests: [twin] }]);
  const joined = jest.fn();
  Events.once(EventNames.JOINED_SIMILAR_CONTEST, joined);
  await ask({ joinData: { perkToBeApplied: 9 } });
  flow.choose({ useCoins: true });
  flow.confirm();
  await later();
  const [dialog] = store.getState().appModals.modals;
  // Also narrows the type, so that `viewProps.modalData` can be read below.
  if (dialog?.modalType !== ModalTypes.UIModal) throw new Error('no similar contest was offered');
  const { confirmCallback } = dialog.viewProps.modalData;
  // Over another screen, which a link has opened, its "Join" pays nothing.
  inFront.mockReturnValueOnce(false);
  confirmCallback?.();
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  confirmCallback?.();
  await later();
  const [first, forced] = confirm.mock.calls.map(([request]) => request);
  expect(first).toMatchObject({ isForce: 0, entryFee: 50, perkIds: [9] });
  expect(forced).toMatchObject({ isForce: 1, perkIds: [9] });
  expect(forced).toMatchObject({ useBonus: (first as { useBonus?: number }).useBonus });
  // Going through JSON drops keys that are undefined, as sending does. The forced payment must
  // name no fee at all.
  expect(JSON.parse(JSON.stringify(forced))).not.toHaveProperty('entryFee');
  // Listeners get both: the id of the contest that was full, 70, and the one joined instead.
  expect(joined).toHaveBeenCalledWith({ matchId: 5, fullId: 70, contest: twin });
});

test.each([
  ['in an ordinary contest', 1, 12.5],
  ['against an expert', 2, 12.5],
  ['not against an expert for a fee of one’s own choice', 3, undefined],
  ['not against a score', 4, undefined],
])('coins can pay a part of the fee: %s', async (_, contestCategoryType, useBonus) => {
  const { flow, ask, confirm, validate } = setUp([holding(3)]);
  // The same choice of a reward step goes with each row, so the rows differ in the category alone.
  await ask({
    contest: { ...contest, contestCategoryType },
    choice: { multiplier: 4, score: 600, prizeValue: 200 },
  });
  flow.choose({ useCoins: true });
  flow.confirm(50);
  await later();
  // The question is sent before the user has chosen coins and must already name the share; the
  // payment has to name the same one.
  for (const request of [validate, confirm]) {
    expect(request).toHaveBeenCalledWith(expect.objectContaining({ useBonus }), expect.anything());
  }
});

test('a page that names no booster by -1 pays for none', async () => {
  const { flow, ask, confirm } = setUp([holding(3)]);
  await ask({ joinData: { perkToBeApplied: -1 } });
  flow.confirm();
  await later();
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(confirm.mock.calls[0]?.[0]).toMatchObject({ perkIds: undefined });
});

describe('the host still asks where the user is', () => {
  /** Answers when the request has left, or was called off. */
  const waiting = async (_request: object, geo: Departure) => geo.calledOff;

  test('"Cancel" and leaving the screen call the payment off, and another join can begin', async () => {
    const { flow, ask, confirm, dialogs } = setUp([]);
    confirm.mockImplementation(waiting as never);
    jest.spyOn(NavigationService, 'frontKey').mockReturnValue('Contests-1');
    // Both ways out have to work while the request hasn't left. The second round also proves that
    // the first left nothing behind that blocks a new join.
    for (const leave of [() => flow.cancel(true), () => flow.onArrival()]) {
      await ask();
      flow.confirm();
      // Even after a minute the payment counts as not sent, because `waiting` never calls
      // `geo.leave()`.
      await jest.advanceTimersByTimeAsync(60_000);
      expect(flow.current()).toMatchObject({ isPaying: true, isSent: false });
      inFront.mockReturnValue(false);
      leave();
      inFront.mockReturnValue(true);
      expect(flow.current()).toBeNull();
      // Gives the answer of the called-off request time to arrive. It must not bring the dialog
      // back.
      await later();
      expect(flow.current()).toBeNull();
    }
    expect(dialogs()).toEqual([]);
  });

  test('a dialog that was cancelled stays closed, also after the host has refused', async () => {
    const { flow, ask, confirm, store } = setUp([]);
    confirm.mockResolvedValue(apiError(409, 'Not here'));
    await ask();
    // The refusal comes at once, but the balance that is asked for after it never does. `cancel`
    // falls into that gap, when the payment is over and its outcome not yet shown.
    playApi({ ...ApiWrapper.Api, getAccountBalance: () => new Promise(() => {}) });
    flow.confirm();
    await jest.advanceTimersByTimeAsync(100);
    flow.cancel(true);
    await later();
    expect([flow.current(), store.getState().error.showGenericError]).toEqual([null, false]);
  });

  test('a link takes the dialog away; a payment on its way is told, and looked for before the next', async () => {
    const { flow, ask, confirm, store, validate } = setUp([]);
    // Leaves at once and answers only after 3 seconds, long enough to go away and come back in the
    // meantime.
    confirm.mockImplementationOnce((async (_request: object, geo: Departure) => {
      geo.leave();
      await new Promise((resolve) => setTimeout(resolve, 3000));
      return apiError(107, 'Not today');
    }) as never);
    await ask();
    flow.confirm();
    await jest.advanceTimersByTimeAsync(100);
    // Without effect, as the request has left. `flow.leave()` does close the dialog, though the
    // payment goes on.
    flow.cancel(true);
    expect(flow.current()).toMatchObject({ isSent: true });
    flow.leave();
    expect(flow.current()).toBeNull();
    // The count starts again, so that it covers the second tap alone.
    validate.mockClear();
    // Back at the contest before the answer: nothing begins until it is there.
    void ask();
    // Together with the 100 ms before, 2100 of the 3000 ms have passed: the new tap is still
    // waiting, and no question has been sent.
    await jest.advanceTimersByTimeAsync(2000);
    expect([validate.mock.calls.length, flow.isAsking()]).toEqual([0, true]);
    await later();
    // The outcome of the first payment is told although its dialog is gone, and only then does the
    // second tap open its own.
    expect(store.getState().error).toMatchObject({ errorMsg: 'Not today' });
    expect(flow.current()?.teamId).toBe(3);
    expect([validate.mock.calls.length, confirm.mock.calls.length]).toEqual([1, 1]);
  });

  test.each([
    ['while the payment is on its way', 100],
    ['while its user’s balance is asked for', 3500],
  ])('a session that ends %s leaves nobody in doubt about the money', async (_, time) => {
    // Payment and list both fail, so nobody can tell whether the money has gone.
    const { flow, ask, store } = setUp([apiError(9999, 'offline')], { contests: apiError() });
    const question = { modalType: ModalTypes.LogInAgain, viewProps: { modalData: {} } } as const;
    store.dispatch(setCheckLoginResponse({ userId: 5 }));
    await ask();
    playApi({ ...ApiWrapper.Api, getAccountBalance: () => new Promise(() => {}) });
    flow.confirm();
    store.dispatch(showModalWithQueue({ ...question, priority: ModalPriority.VERY_HIGH }));
    // At 100 ms the answer, due after 200, is still out. At 3500 ms the looks for the payment are
    // over, and the flow waits for a balance that never comes.
    await jest.advanceTimersByTimeAsync(time);
    expect(flow.current()?.isPaying).toBe(true);
    flow.leave();
    await later();
    // The message is held back while the question for a new login is open, and follows once that
    // is removed.
    expect(store.getState().error.showGenericError).toBe(false);
    store.dispatch(removeModalFromQueue(question.modalType));
    await later();
    expect(store.getState().error.errorMsg).toMatch(/could not find out/);
  });

  test('a join that was refused for want of a session says nothing more than the question for a new one', async () => {
    const { flow, ask, confirm, store } = setUp([apiError(401, 'Please log in again')]);
    await ask();
    flow.confirm();
    await jest.advanceTimersByTimeAsync(100);
    flow.leave();
    await later();
    expect([confirm.mock.calls.length, store.getState().error.showGenericError]).toEqual([1, false]);
  });

  test('of two questions the latest counts, and leaving ends both', async () => {
    const { flow, ask, validate } = setUp([]);
    // Only the first question hangs; later calls get the usual answer.
    validate.mockImplementationOnce(waiting as never);
    void ask();
    await later();
    expect(flow.isAsking()).toBe(true);
    // The new tap doesn't wait for the hanging question but takes its place.
    await ask();
    expect(flow.current()?.teamId).toBe(3);
    flow.cancel(true);
    validate.mockImplementationOnce(waiting as never);
    void ask();
    await later();
    inFront.mockReturnValue(false);
    // Arriving on another screen gives up the question, though it has no answer yet.
    flow.onArrival();
    inFront.mockReturnValue(true);
    expect(flow.isAsking()).toBe(false);
    await ask();
    expect(flow.current()?.teamId).toBe(3);
  });

  test('a code typed on the same screen is joined, though a question before it is never answered', async () => {
    const { flow, ask, validate } = setUp([]);
    validate.mockImplementationOnce(waiting as never);
    void ask();
    await later();
    // A private contest's answer holds the teams one level deeper than a public one's. Team 4
    // instead of the usual 3 proves that the dialog comes from the code.
    const nested = { userTeams: [team(4)], maxTeamsPerUser: 20, currUserTeamCount: 1 };
    playApi({
      getInviteCodeDetails: async () => ({ match: { matchId: 5 }, contest }),
      joinPrivateContestValidate: async () => ({ matchId: 5, userTeams: nested }),
    } as never);
    await joinByCode(flow, origin, 'AB12', 5);
    expect(flow.current()?.teamId).toBe(4);
  });
});

describe('a price that changes under the dialog', () => {
  // Costs 30 instead of 50 with promo code 71. Without `efParts` there is no share for coins.
  const offered = { ...contest, efParts: undefined, discountedEntryFee: 30, userPromoCodeId: 71 };
  // One entry for each payment: 71 where the discount was claimed, undefined where the whole fee
  // was paid.
  const promoCodes = (confirm: jest.Mock) => confirm.mock.calls.map(([request]) => request.userPromoCodeId);

  test('a press just after the end of a discount pays nothing, the next one the whole fee', async () => {
    const { flow, ask, confirm } = setUp([holding(3)]);
    await ask({ contest: offered });
    flow.endDiscount();
    // The price has changed in this very moment from 30 to 50, and nobody can have read it. The
    // press is ignored, and counts again after a pause.
    flow.confirm();
    expect(flow.current()).toMatchObject({ isPaying: false, isDiscountValid: false });
    await later();
    flow.confirm();
    await later();
    expect(promoCodes(confirm)).toEqual([undefined]);
  });

  test('a discount that ends under a message can be read only once that has gone', async () => {
    const { flow, ask, confirm, store } = setUp([holding(3)]);
    await ask({ contest: offered });
    store.dispatch(showModalWithQueue({ modalType: ModalTypes.PromoCash, priority: ModalPriority.HIGH }));
    flow.endDiscount();
    // Five seconds pass, but under another dialog, so they don't count as time to read the new
    // price. `uncovered` starts that time anew.
    await later();
    store.dispatch(removeModalFromQueue(ModalTypes.PromoCash));
    flow.uncovered();
    flow.confirm();
    expect(flow.current()?.isPaying).toBe(false);
    await later();
    flow.confirm();
    await later();
    expect(promoCodes(confirm)).toEqual([undefined]);
  });

  test('an app that slept through the end of a discount pays nothing at the first press', async () => {
    const { flow, ask, confirm } = setUp([holding(3)]);
    await ask({ contest: { ...offered, discountEndTime: Date.now() + 60_000 } });
    // Sets the clock an hour ahead without running timers, like a phone that slept. No timer has
    // announced the end of the discount, so the press itself has to notice it.
    jest.setSystemTime(Date.now() + 3_600_000);
    flow.confirm();
    await later();
    expect([confirm.mock.calls.length, flow.current()?.isDiscountValid]).toEqual([0, false]);
    // A clock that is set back doesn't hold the next press up.
    jest.setSystemTime(Date.now() - 7_200_000);
    flow.confirm();
    await later();
    expect(promoCodes(confirm)).toEqual([undefined]);
  });

  test('a booster that is not on offer any more is not paid unseen', async () => {
    const booster = { id: 8, name: 'Power Play', cost: 2, imgUrl: '' };
    // Booster 8 is known from the contest that was tapped. The one fetched after the refusal lists
    // none, and the service offers only 9, so the second payment goes without a booster.
    const { flow, ask, confirm } = setUp([apiError(906, 'It is ₹60 now'), holding(3)]);
    await ask({ contest: { ...offered, perks: [booster] }, joinData: { perkToBeApplied: 8 } });
    expect(flow.current()?.choices.perkId).toBe(8);
    flow.confirm();
    await later();
    flow.confirm();
    await later();
    expect(confirm.mock.calls.map(([request]) => request)).toMatchObject([
      { perkIds: [8] },
      { perkIds: undefined },
    ]);
  });

  test('a code that still holds lowers the new fee too', async () => {
    // Both prices rise by 10, from 50 to 60 and from 30 to 40, and the code is still named. The
    // changed fee accounts for the refusal, so code 71 is sent again.
    const fresh = { ...offered, entryFee: 60, discountedEntryFee: 40 };
    const { flow, ask, confirm } = setUp([apiError(906, 'It is ₹60 now'), holding(3)], { fresh });
    await ask({ contest: offered });
    flow.confirm();
    await later();
    expect(flow.current()?.isDiscountValid).toBe(true);
    flow.confirm();
    await later();
    expect(promoCodes(confirm)).toEqual([71, 71]);
  });

  // The first column is the contest as fetched after the refusal, the second as tapped. In the
  // first two rows the code is gone; in the third nothing has changed, so the refusal must concern
  // the code. Each time the second payment does without it.
  test.each([
    ['has another price', { ...contest, entryFee: 60 }, offered],
    [
      'has another price, and takes coins',
      { ...contest, entryFee: 60 },
      { ...offered, efParts: contest.efParts },
    ],
    ['still names the refused code', offered, offered],
  ])('a refused promo code is sent once: the contest %s', async (_name, fresh, asked) => {
    const { flow, ask, confirm, store } = setUp([apiError(906, 'It is ₹60 now'), holding(3)], { fresh });
    await ask({ contest: asked });
    flow.confirm();
    await later();
    // The new price is told inside the dialog as `notice`, and not as an error on top of it.
    expect(flow.current()).toMatchObject({
      contest: { entryFee: fresh.entryFee },
      isDiscountValid: false,
      notice: 'It is ₹60 now',
    });
    expect([confirm.mock.calls.length, store.getState().error.showGenericError]).toEqual([1, false]);
    flow.confirm();
    await later();
    expect(promoCodes(confirm)).toEqual([71, undefined]);
  });
});

test('what the user can’t pay with falls back, and other choices stay after a refusal', async () => {
  const { flow, ask, purse } = setUp([apiError(304, 'Not now'), apiError(304, 'Not now')]);
  const choices = () => flow.current()?.choices;
  await ask();
  expect(choices()).toMatchObject({ useCoins: false });
  flow.choose({ useCoins: true, perkId: 9 });
  flow.confirm();
  await later();
  expect(choices()).toMatchObject({ useCoins: true, perkId: 9 });
  // 13 coins still cover the share of 12.5, and 40 in cash the remaining 37.5. But only 0.5 coins
  // are left for a booster that costs 2, so that choice alone is dropped.
  purse.mockResolvedValue({ balance: 40, coinInfo: { updatedCoins: 13 } });
  flow.confirm();
  await later();
  expect(choices()).toMatchObject({ useCoins: true, perkId: undefined });
  // The refusal lay over it: nobody has read yet that the booster is gone.
  flow.uncovered();
  flow.confirm();
  expect(flow.current()?.isPaying).toBe(false);
  flow.cancel(true);
  // Too little cash for the whole fee: coins are chosen from the start.
  await ask({ contest: { ...contest, entryFee: 110 } });
  expect(choices()).toMatchObject({ useCoins: true });
  flow.cancel(true);
  // Where tickets count too, one has let the user in.
  await ask({ contest: { ...contest, entryFee: 110, entryType: '1,2' } });
  expect(choices()).toMatchObject({ entryType: '2' });
});

test('an answer that comes after the user has gone on opens nothing', async () => {
  // Without a team the flow would go to another screen, so a silent `navigate` shows that the late
  // answer was dropped.
  const { flow, ask } = setUp([], { teams: [] });
  inFront.mockReturnValueOnce(false);
  await ask();
  expect(flow.current()).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
});

test('coins never pay more than the fee or than the user has, and leave less for boosters', async () => {
  const purse = { isDiscountValid: false, coinsAsked: true, userCoins: 4, useCoins: true };
  // The user has 4 coins, fewer than the share of 12.5: 4 are taken, 50 - 4 = 46 stay in cash, and
  // nothing is left for a booster.
  expect(coinSplit(contest, purse)).toEqual({ coins: 4, cash: 46, coinsForBooster: 0 });
  const { flow, ask } = setUp([]);
  await ask({ contest: { ...contest, entryFee: 10 } });
  const join = flow.current();
  if (!join) throw new Error('no dialog');
  // The fee of 10 caps the coins below 12.5. They aren't chosen yet, so all 15 are still free for
  // a booster; once chosen, 15 - 10 = 5 remain.
  expect(splitOf(join)).toEqual({ coins: 10, cash: 0, coinsForBooster: 15 });
  flow.choose({ useCoins: true });
  expect(splitOf(flow.current() ?? join)).toEqual({ coins: 10, cash: 0, coinsForBooster: 5 });
});
