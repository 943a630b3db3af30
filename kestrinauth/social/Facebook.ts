import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import { type LoginReply, RequestFailure } from '../api/LoginReply';
import { type AB_PATHS, LoginMedium } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import type { FlowContext } from '../flow/Flow';
import type { FacebookToken } from '../native/FacebookSdkTypes';
import { facebookSdk } from '../native/facebookSdk';
import { asRecord, asText } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { sendTaxonomyEvent } from '../utils/sendTaxonomyEvent';
import { facebookErrors, needsAccountLinking } from './facebookErrors';
import { LobbyNavigation } from './LobbyNavigation';
import { TFANavigation } from './TFANavigation';

const { EMAIL_RECIEVED_SHOWBAF_SCREEN } = LoginConstants.Api.FACEBOOK_ERROR_S_CODE;
const { CODE_TWO_FAC_AUTH_REQUIRED } = LoginConstants.Error.LOGIN_ERROR_CODE;

const TITLE = 'Facebook Login';
const CANCELLED = 'Login with facebook cancelled';
const [UNEXPLAINED_TITLE, UNEXPLAINED_MESSAGE] = ['Error Occurred', 'Something went wrong, Please try again'];

type ErrorCallback = (title: string, message: string, eventSent: boolean) => void;

/**
 * One attempt to log in through Facebook. It ends in the lobby, on the two-factor screen or in the error callback;
 * it rejects when the service gave no answer, and so has refused nobody.
 */
export class Facebook {
  constructor(
    private readonly context: FlowContext,
    private readonly sourceScreen: string,
    private readonly callback: ErrorCallback,
    private readonly abexperimentPath: AB_PATHS,
    /** Ends the attempt with the screen that has begun it: its session would replace that of the next user. */
    private readonly whileShown: <T>(answer: Promise<T>) => Promise<T>,
  ) {}

  async loginWithFacebook(): Promise<void> {
    try {
      await facebookSdk.logOut();
      const { isCancelled } = await facebookSdk.logIn(['public_profile', 'email']);
      if (isCancelled) return this.cancelled();
      const token = await facebookSdk.currentAccessToken();
      if (!token) return this.unexplained();
      await this.getFacebookData(token);
    } catch (failure) {
      if (failure instanceof RequestFailure && !failure.isRefusal) throw failure;
      this.unexplained();
    }
  }

  private cancelled() {
    this.callback(TITLE, CANCELLED, false);
    this.track(TaxonomyEvents.Facebook.FB_LOGIN_CANCEL, {});
  }

  /** The splash waits for an end of this attempt: what has no message of its own gets the general one. */
  private unexplained() {
    this.callback(UNEXPLAINED_TITLE, UNEXPLAINED_MESSAGE, false);
  }

  private async getFacebookData(token: FacebookToken) {
    try {
      await this.whileShown(facebookSdk.graphRequest('/me?fields=name,email'));
    } catch {
      return this.showError(TITLE, 'Error fetching data');
    }
    return this.validateFBLogin(await this.socialLogin(token));
  }

  private socialLogin(token: FacebookToken): Promise<LoginReply> {
    const { naeData } = this.context.screenProps();
    return ApiWrapper.Api.send('socialLoginAndRegisterV3', {
      value: {
        socialType: 'FB',
        social_userid: token.userID,
        auth_token: token.accessToken,
        isMobileMandatory: true,
        socialFirstName: token.firstName,
        socialLastName: token.lastName,
      },
      ...deviceFacts(),
      geoLocState: '',
      nae: naeData,
      attributionData: naeData,
    });
  }

  private async validateFBLogin(reply: LoginReply) {
    const { success, sCode, error, data } = reply.data;
    if (LoginReg.isDowntime(reply)) return this.context.screenProps().showDowntimeWebView();
    if (success === true || success === 'true') {
      const scenario = asRecord(data).register === true ? 'registration' : 'login';
      return this.toLobby(reply, scenario);
    }
    if (sCode) return this.parseSCode(reply, Number(sCode));
    if (error) return this.parseError(reply);
    return this.showError(TITLE, CANCELLED);
  }

  private async toLobby(reply: LoginReply, scenario: 'registration' | 'login', inviteCode?: string) {
    const lobby = new LobbyNavigation(this.context, reply, LoginMedium.Facebook, this.whileShown);
    if (!(await lobby.proceedToLobby(scenario, this.sourceScreen, undefined, inviteCode))) this.unexplained();
  }

  private async parseError(reply: LoginReply) {
    const { ErrorCode, ErrorMessage } = asRecord(reply.data.error);
    this.track(TaxonomyEvents.Facebook.FB_LOGIN_FAILURE, {
      error_code: ErrorCode,
      error_message: ErrorMessage,
    });
    const secondFactor = new TFANavigation(this.context, this.sourceScreen, this.abexperimentPath);
    if (ErrorCode === CODE_TWO_FAC_AUTH_REQUIRED && (await secondFactor.extractSSIDLaunchTFA(reply))) return;
    this.unexplained();
  }

  private async parseSCode(reply: LoginReply, sCode: number) {
    if (sCode === EMAIL_RECIEVED_SHOWBAF_SCREEN) return this.registerWithAdditionalDetails(reply);
    if (needsAccountLinking.includes(sCode)) return this.unexplained();
    const known = facebookErrors[sCode];
    if (known) return this.showError(known[0], known[1], sCode);
    return this.showError(UNEXPLAINED_TITLE, asText(reply.data.ErrorMessage) || UNEXPLAINED_MESSAGE);
  }

  private async registerWithAdditionalDetails(reply: LoginReply) {
    const { email, challenge } = reply.data;
    const details = await ApiWrapper.Api.send('registerSocialWithAdditionalDetails', {
      email,
      challenge,
      geoLocState: '',
      state: '',
      ...deviceFacts(),
      nae: this.context.screenProps().naeData,
    });
    if (details.data.success === 'true') return this.toLobby(reply, 'registration', '');
    const { ErrorCode, ErrorMessage } = details.data;
    this.callback(asText(ErrorCode) || UNEXPLAINED_TITLE, asText(ErrorMessage) || UNEXPLAINED_MESSAGE, false);
  }

  private showError(title: string, message: string, code?: number) {
    this.track(TaxonomyEvents.Facebook.FB_LOGIN_FAILURE, { error_code: code, error_message: message });
    this.callback(title, message, true);
  }

  private track(
    event: (typeof TaxonomyEvents.Facebook)['FB_LOGIN_FAILURE'],
    params: Record<string, unknown>,
  ) {
    const { screenProps } = this.context;
    sendTaxonomyEvent({ screenProps: screenProps() }, event, {
      device_id: deviceFacts().deviceId,
      source_screen: this.sourceScreen,
      ...params,
    });
  }
}
