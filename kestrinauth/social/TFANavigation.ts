import type { LoginReply } from '../api/LoginReply';
import { AB_PATHS, LoginMedium, LoginSubStatus, OTPScreenViewType } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import type { FlowContext } from '../flow/Flow';
import { loginExchange } from '../flow/loginExchange';
import { asRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';

const { TWO_FAC_AUTH_REQUIRED } = LoginConstants.Api.LOGIN_API_ERROR_CODE;

/** Hands a social login that needs a second factor to the two-factor screen. */
export class TFANavigation {
  constructor(
    private readonly context: FlowContext,
    private readonly sourceScreen: string,
    private readonly abexperimentPath: AB_PATHS,
  ) {}

  /** Answers false when the reply's session did not reach the host. */
  async extractSSIDLaunchTFA(reply: LoginReply): Promise<boolean> {
    const host = this.context.screenProps();
    const rules = { host, accepts: () => true, keepSignedIn: true };
    const login = await loginExchange(Promise.resolve(reply), rules);
    if (login.kind !== 'accepted') return login.kind === 'downtime';
    const error = asRecord(reply.data.error);
    const isActualStep =
      this.abexperimentPath === AB_PATHS.PATHC && error.ErrorCode === TWO_FAC_AUTH_REQUIRED;
    return this.context.navigate(LoginConstants.Screen.TWOFA_SCREEN, {
      isChecked: true,
      response: isActualStep ? { ...error, reasonCode: LoginSubStatus.TWOFA_ACTUAL_SCREEN } : error,
      SSID: LoginReg.extractSSIDFromResponse(reply),
      viewType: OTPScreenViewType.TwoFA,
      sourceScreen: this.sourceScreen,
      loginMedium: LoginMedium.Facebook,
      abexperimentPath: this.abexperimentPath,
    });
  }
}
