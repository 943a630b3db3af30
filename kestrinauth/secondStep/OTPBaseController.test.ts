/*
 * Runs the controller against a fake service and a fake host, and judges it by the requests sent,
 * the state left behind and the calls the host received. Each test sets the answers first, opens
 * the controller with the route params of a first step, types and submits, then moves the fake
 * timers on. The answers live in the shared service object, so a later answer for a path takes the
 * place of the one from beforeEach. Tests that press twice, resend or leave midway check that one
 * request does not disturb another.
 */
import '../testing/standIns';

import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { RouteParams } from '../flow/Flow';
import { CHECK_LOGIN, liveSession, service } from '../testing/FakeService';
import { stored, storedSecurely } from '../testing/memoryStores';
import { openFlow, settle } from '../testing/openFlow';
import { OTPBaseController } from './OTPBaseController';

const AUTHENTICATE = '/api/fl/auth/v3/authenticate';
const STEP_TWO = '/api/fl/auth/v2/login';
const SECOND_FACTOR = '/api/fl/account/v1/loginTwoFactorOtp';
const SEND_OTP = '/api/fl/account/v1/sendOtp';

const open = (params: RouteParams, changes: Partial<AuthStackScreenProps> = {}) =>
  openFlow(OTPBaseController, params, changes);

/**
 * The reasonCode in the response does not pick the endpoint here: with loginSubStatus null this
 * user's code goes to AUTHENTICATE, while byEmail(601) below submits to STEP_TWO.
 */
const newUser = {
  response: { isLogin: false, otpTransactionId: 'otp-1', uniqueIdentifier: 'new-1', reasonCode: 601 },
  mobile: '9812345678',
  loginMedium: 4,
  viewType: 6,
  sourceScreen: 'LoginWithPhoneScreen',
  loginSubStatus: null,
};
const knownUser = { ...newUser, response: { isLogin: true, challenge: 'first' }, loginSubStatus: 1000 };
/**
 * Carries no loginSubStatus, so the reason code in the response is what varies the outcome.
 */
const byEmail = (reasonCode: number) => ({
  response: { reasonCode, challenge: 'first', transactionId: 'otp-1', userInput: 3 },
  userName: 'asha@play.test',
  isChecked: true,
  loginMedium: 3,
  viewType: 2,
  sourceScreen: 'LoginWithEmail',
});

// Letting the user in ends with a login check, so tests that are not about that check get a live
// session by default.
beforeEach(() => {
  service.answer(CHECK_LOGIN, liveSession);
});

test('a code from the SMS goes out as it came, and a new user stands in the lobby', async () => {
  service.answer(AUTHENTICATE, { success: true, data: { register: true, userId: 7, challenge: 'next' } });
  const { controller, host, events } = await open(newUser);
  controller.setOTP('123456');
  controller.submitAutoRead();
  // Covers the 700 ms that submitAutoRead() waits, and the answers that follow.
  await jest.advanceTimersByTimeAsync(2_000);
  // Comparing the whole list proves both the exact body and that nothing was sent a second time.
  expect(service.bodiesOf(AUTHENTICATE)).toEqual([
    {
      mobile: '9812345678',
      isLogin: false,
      otp: '123456',
      nae: {},
      keepMeSignedIn: true,
      uniqueIdentifier: 'new-1',
    },
  ]);
  expect(host.navigateToLobby).toHaveBeenCalledWith(liveSession);
  // The service gave userId as the number 7, but the host receives it as text.
  expect(host.sendLoginRegSucessEvent.mock.calls).toEqual([
    [{ ssid: 'session 1', userId: '7', loginRegType: 1 }],
  ]);
  // The challenge in the answer, not the one from the first step, is what is kept as the token.
  expect(storedSecurely.get('@Zorvani:token')).toBe('next');
  expect(events()).toContain('registration_success');
});

test('a code that came by itself is sent once, also when the user is quicker', async () => {
  service.answer(AUTHENTICATE, { ErrorCode: 1, ErrorMessage: 'Incorrect OTP' });
  const { controller } = await open(newUser);
  controller.setOTP('123456');
  controller.submitAutoRead();
  // The press comes before the 700 ms are over and must cancel the waiting send. The busy flag
  // alone would not do, as the refusal can end the verify before the timer fires.
  void controller.submit();
  await jest.advanceTimersByTimeAsync(2_000);
  expect(service.bodiesOf(AUTHENTICATE)).toHaveLength(1);
});

test('a known number logs in, and nothing absent is written over what is kept', async () => {
  service.answer(AUTHENTICATE, { success: true, data: { register: false } });
  // Neither answer holds a userId or a challenge, so the stored values must survive instead of
  // being overwritten with nothing.
  service.answer(CHECK_LOGIN, { loggedIn: true, ssid: 'session 1' });
  stored.set('@Zorvani:userId', '7');
  storedSecurely.set('@Zorvani:token', 'kept');
  const { controller, host } = await open(knownUser);
  controller.setOTP('123456');
  void controller.submit();
  await settle();
  expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
  expect(stored.get('@Zorvani:userId')).toBe('7');
  expect(storedSecurely.get('@Zorvani:token')).toBe('kept');
});

test.each<[string, () => void, string]>([
  [
    'a wrong code',
    () => service.answer(AUTHENTICATE, { ErrorCode: 1, ErrorMessage: 'Incorrect OTP' }),
    'Incorrect OTP',
  ],
  ['a lost reply', () => service.answer(AUTHENTICATE, 'lost'), 'Something went wrong'],
  ['success as a text', () => service.answer(AUTHENTICATE, { success: 'true' }), 'Something went wrong'],
  [
    'no cookies',
    () => service.answer(AUTHENTICATE, { success: true }, { cookies: false }),
    'Something went wrong',
  ],
  [
    'a check that knows nobody',
    () => service.answer(AUTHENTICATE, { success: true }).answer(CHECK_LOGIN, { loggedIn: false }),
    'Something went wrong',
  ],
])('%s leaves the user on the screen with a word and a working button', async (_case, prepare, errorText) => {
  // Runs after beforeEach, so a row that answers CHECK_LOGIN itself replaces the live session.
  prepare();
  const { controller, host } = await open(knownUser);
  controller.setOTP('111111');
  void controller.submit();
  await settle();
  // The typed code stays in the field, so the user can correct it instead of starting over.
  expect(controller.getState()).toMatchObject({ errorText, requestInProgress: false, otp: '111111' });
  expect(host.navigateToLobby).not.toHaveBeenCalled();
});

describe('a right code whose user could not be let in', () => {
  test.each<[string, (controller: OTPBaseController) => unknown, number]>([
    ['is not sent again: only the way in is', () => {}, 1],
    ['makes room for another one', (controller) => controller.setOTP('654321'), 2],
    [
      'does not stand for a newer one with the same digits',
      async (controller) => {
        await Promise.all([controller.resendOTP(), settle()]);
        controller.setOTP('123456');
      },
      2,
    ],
  ])('%s', async (_case, meanwhile, codes) => {
    // The code is accepted but the login check fails, which leaves a used code and a user who is
    // still outside.
    service.answer(AUTHENTICATE, { success: true }).answer(CHECK_LOGIN, 'lost');
    service.answer(SEND_OTP, { transactionId: 'otp-1' });
    const { controller, host } = await open(knownUser);
    controller.setOTP('123456');
    // The first press spends the code. The second finds the same digits in usedOtp and repeats
    // only the entry, so AUTHENTICATE has one request after both. The press number in the
    // comparison shows which round failed.
    for (const press of [1, 2]) {
      void controller.submit();
      await settle();
      expect([press, controller.getState().requestInProgress]).toEqual([press, false]);
    }
    // Typing 654321 differs from the used code, and a resend clears usedOtp, so either way the
    // third press sends a second code. With no change in between, the count stays at 1.
    await meanwhile(controller);
    service.answer(CHECK_LOGIN, liveSession);
    void controller.submit();
    await settle();
    expect(service.bodiesOf(AUTHENTICATE)).toHaveLength(codes);
    expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
  });
});

test('cookies that the host never confirms end in a message', async () => {
  service.answer(AUTHENTICATE, { success: true });
  // This host takes the call but never reports back, so only the flow's own time limit can end the
  // wait.
  const { controller } = await open(knownUser, { syncCookies() {} });
  controller.setOTP('123456');
  void controller.submit();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(controller.getState()).toMatchObject({
    errorText: 'Something went wrong',
    requestInProgress: false,
  });
  // The login check comes after the cookies, so it must not have been asked.
  expect(service.bodiesOf(CHECK_LOGIN)).toEqual([]);
});

describe('an account with a second factor', () => {
  beforeEach(() => {
    // Error code 120 is not shown as a failure here: it moves the flow from the password to the
    // code view, with sub status 999.
    service.answer(STEP_TWO, { ErrorCode: 120, ErrorMessage: 'More', error: { mobile: '9812345678' } });
    service.answer(SECOND_FACTOR, { success: true, userId: 7 });
    service.answer(CHECK_LOGIN, { ...liveSession, challenge: 'next' });
  });

  test.each([
    ['a login of the second generation keeps the challenge', 3, 'next'],
    ['a login of the first generation keeps the password', 2, 'typed-pass'],
  ])('%s', async (_case, loginMedium, credential) => {
    const { controller, host } = await open({ ...byEmail(604), loginMedium });
    expect(controller.getState().currentViewType).toBe(3);
    // Five characters are below SHORTEST_PASSWORD, so this press sends nothing. The single
    // STEP_TWO body further down proves it.
    controller.setPassword('short');
    void controller.submitPassword();
    controller.setPassword('typed-pass');
    void controller.submitPassword();
    await settle();
    expect(service.bodiesOf(STEP_TWO)).toEqual([expect.objectContaining({ passwd: 'typed-pass', otp: '' })]);
    expect(controller.getState()).toMatchObject({ currentViewType: 2, loginSubStatus: 999, timeLeft: 30 });
    controller.setOTP('123456');
    void controller.submit();
    await settle();
    expect(service.bodiesOf(SECOND_FACTOR)).toEqual([
      { verificationText: '123456', deviceId: 'device-1', authType: 1 },
    ]);
    expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
    // With medium 3 the challenge from the login check is stored, with medium 2 the password that
    // was typed.
    expect(storedSecurely.get('@Zorvani:token')).toBe(credential);
    // Neither the challenge nor the session id may show up in what is logged natively.
    expect(JSON.stringify(host.nativeLogging.mock.calls)).not.toMatch(/next|session 1/);
  });

  test('reads a refused code from the failure', async () => {
    // The refusal comes with HTTP status 400, so its message has to be read from the body of a
    // failed request.
    service.answer(SECOND_FACTOR, { ErrorCode: 5, ErrorMessage: 'Incorrect OTP' }, { status: 400 });
    const { controller } = await open({ ...byEmail(999) });
    controller.setOTP('111111');
    void controller.submit();
    await settle();
    expect(controller.getState()).toMatchObject({ errorText: 'Incorrect OTP', requestInProgress: false });
  });
});

test.each([
  [0, AUTHENTICATE, 8],
  [1000, AUTHENTICATE, 6],
  [601, STEP_TWO, 6],
  [605, STEP_TWO, 7],
  [999, SECOND_FACTOR, 1],
])('reason %i submits to %s and asks for codes of type %i', async (reason, path, otpType) => {
  // All three endpoints answer, so a wrong choice shows up as a wrong path in the list of
  // requests.
  for (const known of [AUTHENTICATE, STEP_TWO, SECOND_FACTOR]) service.answer(known, {});
  service.answer(SEND_OTP, { transactionId: 'otp-2' });
  const { controller } = await open(byEmail(reason));
  controller.setOTP('12-34x56');
  void controller.submit();
  // The second press falls into the running verify and is dropped, hence one path in the list.
  void controller.submit();
  await settle();
  expect(service.requests.map((request) => request.path)).toEqual([path]);
  void controller.resendOTP();
  await settle();
  expect(service.bodiesOf(SEND_OTP)).toEqual([expect.objectContaining({ otpType, otpOnCall: false })]);
  // The field is emptied because its code was typed before the resend, and the new transaction id
  // replaces otp-1.
  expect(controller.getState()).toMatchObject({ otp: '', transactionId: 'otp-2', timeLeft: 30 });
});

test('the countdown ends in the links, and a failed resend brings them at once', async () => {
  // A timeout of 0 counts as none given, so the default of 60 seconds applies.
  const { controller } = await open(knownUser, { OTPTimeout: 0 });
  expect(controller.getState().timeLeft).toBe(60);
  await jest.advanceTimersByTimeAsync(29_000);
  expect(controller.getState().timeLeft).toBe(31);
  // The user looks for the code elsewhere: the phone's timers stand still, its clock does not.
  jest.setSystemTime(Date.now() + 29_000);
  // One tick has to catch up: 59 of the 60 seconds are gone by the clock, so timeLeft falls from
  // 31 to 1 and not to 30.
  await jest.advanceTimersByTimeAsync(1_000);
  expect(controller.getState().timeLeft).toBe(1);
  service.answer(SEND_OTP, { errorCode: 3, errorMessage: 'Too many codes' });
  void controller.resendOTP(true);
  await settle();
  // A failed send sets timeLeft to 0, which shows the links without another wait.
  expect(controller.getState()).toMatchObject({
    timeLeft: 0,
    errorText: 'Too many codes',
    requestInProgress: false,
  });
});

test('the answer to a code by call does not free a verify that is under way', async () => {
  service.answer(AUTHENTICATE, { success: true }).answer(SEND_OTP, { transactionId: 'otp-2' });
  // The cookies are never confirmed, which keeps the verify open while the code by call is
  // answered.
  const { controller } = await open(knownUser, { syncCookies() {} });
  controller.setOTP('123456');
  void controller.submit();
  void controller.resendOTP(true);
  await settle();
  expect(controller.getState().requestInProgress).toBe(true);
});

test('a call can be asked for while a message is on its way, each of them once', async () => {
  service.answer(SEND_OTP, { transactionId: 'otp-2' });
  const { controller } = await open(knownUser);
  controller.setOTP('111111');
  // The four requests are made before any answer. The third and fourth find their way already in
  // use, so one message and one call go out.
  for (const isByCall of [false, true, false, true]) void controller.resendOTP(isByCall);
  expect(controller.getState().requestInProgress).toBe(true);
  await settle();
  expect(service.bodiesOf(SEND_OTP).map(({ otpOnCall }) => otpOnCall)).toEqual([false, true]);
  expect(controller.getState()).toMatchObject({ requestInProgress: false, otp: '' });
});

test('a code that is typed before the answer comes is the new one, and stays', async () => {
  service.answer(SEND_OTP, { transactionId: 'otp-2' });
  const { controller } = await open(knownUser);
  void controller.resendOTP();
  // The field was empty when the resend began. It now differs from that, so codeSent() keeps it.
  controller.setOTP('1234');
  await settle();
  expect(controller.getState()).toMatchObject({ otp: '1234', timeLeft: 30 });
});

test('a changed number is the one that the code went to', async () => {
  service.answer(SEND_OTP, { transactionId: 'otp-2' });
  const { controller } = await open({ ...knownUser, viewType: 1 });
  controller.setNewMobileNumber('98765 43210');
  void controller.changeMobileNumber();
  // The number is read once, when the request starts. This later edit must reach neither the
  // request nor the state.
  controller.setNewMobileNumber('9000000001');
  await settle();
  expect(service.bodiesOf(SEND_OTP)[0]?.mobile).toBe('9876543210');
  expect(controller.getState()).toMatchObject({ mobileNumber: '9876543210', currentViewType: 0 });
});

test('a host that does not take the user in leaves him with a word and a working button', async () => {
  service.answer(AUTHENTICATE, { success: true });
  const { controller, host } = await open(knownUser);
  controller.setOTP('123456');
  void controller.submit();
  await settle();
  expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
  // The control stays blocked after navigateToLobby, since the screen is still there until the
  // host removes it.
  expect(controller.getState().requestInProgress).toBe(true);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(controller.getState()).toMatchObject({
    errorText: 'Something went wrong',
    requestInProgress: false,
  });
});

test('an answer that comes after the screen was left changes nothing', async () => {
  service.answer(AUTHENTICATE, { success: true });
  const { controller, host } = await open(knownUser);
  controller.setOTP('123456');
  void controller.submit();
  controller.unmount();
  // Long enough for the delays and time limits of the flow to run out, so a late effect would
  // show.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(host.syncCookies).not.toHaveBeenCalled();
  expect(host.navigateToLobby).not.toHaveBeenCalled();
});
