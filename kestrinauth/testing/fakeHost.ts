import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { FlowContext } from '../flow/Flow';

/** A host that agrees to everything; a test overrides what it is about. */
export function fakeHost(changes: Partial<AuthStackScreenProps> = {}) {
  const agreeing = {
    isLoaded: true,
    naeData: {},
    hostName: 'https://play.test',
    altHostName: 'https://play.test',
    hasLoggedOutOnce: false,
    OTPTimeout: 30,
    Taxonomy: { queue: jest.fn() },
    navigateToLobby: jest.fn(),
    isLocationValid: jest.fn((_type, answer) => answer(true, '', 'KA')),
    syncCookies: jest.fn((_cookies, _keep, done) => done()),
    sendLoginRegSucessEvent: jest.fn(),
    logout: jest.fn(),
    getNAEData: jest.fn((done) => done?.()),
    showGoogleSelector: jest.fn(),
    showDowntimeWebView: jest.fn(),
    getNativeAuth: jest.fn((answer) => answer('', '', false, false)),
    showResetPassword: jest.fn(),
    setUserInfo: jest.fn(),
    nativeLogging: jest.fn(),
    storeDataForAttribution: jest.fn(),
  } satisfies AuthStackScreenProps;
  const host = Object.assign(agreeing, changes);
  const context = {
    screenProps: () => host,
    navigate: jest.fn((_route: string, _params?: Record<string, unknown>) => true),
    showToast: jest.fn(),
  } satisfies FlowContext;
  const events = () => agreeing.Taxonomy.queue.mock.calls.map(([event]) => event.label as string);
  return { host, context, events };
}
