import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import type { LoginReply } from '../api/LoginReply';
import type { CheckLoginResponse } from '../CheckLoginResponse';
import { LoginMedium, LoginRegType, SOURCE_SCREEN } from '../constants/enums';
import { checkSession } from '../flow/checkSession';
import { enterLobby } from '../flow/enterLobby';
import { shareSession } from '../flow/loginExchange';
import { asRecord, asText } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { loginRegTypeOf } from './loginRegTypeOf';
import { SecondStepFlow } from './SecondStepFlow';

const { LoginReg: LoginRegEvents, Facebook, Apple } = TaxonomyEvents;

/** Takes the user to the lobby once the service has accepted the second step. */
export abstract class HandOverFlow extends SecondStepFlow {
  /** After a password, a second factor or a code of the older kinds. */
  protected async loginSuccess(reply: LoginReply) {
    if (!(await this.shareReply(reply, this.state.isChecked ?? true))) return this.errorOccurred();
    if (!this.state.isRegisterRequest) this.trackLoginSuccess(reply);
    return this.checkLogin();
  }

  /** After the code of a mobile login, which may have made a new account. */
  protected async parseSuccess(reply: LoginReply) {
    const { mobileNumber, loginMedium, inviteCode } = this.state;
    const data = asRecord(reply.data.data);
    const isRegisterRequest = data.register === true;
    const userId = asText(isRegisterRequest ? data.userId : (reply.data.userId ?? data.userId));
    const challenge = asText(isRegisterRequest ? data.challenge : (reply.data.challenge ?? data.challenge));
    const SSID = LoginReg.extractSSIDFromResponse(reply);
    if (!LoginReg.getCookieHeader(reply)) return this.errorOccurred();
    this.setState({ isRegisterRequest });
    void LoginReg.setDataForAutoLogin(mobileNumber, userId, challenge, true, loginMedium);
    if (isRegisterRequest) {
      this.trackAsPackage(LoginRegEvents.REGISTRATION_SUCCESS, { bafInviteCode: inviteCode, SSID, userId });
      this.host.sendLoginRegSucessEvent({ ssid: SSID, userId, loginRegType: LoginRegType.TQ_REG });
    }
    if (!(await this.shareReply(reply, true))) return this.errorOccurred();
    if (!isRegisterRequest) this.trackAsPackage(LoginRegEvents.LOGIN_SUCCESS, { SSID });
    return this.checkLogin();
  }

  private shareReply(reply: LoginReply, keepSignedIn: boolean) {
    return this.whileShown(shareSession(this.host, reply, keepSignedIn));
  }

  private trackLoginSuccess(reply: LoginReply) {
    const SSID = LoginReg.extractSSIDFromResponse(reply);
    const params = { userId: reply.data.userId, SSID, scenario: 'login' };
    switch (this.state.sourceScreen) {
      case SOURCE_SCREEN.LOGIN_SCREEN:
        return this.track(LoginRegEvents.LOGIN_SUCCESS, params);
      case SOURCE_SCREEN.CONNECT_VIA_FB:
      case SOURCE_SCREEN.LOGIN_VIA_FB:
      case SOURCE_SCREEN.REGISTER_VIA_FB:
        return this.track(Facebook.FB_LOGIN_SUCCESS, params);
      case SOURCE_SCREEN.LOGIN_VIA_APPLE:
      case SOURCE_SCREEN.REGISTER_VIA_APPLE:
        return this.track(Apple.APPLE_LOGIN_SUCCESS, params);
    }
  }

  /** For a code that is used up: the session is there, and only the way in has failed. */
  protected enterAgain() {
    this.verifyStarted();
    return this.checkLogin();
  }

  private async checkLogin() {
    this.usedOtp = this.state.otp;
    const exchange = await this.whileShown(checkSession(this.host, this.state.isChecked ?? true));
    if (exchange.kind === 'downtime') return;
    if (exchange.kind !== 'accepted') {
      this.host.nativeLogging?.('checkLogin err');
      return this.verifyEnded('Something went wrong');
    }
    this.host.nativeLogging?.('checkLogin data');
    return this.decideNavigation(exchange.reply.data as CheckLoginResponse);
  }

  private async decideNavigation(body: CheckLoginResponse) {
    const { userName, mobileNumber, isChecked = true, loginMedium } = this.state;
    const { ssid, user_id: userId } = body;
    if (userId) {
      const credential = this.credentialFor(body);
      void LoginReg.setDataForAutoLogin(userName || mobileNumber, userId, credential, isChecked, loginMedium);
    }
    const loginRegType = loginRegTypeOf(this.state);
    if (loginRegType !== LoginRegType.NONE) {
      this.host.sendLoginRegSucessEvent({ ssid, userId, loginRegType });
    }
    await this.whileShown(enterLobby(this.host, body));
    this.verifyEnded('Something went wrong');
  }

  /** Logins of the second and third generation are renewed with a challenge; a typed password never is one. */
  private credentialFor(body: CheckLoginResponse) {
    const { loginMedium, password, credential } = this.state;
    const challenge = credential || body.challenge;
    return loginMedium === LoginMedium.Normal ? password || challenge : challenge;
  }
}
