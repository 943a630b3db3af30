/*
 * Covers both ways to log in with an identifier: the first step that asks the service what comes
 * next, and the form that sends a password at once. Each case opens a controller on fakes, acts as
 * the user would and then looks at the requests, the navigation, the stores or the error shown.
 * The password cases share logIn, which also changes the password after the press, so they prove
 * that the value at the time of the press is used.
 */
import '../testing/standIns';

import { CHECK_LOGIN, liveSession, service } from '../testing/FakeService';
import { stored, storedSecurely } from '../testing/memoryStores';
import { openFlow, settle } from '../testing/openFlow';
import { EmailLoginController } from './EmailLoginController';
import { PasswordLoginController } from './PasswordLoginController';

const FIRST_STEP = '/api/fl/auth/v2/getLogin';
const FORM = '/j_spring_security_check';

// By default there is a live session and the first step is accepted; cases that need a failure
// replace one of these answers.
beforeEach(() => {
  service
    .answer(CHECK_LOGIN, liveSession)
    .answer(FIRST_STEP, { success: true, data: { reasonCode: 603, transactionId: 'otp-1', challenge: 'c' } });
});

// A leading 0 or 91 is cut only when a ten digit mobile number remains. The eleven digits
// 98123456789 fit neither pattern and go out whole, as a username might. The hyphen and plus in an
// email address must survive the cleaning that strips them from a phone number.
test.each([
  ['asha@play.test', 'asha@play.test'],
  ['9812345678', '9812345678'],
  ['09812345678', '9812345678'],
  ['919812345678', '9812345678'],
  ['98123456789', '98123456789'],
  ['+91 98123-45678', '9812345678'],
  ['asha-k+play@mail-box.test', 'asha-k+play@mail-box.test'],
])('%s is sent as %s, and its step follows', async (typed, loginid) => {
  const { controller, context } = await openFlow(EmailLoginController);
  controller.setUserName(typed);
  controller.loginUserV2Step1();
  await settle();
  expect(service.bodiesOf(FIRST_STEP)).toEqual([expect.objectContaining({ loginid, geoLocState: 'KA' })]);
  // The next screen must get the cleaned identifier, not the typed one, because the transaction
  // belongs to what was sent.
  expect(context.navigate).toHaveBeenCalledWith(
    'TwoFAScreen',
    expect.objectContaining({
      userName: loginid,
      isChecked: true,
      loginMedium: 3,
      response: expect.objectContaining({ otpTransactionId: 'otp-1', reasonCode: 603 }),
    }),
  );
});

test('a name changed while the service looks for it is not the one whose step follows', async () => {
  const { controller, context } = await openFlow(EmailLoginController);
  controller.setUserName('asha');
  controller.loginUserV2Step1();
  // The press has already passed 'asha' on, so this change may show in the field but must not
  // reach the request or the next screen.
  controller.setUserName('dev');
  await settle();
  expect(service.bodiesOf(FIRST_STEP)).toEqual([expect.objectContaining({ loginid: 'asha' })]);
  expect(context.navigate).toHaveBeenCalledWith('TwoFAScreen', expect.objectContaining({ userName: 'asha' }));
});

test.each([
  ['', 'Please enter your Email ID or Username or 10 digit Mobile no.'],
  ['___', 'Only alphanumeric characters and ., - & _ symbols are allowed'],
])('the identifier "%s" is refused before anything is sent', async (typed, errorText) => {
  const { controller, events, focusField } = await openFlow(EmailLoginController);
  controller.setUserName(typed);
  controller.loginUserV2Step1();
  // No count is given, because an identifier that isn't a number is checked twice in one press.
  expect(focusField).toHaveBeenCalled();
  expect(controller.getState()).toMatchObject({ errorText, isLoading: false });
  // Two failures for one press are expected: one from the check that finds the login type, one
  // from the check before sending.
  expect(events().filter((label) => label === 'login_failed')).toHaveLength(2);
  // An empty list shows that the location and login requests were not even begun.
  expect(service.requests).toEqual([]);
});

test.each<[string, () => void, string | RegExp]>([
  ['401', () => service.answer(FIRST_STEP, {}, { status: 401 }), 'Account does not exist. Please register.'],
  ['403', () => service.answer(FIRST_STEP, {}, { status: 403 }), /^Account has been closed\.For further/],
  ['500', () => service.answer(FIRST_STEP, {}, { status: 500 }), 'Something went wrong'],
  ['429', () => service.answer(FIRST_STEP, { ErrorMessage: 'Too many tries' }, { status: 429 }), /^Too many/],
  ['a refusal', () => service.answer(FIRST_STEP, { ErrorCode: 1, ErrorMessage: 'Not now' }), 'Not now'],
  ['no answer', () => service.answer(FIRST_STEP, 'lost'), 'Something went wrong'],
])('the first step explains %s', async (_case, prepare, errorText) => {
  prepare();
  const { controller } = await openFlow(EmailLoginController);
  controller.setUserName('asha');
  controller.loginUserV2Step1();
  await settle();
  const state = controller.getState();
  // A plain string need only occur somewhere in the text, while the patterns with ^ pin its start.
  expect(state.errorText).toMatch(errorText);
  expect(state.isLoading).toBe(false);
});

describe('with a password', () => {
  async function logIn(password = 'monsoon') {
    // The password controller is given no name here; it finds the stored one when it opens.
    stored.set('@Zorvani:username', 'asha');
    const opened = await openFlow(PasswordLoginController);
    opened.controller.setPassword(password);
    opened.controller.loginUser();
    // Comes after the press and before anything settles, so a controller that read the state late
    // would send or store this text.
    opened.controller.setPassword(`${password}, changed too late`);
    await settle();
    return opened;
  }

  test('the session is handed over and the password kept securely', async () => {
    // This endpoint answers with the texts 'true' and 'false', and 'false' is truthy, so a plain
    // truth test would take a refusal for a login.
    service.answer(FORM, { success: 'true' });
    const { host } = await logIn();
    expect(host.navigateToLobby).toHaveBeenCalledWith(liveSession);
    expect(storedSecurely.get('@Zorvani:token')).toBe('monsoon');
    // The secure store is the only place for the password; the plain store must not hold it under
    // any key.
    expect([...stored.values()]).not.toContain('monsoon');
  });

  test('a second factor opens its screen once the host has the cookies', async () => {
    // The refusal with code 120 is the exception among the failures: it leads on to the second
    // factor instead of an error text.
    service.answer(FORM, { success: 'false', error: { ErrorCode: 120 } });
    const { host, context } = await logIn();
    // The cookies of a refused reply are shared as well, since the second factor continues the
    // session they carry.
    expect(host.syncCookies).toHaveBeenCalledTimes(1);
    expect(context.navigate).toHaveBeenCalledWith(
      'TwoFAScreen',
      expect.objectContaining({ loginMedium: 2, password: 'monsoon', SSID: 'session 1' }),
    );
  });

  // The service's reason is translated and not shown as it came; one without a text of its own,
  // such as 'anything', gets the general message.
  test.each([
    ['Bad credentials', 'Invalid Username/Email or Password'],
    ['Account closed', 'Account has been Closed!'],
    ['User not allowed', 'Not authorised to login from this network'],
    ['Self-Exclusion', 'We are facing some issue, Please try again later...'],
    ['anything', 'Something went wrong'],
  ])('the reason "%s" reads "%s"', async (reason, errorText) => {
    service.answer(FORM, { success: 'false', error: { ErrorCode: 9, reason } });
    expect((await logIn()).controller.getState()).toMatchObject({ errorText, isLoading: false });
  });

  test('a password that is too short is not sent', async () => {
    // Five characters, one below the least allowed. The longer text that logIn sets afterwards
    // doesn't clear the error or send anything.
    const { controller } = await logIn('short');
    expect(controller.getState().errorText).toBe('Password should be 6-12 characters');
    expect(service.requests).toEqual([]);
  });
});
