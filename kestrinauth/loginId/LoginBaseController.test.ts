import { ApiWrapper } from '../api/ApiWrapper';
import type { FlowContext, RouteParams } from '../flow/Flow';
import { CHECK_LOGIN, FakeService, liveSession } from '../testing/FakeService';
import { fakeHost } from '../testing/fakeHost';
import { stored, storedSecurely } from '../testing/memoryStores';
import { EmailLoginController } from './EmailLoginController';
import { PasswordLoginController } from './PasswordLoginController';

let mockService: FakeService;
jest.mock('../api/postJson', () => ({
  postJson: (url: string, body: never) => mockService.postJson(url, body),
}));
jest.mock('../storage/keyValueStore', () => jest.requireActual('../testing/memoryStores'));
jest.mock('../storage/secureStore', () => jest.requireActual('../testing/memoryStores'));
jest.mock('../native/phone', () => jest.requireActual('../testing/androidPhone'));
jest.mock('../native/RNKestrinAuth', () => jest.requireActual('../testing/androidPhone'));
jest.mock('../device/deviceFacts', () => jest.requireActual('../testing/androidPhone'));

const FIRST_STEP = '/api/fl/auth/v2/getLogin';
const FORM = '/j_spring_security_check';
const settle = () => jest.advanceTimersByTimeAsync(0);

async function open<T extends EmailLoginController | PasswordLoginController>(
  Controller: new (context: FlowContext, params: RouteParams) => T,
) {
  const surroundings = fakeHost();
  const controller = new Controller(surroundings.context, {});
  controller.mount();
  await settle();
  return { ...surroundings, controller };
}

beforeEach(() => {
  jest.useFakeTimers();
  stored.clear();
  storedSecurely.clear();
  mockService = new FakeService()
    .answer(CHECK_LOGIN, liveSession)
    .answer(FIRST_STEP, { success: true, data: { reasonCode: 603, transactionId: 'otp-1', challenge: 'c' } });
  ApiWrapper.registerApp({
    hostName: 'https://play.test',
    altHostName: 'https://play.test',
    userAgent: 'test',
  });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['asha@play.test', 'asha@play.test'],
  ['9812345678', '9812345678'],
  ['09812345678', '9812345678'],
  ['919812345678', '9812345678'],
  ['98123456789', '98123456789'],
])('%s is sent as %s, and its step follows', async (typed, loginid) => {
  const { controller, context } = await open(EmailLoginController);
  controller.setUserName(typed);
  expect(controller.loginUserV2Step1('LoginWithEmail')).toBe(true);
  await settle();
  expect(mockService.bodiesOf(FIRST_STEP)).toEqual([expect.objectContaining({ loginid, geoLocState: 'KA' })]);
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

test.each([
  ['', 'Please enter your Email ID or Username or 10 digit Mobile no.'],
  ['___', 'Only alphanumeric characters and ., - & _ symbols are allowed'],
])('the identifier "%s" is refused before anything is sent', async (typed, errorText) => {
  const { controller, events } = await open(EmailLoginController);
  controller.setUserName(typed);
  expect(controller.loginUserV2Step1('LoginWithEmail')).toBe(false);
  expect(controller.getState()).toMatchObject({ errorText, isLoading: false });
  expect(events().filter((label) => label === 'login_failed')).toHaveLength(2);
  expect(mockService.requests).toEqual([]);
});

test.each<[string, () => void, string | RegExp]>([
  [
    '401',
    () => mockService.answer(FIRST_STEP, {}, { status: 401 }),
    'Account does not exist. Please register.',
  ],
  ['403', () => mockService.answer(FIRST_STEP, {}, { status: 403 }), /^Account has been closed\.For further/],
  ['500', () => mockService.answer(FIRST_STEP, {}, { status: 500 }), 'Something went wrong'],
  ['a refusal', () => mockService.answer(FIRST_STEP, { ErrorCode: 1, ErrorMessage: 'Not now' }), 'Not now'],
  ['no answer', () => mockService.answer(FIRST_STEP, 'lost'), 'Something went wrong'],
])('the first step explains %s', async (_case, prepare, errorText) => {
  prepare();
  const { controller } = await open(EmailLoginController);
  controller.setUserName('asha');
  controller.loginUserV2Step1('LoginWithEmail');
  await settle();
  const state = controller.getState();
  expect(state.errorText).toMatch(errorText);
  expect(state.isLoading).toBe(false);
});

describe('with a password', () => {
  async function logIn(password = 'monsoon') {
    stored.set('@Zorvani:username', 'asha');
    const opened = await open(PasswordLoginController);
    opened.controller.setPassword(password);
    opened.controller.loginUser();
    await settle();
    return opened;
  }

  test('the session is handed over and the password kept securely', async () => {
    mockService.answer(FORM, { success: 'true' });
    const { host } = await logIn();
    expect(host.navigateToLobby).toHaveBeenCalledWith(liveSession);
    expect(storedSecurely.get('@Zorvani:token')).toBe('monsoon');
    expect([...stored.values()]).not.toContain('monsoon');
  });

  test('a second factor opens its screen once the host has the cookies', async () => {
    mockService.answer(FORM, { success: 'false', error: { ErrorCode: 120 } });
    const { host, context } = await logIn();
    expect(host.syncCookies).toHaveBeenCalledTimes(1);
    expect(context.navigate).toHaveBeenCalledWith(
      'TwoFAScreen',
      expect.objectContaining({ loginMedium: 2, password: 'monsoon', SSID: 'session 1' }),
    );
  });

  test.each([
    ['Bad credentials', 'Invalid Username/Email or Password'],
    ['Account closed', 'Account has been Closed!'],
    ['User not allowed', 'Not authorised to login from this network'],
    ['Self-Exclusion', 'We are facing some issue, Please try again later...'],
    ['anything', 'Something went wrong'],
  ])('the reason "%s" reads "%s"', async (reason, errorText) => {
    mockService.answer(FORM, { success: 'false', error: { ErrorCode: 9, reason } });
    expect((await logIn()).controller.getState()).toMatchObject({ errorText, isLoading: false });
  });

  test('a password that is too short is not sent', async () => {
    const { controller } = await logIn('short');
    expect(controller.getState().errorText).toBe('Password should be 6-12 characters');
    expect(mockService.requests).toEqual([]);
  });
});
