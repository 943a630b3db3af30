/*
 * Plays the bundle flow through its real components and store against a faked service: open()
 * mounts them, events set off an offer, and taps lead from the offer over its price to the
 * payment. The clock is faked in each test, so a delayed step happens only when later() moves the
 * time; emit() and tap() do that by half a second themselves. Where something has to happen before
 * an answer arrives, a test emits directly instead. The sums and the countdown are checked without
 * mounting anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { Platform } from 'react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { addCashSuccess } from '@/core/actions/joinFlowActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { BundleOffer } from '@/core/records/offers';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { showTopToast } from '@/ui/toast/showTopToast';
import { ContestCheckBox } from '../../Contests/prize/ContestCheckBox';
import type { JoinFlow } from '../JoinFlow';
import { JoinHost } from '../JoinHost';
import { JoinFlowContext } from '../useJoin';
import { BundleContestContainer } from './BundleContestContainer';
import { timeToEnd } from './BundleOfferBanner';
import { amountsOf, type OfferedContest } from './bundleAmounts';

const {
  BUNDLE_CONTEST_BACK_TRIGGER,
  BUNDLE_CREATE_TEAM_TRIGGER,
  BUNDLE_JOIN_SUCCESS_TRIGGER,
  GO_TO_ADDRESS_FORM,
} = EventNames;

// Jest can't import while it runs: here the view is there from the start.
jest.mock('../laterViews', () => jest.requireActual('./BundleWindow'));
jest.replaceProperty(Platform, 'OS', 'android');
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
// The same key that tests give as routeKey when they begin an ordinary join, so that both belong
// to one screen.
jest.spyOn(NavigationService, 'frontKey').mockReturnValue('Contests-1');
const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
const inFront = jest.spyOn(NavigationService, 'isInFront');

/**
 * An open, ticked contest for 25 that the user hasn't joined. `more` is spread last and so wins
 * over these values.
 */
const contest = (contestId: number, more: object = {}) =>
  ({
    contestId,
    contestCategoryType: 1,
    prizeType: 2,
    entryType: '1',
    entryFee: 25,
    totalPrizeAmount: 85,
    userJoinedTeams: [],
    available: true,
    checked: true,
    ...more,
  }) as unknown as OfferedContest;

/**
 * The discounts are keyed by the number of contests: one gives 0%, two give 5%, three give 10%. A
 * number without a key gets 0 from percentFor.
 */
const offerOf = (...bundledContests: OfferedContest[]): BundleOffer => ({
  info: { id: 9, disc: { 1: 0, 2: 5, 3: 10 } },
  bundledContests,
  intentContests: [],
});
const offer = offerOf(contest(1), contest(2), contest(3));
/**
 * An answer to a price request: a copy of the offer along with the user's teams, by default only
 * team 3. `more` adds a msg or a balance, or replaces the teams.
 */
const priced = (more: object = {}, of = offer) => ({
  ...structuredClone(of),
  userTeams: { matchId: 5, userTeams: [{ userTeamId: 3 }] },
  ...more,
});

/**
 * Moves the fake clock within act and lets promises settle on the way, so that answers and the
 * renders they cause are done afterwards. Even later(0) settles what is already due.
 */
const later = (time = 500) => act(() => jest.advanceTimersByTimeAsync(time));
const emit = async (name: Parameters<typeof Events.emit>[0], payload: object = { matchId: 5 }) => {
  act(() => Events.emit(name, payload as never));
  await later();
};
/**
 * The clock stands still between the presses, so several of them are a user who taps faster than
 * any timer can react. An id that isn't on the screen throws.
 */
const tap = async (id: string, times = 1) => {
  for (let count = 0; count < times; count++) fireEvent.press(screen.getAllByTestId(id)[0] as never);
  await later();
};

/**
 * The join flow of the mounted host, picked out of its context by Joins. Tests use it to begin an
 * ordinary join next to a bundle.
 */
let joins: JoinFlow | null = null;
function Joins() {
  joins = useContext(JoinFlowContext);
  return null;
}

/**
 * Mounts the flow on a new store. Unless `operations` says otherwise, the service has the offer,
 * knows of no joined contests and refuses the other requests listed here.
 */
function open(operations: Record<string, jest.Mock>) {
  playApi({
    getUserBundleConfig: jest.fn(async () => offer),
    getAccountBalance: async () => apiError(),
    getMatches: async () => apiError(),
    getUserCashAndCoins: async () => apiError(),
    getJoinedContests: async () => ({ matchId: 5, contests: [] }),
    getContests: async () => apiError(),
    ...operations,
  });
  const store = createAppStore();
  render(
    <JoinHost>
      <Joins />
      <BundleContestContainer />
    </JoinHost>,
    withStore(store),
  );
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  goBack.mockClear();
  // One test sets this to false, and a mocked return value can outlive its test, so it is put back
  // each time.
  inFront.mockReturnValue(true);
});
afterEach(() => {
  // A toast would go on into the next test.
  act(() => jest.runOnlyPendingTimers());
  // Has to come last: once the real clock is back, the faked timers can't be run any more.
  jest.useRealTimers();
});

// Three fees of 25 make 75; 10% of that is 7.50, which leaves 67.50. Two make 50, and 5% leaves
// 47.50. Three times 33.1 isn't exactly 99.3 in binary, so the total is rounded before the
// discount: 99.30 less 9.93 is 89.37.
test.each([
  ['all three', [25, 25, 25], 10, '67.50', '7.50'],
  ['two of them', [25, 25], 5, '47.50', '2.50'],
  ['none', [], 0, '0.00', '0.00'],
  ['a fee that binary numbers miss', [33.1, 33.1, 33.1], 10, '89.37', '9.93'],
])('the discount follows the number of contests: %s', (_, fees, discountPercentage, toPay, saved) => {
  const chosen = fees.map((entryFee, id) => contest(id, { entryFee }));
  const amounts = { discountPercentage, discountedAmount: toPay, amountSaved: saved };
  expect(amountsOf(offer, chosen)).toMatchObject(amounts);
});

// 93,784,000 ms are one day, two hours, three minutes and four seconds. Without a full day the
// days are left out, and a time that has passed gives zeros of a single digit.
test('the countdown reads in days, and ends with zeros', () => {
  expect([93_784_000, 59_000, -1].map((left) => timeToEnd(left, 0))).toEqual([
    '1d 02h 03m 04s',
    '00h 00m 59s',
    '0h 0m 0s',
  ]);
});

// The toast lasts 2000 ms. After 500 and 1400 ms it is still there and the offer has to wait;
// another 500 ms later the offer is up.
test('after a join the user first reads that it worked, and then gets an offer', async () => {
  open({});
  act(() => showTopToast({ text: 'Joined', durationMs: 2000 }));
  await emit(BUNDLE_JOIN_SUCCESS_TRIGGER);
  await later(1400);
  expect(screen.queryByText('Special Offer')).toBeNull();
  await later();
  screen.getByText('Special Offer');
});

test('an offer comes up over its match only, and not in place of one that is open', async () => {
  open({ bundleContestJoinValidate: jest.fn(() => new Promise(() => {})) });
  // Replaces the navigation state by a single route, which makes that route the screen in front.
  const openScreen = (name: string, params?: object) => {
    const state = { index: 0, routes: [{ key: name, name, params }] };
    jest
      .spyOn(NavigationService, 'getNavigator')
      .mockReturnValue({ getRootState: () => state } as unknown as ReturnType<
        typeof NavigationService.getNavigator
      >);
  };
  const openMatch = (matchId: number) => openScreen('Contests', { matchId });
  openMatch(5);
  // Emitted without waiting, so the user is on another screen before the offer arrives.
  act(() => Events.emit(BUNDLE_JOIN_SUCCESS_TRIGGER, { matchId: 5 }));
  openScreen('PromoCashExpiry');
  await later();
  expect(screen.queryByText('Special Offer')).toBeNull();
  openMatch(5);
  act(() => Events.emit(BUNDLE_JOIN_SUCCESS_TRIGGER, { matchId: 5 }));
  // The same screen, but for another match: the name of the route alone is not enough for an offer
  // to come up.
  openMatch(6);
  await later();
  expect(screen.queryByText('Special Offer')).toBeNull();
  openMatch(5);
  await emit(BUNDLE_JOIN_SUCCESS_TRIGGER);
  // A second offer that would cost 500. The button still reading ₹68 shows that the open one,
  // 67.50 rounded up, was not replaced.
  const other = offerOf(contest(7, { entryFee: 500 }));
  // Spreading the current operations keeps the rest of the faked service and changes only the
  // offer.
  playApi({ ...ApiWrapper.Api, getUserBundleConfig: async () => other });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  screen.getByText('Join with ₹68');
  await emit(EventNames.LINK_OPENS_SCREEN);
  expect(screen.queryByText('Special Offer')).toBeNull();
});

// The payment takes three seconds. Links may clear the screen meanwhile, but they don't end the
// payment, and a new trigger has to respect that.
test('links take away a bundle that is being paid, and no other one is offered until its answer', async () => {
  const bundleContestJoinConfirm = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return { matchId: 5, contests: [], userTeams: [] };
  });
  open({ bundleContestJoinValidate: jest.fn(async () => priced()), bundleContestJoinConfirm });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  await tap('confirm-button');
  await emit(EventNames.LINK_OPENS_SCREEN);
  await emit(EventNames.LINK_OPENS_SCREEN);
  // About 1.5 seconds into the payment: this trigger must not bring an offer, neither now nor when
  // the answer comes.
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await later(3000);
  expect([screen.queryByText('Amount to pay'), screen.queryByText('Special Offer')]).toEqual([null, null]);
  // The payment is answered by now. After five more seconds the same trigger brings an offer
  // again, so the block was not for good.
  await later(5000);
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  screen.getByText('Special Offer');
});

// Leaving the contests first asks for an offer. The screen closes when there is none or when the
// answer is slow, but only if it is still in front.
describe('back from the contests', () => {
  it.each([
    ['without an offer the screen closes, once for two presses', apiError(701), 0, true, 1],
    ['a slow answer is not waited for, and shows nothing later', offer, 3500, true, 1],
    ['the screen that the user has gone on to stays', apiError(701), 0, false, 0],
    ['an offer does not follow the user either', offer, 0, false, 0],
  ])('%s', async (_, answer, delay, isInFront, pops) => {
    const ask = jest.fn(async () => {
      await new Promise((resolve) => setTimeout(resolve, delay));
      return answer;
    });
    open({ getUserBundleConfig: ask });
    inFront.mockReturnValue(isInFront);
    // Two presses in a row, the first without moving the clock: they share one request and close
    // the screen once at most.
    act(() => Events.emit(BUNDLE_CONTEST_BACK_TRIGGER, { matchId: 5 }));
    await emit(BUNDLE_CONTEST_BACK_TRIGGER);
    // Goes past the slowest answer of 3500 ms, so an offer that came up late would be seen below.
    await later(4000);
    expect(ask.mock.calls).toEqual([[5, 1]]);
    expect(goBack).toHaveBeenCalledTimes(pops);
    expect(screen.queryByText('Special Offer')).toBeNull();
  });

  it.each([offer, apiError(701)])(
    'whoever joins instead stays, and gets no offer over it',
    async (answer) => {
      open({ getUserBundleConfig: jest.fn(async () => answer) });
      act(() => Events.emit(BUNDLE_CONTEST_BACK_TRIGGER, { matchId: 5 }));
      const origin = { routeKey: 'Contests-1' };
      // Begins a join whose promise never settles, before the offer has been answered. From then
      // on the user is staying: neither an offer nor a closing screen may get in the way.
      act(() => void joins?.questions.ask(origin, false, () => new Promise(() => {})));
      await later();
      expect(screen.queryByText('Special Offer')).toBeNull();
      expect(goBack).not.toHaveBeenCalled();
    },
  );

  // Closing the offer goes back once if the back press had brought it. After a new team the user
  // wasn't leaving, so the screen stays.
  it.each([
    [BUNDLE_CONTEST_BACK_TRIGGER, 1],
    [BUNDLE_CREATE_TEAM_TRIGGER, 0],
  ])(
    'an offer that is closed takes the screen along only where the user was leaving: %s',
    async (name, pops) => {
      open({});
      await emit(name);
      await tap('close');
      expect(screen.queryByText('Special Offer')).toBeNull();
      expect(goBack).toHaveBeenCalledTimes(pops);
    },
  );
});

test('what is ticked is priced, and joined once for all presses', async () => {
  const bundleContestJoinValidate = jest.fn(async () => priced());
  const bundleContestJoinConfirm = jest.fn(async () => ({ matchId: 5, contests: [], userTeams: [] }));
  open({ bundleContestJoinValidate, bundleContestJoinConfirm });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  // The button shows rounded rupees, the confirmation the exact 67.50.
  screen.getByText('Join with ₹68');
  await tap('bundleJoinValidateButton', 5);
  screen.getByText('₹67.50');
  await tap('confirm-button', 5);
  const chosen = { matchId: 5, bundledContests: [1, 2, 3], discPerc: 10, bundleId: 9, triggerId: 2 };
  // Five presses on each button make two price requests in all. The first has no team; the second
  // comes from payForBundle, which asks again with team 3 right before it pays.
  expect(bundleContestJoinValidate.mock.calls).toEqual([[chosen], [{ ...chosen, teamId: 3 }]]);
  expect(bundleContestJoinConfirm.mock.calls).toEqual([[{ ...chosen, teamId: 3 }]]);
  expect(screen.queryByText('Amount to pay')).toBeNull();
});

test('only a price that could be read is paid', async () => {
  // With one fee at 50 the three cost 100, less 10% is 90 instead of 67.50. With contest 1 full,
  // two are left: 50 less 5% is 47.50.
  const dearer = offerOf(contest(1, { entryFee: 50 }), contest(2), contest(3));
  const fewer = offerOf(contest(1, { available: false }), contest(2), contest(3));
  const bundleContestJoinValidate = jest.fn(async () => priced({}, dearer));
  const bundleContestJoinConfirm = jest.fn(async () => ({ matchId: 5, contests: [], userTeams: [] }));
  open({ bundleContestJoinValidate, bundleContestJoinConfirm });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  screen.getByText(/has changed/);
  // The new price has been up for only half a second, so this press is ignored and no request
  // leaves. After one more second a press counts.
  await tap('confirm-button');
  expect(bundleContestJoinValidate).toHaveBeenCalledTimes(1);
  await later(1000);
  bundleContestJoinValidate.mockImplementation(async () => priced({}, fewer));
  // payForBundle compares the 90 that was read with the 47.50 that holds now and hands back the
  // offer instead of paying. The user then has to wait and confirm once more.
  await tap('confirm-button', 2);
  screen.getByText('₹47.50');
  await tap('confirm-button');
  expect(bundleContestJoinConfirm).not.toHaveBeenCalled();
  await later(1000);
  await tap('confirm-button');
  expect(bundleContestJoinConfirm).toHaveBeenCalledTimes(1);
});

describe('the session ends', () => {
  // A session ends with the LogInAgain modal in the queue. Removing that modal later means that
  // the user is back.
  const end = (store: ReturnType<typeof open>) => {
    const viewProps = { modalData: {} };
    const { VERY_HIGH: priority } = ModalPriority;
    store.dispatch(showModalWithQueue({ modalType: ModalTypes.LogInAgain, priority, viewProps }));
  };

  test('before the price has come: nobody pays the bundle', async () => {
    const bundleContestJoinValidate = jest.fn(async () => priced());
    const bundleContestJoinConfirm = jest.fn(async () => ({ matchId: 5, contests: [], userTeams: [] }));
    const store = open({ bundleContestJoinValidate, bundleContestJoinConfirm });
    await emit(BUNDLE_CREATE_TEAM_TRIGGER);
    await tap('bundleJoinValidateButton');
    // The session ends during the second price request while the price stays the same, so it is
    // the hasSessionEnded check in payForBundle that has to stop the payment.
    bundleContestJoinValidate.mockImplementation(async () => {
      end(store);
      return priced();
    });
    await tap('confirm-button');
    expect(bundleContestJoinConfirm).not.toHaveBeenCalled();
    expect(screen.queryByText('Amount to pay')).toBeNull();
  });

  test.each([
    ['waits on its screen', () => {}],
    ['has left it', () => Events.emit(EventNames.LINK_OPENS_SCREEN)],
  ])('when nobody knows whether the bundle is paid: its user, who %s, is told so', async (_, leave) => {
    // The confirmation times out, and the look-up in find() is refused as well, so neither a
    // joined nor an unjoined bundle can be established.
    const getJoinedContests = jest.fn(async () => apiError(401));
    const store = open({
      bundleContestJoinValidate: jest.fn(async () => priced()),
      bundleContestJoinConfirm: jest.fn(async () => apiError('ETIMEDOUT', 'offline')),
      getJoinedContests,
    });
    store.dispatch(setCheckLoginResponse({ userId: 5 }));
    await emit(BUNDLE_CREATE_TEAM_TRIGGER);
    await tap('bundleJoinValidateButton');
    await tap('confirm-button');
    act(() => end(store));
    act(leave);
    await later(5000);
    expect(getJoinedContests).toHaveBeenCalled();
    const told = () => JSON.stringify(store.getState().error);
    // The question covers everything until its user is back.
    expect(told()).not.toContain('could not find out');
    // With the question gone, the message that was held back appears at once, also for a user who
    // had left the screen.
    act(() => void store.dispatch(removeModalFromQueue(ModalTypes.LogInAgain)));
    await later(0);
    expect(told()).toContain('could not find out');
  });
});

// The same timeout as for a lost payment, but in the price request, before departure.leave().
// Nothing can have been paid, so the plain error is shown.
test('a line that breaks before anything is paid leaves no doubt about money', async () => {
  const offline = async () => apiError('ETIMEDOUT', 'offline');
  const bundleContestJoinValidate = jest.fn<Promise<object>, []>(async () => priced());
  const store = open({ bundleContestJoinValidate, getJoinedContests: jest.fn(offline) });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  bundleContestJoinValidate.mockImplementation(offline);
  await tap('confirm-button');
  expect(JSON.stringify(store.getState().error)).toContain('offline');
});

// The confirmation times out, yet all three contests come back with team 3 in them. find() accepts
// the bundle only because every chosen contest is there.
test('a bundle whose answer is lost is found, and its contests tell so before the list has come', async () => {
  const joined = [1, 2, 3].map((id) => contest(id, { userJoinedTeams: [{ userTeamId: 3 }] }));
  const store = open({
    bundleContestJoinValidate: jest.fn(async () => priced()),
    bundleContestJoinConfirm: jest.fn(async () => apiError('ETIMEDOUT', 'offline')),
    getJoinedContests: jest.fn(async () => ({ matchId: 5, contests: joined })),
  });
  // Fills the list with contests that aren't joined. getContests is refused in open(), so a
  // reloaded list can't be what marks them afterwards.
  act(() => void store.dispatch(getContestsSuccess({ matchId: 5, contests: offer.bundledContests })));
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  await tap('confirm-button');
  await later(5000);
  expect(store.getState().contests.list.contests).toEqual(joined);
});

test('a full contest is neither priced nor sent, and nothing ticked is nothing to confirm', async () => {
  const full = { available: false };
  // Contest 3 is ticked but full, and contest 4 is full and not ticked. Contests 1 and 2 remain:
  // 50 less 5% is 47.50.
  const answer = offerOf(contest(1), contest(2), contest(3, full), contest(4, { ...full, checked: false }));
  const bundleContestJoinConfirm = jest.fn(async () => ({ matchId: 5, contests: [], userTeams: [] }));
  open({
    bundleContestJoinValidate: jest.fn(async () => priced({ msg: { code: 703 }, balance: 40 }, answer)),
    bundleContestJoinConfirm,
  });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  const tick = (at: number) => act(() => screen.UNSAFE_getAllByType(ContestCheckBox)[at]?.props.onChange());
  screen.getByText('₹47.50');
  await tap('confirm-button');
  // Takes the ticks off both open contests. With nothing chosen, the press that follows sends
  // nothing.
  tick(0);
  tick(1);
  await tap('confirm-button');
  expect(bundleContestJoinConfirm).not.toHaveBeenCalled();
  // Ticks contest 2 again. One contest alone has no discount, so it is sent with 0% rather than
  // the 5% of two.
  tick(1);
  await tap('confirm-button');
  expect(bundleContestJoinConfirm.mock.calls).toMatchObject([[{ bundledContests: [2], discPerc: 0 }]]);
});

// The service can report the address in two ways, as a msg inside an offer or as an error. Both
// have to lead to the same form.
test.each([
  ['a message', priced({ msg: { code: 119 } })],
  ['a refusal', apiError(119, 'No address')],
])('a missing address leads to its form, and back to the offer: %s', async (_, answer) => {
  // Takes the place of the form and keeps the payload, whose success callback is called below as
  // if the address had been saved.
  const onForm = jest.fn();
  Events.once(GO_TO_ADDRESS_FORM, onForm);
  open({
    bundleContestJoinValidate: jest.fn(async () => priced()),
    bundleContestJoinConfirm: jest.fn(async () => answer),
  });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  await tap('confirm-button');
  expect(screen.queryByText('Special Offer')).toBeNull();
  await later();
  act(() => onForm.mock.calls[0][0].onAddressFormSubmitSuccess());
  await later();
  screen.getByText('Join with ₹68');
});

test('with new money everything that is still open is priced again', async () => {
  const answer = offerOf(contest(1), contest(2), contest(3, { available: false }));
  const bundleContestJoinValidate = jest.fn(async () => priced({ msg: { code: 702 }, balance: 0 }, answer));
  const store = open({ bundleContestJoinValidate });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  // Going off to add cash takes the window away. addCashSuccess then leads to a second price
  // request, and its answer opens the window again.
  await emit(EventNames.ADDCASHCALLBACK);
  expect(screen.queryByText('Special Offer')).toBeNull();
  act(() => void store.dispatch(addCashSuccess()));
  await later();
  expect(bundleContestJoinValidate).toHaveBeenCalledTimes(2);
  // The full contest 3 is dropped from the new request, and the discount follows the two that are
  // left, 5% instead of 10%.
  const asked = { matchId: 5, bundledContests: [1, 2], discPerc: 5, bundleId: 9, triggerId: 2 };
  expect(bundleContestJoinValidate).toHaveBeenLastCalledWith(asked);
  screen.getByText('Insufficient balance for below contests');
});

test('after new money the bundle goes on with the team and the contests that were chosen', async () => {
  const userTeams = { matchId: 5, userTeams: [{ userTeamId: 3 }, { userTeamId: 4 }] };
  const bundleContestJoinValidate = jest.fn(async () => priced({ userTeams }));
  const bundleContestJoinConfirm = jest.fn(async () => priced({ msg: { code: 702 }, balance: 0 }));
  const store = open({ bundleContestJoinValidate, bundleContestJoinConfirm });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  // With two teams the user is sent to choose one. The parameters of that navigation hold
  // joinModal, which is called here with team 4.
  const [[, choice] = []] = navigate.mock.calls as unknown as [string, { joinModal: (id: number) => void }][];
  act(() => choice?.joinModal(4));
  await tap('confirm-button');
  // Unticks contest 1 after the payment was turned down for money, so the new price has to be
  // asked for contests 2 and 3 at 5%.
  act(() => screen.UNSAFE_getAllByType(ContestCheckBox)[0]?.props.onChange());
  await emit(EventNames.ADDCASHCALLBACK);
  act(() => void store.dispatch(addCashSuccess()));
  await later();
  const chosen = { bundledContests: [2, 3], discPerc: 5 };
  expect(bundleContestJoinValidate).toHaveBeenLastCalledWith(expect.objectContaining(chosen));
  await tap('confirm-button');
  expect(bundleContestJoinConfirm).toHaveBeenLastCalledWith(expect.objectContaining({ teamId: 4 }));
  // The only navigation is the first team choice: after adding cash, team 4 is kept and not asked
  // for again.
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a price that comes late, after new money, doesn’t lie over a join that has begun since', async () => {
  // Collects the resolvers, so that the test decides when each price request is answered.
  const answers: ((reply: object) => void)[] = [];
  const bundleContestJoinValidate = jest.fn(() => new Promise((resolve) => void answers.push(resolve)));
  const store = open({ bundleContestJoinValidate });
  await emit(BUNDLE_CREATE_TEAM_TRIGGER);
  await tap('bundleJoinValidateButton');
  answers[0]?.(priced({ msg: { code: 702 }, balance: 0 }));
  await later();
  await emit(EventNames.ADDCASHCALLBACK);
  act(() => void store.dispatch(addCashSuccess()));
  await later();
  const origin = { routeKey: 'Contests-1' };
  act(() => void joins?.questions.ask(origin, false, () => new Promise(() => {})));
  // The second price arrives after an ordinary join has begun. Two requests did leave, so the
  // lacking confirm button means that the late answer was held back.
  answers[1]?.(priced());
  await later();
  expect([answers.length, screen.queryByTestId('confirm-button')]).toEqual([2, null]);
});
