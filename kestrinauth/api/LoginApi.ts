/*
 * Turns named operations of the login service into HTTP posts. One table serves `send`, whose
 * promise rejects on failure; the other serves `ask`, which passes the call to a
 * `LoginNetworkClient` and gets a failure record instead of a rejection. `checkLogin` is in
 * neither table, because its path and body depend on the host name. Requests that go through
 * `postLogin` share one slot across all instances of the class, so starting one calls off the one
 * before.
 */
import type { CheckLoginResponse } from '../CheckLoginResponse';
import { isIOS, userAgentHeader } from '../native/phone';
import type { JsonRecord } from '../utils/json';
import { LoginNetworkClient } from './LoginNetworkClient';
import type { FailureRecord, LoginReply } from './LoginReply';
import { postJson } from './postJson';
import { postLogin } from './postLogin';

/**
 * `hostName` serves the rows marked 'api', `altHostName` those marked 'alternate'. Give both
 * without a closing slash, since most paths begin with one and `send` simply joins the two texts.
 */
export type LoginApiSettings = { hostName: string; userAgent: string; altHostName: string };

/** Calls that fail on an error status or a missing reply, by the host that serves them. */
const direct = {
  login: ['alternate', '/j_spring_security_check'],
  loginV2Step1: ['api', '/api/fl/auth/v2/getLogin'],
  loginV2Step2: ['api', '/api/fl/auth/v2/login'],
  autoLoginV2: ['api', '/api/fl/auth/v2/autoLogin'],
  registerV2: ['api', '/api/fl/auth/v2/register'],
  regLoginV3: ['api', '/api/fl/auth/v3/getOtp'],
  verifyOTPV3: ['api', '/api/fl/auth/v3/authenticate'],
  socialRegLoginV3Step1: ['api', '/api/fl/auth/v3/social/getOtp'],
  socialRegLoginV3Step2: ['api', '/api/fl/auth/v3/social/register'],
  socialLoginAndRegisterV3: ['api', '/api/fl/auth/v3/social/login'],
  registerSocialWithAdditionalDetails: ['api', '/social/registerWithAdditionalDetails'],
  register: ['alternate', '/signup/register'],
  socialLoginAndRegister: ['alternate', '/social/loginAndRegister'],
  socialLinkAccount: ['alternate', '/social/linkSocialWithTQ'],
} as const;

/** Calls that never fail. A right code may bring a session: hence `postLogin`. */
const wrapped = {
  verifyOTP2FA: ['alternate', '/signup/verify', postLogin],
  verifyOTP: ['alternate', '/player/mobileverification/verifyotp', postLogin],
  verifyOTPV2: ['api', '/api/fl/account/v1/verifyOtp', postLogin],
  verifyOTP2FAV2: ['api', '/api/fl/account/v1/loginTwoFactorOtp', postLogin],
  resendOTP2FA: ['alternate', '/signup/otpResend', postJson],
  resendOTPv2: ['api', '/api/fl/account/v1/sendOtp', postJson],
  resendOTP: ['alternate', '/player/mobileverification/sendotp', postJson],
  validateInviteCode: ['api', 'api/fl/baf/v1/validateInviteCode', postJson],
  logout: ['api', '/signup/logout', postJson],
} as const;

/**
 * Taken from the table's keys, so a new row is at once a name that `send` accepts.
 */
type DirectOperation = keyof typeof direct;
export type WrappedOperation = keyof typeof wrapped;

/** Everything that the login screens ask the service for. */
export class LoginApi {
  private readonly client: LoginNetworkClient;
  private readonly headers: Record<string, string>;

  constructor(private readonly settings: LoginApiSettings) {
    this.client = new LoginNetworkClient(settings);
    // Used by `send` and `checkLogin` only; the wrapped calls build their own headers from the
    // user agent alone.
    this.headers = { ...userAgentHeader(settings.userAgent), 'Content-Type': 'application/json' };
  }

  /**
   * With 'loginV2Step1' the URL is `hostName` followed by '/api/fl/auth/v2/getLogin'. If another
   * login request starts first, this promise never settles, so no clean-up may depend on its end.
   */
  send(operation: DirectOperation, body: JsonRecord): Promise<LoginReply> {
    const [host, path] = direct[operation];
    const { hostName, altHostName } = this.settings;
    return postLogin((host === 'api' ? hostName : altHostName) + path, body, this.headers);
  }

  /**
   * The row's third entry decides whether the call competes with logins: 'verifyOTP' calls off a
   * pending login request, while 'resendOTP' leaves it running.
   */
  ask(operation: WrappedOperation, body: JsonRecord): Promise<LoginReply | FailureRecord> {
    const [host, path, post] = wrapped[operation];
    return host === 'api' ? this.client.request(path, body, post) : this.client.altRequest(path, body, post);
  }

  /** Whose session the cookies are. On iOS the host's native side is told at once. */
  async checkLogin(onBody?: (body: CheckLoginResponse) => void): Promise<LoginReply> {
    const { hostName } = this.settings;
    const reply = await (hostName.includes('zorvani')
      ? postLogin(`${hostName}/api/signup/v1/checkLogin`, { source: 'regLogin' }, this.headers)
      : postLogin(
          `${hostName}/api/morvesh/v1/checkLogin`,
          { header: 'header', source: 'regLogin' },
          this.headers,
        ));
    // The callback runs before the promise resolves and gets the same body. A body without fields
    // is not passed on, and a failed request skips this line and rejects.
    if (isIOS() && Object.keys(reply.data).length > 0) onBody?.(reply.data as CheckLoginResponse);
    return reply;
  }
}
