/*
 * Renders the lobby in a real navigator and store, and replaces the native host and the Carrom
 * service with mocks. A test opens the lobby, presses what a user would press, and plays the other
 * side itself: it answers the location check, reports that the engine has loaded and ends the
 * game. A paid game passes through these steps in order: press, location, joinContest, launch
 * data, engine, launchCarrom, exit code. The tests share the mocked service and the clock offset
 * `later`, so an answer set for good in one test has to be put back before the next.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import {
  setCheckLoginResponse,
  setConfigData,
  setUnityExitCode,
  setUnityLoaderGIFstatus,
} from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { CarromNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { CarromLobby, type CarromLobbyParams } from './CarromLobby';

// Jest lifts these mocks above the imports, so the lobby gets them when it loads. `communicate`
// doesn't answer by itself: a location check stays open until a test calls one of the callbacks
// passed to it.
jest.mock('@/shell/services/native/NativeCommunication', () => ({
  CarromNativeCommunication: {
    communicate: jest.fn(),
    setLaunchData: jest.fn(),
    launchCarrom: jest.fn(),
    log: jest.fn(),
  },
}));
jest.mock('@/web/switching/HubFloatingActionBar', () => ({ HubFloatingActionBar: () => null }));
jest.mock('@/web/PexoModal', () => ({ PexoModal: () => null }));

const Elsewhere = () => null;
const Stack = createNativeStackNavigator();
const native = jest.mocked(CarromNativeCommunication);

const card = (id: number, entryFee: number) => ({
  activePlayers: 3,
  contestConfig: { id, entryFee, discEntryFee: null, winPrize: 2 * entryFee, puckCount: 9, gameFormat: 100 },
});
/**
 * Index 2 is the default, so the lobby opens with the game for 100 in the middle and those for 10
 * and 50 before it. That is why many tests press the button at position 2.
 */
const prizeWiseGameCardMap = {
  1: { gameCards: [card(1, 0)] },
  2: { gameCards: [card(10, 10), card(50, 50), card(100, 100)], eFeeSlider: [10], defGameCardIdx: 2 },
};
/**
 * With these values the card carries a PLAY NOW button. Tests that need JOIN NOW override `state`
 * and `userStatus`.
 */
const trn = (id: number) => ({
  ...{ id, displayName: `Cup ${id}`, state: 50, userStatus: 2, poolType: 2, gameDetailsDO: { puckCnt: 9 } },
  ...{ regStart: 1, regEnd: 1, startTs: 1 },
});

/**
 * A reply that the test holds back. The promise runs its executor at once, so `answer` is already
 * the real resolver when it is returned, and `act` lets the lobby finish its updates after the
 * reply.
 */
const late = <Reply extends object>() => {
  let answer: (reply: Reply) => void = () => {};
  const reply = new Promise<Reply>((resolve) => {
    answer = resolve;
  });
  return { reply, answer: (value: Reply) => act(async () => answer(value)) };
};

/**
 * The answers when a test sets no others: games and two tournaments come, joins succeed, and the
 * profile fails. The loose `Promise<object>` types let a test put an error in the place of a
 * success.
 */
const api = {
  getPlayerProfile: jest.fn(async () => apiError()),
  getCarromHMSData: jest.fn(async (): Promise<object> => ({ success: true, payload: { configData: [] } })),
  getContests: jest.fn(async (): Promise<object> => ({ prizeWiseGameCardMap })),
  getTrnList: jest.fn(async () => ({ tournaments: [trn(7), trn(8)] })),
  joinContest: jest.fn(async (): Promise<object> => ({})),
  playNowTournament: jest.fn(async (): Promise<object> => ({})),
  joinTournament: jest.fn(async (): Promise<object> => ({})),
  withDrawFromTournament: jest.fn(async (): Promise<object> => ({})),
};

/**
 * Each call builds a new store and a new navigator, so nothing kept in either passes from one test
 * to the next. `params` play the part of the link that opened the lobby.
 */
async function open(params?: CarromLobbyParams) {
  const store = createAppStore();
  store.dispatch(setConfigData({ ssid: 's' } as never));
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="CarromLobby" component={CarromLobby as ComponentType} initialParams={params} />
        <Stack.Screen name="Elsewhere" component={Elsewhere} />
      </Stack.Navigator>
    </NavigationContainer>,
    withStore(store),
  );
  // Lets the first requests settle, so that a test starts with the lists already on the screen.
  await act(async () => {});
  return {
    // The session counts as ended through the queued LogInAgain modal; no other signal is sent.
    endSession: () =>
      act(async () => {
        const question = { modalType: ModalTypes.LogInAgain, priority: ModalPriority.VERY_HIGH } as const;
        store.dispatch(showModalWithQueue({ ...question, viewProps: { modalData: {} } }));
      }),
    logIn: (userId: number) => act(async () => void store.dispatch(setCheckLoginResponse({ userId }))),
    leave: () => act(async () => navigation.dispatch(StackActions.push('Elsewhere'))),
    comeBack: () => act(async () => navigation.goBack()),
    // Goes to the lobby that is already open and merges the link into its params, so what the link
    // doesn't name keeps its old value.
    follow: (link: CarromLobbyParams) =>
      act(async () => navigation.dispatch(CommonActions.navigate('CarromLobby', link, { merge: true }))),
    engineLoads: () =>
      act(async () => void store.dispatch(setUnityLoaderGIFstatus({ GIFLoaderStatus: true }))),
    gameEnds: (code: number) =>
      act(async () => void store.dispatch(setUnityExitCode({ carromExitCodeStatus: code }))),
  };
}

/**
 * Several cards carry the same label, so `at` picks one by its place on the screen, counted from
 * 0. Pressing a faint button is allowed and simply has no effect.
 */
const press = (text: string, at = 0) =>
  act(async () => void fireEvent.press(screen.getAllByText(text)[at] as never));
/** Taps on the edge of the card before the chosen one. `touches`: the fingers that stay on the glass. */
const turnBack = (touches: object[] = []) =>
  act(async () => void fireEvent.press(screen.getByTestId('turn-left'), { nativeEvent: { touches } }));
/**
 * Moves the choice one card towards the start through the slider's accessibility action, for
 * example from 2 to 1.
 */
const slideBack = () =>
  act(async () => {
    const nativeEvent = { actionName: 'decrement' };
    fireEvent(screen.getByTestId('entry-fee-slider'), 'accessibilityAction', { nativeEvent });
  });
/**
 * Milliseconds added to the clock that the lobby reads. It grows through the whole run and isn't
 * set back between tests.
 */
let later = 0;
/** What has come up by itself takes no press until then. */
const readOn = () => {
  // One second is enough for a press to count again. Tests with fake timers advance their clock by
  // 1000 ms instead.
  later += 1000;
};
const closeNotice = async (button: string) => {
  await press(button);
  readOn();
};
/** The host's answers to the location checks, in their order. */
const allowLocation = () => act(async () => native.communicate.mock.calls.at(-1)?.[2]?.());
/**
 * `communicate` gets the callback for consent as its third argument and the one for refusal as its
 * fourth. Both helpers answer the latest request; a test that wants to answer an older one must
 * have kept its callback.
 */
const refuseLocation = () =>
  act(async () => native.communicate.mock.calls.at(-1)?.[3]?.({ errorCode: 7, errorMessage: 'Not here' }));
/**
 * Launch data travels to the host as a JSON string. Before any launch this gives null, so a
 * comparison fails instead of the parser.
 */
const launched = () => JSON.parse(native.setLaunchData.mock.calls.at(-1)?.[0] ?? 'null');

beforeEach(() => {
  // Forgets the calls but keeps the implementations. A `mockResolvedValue` therefore outlives its
  // test, and so does a `Once` answer that nobody has asked for.
  jest.clearAllMocks();
  // Built on Date.now, so real time goes on passing and `later` comes on top of it.
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now() + later);
  playApi({ getAccountBalance: async () => apiError() });
  jest.spyOn(ApiWrapper, 'CarromApi', 'get').mockReturnValue(api as never);
});

// Runs after a failed test too, so fake timers don't reach the next one.
afterEach(() => jest.useRealTimers());

test('two presses join the game in the middle once, and it starts when its engine is there', async () => {
  const { engineLoads } = await open();
  await press('PLAY NOW', 2);
  await press('PLAY NOW', 2);
  // The second press falls into the open location check and doesn't start another.
  expect(native.communicate).toHaveBeenCalledTimes(1);
  await allowLocation();
  await press('PLAY NOW', 2);
  // The arguments begin with the id of the game and the promo code, which is undefined without an
  // offer.
  expect(api.joinContest.mock.calls).toEqual([[100, undefined, false]]);
  expect(launched()).toMatchObject({ templateId: 100, ptype: 'cash' });
  // Paying and handing over the launch data isn't enough: the launch waits for the engine's
  // signal.
  expect(native.launchCarrom).not.toHaveBeenCalled();
  await engineLoads();
  expect(native.launchCarrom).toHaveBeenCalledTimes(1);
});

test('what was pressed is joined, though the service has moved the selection meanwhile', async () => {
  await open();
  // A finger is still on the glass, so this tap doesn't turn the cards and the choice stays at 2.
  await turnBack([{}]);
  expect(chosen()).toBe(2);
  await turnBack();
  // What looks in at the side can be read by nobody.
  await press('PLAY NOW', 2);
  expect(native.communicate).not.toHaveBeenCalled();
  await press('PLAY NOW', 1);
  // The game for 50 was pressed, and the choice then moves on to the one for 10 while the location
  // is still unknown. The join must use the pressed game, not the one now in the middle.
  await slideBack();
  await allowLocation();
  expect(api.joinContest.mock.calls).toEqual([[50, undefined, false]]);
});

/** The number of the card that is in the middle, as the slider says it. */
const chosen = () => screen.getByTestId('entry-fee-slider').props.accessibilityValue.now;

/**
 * Replaces the cash games and their default and leaves the first group empty.
 */
const games = (gameCards: object[], defGameCardIdx: number) => ({
  prizeWiseGameCardMap: { 1: { gameCards: [] }, 2: { gameCards, defGameCardIdx } },
});

test('the chosen game stays through new lists, until it has gone or a link names another', async () => {
  const { leave, comeBack, follow } = await open();
  expect(chosen()).toBe(2);
  await slideBack();
  await slideBack();
  expect(chosen()).toBe(0);
  // The game for 10 was chosen at index 0 and is now at index 2. The choice follows the game,
  // neither its old index nor the new default of 1.
  api.getContests.mockResolvedValueOnce(games([card(50, 50), card(5, 5), card(10, 10)], 1));
  await leave();
  await comeBack();
  expect(chosen()).toBe(2);
  // The chosen game for 10 is missing here, so the default at index 1 takes over.
  api.getContests.mockResolvedValueOnce(games([card(50, 50), card(5, 5)], 1));
  await leave();
  await comeBack();
  expect(chosen()).toBe(1);
  // Following the same link a second time must count again, although its params haven't changed.
  // The list's default is 0, so index 1 can come just from the link, whose '50' is matched with
  // the numeric id.
  for (const round of [1, 2]) {
    api.getContests.mockResolvedValueOnce(games([card(10, 10), card(50, 50), card(5, 5)], 0));
    await follow({ gameId: '50' });
    expect([round, chosen()]).toEqual([round, 1]);
    await slideBack();
    expect(chosen()).toBe(0);
  }
});

describe('an offer', () => {
  // The fake clock starts from this same moment, which makes the distance to the end of an offer
  // exact.
  const now = Date.now();
  // A game for 25 that costs 15 while the offer holds; `contestConfig` adds the promo code and,
  // where needed, the end.
  const offered = (contestConfig: object) => {
    const game = card(25, 25);
    return { ...game, contestConfig: { ...game.contestConfig, discEntryFee: 15, ...contestConfig } };
  };
  // Reads the prices in the order they are drawn: the offer and the old price while it runs, one
  // price otherwise.
  const price = () => screen.queryAllByText(/₹(15|25)$/).map(({ props }) => props.children);
  test('is the price until its end, and then neither shown nor claimed', async () => {
    jest.useFakeTimers({ now });
    const ends = { userPromoCodeId: 72, discEndTime: now + 3000 };
    api.getContests.mockResolvedValueOnce(games([offered(ends), card(50, 50)], 0));
    await open();
    screen.getByText('Offer valid till ');
    screen.getByTestId('offer-icon-25');
    expect(price()).toEqual(['₹15', '₹25']);
    // Exactly at the end of the offer the price changes under the user's finger. A press at this
    // moment is ignored, so nobody pays 25 where 15 was read; one second later it counts.
    await act(() => jest.advanceTimersByTimeAsync(3000));
    await press('PLAY NOW', 0);
    expect(native.communicate).not.toHaveBeenCalled();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(screen.queryByText('Offer valid till ')).toBeNull();
    expect(screen.queryByTestId('offer-icon-25')).toBeNull();
    expect(price()).toEqual(['₹25']);
    await press('PLAY NOW', 0);
    await allowLocation();
    // Promo code 72 is no longer sent once the offer is over.
    expect(api.joinContest.mock.calls).toEqual([[25, undefined, false]]);
  });

  test('that the service has ended first pays nothing, and shows the new price', async () => {
    // This offer carries no end time, so the lobby can't tell by itself that it is over and still
    // sends code 72.
    api.getContests.mockResolvedValueOnce(games([offered({ userPromoCodeId: 72 }), card(50, 50)], 0));
    await open();
    api.joinContest.mockResolvedValueOnce(apiError(906, 'This offer has ended'));
    const dearer = games([card(25, 25), card(50, 50)], 0);
    // One look for a board that may have been paid for, and one at the new prices.
    api.getContests.mockResolvedValueOnce(dearer).mockResolvedValueOnce(dearer);
    await press('PLAY NOW', 0);
    await allowLocation();
    expect(api.joinContest.mock.calls).toEqual([[25, 72, false]]);
    screen.getByText('This offer has ended');
    expect(price()).toEqual(['₹25']);
  });

  test('that has come while the phone slept is the price', async () => {
    jest.useFakeTimers({ now });
    api.getContests.mockResolvedValueOnce(games([card(25, 25), card(50, 50)], 0));
    await open();
    expect(price()).toEqual(['₹25']);
    api.getContests.mockResolvedValueOnce(games([offered({ userPromoCodeId: 72 }), card(50, 50)], 0));
    // Moves the date by nine hours without running the timers, as on a phone that slept. The new
    // list has to come from the reconnect below, not from a timer.
    jest.setSystemTime(now + 9 * 3_600_000);
    await act(async () => WebSocketEventWrapper.emit(RECONNECTED, {}));
    expect(price()).toEqual(['₹15', '₹25']);
  });
});

test('a refused join says why and lets the user try again', async () => {
  await open();
  api.joinContest.mockResolvedValueOnce(apiError(909, 'no cash'));
  await press('PLAY NOW', 2);
  await allowLocation();
  // For code 909 the lobby shows its own text instead of the 'no cash' from the service.
  screen.getByText('Insufficient balance.');
  expect(native.setLaunchData).not.toHaveBeenCalled();
  await press('Cancel');
  // The second tap of a double one.
  await press('PLAY NOW', 2);
  // Still the one request from the first try: the press right after Cancel was ignored.
  expect(native.communicate).toHaveBeenCalledTimes(1);
  readOn();
  await press('PLAY NOW', 2);
  await allowLocation();
  expect(api.joinContest).toHaveBeenCalledTimes(2);
});

test('a join that the browser has repeated, and the service refused for the first, leads to the board', async () => {
  const { engineLoads, gameEnds } = await open();
  api.joinContest.mockResolvedValueOnce(apiError(901, 'in game'));
  // The refused join alone doesn't prove that there is a board. The list answers 901 as well, and
  // so the lobby opens the board instead of showing an error.
  api.getContests.mockResolvedValueOnce(apiError(901, 'in game'));
  await press('PLAY NOW', 2);
  await allowLocation();
  // The look for the board comes a moment later.
  await act(async () => void (await new Promise((resolve) => setTimeout(resolve, 20))));
  expect(screen.queryByText('okay')).toBeNull();
  expect(launched()).toMatchObject({ boardIsInProgress: true });
  await engineLoads();
  await gameEnds(200);
});

test('every end of a game counts, also the same one twice, and after it the next game can begin', async () => {
  const { engineLoads, gameEnds } = await open();
  // Both rounds end with code 200. A lobby that watched just for a changed value would miss the
  // second end, and the list wouldn't be asked for again.
  for (const round of [1, 2]) {
    await press('PLAY NOW', 2);
    await allowLocation();
    await engineLoads();
    expect(native.launchCarrom).toHaveBeenCalledTimes(round);
    // Drops the earlier requests, so the count below covers what the end of the game causes.
    api.getContests.mockClear();
    await gameEnds(200);
    expect(api.getContests).toHaveBeenCalledTimes(1);
    readOn();
  }
  api.getContests.mockClear();
  // Not each exit code asks for the list: 200 does, 403 doesn't, and 404 offers to add cash.
  await gameEnds(403);
  expect(api.getContests).not.toHaveBeenCalled();
  await gameEnds(404);
  screen.getByText('Add Cash');
});

test('whoever goes on pressing after a game plays another one', async () => {
  const { engineLoads, gameEnds } = await open();
  await press('PLAY NOW', 2);
  await allowLocation();
  await engineLoads();
  await gameEnds(200);
  const counts: number[] = [];
  for (let presses = 0; presses < 4; presses++) {
    // The presses come 600, 1200, 1800 and 2400 ms after the game. The first two are ignored, the
    // third starts a new location check, and the fourth falls into that open check, which gives 1,
    // 1, 2, 2.
    later += 600;
    await press('PLAY NOW', 2);
    counts.push(native.communicate.mock.calls.length);
  }
  expect(counts).toEqual([1, 1, 2, 2]);
  await allowLocation();
  await engineLoads();
  await gameEnds(200);
});

test('a finger that still meant the last game pays for no other one', async () => {
  const { engineLoads, gameEnds } = await open();
  await press('PLAY NOW', 2);
  await allowLocation();
  await engineLoads();
  await press('PLAY NOW', 2);
  await gameEnds(200);
  // Answers whatever request is the latest. Had one of the presses around the end of the game
  // slipped through, this would turn it into a second paid join.
  await allowLocation();
  await press('PLAY NOW', 2);
  await allowLocation();
  expect(api.joinContest).toHaveBeenCalledTimes(1);
  readOn();
  await press('PLAY NOW', 2);
  await allowLocation();
  expect(api.joinContest).toHaveBeenCalledTimes(2);
  await engineLoads();
  await gameEnds(200);
});

test('a game that fails while it loads is not started by an engine that comes late', async () => {
  const { engineLoads, gameEnds } = await open();
  await press('PLAY NOW', 2);
  await allowLocation();
  // The game ends before the engine has loaded. Its waiting launch must be dropped here, or the
  // next engine signal would start it.
  await gameEnds(405);
  await engineLoads();
  expect(native.launchCarrom).not.toHaveBeenCalled();
});

test('an engine that never comes gives the lobby back, and the next press leads to the board', async () => {
  jest.useFakeTimers();
  const { engineLoads, gameEnds } = await open();
  await press('PLAY NOW', 2);
  await allowLocation();
  // From now on the list says that a board is open, however often it is asked. The lobby must
  // still wait for a press before it goes back there.
  api.getContests.mockResolvedValue(apiError(901, 'in game'));
  // The lobby waits 30 seconds for the engine before it gives up.
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  screen.getByText('The game is taking too long to load.');
  await press('okay');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // Back in the lobby nothing covers it again by itself.
  expect(native.setLaunchData).toHaveBeenCalledTimes(1);
  api.joinContest.mockResolvedValueOnce(apiError(901, 'in game'));
  await press('PLAY NOW', 2);
  await allowLocation();
  // The look for the board follows the refused join after a short delay, which fake timers don't
  // pass by themselves.
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(launched()).toMatchObject({ boardIsInProgress: true });
  await engineLoads();
  expect(native.launchCarrom).toHaveBeenCalledTimes(1);
  // Puts the usual list back, since clearing the mocks before the next test wouldn't.
  api.getContests.mockResolvedValue({ prizeWiseGameCardMap });
  await gameEnds(200);
});

test('a late engine doesn’t start the old game while the user pays for another one', async () => {
  jest.useFakeTimers();
  const { engineLoads, gameEnds } = await open();
  await press('PLAY NOW', 2);
  await allowLocation();
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await press('okay');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  let answer = (_reply: object) => {};
  // The second join stays open, so the engine signal arrives when the old game has been given up
  // and the new one isn't paid yet.
  api.joinContest.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press('PLAY NOW', 2);
  await allowLocation();
  await engineLoads();
  expect(native.launchCarrom).not.toHaveBeenCalled();
  await act(async () => answer({}));
  // One set of launch data for the game that was given up and one for the new game; just the
  // second is launched.
  expect(native.setLaunchData).toHaveBeenCalledTimes(2);
  await engineLoads();
  expect(native.launchCarrom).toHaveBeenCalledTimes(1);
  await gameEnds(200);
});

test('an unfinished game is resumed, but not while it is still being played, nor right after it', async () => {
  // An error that still carries the games, so the lobby can find what it needs for the board.
  const unfinished = { ...apiError(901, 'in game'), result: { prizeWiseGameCardMap } };
  api.getContests.mockResolvedValue(unfinished);
  const { engineLoads, gameEnds } = await open();
  // Nothing was pressed: opening the lobby with an unfinished game asks for the location by
  // itself.
  await allowLocation();
  expect(launched()).toMatchObject({ boardIsInProgress: true, ptype: 'cash' });
  await engineLoads();
  await gameEnds(200);
  // The list still answers 901 after the game has ended. Without a guard the user would be sent
  // straight back to the board.
  expect(native.setLaunchData).toHaveBeenCalledTimes(1);
  api.getContests.mockResolvedValue({ prizeWiseGameCardMap });
});

test('an unfinished game that may not go on here is told once a visit, and leaves the lobby to the user', async () => {
  api.getContests.mockResolvedValue({ ...apiError(901, 'in game'), result: { prizeWiseGameCardMap } });
  const { leave, comeBack } = await open();
  await refuseLocation();
  await closeNotice('okay');
  expect(screen.queryByText('okay')).toBeNull();
  // Closing the notice doesn't start another check during the same visit. Leaving and coming back
  // does, and then the refusal is told again.
  expect(native.communicate).toHaveBeenCalledTimes(1);
  await leave();
  await comeBack();
  await refuseLocation();
  screen.getByText('Not here');
  api.getContests.mockResolvedValue({ prizeWiseGameCardMap });
});

test('an answer from before the end of a game does not call the user back to it', async () => {
  const { engineLoads, gameEnds } = await open();
  const { reply, answer } = late();
  // Holds back the next list until the game is over. Its 901 describes the time before the end, so
  // it must not start another location check.
  api.getContests.mockReturnValueOnce(reply);
  await press('PLAY NOW', 2);
  await allowLocation();
  await engineLoads();
  await gameEnds(403);
  await answer(apiError(901, 'in game'));
  expect(native.communicate).toHaveBeenCalledTimes(1);
});

test('whoever leaves before the location is known pays nothing, and can play later', async () => {
  const { leave, comeBack } = await open();
  await press('PLAY NOW', 2);
  // Kept now, because `allowLocation` will reach the second request after the next press.
  const allowThen = native.communicate.mock.calls.at(-1)?.[2];
  await leave();
  await comeBack();
  await press('PLAY NOW', 2);
  // This consent belongs to the visit that was left, so it doesn't count for the new press,
  // although that one is waiting too.
  await act(async () => allowThen?.());
  expect(api.joinContest).not.toHaveBeenCalled();
  await allowLocation();
  expect(api.joinContest).toHaveBeenCalledTimes(1);
});

test('nobody is brought to a board once the session has ended', async () => {
  const { endSession } = await open();
  await press('PLAY NOW', 2);
  await endSession();
  // The location arrives after the session has ended, so the waiting press is dropped before it
  // costs anything.
  await allowLocation();
  expect(api.joinContest).not.toHaveBeenCalled();
});

test('a host that never says where the user is doesn’t hold up the next press', async () => {
  jest.useFakeTimers();
  await open();
  await press('PLAY NOW', 2);
  const allowFirst = native.communicate.mock.calls.at(-1)?.[2];
  // After two seconds without an answer a new press may ask again. Before that it would be
  // ignored, like a double tap.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await turnBack();
  await press('PLAY NOW', 1);
  await press('PLAY NOW', 1);
  await allowLocation();
  // The first request is answered last. The join for 50 has already been made, so this must add
  // neither a second one nor one for 100.
  await act(async () => allowFirst?.());
  expect(api.joinContest.mock.calls).toEqual([[50, undefined, false]]);
});

test('a slow host’s first answer counts for the latest press, once, and no later one for the next', async () => {
  jest.useFakeTimers();
  await open();
  await press('PLAY NOW', 2);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await turnBack();
  await press('PLAY NOW', 1);
  // Takes the consent callback of both requests in the order they were made.
  const [allowFirst, allowSecond] = native.communicate.mock.calls.map(([, , allow]) => allow);
  api.joinContest.mockResolvedValueOnce(apiError(912, 'full'));
  // The request was made for the game for 100, but the location holds for the user, so the answer
  // serves the latest press, which is for 50.
  await act(async () => allowFirst?.());
  expect(api.joinContest.mock.calls).toEqual([[50, undefined, false]]);
  await press('okay');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await press('PLAY NOW', 1);
  // This answer belongs to a request that the first answer had settled. It must not pass for the
  // third press, which waits for its own.
  await act(async () => allowSecond?.());
  expect(api.joinContest).toHaveBeenCalledTimes(1);
  await allowLocation();
  expect(api.joinContest).toHaveBeenCalledTimes(2);
});

/** A second press on a tournament: the host hasn't answered the first one, and the service is late with this one. */
async function pressAgain() {
  await press('PLAY NOW', 1);
  const allow = native.communicate.mock.calls.at(-1)?.[2];
  // Long enough for the second press to be let through while the first check is still open.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  const { reply, answer } = late();
  api.playNowTournament.mockReturnValueOnce(reply);
  await press('PLAY NOW', 1);
  return { allowFirst: () => act(async () => allow?.()), answer };
}

test('a tournament that waits for a slow host opens once, also when its answer comes between two presses', async () => {
  jest.useFakeTimers();
  // Tournament 8 is second in the list, so its button is at position 1.
  await open({ tab: 1, trnId: '8' });
  const { allowFirst, answer } = await pressAgain();
  await allowFirst();
  // The location is known, but the service hasn't answered yet. The launch needs both, in
  // whichever order they come.
  expect(native.setLaunchData).not.toHaveBeenCalled();
  await answer({ ...apiError(901, 'in game'), trnId: 8 });
  expect(launched()).toMatchObject({ tournamentId: 8, boardIsInProgress: true });
  // The answer to the second request comes after the launch and must not open the board again.
  await allowLocation();
  expect(native.setLaunchData).toHaveBeenCalledTimes(1);
});

test('the next user’s game waits until the phone has looked where they are', async () => {
  jest.useFakeTimers();
  const { logIn } = await open({ tab: 1, trnId: '8' });
  await logIn(5);
  const { allowFirst, answer } = await pressAgain();
  // The user changes while both the check and the service's answer are open. Neither may be used
  // for user 6, whose own press needs a new check.
  await logIn(6);
  await press('PLAY NOW', 1);
  await allowFirst();
  await answer({});
  expect(native.setLaunchData).not.toHaveBeenCalled();
  await allowLocation();
  expect(native.setLaunchData).toHaveBeenCalledTimes(1);
});

test('whoever taps on a faint "JOIN NOW" is heard as soon as it counts', async () => {
  // In this state the button reads JOIN NOW but is faint; state 30 below makes it work.
  const isClosed = { ...trn(7), state: 20, userStatus: 1 };
  api.getTrnList.mockResolvedValueOnce({ tournaments: [isClosed] });
  await open({ tab: 1 });
  await press('JOIN NOW');
  api.getTrnList.mockResolvedValueOnce({ tournaments: [{ ...isClosed, state: 30 }] });
  await act(async () => WebSocketEventWrapper.emit('trn_list_refresh', {}));
  // The press on the faint button isn't kept and carried out later.
  expect(api.joinTournament).not.toHaveBeenCalled();
  // No pause is needed here: the label was there before, so the user has had time to read it.
  // Compare the card that takes another one's place, which does wait.
  await press('JOIN NOW');
  expect(api.joinTournament).toHaveBeenCalledTimes(1);
});

test('a tournament is joined once, also from a tab that was left and opened again', async () => {
  const isOpen = { ...trn(7), state: 30, userStatus: 1, userPromoCodeId: 5 };
  api.getTrnList.mockResolvedValueOnce({ tournaments: [isOpen] });
  const { reply, answer } = late();
  // The join stays open while the user goes to the other tab and back. What is being joined must
  // be remembered beyond the tab, or the second press would pay again.
  api.joinTournament.mockReturnValueOnce(reply);
  await open({ tab: 1 });
  await press('JOIN NOW');
  await press('Cash');
  await press('Tournament');
  await press('JOIN NOW');
  expect(api.joinTournament.mock.calls).toEqual([[7, 5]]);
  await answer({ trnId: 7, joinCnt: 1, waitlistCnt: 0, userStatus: 2, state: 30 });
  screen.getByText('WITHDRAW');
});

test('whoever goes on pressing where "JOIN NOW" was keeps the place, until they have looked up', async () => {
  api.getTrnList.mockResolvedValueOnce({ tournaments: [{ ...trn(7), state: 30, userStatus: 1 }] });
  const place = { trnId: 7, joinCnt: 1, waitlistCnt: 0, userStatus: 2, state: 30 };
  api.joinTournament.mockResolvedValueOnce(place);
  // The service would accept the withdrawal, so it is the lobby alone that holds the presses back.
  api.withDrawFromTournament.mockResolvedValueOnce({ ...place, joinCnt: 0, userStatus: 1 });
  await open({ tab: 1 });
  await press('JOIN NOW');
  for (let presses = 0; presses < 8; presses++) {
    // Each press comes 700 ms after the last, and eight of them span 5.6 seconds without effect.
    // The wait starts anew with each press, so a full second of rest is needed, unlike after a
    // game.
    later += 700;
    await press('WITHDRAW');
  }
  expect(api.withDrawFromTournament).not.toHaveBeenCalled();
  readOn();
  await press('WITHDRAW');
  expect(api.withDrawFromTournament).toHaveBeenCalledTimes(1);
});

test('a place that may have been paid for is looked for before it is asked for again', async () => {
  const isOpen = { ...trn(7), state: 30, userStatus: 1 };
  api.getTrnList.mockResolvedValueOnce({ tournaments: [isOpen] });
  await open({ tab: 1 });
  // A 503 leaves open whether the place was taken, so the lobby looks into the list instead of
  // calling it a failure.
  api.joinTournament.mockResolvedValueOnce(apiError(503));
  // Two looks for the place, and the list that is asked for again.
  for (let look = 0; look < 3; look++) api.getTrnList.mockResolvedValueOnce(apiError() as never);
  await press('JOIN NOW');
  await screen.findByText(/Please look whether you have a place/, {}, { timeout: 3000 });
  await closeNotice('GO TO LOBBY');
  // The next press first asks for the list, finds the place there and shows WITHDRAW without a
  // second join.
  api.getTrnList.mockResolvedValueOnce({ tournaments: [{ ...isOpen, userStatus: 2 }] });
  await press('JOIN NOW');
  await screen.findByText('WITHDRAW', {}, { timeout: 3000 });
  expect(api.joinTournament).toHaveBeenCalledTimes(1);
});

test('a place that is still looked for when the session ends is paid by nobody else', async () => {
  // Its last looks come after the test: the answers for the next ones aren't theirs.
  jest.useFakeTimers();
  const tournaments = [{ ...trn(7), state: 30, userStatus: 1 }];
  api.getTrnList.mockResolvedValueOnce({ tournaments });
  const { endSession } = await open({ tab: 1 });
  api.joinTournament.mockResolvedValueOnce(apiError(503));
  for (let look = 0; look < 3; look++) api.getTrnList.mockResolvedValueOnce(apiError() as never);
  await press('JOIN NOW');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  screen.getByText(/Please look whether you have a place/);
  await press('GO TO LOBBY');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The look that comes before a second join is held open, so the session can end in the middle of
  // it.
  const look = late<{ tournaments: typeof tournaments }>();
  api.getTrnList.mockReturnValueOnce(look.reply);
  await press('JOIN NOW');
  await endSession();
  // One request at the start, three that failed and the one still open.
  expect(api.getTrnList).toHaveBeenCalledTimes(5);
  // The list shows no place, which would normally lead to a new join. The ended session must stop
  // it.
  await look.answer({ tournaments });
  expect(api.joinTournament).toHaveBeenCalledTimes(1);
});

test('a link leads to its tournament; one that the list does not know is not launched', async () => {
  await open({ tab: 1, trnId: '8' });
  expect(screen.queryByTestId('entry-fee-slider')).toBeNull();
  // The list holds 7 and 8, so there is nothing to launch for 99. The user gets a notice instead
  // of the board of the tournament that was pressed.
  api.playNowTournament.mockResolvedValueOnce({ ...apiError(901, 'in game'), trnId: 99 });
  await press('PLAY NOW', 1);
  expect(api.playNowTournament.mock.calls).toEqual([[8]]);
  screen.getByText('okay');
  expect(native.setLaunchData).not.toHaveBeenCalled();
  await closeNotice('okay');
  await press('PLAY NOW', 1);
  await allowLocation();
  expect(launched()).toMatchObject({ tournamentId: 8, boardIsInProgress: false });
});

test('the tournament in the middle stays there when the list comes in another order', async () => {
  const tournaments = [1, 2, 3, 4, 5, 6].map(trn);
  api.getTrnList.mockResolvedValueOnce({ tournaments });
  const { leave, comeBack } = await open({ tab: 1 });
  await leave();
  // Cup 1 moves from the first place to the last. If the position were kept instead of the
  // tournament, Cup 6 would be in the middle.
  api.getTrnList.mockResolvedValueOnce({ tournaments: tournaments.toReversed() });
  await comeBack();
  // Far from the middle no card is drawn.
  screen.getByText('Cup 1');
  expect(screen.queryByText('Cup 6')).toBeNull();
});

test('a tournament that has taken the place of another one waits until it can have been read', async () => {
  const isOpen = (id: number) => ({ ...trn(id), state: 30, userStatus: 1 });
  api.getTrnList.mockResolvedValueOnce({ tournaments: [isOpen(7), isOpen(8)] });
  const { leave, comeBack } = await open({ tab: 1 });
  await leave();
  // Tournament 8 slides under the finger that was on 7, with the same label. The press must wait
  // until the user can have seen the change.
  api.getTrnList.mockResolvedValueOnce({ tournaments: [isOpen(8)] });
  await comeBack();
  await press('JOIN NOW');
  expect(api.joinTournament).not.toHaveBeenCalled();
  readOn();
  await press('JOIN NOW');
  expect(api.joinTournament.mock.calls).toEqual([[8, undefined]]);
});

test('a tournament waits for the end of a cash game, which doesn’t open by itself', async () => {
  await open({ tab: 1, trnId: '8' });
  api.playNowTournament.mockResolvedValueOnce(apiError(901, 'in game'));
  // Neither answer names a tournament, so the board is that of a cash game. It is told in a
  // notice, and no location check is started for it.
  api.getContests.mockResolvedValueOnce(apiError(901, 'in game'));
  await press('PLAY NOW', 1);
  screen.getByText(/still in another game/);
  await closeNotice('okay');
  expect(native.communicate).not.toHaveBeenCalled();
  expect(native.setLaunchData).not.toHaveBeenCalled();
});

test('a link that names neither tournament nor game shows the games', async () => {
  const { follow } = await open({ tab: 1 });
  expect(screen.queryByTestId('entry-fee-slider')).toBeNull();
  // The tab from the first link is still among the merged params, yet a link without a tournament
  // must lead back to the games.
  await follow({ gameId: null });
  screen.getByTestId('entry-fee-slider');
});

test('tournaments that have failed are told until they come', async () => {
  api.getContests.mockResolvedValueOnce(apiError());
  api.getTrnList.mockResolvedValueOnce(apiError() as never);
  const { leave, comeBack } = await open();
  await press('Try Again');
  expect(screen.queryByText('GO TO LOBBY')).toBeNull();
  // Now the games come and just the tournaments fail, so the notice about them appears. The visit
  // after that gets its list, and the notice is gone.
  api.getTrnList.mockResolvedValueOnce(apiError() as never);
  await leave();
  await comeBack();
  screen.getByText('GO TO LOBBY');
  await leave();
  await comeBack();
  expect(screen.queryByText('GO TO LOBBY')).toBeNull();
});

test('a tutorial that was left does not begin again with the next lobby', async () => {
  // Replaced so that the test can see whether the lobby navigates away, without it really
  // happening.
  const goHome = jest.spyOn(NavigationService, 'resetAndNavigate').mockImplementation(() => {});
  const configData = [{ helpItems: { showTutorial: { count: 0 } } }];
  const help = { success: true, payload: { configData } };
  // Both lobbies of this test get a count of 0, so the service goes on asking for the tutorial.
  api.getCarromHMSData.mockResolvedValueOnce(help).mockResolvedValueOnce(help);
  const { engineLoads, gameEnds, leave } = await open();
  expect(launched()).toMatchObject({ shouldShowTutorial: true });
  await engineLoads();
  // A link has led on, under the game.
  await leave();
  await gameEnds(408);
  // The lobby is no longer on top, so the end of the tutorial must not take the user away from the
  // screen that the link opened.
  expect(goHome).not.toHaveBeenCalled();
  screen.unmount();
  await open();
  screen.getByTestId('entry-fee-slider');
  // The second lobby has a new store and a new component, so the memory that the tutorial was
  // begun has to outlive both.
  expect(native.setLaunchData).toHaveBeenCalledTimes(1);
});

test('without the help items there is a way to ask again, and it shows that it asks', async () => {
  api.getCarromHMSData.mockResolvedValueOnce(apiError());
  await open();
  // The games are asked for after the help items have come, not side by side with them.
  expect(api.getContests).not.toHaveBeenCalled();
  const { reply, answer } = late();
  api.getCarromHMSData.mockReturnValueOnce(reply);
  await press('Try Again');
  // The button goes while the request is open, which shows that something is happening and
  // prevents a second request.
  expect(screen.queryByText('Try Again')).toBeNull();
  await answer({ success: true, payload: { configData: [] } });
  screen.getByTestId('entry-fee-slider');
});

// The answer to the tournament is lost in both rows, and the list decides: 901 means that a board
// was taken, a normal list that none was.
test.each([
  ['the board that was taken without a word', apiError(901, 'in game'), true],
  ['no board when none was taken', { prizeWiseGameCardMap }, false],
])('a tournament whose answer is lost leads to %s', async (_, board, isLaunched) => {
  jest.useFakeTimers();
  await open({ tab: 1, trnId: '8' });
  api.playNowTournament.mockResolvedValueOnce(apiError(503, 'Gateway'));
  api.getContests.mockResolvedValue({ trnId: 8, ...board });
  await press('PLAY NOW', 1);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  // The lost request isn't sent again; the lobby finds out through the list.
  expect(api.playNowTournament).toHaveBeenCalledTimes(1);
  // Stands before the early return, so that both rows leave the usual list to later tests.
  api.getContests.mockResolvedValue({ prizeWiseGameCardMap });
  // Without a board the user sees the error that the service gave, and nothing is launched.
  if (!isLaunched) return void screen.getByText('Gateway');
  await allowLocation();
  expect(launched()).toMatchObject({ tournamentId: 8, boardIsInProgress: true });
});
