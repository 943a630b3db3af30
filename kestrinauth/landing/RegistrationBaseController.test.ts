/*
 * Drives the mobile number step against a fake service and a fake host, from the text typed to the
 * request sent and the screen opened. Most cases open a controller, set a number, press the button
 * and let pending work settle before they look at the request bodies, the navigation or the state.
 * Answers are set per endpoint, so a case that needs another reply sets it before the step that
 * sends the request.
 */
import '../testing/standIns';

import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import { pickOnPhone } from '../testing/androidPhone';
import { service } from '../testing/FakeService';
import { stored } from '../testing/memoryStores';
import { openFlow, settle } from '../testing/openFlow';
import { RegistrationBaseController } from './RegistrationBaseController';

const GET_OTP = '/api/fl/auth/v3/getOtp';
const VALIDATE = '/api/fl/baf/v1/validateInviteCode';

const open = (changes: Partial<AuthStackScreenProps> = {}, params = {}) =>
  openFlow(RegistrationBaseController, params, changes);

// The usual answer is an accepted number of a known user; a test that sets its own answer for this
// endpoint replaces it.
beforeEach(() => {
  service.answer(GET_OTP, { success: 1, data: { isLogin: true, otpTransactionId: 'o' } });
});

// The service may say yes as 1, '1' or true. The text 'true' is not among them and counts as a
// refusal, so no screen opens.
test.each([
  [1, true],
  ['1', true],
  [true, true],
  ['true', false],
])('success %p opens the code screen: %p', async (success, isAccepted) => {
  service.answer(GET_OTP, { success, data: { isLogin: true, otpTransactionId: 'o' } });
  const { controller, context } = await open();
  // The plus, the space and the x are dropped, which leaves the ten digits 9812345678.
  controller.setMobileNo('+98123 45678x');
  controller.continueWithMobile();
  // The second press comes while the first is still loading and must send nothing, which is why
  // exactly one body is expected below.
  controller.continueWithMobile();
  await settle();
  expect(service.bodiesOf(GET_OTP)).toEqual([
    { email: '', mobile: '9812345678', geoLocState: 'KA', state: 'KA', nae: {} },
  ]);
  expect(context.navigate).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
  if (!isAccepted) return;
  // isLogin is true in the answer, so loginSubStatus is set; for a new user the controller passes
  // null there.
  expect(context.navigate).toHaveBeenCalledWith(
    'TwoFAScreen',
    expect.objectContaining({ mobile: '9812345678', viewType: 6, loginMedium: 4, loginSubStatus: 1000 }),
  );
});

test.each(['+919812345678', '919812345678', '09812345678', '9812345678'])(
  "the number %s from the phone's own list can be used",
  async (payload) => {
    const { controller } = await open();
    // The pick arrives as an event from the phone and not through setMobileNo, so it passes
    // another filter than typed text.
    pickOnPhone('GOOGLE_PHONE_SELECTOR', payload);
    controller.continueWithMobile();
    await settle();
    expect(service.bodiesOf(GET_OTP)[0]?.mobile).toBe('9812345678');
  },
);

// Separators go, and so does a leading 0 or +91. Eleven digits without such a prefix are cut to
// the first ten, while 9198765432 keeps its 91 because it is already ten digits long. A short
// number stays as it is, since the user may still be typing.
test.each([
  ['98765 43210', '9876543210'],
  ['+91 98765-43210', '9876543210'],
  ['098765 43210', '9876543210'],
  ['98765432109', '9876543210'],
  ['9198765432', '9198765432'],
  ['98 76x', '9876'],
])('"%s", typed or pasted, is held as %s', async (text, mobileNo) => {
  const { controller } = await open();
  controller.setMobileNo(text);
  expect(controller.getState().mobileNo).toBe(mobileNo);
});

test('a number changed while the code is asked for does not get the code of the first one', async () => {
  const { controller, context } = await open();
  controller.setMobileNo('9812345678');
  controller.continueWithMobile();
  // The request is already under way with the first number. Both the body and the next screen must
  // use that one, because the code was sent to it.
  controller.setMobileNo('9000000001');
  await settle();
  expect(service.bodiesOf(GET_OTP)[0]?.mobile).toBe('9812345678');
  expect(context.navigate).toHaveBeenCalledWith(
    'TwoFAScreen',
    expect.objectContaining({ mobile: '9812345678' }),
  );
});

// A leading 0 gets the same message as a number that is too short.
test.each([
  ['', 'Please enter mobile number'],
  ['98123', 'Please enter 10 digit mobile number'],
  ['0812345678', 'Please enter 10 digit mobile number'],
])('the number "%s" is refused', async (typed, errorText) => {
  const { controller, focusField } = await open();
  controller.setMobileNo(typed);
  controller.continueWithMobile();
  // The check runs within the press itself, so the state can be read without waiting.
  expect(controller.getState()).toMatchObject({ errorText, errorField: 2, isLoading: false });
  expect(focusField).toHaveBeenCalledTimes(1);
});

test.each<[string, Partial<AuthStackScreenProps>, () => void, string]>([
  [
    'a refused location',
    { isLocationValid: (_type, answer) => answer(false, 'Not in your state', '') },
    () => {},
    'Not in your state',
  ],
  [
    'a location refused without a word',
    { isLocationValid: (_type, answer) => answer(false, '', '') },
    () => {},
    'Something went wrong',
  ],
  ['a host that never says where the user is', { isLocationValid() {} }, () => {}, 'Something went wrong'],
  ['a lost request', {}, () => service.answer(GET_OTP, 'lost'), 'Something went wrong'],
  [
    'a refusal',
    {},
    () => service.answer(GET_OTP, { ErrorCode: 1, ErrorMessage: 'Bad mobile' }),
    'Bad mobile',
  ],
  [
    'a refusal by its status',
    {},
    () => service.answer(GET_OTP, { ErrorMessage: 'Too many tries' }, { status: 429 }),
    'Too many tries',
  ],
])('%s ends in a message and an enabled button', async (_case, changes, prepare, errorText) => {
  // Runs after beforeEach and before the request, so its answer takes the place of the accepted
  // one.
  prepare();
  const { controller } = await open(changes);
  controller.setMobileNo('9812345678');
  controller.continueWithMobile();
  // Two minutes of fake time let the wait for a host that never answers run out too.
  await jest.advanceTimersByTimeAsync(120_000);
  expect(controller.getState()).toMatchObject({ errorText, isLoading: false });
});

test('a number that the service refuses can be mended at once', async () => {
  service.answer(GET_OTP, { ErrorCode: 1, ErrorMessage: 'Bad mobile' });
  const { controller, focusField } = await open();
  controller.setMobileNo('9812345678');
  controller.continueWithMobile();
  await settle();
  // The message holds the word 'mobile', and that alone ties the refusal to the field and moves
  // the focus there.
  expect(controller.getState().errorField).toBe(2);
  expect(focusField).toHaveBeenCalledTimes(1);
});

test.each([
  ['success', 'ABCD1234'],
  ['failure', undefined],
])('an invite code of the install whose check says %s goes along as %s', async (status, refCode) => {
  service.answer(VALIDATE, { data: { status } });
  const naeData = { utmParams: { reqQueryParams: { refCode: 'abcd1234' } } };
  const { controller, context } = await open({ naeData });
  // An eight character code is checked as soon as the screen is shown, before the button is
  // pressed, and it is sent in upper case.
  expect(service.bodiesOf(VALIDATE)).toEqual([{ inviteCode: 'ABCD1234' }]);
  controller.setMobileNo('9812345678');
  controller.continueWithMobile();
  await settle();
  expect(service.bodiesOf(GET_OTP)[0]?.refCode).toBe(refCode);
  // The next screen gets the code as it came with the install, even when the check failed; only
  // the request for the code leaves a refused one out.
  expect(context.navigate).toHaveBeenCalledWith(
    'TwoFAScreen',
    expect.objectContaining({ refCode: 'abcd1234' }),
  );
});

test('coming back from the code shows the number to change, not the one of the last login', async () => {
  stored.set('@Zorvani:username', '9000000001');
  expect((await open()).controller.getState().mobileNo).toBe('9000000001');
  const back = { parentScreen: 'TwoFAScreen', mobileNumber: '9812345678' };
  expect((await open({}, back)).controller.getState().mobileNo).toBe('9812345678');
  // A returned number that isn't valid leaves the field empty. It doesn't fall back to 9000000001,
  // which is still stored.
  expect((await open({}, { ...back, mobileNumber: '98123' })).controller.getState().mobileNo).toBe('');
});
