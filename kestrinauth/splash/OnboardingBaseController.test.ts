import '../testing/standIns';

import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import { facebookSdk } from '../native/facebookSdk';
import { CHECK_LOGIN, liveSession, service } from '../testing/FakeService';
import { fakeHost } from '../testing/fakeHost';
import { stored, storedSecurely } from '../testing/memoryStores';
import { OnboardingBaseController } from './OnboardingBaseController';

jest.mock('../native/facebookSdk', () => ({
  facebookSdk: {
    logOut: jest.fn(),
    logIn: jest.fn(),
    currentAccessToken: jest.fn(),
    graphRequest: jest.fn(),
  },
}));

const RENEW = '/api/fl/auth/v2/autoLogin';
const FORM = '/j_spring_security_check';
const SOCIAL = '/api/fl/auth/v3/social/login';

const keep = (medium: string) => {
  stored.set('@Zorvani:LoginType', medium);
  stored.set('@Zorvani:username', '9812345678');
  stored.set('@Zorvani:userId', '7');
  stored.set('@Zorvani:isLoggedIn', 'true');
  storedSecurely.set('@Zorvani:token', 'challenge-1');
  if (medium === '0') stored.set('@Zorvani:fbLogin', 'true');
  if (medium === '1') stored.set('@Zorvani:appleLogin', 'true');
};

async function open(changes: Partial<AuthStackScreenProps> = {}, milliseconds = 60_000) {
  const surroundings = fakeHost(changes);
  const controller = new OnboardingBaseController(surroundings.context);
  controller.setPath('PATHC');
  controller.mount();
  await jest.advanceTimersByTimeAsync(milliseconds);
  return { ...surroundings, controller };
}

beforeEach(() => {
  service.answer(CHECK_LOGIN, { loggedIn: false }).answer(RENEW, { success: true, challenge: 'challenge-2' });
  jest.mocked(facebookSdk.logIn).mockResolvedValue({ isCancelled: false });
  jest.mocked(facebookSdk.currentAccessToken).mockResolvedValue({ userID: 'fb', accessToken: 'token' });
  jest.mocked(facebookSdk.graphRequest).mockResolvedValue({ name: 'Asha Rao' });
});

test.each([
  ['a new device', {}, 'LandingScreen'],
  ['the last login by number', { isLoggedIn: 'true', username: '9812345678' }, 'LoginWithPhoneScreen'],
  ['the last login by name', { isLoggedIn: 'true', username: 'asha' }, 'LoginWithEmail'],
  ['a number too long', { isLoggedIn: 'true', username: '09812345678' }, 'LoginWithEmail'],
])('%s without a session opens %s', async (_case, entries, route) => {
  for (const [key, value] of Object.entries(entries)) stored.set(`@Zorvani:${key}`, value);
  const { context } = await open();
  expect(context.navigate).toHaveBeenCalledTimes(1);
  expect(context.navigate).toHaveBeenCalledWith(
    route,
    expect.objectContaining({ parentScreen: 'SplashScreen' }),
  );
  expect(service.requests).toEqual([]);
});

test('the splash ends though the phone sets its clock back meanwhile', async () => {
  const { context } = await open({}, 200);
  jest.setSystemTime(0);
  await jest.advanceTimersByTimeAsync(1000);
  expect(context.navigate).toHaveBeenCalledTimes(1);
});

test('a living session fills the bar and is handed over once', async () => {
  keep('4');
  service.answer(CHECK_LOGIN, liveSession);
  const { host, controller } = await open({}, 300);
  expect(host.syncCookies).toHaveBeenCalledWith(['SSID=session%201; Path=/'], true, expect.any(Function));
  expect(controller.getState().progressPercentage).toBe(100);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(host.navigateToLobby.mock.calls).toEqual([[liveSession]]);
  expect(host.storeDataForAttribution).toHaveBeenCalledTimes(1);
});

test.each([
  ['of the same user stays', 7, 1],
  ['of whoever was here before goes', 8, 0],
])('the stored login %s when a session is found', async (_case, userId, left) => {
  keep('4');
  service.answer(CHECK_LOGIN, { ...liveSession, user_id: userId, userId });
  const { host } = await open();
  expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
  expect(storedSecurely.size).toBe(left);
});

test('a dead session is renewed with the challenge, and the next challenge is kept', async () => {
  keep('3');
  let checks = 0;
  service.answer(CHECK_LOGIN, () => (++checks === 1 ? { loggedIn: false } : liveSession));
  const { host } = await open();
  expect(service.bodiesOf(RENEW)).toEqual([
    expect.objectContaining({ userId: '7', token: 'challenge-1', passwd: '', geoLocState: 'KA' }),
  ]);
  expect(storedSecurely.get('@Zorvani:token')).toBe('challenge-2');
  expect(host.sendLoginRegSucessEvent).toHaveBeenCalledWith({
    ssid: 'session 1',
    userId: 7,
    loginRegType: 0,
  });
  expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
});

test('after five checks and four renewals the user is led to the login screens', async () => {
  keep('4');
  const { host, context } = await open();
  expect(service.bodiesOf(CHECK_LOGIN)).toHaveLength(5);
  expect(service.bodiesOf(RENEW)).toHaveLength(4);
  expect(context.showToast).toHaveBeenCalledWith('Something went wrong...');
  expect(storedSecurely.size).toBe(0);
  expect([...stored.keys()]).toEqual(['@Zorvani:username', '@Zorvani:isLoggedIn']);
  expect(host.logout).toHaveBeenCalledTimes(1);
  // This host never confirms the logout.
  expect(context.navigate).toHaveBeenCalledWith('LoginWithPhoneScreen', { parentScreen: 'SplashScreen' });
});

test('a refused location shows its reason and keeps the login for the next start', async () => {
  keep('4');
  const isLocationValid: AuthStackScreenProps['isLocationValid'] = (_type, answer) =>
    answer(false, 'Not in your state', '');
  const { host, context } = await open({ isLocationValid });
  expect(context.showToast.mock.calls).toEqual([['Not in your state']]);
  expect(context.navigate).toHaveBeenCalledWith('LoginWithPhoneScreen', expect.anything());
  expect(storedSecurely.get('@Zorvani:token')).toBe('challenge-1');
  expect(host.logout).not.toHaveBeenCalled();
});

test.each<[string, string, () => void, Partial<AuthStackScreenProps>]>([
  ['an unknown kind of login', '9', () => {}, {}],
  [
    'cookies that the host never confirms',
    '4',
    () => service.answer(CHECK_LOGIN, liveSession),
    { syncCookies() {} },
  ],
  ['a session without cookies', '4', () => service.answer(CHECK_LOGIN, liveSession, { cookies: false }), {}],
])('%s ends with a message on the login screens', async (_case, medium, prepare, changes) => {
  keep(medium);
  prepare();
  const { context, host } = await open(changes);
  expect(context.showToast).toHaveBeenCalledWith('Something went wrong...');
  expect(context.navigate).toHaveBeenCalledTimes(1);
  expect(host.navigateToLobby).not.toHaveBeenCalled();
});

test('a found session is counted only when its cookies came along', async () => {
  keep('4');
  service.answer(CHECK_LOGIN, liveSession, { cookies: false });
  expect((await open()).events()).not.toContain('appload_check_login_success');
  service.answer(CHECK_LOGIN, liveSession);
  expect((await open()).events()).toContain('appload_check_login_success');
});

test.each<[string, string, () => void]>([
  ['a lost check', '4', () => service.answer(CHECK_LOGIN, 'lost')],
  ['a service that is broken', '4', () => service.answer(CHECK_LOGIN, {}, { status: 503 })],
  ['a lost renewal', '4', () => service.answer(RENEW, 'lost')],
  ['a gateway that refuses the renewal', '4', () => service.answer(RENEW, {}, { status: 403 })],
  ['a lost renewal by password', '2', () => service.answer(FORM, 'lost')],
  ['a lost renewal through Facebook', '0', () => service.answer(SOCIAL, 'lost')],
])('%s ends nothing, and the user can try again', async (_case, medium, prepare) => {
  keep(medium);
  prepare();
  const kept = new Map([...stored, ...storedSecurely]);
  const { controller, context, host } = await open();
  expect(controller.getState().isUnanswered).toBe(true);
  expect(new Map([...stored, ...storedSecurely])).toEqual(kept);
  expect(host.logout).not.toHaveBeenCalled();
  expect(context.navigate).not.toHaveBeenCalled();

  const checks = service.bodiesOf(CHECK_LOGIN).length;
  service.answer(CHECK_LOGIN, liveSession);
  controller.tryAgain();
  controller.tryAgain();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(service.bodiesOf(CHECK_LOGIN)).toHaveLength(checks + 1);
  expect(host.navigateToLobby.mock.calls).toEqual([[liveSession]]);
});

test.each([
  ['in a good reply', {}],
  ['with an error status', { status: 403 }],
])('a renewal that the service refuses %s ends the session', async (_case, options) => {
  keep('4');
  service.answer(RENEW, { ErrorCode: 1104, ErrorMessage: 'Please log in again' }, options);
  const { host } = await open();
  expect(host.logout).toHaveBeenCalledTimes(1);
  expect(storedSecurely.size).toBe(0);
});

test('an Apple login is not renewed, and nothing is said about it', async () => {
  keep('1');
  const { context, host } = await open();
  expect(context.showToast).not.toHaveBeenCalled();
  expect(host.logout).toHaveBeenCalledTimes(1);
});

test('a silent host does not keep the stored login from working', async () => {
  keep('4');
  service.answer(CHECK_LOGIN, liveSession);
  const { host } = await open({ getNativeAuth() {} });
  expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
});

test('while the service is down its page is all that happens', async () => {
  keep('4');
  service.answer(CHECK_LOGIN, {}, { downtime: true });
  const { host, context } = await open();
  expect(host.showDowntimeWebView).toHaveBeenCalledTimes(1);
  expect(context.showToast).not.toHaveBeenCalled();
  expect(storedSecurely.size).toBe(1);
});

test('after a logout the login screens open at once, whatever the bar shows', async () => {
  const { context } = await open({ hasLoggedOutOnce: true, isLoaded: false }, 1);
  expect(context.navigate).toHaveBeenCalledTimes(1);
  expect(service.bodiesOf(CHECK_LOGIN)).toHaveLength(1);
});

describe('a stored Facebook login', () => {
  beforeEach(() => keep('0'));

  test('is renewed and handed over', async () => {
    let checks = 0;
    service.answer(CHECK_LOGIN, () => (++checks === 1 ? { loggedIn: false } : liveSession));
    service.answer(SOCIAL, { success: true, data: { register: false } });
    const { host } = await open();
    expect(host.navigateToLobby).toHaveBeenCalledTimes(1);
    expect(host.sendLoginRegSucessEvent).toHaveBeenCalledWith({
      ssid: 'session 1',
      userId: 7,
      loginRegType: 2,
    });
  });

  test('belongs to its user, and goes when the session of somebody else is found', async () => {
    stored.delete('@Zorvani:userId');
    let checks = 0;
    service.answer(CHECK_LOGIN, () => (++checks === 1 ? { loggedIn: false } : liveSession));
    service.answer(SOCIAL, { success: true });
    await open();
    expect([stored.get('@Zorvani:userId'), stored.get('@Zorvani:fbLogin')]).toEqual(['7', 'true']);
    service.answer(CHECK_LOGIN, { ...liveSession, user_id: 8, userId: 8 });
    await open();
    expect([stored.get('@Zorvani:userId'), stored.get('@Zorvani:fbLogin')]).toEqual([undefined, undefined]);
  });

  test('is not renewed any more once its user has left', async () => {
    let answer = (_: { name: string }) => {};
    const asked = new Promise<{ name: string }>((resolve) => {
      answer = resolve;
    });
    jest.mocked(facebookSdk.graphRequest).mockReturnValue(asked);
    const { controller } = await open();
    controller.unmount();
    answer({ name: 'Asha Rao' });
    await jest.advanceTimersByTimeAsync(1000);
    expect(service.bodiesOf(SOCIAL)).toEqual([]);
  });

  test('says nothing of the next user, though the phone was slow to keep its session', async () => {
    service.answer(SOCIAL, { success: true });
    const { controller, host } = await open(
      {
        syncCookies: (_cookies, _keepSignedIn, done) => void setTimeout(done, 3000),
      },
      1000,
    );
    controller.unmount();
    service.answer(CHECK_LOGIN, { ...liveSession, user_id: 8, userId: 8 });
    await jest.advanceTimersByTimeAsync(20_000);
    expect(host.navigateToLobby).not.toHaveBeenCalled();
    expect(stored.get('@Zorvani:userId')).toBe('7');
  });

  test('that needs a second factor opens its screen', async () => {
    service.answer(SOCIAL, { error: { ErrorCode: 120 } });
    const { context } = await open();
    expect(context.navigate).toHaveBeenCalledWith(
      'TwoFAScreen',
      expect.objectContaining({ loginMedium: 0, response: { ErrorCode: 120, reasonCode: 999 } }),
    );
  });

  const generalError = 'Something went wrong, Please try again';
  test.each<[string, () => void, string]>([
    ['a refusing SDK', () => jest.mocked(facebookSdk.logIn).mockRejectedValue('no'), generalError],
    [
      'a cancelling user',
      () => jest.mocked(facebookSdk.logIn).mockResolvedValue({ isCancelled: true }),
      'Login with facebook cancelled',
    ],
    ['an unknown error', () => service.answer(SOCIAL, { error: { ErrorCode: 5 } }), generalError],
    ['an account to be linked', () => service.answer(SOCIAL, { sCode: 324 }), generalError],
    [
      'a reply without cookies',
      () => service.answer(SOCIAL, { success: true }, { cookies: false }),
      generalError,
    ],
    ['a check that knows nobody', () => service.answer(SOCIAL, { success: 'true' }), generalError],
    ['a missing address', () => service.answer(SOCIAL, { sCode: 16 }), 'IP is missing'],
  ])('ends with a dialog after %s, and then on the login screens', async (_case, prepare, message) => {
    prepare();
    const { controller, context } = await open();
    expect(controller.getState()).toMatchObject({ errorDialogVisible: true, errorMessage: message });
    controller.closeDialog();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(context.navigate).toHaveBeenCalledTimes(1);
    expect(stored.has('@Zorvani:fbLogin')).toBe(false);
  });
});
