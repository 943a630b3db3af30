/*
 * Plays whole joins through JoinHost with a real store, fake timers and an API of mocks, from the
 * first tap to what the user reads at the end. Each test calls `open`, which installs the API and
 * renders the host; after that `joins` holds the functions that a card would call, and `press` and
 * `later` move the finger and the clock. Navigation is a set of spies: a test changes the screen
 * by what inFront and isOpen return, followed by a navigation action or an event.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { AppModalHost } from '@/appModals/ModalHost';
import { useWaitingDialog } from '@/appModals/useWaitingDialog';
import { addCashSuccess } from '@/core/actions/joinFlowActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { getAccountBalance, setNavigation } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Departure } from '@/core/api/Departure';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { GenericError } from '@/ui/dialogs/GenericError';
import { takesTap } from '@/ui/touch/unreadSpot';
import { JoinHost } from './JoinHost';
import { useJoins } from './useJoin';

// Jest can't import while it runs: here the views are there from the start.
jest.mock('./laterViews', () => jest.requireActual('./dialog/JoinDialog'));
// Jest lifts these mocks above the imports, so a factory loads what it needs with requireActual
// and can't use the imported names.
jest.mock('@/appModals/modalViews', () => ({
  modalViews: { 2: jest.requireActual('@/ui/dialogs/UIModal').UIModal },
}));
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ key: 'Contests-1' }) }));
jest.replaceProperty(Platform, 'OS', 'android');
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
/**
 * Both spies answer alike for any route key, so a single value decides whether the screen of the
 * join is in front, whichever key the flow asks about.
 */
const inFront = jest.spyOn(NavigationService, 'isInFront');
const isOpen = jest.spyOn(NavigationService, 'isOpen');

const team = { userTeamId: 3 };
const contest = {
  contestId: 70,
  contestTemplateId: 7,
  contestCategoryType: 4,
  prizeType: 2,
  entryType: '1',
  entryFee: 50,
  totalPrizeAmount: 500,
  userJoinedTeams: [],
} as unknown as ContestRecord;
const milestone = { score: 400, multiplier: 3, prizeValue: 150, selected: true };
/**
 * The private validation wraps the teams one level deeper: its userTeams is an object with the
 * teams and their counts, where the public one has the array itself.
 */
const nested = { userTeams: [team], maxTeamsPerUser: 20, currUserTeamCount: 1 };
/**
 * This refusal comes up as a dialog of its own with the header "Insufficient Funds", as a later
 * test reads from the modal queue.
 */
const noMoney = apiError(102, 'You need ₹40 more');
const list = (...contests: object[]) => ({ matchId: 5, contests, userTeams: [] });

/**
 * Filled when Contests renders. Before `open` has run it is an empty object, so the tests read it
 * inside functions.
 */
let joins = {} as ReturnType<typeof useJoins>;
function Contests() {
  joins = useJoins();
  return null;
}

/**
 * Longer than the 3000 ms for which JoinFlow waits for the balance after a refusal, so a payment
 * that is answered at once is settled when this returns.
 */
const later = () => act(() => jest.advanceTimersByTimeAsync(4000));
const press = async (text: string, times = 1) => {
  // No timer moves between the presses: with times = 5 they are a burst at one moment, before a
  // later answer can change the dialog.
  for (let count = 0; count < times; count++) fireEvent.press(screen.getByText(text));
  await later();
};

/**
 * Marks each Departure among the arguments as left before the mock answers, as for a request that
 * has really gone out. JoinFlow asks hasLeft before it remembers a payment as perhaps paid or
 * tells a late refusal; without this mark a lost answer would look like a payment that was never
 * sent.
 */
const leaving =
  (operation: jest.Mock) =>
  (...args: unknown[]) => {
    for (const arg of args) if (arg instanceof Departure) arg.leave();
    return operation(...args);
  };

/**
 * What a test passes replaces the defaults, because it is spread last. The defaults are errors and
 * empty lists, so a test that names no balance gets a failed one.
 */
async function open(operations: Record<string, jest.Mock>) {
  const sent = Object.entries(operations).map(([name, operation]) => [name, leaving(operation)]);
  playApi({
    getMatches: async () => apiError(),
    getContestDetails: async () => apiError(),
    getContests: async () => list(),
    getJoinedContests: async () => list(),
    getAccountBalance: async () => apiError(),
    getUserCashAndCoins: async () => apiError(),
    ...Object.fromEntries(sent),
  });
  const store = createAppStore();
  render(
    <JoinHost>
      <Contests />
      <GenericError />
      <AppModalHost />
    </JoinHost>,
    withStore(store),
  );
  await later();
  return store;
}

// The user is on the contests screen again, whatever the test before has set. The spies live as
// long as the file, so calls to navigate are cleared too.
beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockClear();
  inFront.mockReturnValue(true);
  isOpen.mockReturnValue(true);
});
afterEach(() => {
  // What has closed may still wait for its end.
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

describe('a join that lacked money', () => {
  // Shared by the tests of this block, which is why those that count its calls clear it first. It
  // refuses each payment, so no join in the block is ever paid.
  const confirm = jest.fn(async () => noMoney);
  const operations = {
    joinContestValidation: jest.fn(async () => ({ matchId: 5, userTeams: [team], userCash: 10 })),
    joinContestConfirm: confirm,
    joinPrivateContestValidate: jest.fn(async () => ({ matchId: 5, userTeams: nested })),
    joinPrivateContestConfirm: confirm,
  };

  // The joins are wrapped in functions because this table is built before anything has rendered.
  it.each([
    ['public', () => joins.validateJoin(5, contest, 0, 0, undefined, milestone)],
    ['private', () => joins.validatePrivateContestJoin(5, 'AB12', contest)],
  ])('is asked for again when the money has come, and never paid in silence: %s', async (kind, join) => {
    confirm.mockClear();
    const store = await open(operations);
    act(join);
    await later();
    await press('Join Now');
    expect(screen.queryByText('Join Contest')).toBeNull();
    screen.getByText('You need ₹40 more');

    // The page that takes the money is in front until the user leaves it.
    inFront.mockReturnValue(false);
    act(() => Events.emit(EventNames.ADDCASHCALLBACK));
    act(() => void store.dispatch(addCashSuccess()));
    await later();
    // The money alone doesn't bring the dialog back: JoinFlow keeps the step in `waiting` until an
    // arrival finds the screen of the join in front.
    expect(screen.queryByText('Join Contest')).toBeNull();
    inFront.mockReturnValue(true);
    act(() => void store.dispatch(setNavigation('PexoContainer', 'Contests')));
    // Only 100 ms after the dialog has come up by itself. An offer that follows money begins a
    // reading time, and the press below falls into it. So the dialog stays open and the payment
    // count stays at the one from before the money came.
    await act(() => jest.advanceTimersByTimeAsync(100));
    // The finger was on its way to the page that has just closed.
    await press('Join Now');
    screen.getByText('Join Contest');
    // The milestone with multiplier 3 has survived the way through the missing money. The private
    // join was given none.
    if (kind === 'public') screen.getByText('3x');
    expect(confirm).toHaveBeenCalledTimes(1);
  });

  it('goes on with the team and the fee that the user had chosen', async () => {
    confirm.mockClear();
    navigate.mockClear();
    const teams = [team, { userTeamId: 4 }];
    const joinContestValidation = jest.fn(async () => ({ matchId: 5, userTeams: teams, userCash: 10 }));
    const store = await open({ ...operations, joinContestValidation });
    const entryFeeDetails = {
      minEntryFee: 10,
      maxEntryFee: 100,
      defaultTileNum: 1,
      tileNumVsEfeeMap: { 1: 50, 2: 75, 3: 100 },
    };
    act(() => joins.validateJoin(5, { ...contest, contestCategoryType: 3, entryFeeDetails } as never));
    await later();
    // The choice of a team happens on another screen, to which the flow hands a joinModal callback
    // in the parameters of navigate. Calling it with 4 stands for a user who picks the second
    // team.
    const [[, chooseTeam] = []] = navigate.mock.calls as unknown as [
      string,
      { joinModal: (id: number) => void },
    ][];
    act(() => chooseTeam?.joinModal(4));
    // Tile 2 of the map above. The default is tile 1 with 50, so a fee of 75 in both payments can
    // only come from this press.
    await press('₹75');
    await press('JOIN WITH ₹75');
    act(() => Events.emit(EventNames.ADDCASHCALLBACK));
    act(() => void store.dispatch(addCashSuccess()));
    await later();
    await press('JOIN WITH ₹75');
    // Still the one call from before the money: the team isn't asked for a second time.
    expect(navigate).toHaveBeenCalledTimes(1);
    const paid = expect.objectContaining({ teamId: 4, entryFee: 75 });
    // Two equal payments, each with a press of its own: the first was refused, and the second
    // keeps team 4 and fee 75.
    expect(confirm.mock.calls).toEqual([
      [paid, expect.anything()],
      [paid, expect.anything()],
    ]);
  });

  it('says what is missing until money has come by another way', async () => {
    const balance = jest.fn(async () => ({ cashBalance: 1000 }));
    const refused = jest.fn(async () => noMoney);
    const store = await open({ joinContestValidation: refused, getAccountBalance: balance });
    // Puts 1000 into the store before the refusal. That old amount must not take the message down,
    // though it is more than the fee of 50; the 60 that is read after the refusal does.
    await act(() => store.dispatch(getAccountBalance()));
    // Then it is spent on another device.
    balance.mockResolvedValue({ cashBalance: 10 });
    act(() => joins.validateJoin(5, contest));
    await later();
    screen.getByText('You need ₹40 more');
    balance.mockResolvedValue({ cashBalance: 60 });
    await act(() => store.dispatch(getAccountBalance()));
    expect(screen.queryByText('You need ₹40 more')).toBeNull();
  });

  it('asks nobody for money once the match has begun', async () => {
    await open(operations);
    act(() => joins.validateJoin(5, contest));
    await later();
    await press('Join Now');
    // The end of match 6 leaves the message of match 5 standing. The same event with matchId 5
    // removes it.
    act(() => Events.emit(EventNames.JOINING_HAS_ENDED, { matchId: 6 }));
    screen.getByText('You need ₹40 more');
    act(() => Events.emit(EventNames.JOINING_HAS_ENDED, { matchId: 5 }));
    await later();
    expect(screen.queryByText('You need ₹40 more')).toBeNull();
  });

  it('gives way to what the user has begun since', async () => {
    const store = await open(operations);
    act(() => joins.validateJoin(5, contest));
    await later();
    await press('Join Now');
    act(() => Events.emit(EventNames.ADDCASHCALLBACK));
    const cheaper = { ...contest, contestId: 71, contestCategoryType: 1, entryFee: 5 } as ContestRecord;
    // Begins a join for contest 71 while the one for 70 still waits for money. On arrival JoinFlow
    // drops a waiting step that is no longer wanted or that finds another join open, so the press
    // below pays for 71.
    act(() => joins.validateJoin(5, cheaper));
    act(() => void store.dispatch(addCashSuccess()));
    await later();
    await press('Join Now');
    expect(confirm).toHaveBeenLastCalledWith(expect.objectContaining({ contestId: 71 }), expect.anything());
  });

  it('ends with its screen', async () => {
    const store = await open(operations);
    act(() => joins.validateJoin(5, contest));
    await later();
    await press('Join Now');
    act(() => Events.emit(EventNames.ADDCASHCALLBACK));
    // Neither in front nor open any more: onArrival forgets the waiting step. When a screen is in
    // front again at the next navigation, nothing is left that could bring the dialog back.
    inFront.mockReturnValue(false);
    isOpen.mockReturnValue(false);
    act(() => void store.dispatch(addCashSuccess()));
    inFront.mockReturnValue(true);
    act(() => void store.dispatch(setNavigation('PexoContainer', 'MatchCenter')));
    await later();
    expect(screen.queryByText('Join Contest')).toBeNull();
  });
});

test('whoever goes on pressing where "Join Now" was refused is heard each time, and pays once', async () => {
  // Taken from the front, one for each payment: two refusals, then success. A fourth payment would
  // get undefined.
  const answers = [apiError(304, 'Not now'), apiError(304, 'Not now'), list(contest)];
  const joinContestConfirm = jest.fn(async () => answers.shift());
  await open({
    joinContestValidation: jest.fn(async () => ({ matchId: 5, userTeams: [team] })),
    joinContestConfirm,
  });
  act(() => joins.validateJoin(5, contest));
  await later();
  // "OK" lies where "Join Now" was, and the card's "Join" below both.
  const spot = { x: 290, y: 494 };
  // Thirty taps at one spot, 700 ms apart, make 21 seconds of steady tapping. The flow may neither
  // go deaf after a refusal nor pay again after the success, so exactly three payments come of
  // them.
  for (let taps = 0; taps < 30; taps++) {
    // Looks from the top down: the refusal covers the join dialog, which covers the card. With
    // neither dialog up the finger meets the card's "Join".
    const text = ['OK', 'Join Now'].find((each) => screen.queryByText(each)) ?? 'Join';
    // takesTap is told of taps on the card as well, though they press nothing here, because it
    // judges a tap by what came before it at the same spot.
    const counts = takesTap({ ...spot, at: performance.now(), seen: { ...spot, text } });
    if (text !== 'Join' && counts) fireEvent.press(screen.getByText(text));
    await act(() => jest.advanceTimersByTimeAsync(700));
  }
  expect(joinContestConfirm).toHaveBeenCalledTimes(3);
  expect(screen.queryByText('Join Contest')).toBeNull();
});

test('a tap that takes its time says so, and the next one counts once it is answered', async () => {
  // Answers after 3000 ms, far beyond a usual wait, so that the sign for a slow question has time
  // to appear.
  const validate = jest.fn(
    () => new Promise((resolve) => setTimeout(() => resolve(apiError(107, 'Not today')), 3000)),
  );
  const { dispatch } = await open({ joinContestValidation: validate });
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const tap = () => act(() => joins.validateJoin(5, contest));
  tap();
  // Does nothing: JoinFlow turns an ask away while it awaits an answer for the same origin. That
  // is why the count below is 1.
  tap();
  await wait(500);
  screen.getByTestId('join-asking');
  // 500 + 2600 = 3100 ms, just past the answer at 3000.
  await wait(2600);
  expect(screen.queryByTestId('join-asking')).toBeNull();
  expect(validate).toHaveBeenCalledTimes(1);
  tap();
  expect(validate).toHaveBeenCalledTimes(2);
  // Whoever leaves has nothing to wait for.
  await wait(500);
  // The third question is still open after 500 ms. The sign goes because the user has left the
  // screen, not because an answer came.
  inFront.mockReturnValue(false);
  act(() => void dispatch(setNavigation('Contests', 'CreateTeam')));
  expect(screen.queryByTestId('join-asking')).toBeNull();
});

test('what comes up by itself waits until a join is answered: its refusal is read first', async () => {
  const joinContestConfirm = jest.fn(async () => {
    // The press below is followed by 4000 ms, so the payment is still on its way when the other
    // dialog asks to come up. After the next 4000 ms the clock is at 8000 and the refusal has
    // arrived.
    await new Promise((resolve) => setTimeout(resolve, 6000));
    return noMoney;
  });
  const joinContestValidation = jest.fn(async () => ({ matchId: 5, userTeams: [team], userCash: 10 }));
  const store = await open({ joinContestValidation, joinContestConfirm });
  act(() => joins.validateJoin(5, contest));
  await later();
  await press('Join Now');
  const win = { modalData: { header: 'You Won ₹50' }, closeIcon: true };
  const tell = () =>
    store.dispatch(
      showModalWithQueue({ modalType: ModalTypes.UIModal, priority: ModalPriority.HIGH, viewProps: win }),
    );
  renderHook(() => useWaitingDialog(win, tell), withStore(store));
  // Both dialogs are a UIModal, so the header is what tells them apart in the queue.
  const headers = () =>
    store.getState().appModals.modals.map(({ viewProps }) => (viewProps as typeof win).modalData.header);
  expect(headers()).toEqual([]);
  await later();
  expect(headers()).toEqual(['Insufficient Funds']);
  // Closing the refusal is what lets the waiting dialog in.
  act(() => void store.dispatch(removeModalFromQueue(ModalTypes.UIModal)));
  await later();
  expect(headers()).toEqual(['You Won ₹50']);
});

test('a join is left alone once the user has opened a dialog while they waited for it', async () => {
  const joinContestValidation = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return { matchId: 5, userTeams: [team] };
  });
  const store = await open({ joinContestValidation });
  act(() => joins.validateJoin(5, contest));
  // The user opens the prizes at 500 ms, and the answer to the join comes at 2000, when that
  // dialog is up. The answer is then dropped and not kept for later: closing the prizes brings
  // nothing, and a new tap is needed.
  await act(() => jest.advanceTimersByTimeAsync(500));
  const prizes = { modalData: { header: 'Prizes' }, closeIcon: true };
  const entry = { modalType: ModalTypes.UIModal, priority: ModalPriority.HIGH, viewProps: prizes } as const;
  act(() => void store.dispatch(showModalWithQueue(entry)));
  await later();
  expect(screen.queryByText('Join Contest')).toBeNull();
  act(() => void store.dispatch(removeModalFromQueue(ModalTypes.UIModal)));
  act(() => joins.validateJoin(5, contest));
  await later();
  screen.getByText('Join Contest');
});

test('a dialog is gone when a link opens another screen: nobody pays there for what was here', async () => {
  await open({ joinContestValidation: jest.fn(async () => ({ matchId: 5, userTeams: [team] })) });
  act(() => joins.validateJoin(5, contest));
  await later();
  screen.getByText('Join Contest');
  // No time passes between the event and the check: the dialog has to go at once, since a press on
  // it would pay.
  act(() => Events.emit(EventNames.LINK_OPENS_SCREEN));
  expect(screen.queryByText('Join Contest')).toBeNull();
});

test('a join that is still asked for doesn’t come up over what a link has opened, though the screen is the same', async () => {
  const joinContestValidation = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return { matchId: 5, userTeams: [team] };
  });
  await open({ joinContestValidation });
  act(() => joins.validateJoin(5, contest));
  // inFront stays true all the while, so the screen can't show that the user has moved on. What
  // makes the answer at 2000 ms unwanted is that JoinFlow leaves its questions behind on this
  // event.
  act(() => Events.emit(EventNames.LINK_OPENS_SCREEN));
  await later();
  expect(screen.queryByText('Join Contest')).toBeNull();
  // Leaving affects only what was asked before it: a new tap on the same screen is answered as
  // usual.
  act(() => joins.validateJoin(5, contest));
  await later();
  screen.getByText('Join Contest');
});

test('a booster that was chosen in advance stands in the dialog of any contest, and can be taken back', async () => {
  const booster = { id: 9, name: 'Power Play', cost: 6, imgUrl: '' };
  const forTicket = {
    ...contest,
    contestCategoryType: 1,
    entryType: '1,2',
    perks: [booster],
  } as ContestRecord;
  const joinContestConfirm = jest.fn(async () => list(contest));
  await open({
    joinContestValidation: jest.fn(async () => ({ matchId: 5, userTeams: [team], userCoins: 20 })),
    joinContestConfirm,
  });
  const join = async (perkToBeApplied?: number) => {
    act(() => joins.validateJoin(5, forTicket, 0, 0, { perkToBeApplied }));
    await later();
  };
  // Without a choice in advance the booster isn't in the dialog, although the contest offers it
  // among its perks.
  await join();
  expect(screen.queryByText('Power Play')).toBeNull();
  await press('Cancel');
  // In the first round the booster stays and 9 is sent. In the second a press on it takes it off
  // again, and perkIds is undefined.
  for (const takesBack of [false, true]) {
    await join(9);
    if (takesBack) await press('Power Play');
    await press('Join Now');
  }
  const sent = joinContestConfirm.mock.calls.map(([request]: unknown[]) => request);
  expect(sent).toEqual([
    expect.objectContaining({ perkIds: [9] }),
    expect.objectContaining({ perkIds: undefined }),
  ]);
});

test('a code is looked up as it was meant, and its contest joined once', async () => {
  const match = { matchId: 5 };
  const getInviteCodeDetails = jest.fn(async () => ({ match, contest }));
  const joinPrivateContestConfirm = jest.fn(async () => contest);
  await open({
    getInviteCodeDetails,
    joinPrivateContestValidate: jest.fn(async () => ({ matchId: 5, userTeams: nested })),
    joinPrivateContestConfirm,
  });
  const joined = jest.fn();
  Events.once(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, joined);
  // The spaces around the code are there on purpose: the lookup below must receive "AB12" without
  // them.
  act(() => joins.getInviteDetailsAndProceedToJoin(' AB12 '));
  await later();
  // Five presses before any answer. The first sets isPaying, and confirm turns the others away, so
  // the payment appears once in the calls below.
  await press('Join Now', 5);
  expect(getInviteCodeDetails).toHaveBeenCalledWith('AB12', undefined);
  expect(joinPrivateContestConfirm.mock.calls).toEqual([[5, 'AB12', 3, expect.any(Departure)]]);
  expect(joined).toHaveBeenCalledWith(contest);
});

test('a contest of one’s own is opened once, and found when the answer is lost', async () => {
  const friends = { ...contest, contestId: 81, isPrivate: true, inviteCode: 'NEW1', userJoinedTeams: [team] };
  // Stands in the list from the start and differs from the new contest in contestId and inviteCode
  // alone. The flow has to tell the two apart by what was there before it paid, and NEW1 in the
  // last line shows that it did.
  const older = { ...friends, contestId: 80, inviteCode: 'OLD1' };
  const getJoinedContests = jest.fn(async () => list(older));
  const createPrivateContestConfirm = jest.fn(async () => {
    // The contest exists from here on, though the caller gets a timeout. The list of joined
    // contests is the one place where it can still be found.
    getJoinedContests.mockResolvedValue(list(older, friends));
    return apiError('ETIMEDOUT', 'offline');
  });
  await open({
    getJoinedContests,
    createPrivateContestValidate: jest.fn(async () => ({ matchId: 5, userTeams: [team] })),
    createPrivateContestConfirm,
  });
  act(() => joins.createPrivateContestValidate(5, 50, 450, 10, 0));
  await later();
  await press('Join Now', 5);
  expect(createPrivateContestConfirm.mock.calls).toEqual([[5, 50, 450, 10, 0, 3, expect.any(Departure)]]);
  const { inviteCode } = friends;
  expect(navigate).toHaveBeenCalledWith('InviteFriends', { inviteCode, matchId: 5, contest: friends });
});

test('a payment that still waits for the host ends with the session', async () => {
  const joinPrivateContestConfirm = jest.fn();
  await open({ joinPrivateContestValidate: jest.fn(async () => ({ matchId: 5, userTeams: nested })) });
  // Installed after `open`, over the API that is already there, so that this operation isn't
  // wrapped by `leaving`. The wrapper would mark the Departure as left at once, and then it
  // couldn't be called off any more.
  playApi({
    ...ApiWrapper.Api,
    joinPrivateContestConfirm: async (...args: unknown[]) => {
      const departure = args[3] as Departure;
      await new Promise((resolve) => setTimeout(resolve, 42_000));
      // leave() returns false once the payment has been called off. Then the inner mock, which
      // stands for the real request, isn't reached.
      return departure.leave() ? joinPrivateContestConfirm() : departure.calledOff;
    },
  } as never);
  act(() => joins.validatePrivateContestJoin(5, 'AB12', contest));
  await later();
  await press('Join Now');
  // Unmounting the host stands for the end of the session, 4 seconds into the wait of 42.
  screen.unmount();
  // Goes well past the 42 seconds, so a payment that had not been called off would have been sent
  // by now.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(joinPrivateContestConfirm).not.toHaveBeenCalled();
});

test('a list that fails leaves no contest of one’s own in doubt', async () => {
  const getJoinedContests = jest.fn(async (): Promise<object> => apiError());
  const createPrivateContestConfirm = jest.fn(async () => apiError('ETIMEDOUT', 'offline'));
  await open({
    getJoinedContests,
    createPrivateContestValidate: jest.fn(async () => ({ matchId: 5, userTeams: [team] })),
    createPrivateContestConfirm,
  });
  const create = async () => {
    act(() => joins.createPrivateContestValidate(5, 50, 450, 10, 0));
    await later();
    await press('Join Now');
  };
  await create();
  // A contest whose answer is lost is recognized by comparing lists, so without a list from before
  // nothing may be paid.
  expect(createPrivateContestConfirm).not.toHaveBeenCalled();
  getJoinedContests.mockResolvedValue(list());
  // This one is sent and times out. The list is still empty afterwards, which shows that no
  // contest was opened, so the next call may pay again: 0 + 1 + 1 = 2.
  await create();
  await create();
  expect(createPrivateContestConfirm).toHaveBeenCalledTimes(2);
});
