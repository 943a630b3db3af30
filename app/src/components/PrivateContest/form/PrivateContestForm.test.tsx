/*
 * Runs the whole contest form against a played API and checks when a contest is created, found
 * again or not sent at all. `open` renders the form, waits until it has loaded and returns
 * `agree`, which presses the button and then answers the dialog in between. Time is faked, so what
 * the form does after a press happens while `later` moves the clock. The created contests, the
 * navigation and the stored error show the outcome. Focus and navigation are mocked for all tests
 * together.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { apiError } from '@/core/api/ApiError';
import type { Departure } from '@/core/api/Departure';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { PrivateContestForm } from './PrivateContestForm';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables whose names
 * begin with `mock`. The value is read at each render, so a test can change it on the way.
 */
let mockFocus = true;
jest.mock('@react-navigation/native', () => ({
  useRoute: () => ({ key: 'PrivateContest-1' }),
  useIsFocused: () => mockFocus,
}));
// An empty module stands in, so the real one isn't loaded.
jest.mock('./showHostTerms', () => ({}));
jest.replaceProperty(Platform, 'OS', 'android');
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
jest.spyOn(NavigationService, 'isOpen').mockReturnValue(true);
jest.spyOn(NavigationService, 'isInFront').mockReturnValue(true);
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

const defaults = {
  uName: 'Asha',
  minTeams: 2,
  maxTeams: 100,
  maxEfee: 1000,
  maxWnrPerc: 50,
  wnrCntMap: [],
  rangesList: [{ minWnr: 1, maxWnr: 5, ranges: [{ frm: 1, to: -1, przPerc: 100 }] }],
  sfeeRevShare: 15,
  sfeeNoRevShare: 10,
  revSharePerc: 10,
};
/**
 * This is what the untouched form asks for: the name made from `uName`, a fee of 20 and 10 teams.
 * A lost contest is recognised by these three, so they have to agree with the form's first values.
 */
const own = { isPrivate: true, contestName: "Asha's Contest", entryFee: 20, maxJoinees: 10 };
const made = { ...own, contestId: 9, inviteCode: 'AB12CD34EF' };
const noAddress = apiError(119, 'Please give us your address');

/**
 * The async variant lets promises settle between timers, which a chain of API calls needs; `act`
 * applies the state changes that follow.
 */
const later = (time = 4000) => act(() => jest.advanceTimersByTimeAsync(time));

/** What a host sees whose creation may go ahead; `proceed` is the "I Agree" of the dialog in between. */
async function open(create: jest.Mock, joined: () => object = () => ({ contests: [] })) {
  playApi({
    getPrivateContestPageData: async () => defaults,
    createCustomPrivateContest: create,
    getJoinedContests: async () => joined(),
    getContests: async () => apiError(),
  });
  // Does nothing until the form calls `onPreSubmit`, so agreeing after a first press that the form
  // has refused creates nothing.
  let proceed = () => {};
  const onCreated = jest.fn();
  const onPreSubmit = (goOn: () => void) => {
    proceed = goOn;
  };
  const form = () => (
    <PrivateContestForm matchId={5} onPrivateContestCreate={onCreated} onPreSubmit={onPreSubmit} />
  );
  const store = createAppStore();
  const { rerender } = render(form(), withStore(store));
  await later();
  // The button is pressed once, while `times` repeats the consent. All those calls happen before
  // the clock moves, so they meet a creation that is still under way.
  const agree = async (times = 1) => {
    fireEvent.press(screen.getByTestId('pc-create-button'));
    for (let press = 0; press < times; press++) act(() => proceed());
    await later();
  };
  return { agree, onCreated, store, redraw: () => rerender(form()) };
}

beforeEach(() => {
  // Has to come before the form is rendered, so that its timers are the faked ones. The navigation
  // spy is shared by the tests and would otherwise count the calls of the one before.
  jest.useFakeTimers();
  navigate.mockClear();
});
afterEach(() => jest.useRealTimers());

test('one contest comes of many presses, and its invitation opens', async () => {
  const create = jest.fn(async () => made);
  const { agree, onCreated } = await open(create);
  await agree(3);
  expect(create).toHaveBeenCalledTimes(1);
  expect(create).toHaveBeenCalledWith(
    expect.objectContaining({ entryFee: 20, contestSize: 10, revSharePerc: 10, matchId: 5 }),
    expect.objectContaining({ checksLocation: true }),
  );
  // One call, with `true` for a contest with a fee.
  expect(onCreated.mock.calls).toEqual([[true]]);
  expect(navigate).toHaveBeenCalledWith(
    'InviteFriends',
    expect.objectContaining({ inviteCode: 'AB12CD34EF', fromPrivateContestCreate: true }),
  );
});

test('a contest whose answer is lost is found, not opened again', async () => {
  // Same name, fee and size as the new contest, but there before the press. Finding 9 rather than
  // 8 at the end shows that a look-alike from before isn't taken for the new one.
  const former = { ...own, contestId: 8 };
  const contests = [former];
  const create = jest.fn(async (_form: object, departure: Departure) => {
    // The request leaves and the contest comes into being before the error is returned, so the
    // host has a contest that the answer doesn't tell of.
    departure.leave();
    contests.push({ ...own, contestId: 9 });
    return apiError('ECONNABORTED', 'No connection');
  });
  // A copy for each answer: the push would otherwise change the list that was read before the
  // creation as well.
  const { agree, onCreated } = await open(create, () => ({ contests: [...contests] }));
  await agree();
  expect(create).toHaveBeenCalledTimes(1);
  expect(onCreated).toHaveBeenCalledTimes(1);
  expect(navigate.mock.calls[0]?.[1]).toMatchObject({ contest: { contestId: 9 } });
});

test.each([
  ['the same contest is there', own.contestName, 0],
  ['another one is opened by the press after', 'Monday league', 1],
])('whoever leaves the form after a lost answer, and fills it in anew: %s', async (_, name, isAnother) => {
  // The list is empty during the first press and gets the contest between the two forms. The
  // second form has a new store too, so what is known of the lost answer must outlive both the
  // component and the store.
  const contests: object[] = [];
  const create = jest.fn(async (_form: object, departure: Departure) => {
    departure.leave();
    return apiError('ECONNABORTED', 'No connection');
  });
  const joined = () => ({ contests: [...contests] });
  const first = await open(create, joined);
  await first.agree();
  screen.unmount();
  contests.push(made);
  const { agree, store } = await open(create, joined);
  fireEvent.changeText(screen.getByTestId('pc-field-name'), name);
  await agree();
  // Still the one call of the first form: the press on the second form has sent nothing, whichever
  // name was filled in.
  expect(create).toHaveBeenCalledTimes(1);
  expect(navigate).toHaveBeenCalledTimes(1 - isAnother);
  if (!isAnother) return;
  // With another name the contest found isn't the one asked for, so the host is told of it and the
  // next press sends the second request.
  expect(store.getState().error.errorMsg).toMatch(/“Asha's Contest” was opened after all/);
  await agree();
  expect(create).toHaveBeenCalledTimes(2);
});

test('a press without a connection opens nothing, and the next one with it does', async () => {
  const create = jest.fn(async () => made);
  const offline = apiError('ERR_NETWORK', 'No connection');
  // The first reading of the joined contests fails. Without that list a lost answer couldn't be
  // cleared up later, so the press ends before sending; the next press reads the list anew.
  const joined = jest.fn((): object => ({ contests: [] })).mockReturnValueOnce(offline);
  const { agree } = await open(create, joined);
  await agree();
  expect(create).not.toHaveBeenCalled();
  await agree();
  expect(create).toHaveBeenCalledTimes(1);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('with the address given the same contest is asked for again', async () => {
  const create = jest
    .fn(async (_form: object) => made as object)
    .mockImplementationOnce(async () => noAddress);
  const { agree } = await open(create);
  const onForm = jest.fn();
  Events.once(EventNames.GO_TO_ADDRESS_FORM, onForm);
  await agree();
  expect(navigate).not.toHaveBeenCalled();
  // Plays the part of the address form, which calls back once the address is saved.
  act(() => onForm.mock.calls[0][0].onAddressFormSubmitSuccess());
  await later();
  expect(create.mock.calls[1]?.[0]).toEqual(create.mock.calls[0]?.[0]);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('limits that do not come can be asked for again', async () => {
  // The first request fails and later ones bring the limits, so the button at the end can come
  // from the retry alone.
  const load = jest
    .fn(async () => defaults as object)
    .mockImplementationOnce(async () => apiError(500, 'Not now'));
  playApi({ getPrivateContestPageData: load });
  const props = { matchId: 5, onPrivateContestCreate: () => {}, onPreSubmit: () => {} };
  render(<PrivateContestForm {...props} />, withStore(createAppStore()));
  await later();
  expect(screen.getByText('Not now')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Try Again'));
  await later();
  expect(screen.getByTestId('pc-create-button')).toBeOnTheScreen();
});

test('whoever leaves, or has to log in again, while the phone asks for the location opens no contest', async () => {
  const create = jest.fn(async (_form: object, departure: Departure) => departure.calledOff);
  const { agree, onCreated, store, redraw } = await open(create);
  // `leave()` answers whether the request may still go out. If a press never reached `create`, the
  // result is undefined and not false, so `toBe(false)` also proves that it did.
  const isSent = (press: number) => create.mock.calls[press]?.[1].leave();
  await agree();
  // Another screen lies over the form, and has gone again.
  mockFocus = false;
  // The mocked focus hook doesn't notify anyone: a change is seen at the next render, which has to
  // be asked for.
  redraw();
  await later();
  expect(isSent(0)).toBe(false);
  mockFocus = true;
  redraw();
  await agree();
  const question = { modalType: ModalTypes.LogInAgain, viewProps: { modalData: {} } } as const;
  act(() => void store.dispatch(showModalWithQueue({ ...question, priority: ModalPriority.VERY_HIGH })));
  await later();
  expect(isSent(1)).toBe(false);
  // The question has to be gone before the next press, or the third case would be called off by it
  // and not by leaving the form.
  act(() => void store.dispatch(removeModalFromQueue(ModalTypes.LogInAgain)));
  await agree();
  screen.unmount();
  await later();
  expect(isSent(2)).toBe(false);
  expect([onCreated.mock.calls, navigate.mock.calls]).toEqual([[], []]);
});

test('the press after the last correction counts', async () => {
  const create = jest.fn(async () => made);
  const { agree } = await open(create);
  const name = screen.getByTestId('pc-field-name');
  // Two characters are one too few, and leaving the field brings up the fault.
  fireEvent.changeText(name, 'Me');
  fireEvent(name, 'blur');
  await agree();
  expect(create).not.toHaveBeenCalled();
  // No blur follows this time: the press itself has to check the name again, or the old fault
  // would still hold it back.
  fireEvent.changeText(name, 'Men');
  await agree();
  expect(create).toHaveBeenCalledTimes(1);
});
