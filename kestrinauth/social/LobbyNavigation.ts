import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import type { LoginReply } from '../api/LoginReply';
import type { CheckLoginResponse } from '../CheckLoginResponse';
import { type LoginMedium, LoginRegType, SOURCE_SCREEN } from '../constants/enums';
import { deviceFacts } from '../device/deviceFacts';
import { checkSession } from '../flow/checkSession';
import { enterLobby } from '../flow/enterLobby';
import type { FlowContext } from '../flow/Flow';
import { loginExchange } from '../flow/loginExchange';
import { LoginReg } from '../utils/LoginReg';
import { sendTaxonomyEvent } from '../utils/sendTaxonomyEvent';

type SocialScenario = 'registration' | 'login';

const appleSources: readonly string[] = [SOURCE_SCREEN.REGISTER_VIA_APPLE, SOURCE_SCREEN.LOGIN_VIA_APPLE];

/** Takes a user whose social login the service has accepted to the lobby. */
export class LobbyNavigation {
  constructor(
    private readonly context: FlowContext,
    private readonly reply: LoginReply,
    private readonly loginMedium: LoginMedium,
    private readonly whileShown: <T>(answer: Promise<T>) => Promise<T>,
  ) {}

  /** False when the user could not be taken to the lobby, and nothing has told them so. */
  async proceedToLobby(
    scenario: SocialScenario,
    sourceScreen: string,
    sourceForm?: string,
    inviteCode?: string,
    isAuto = false,
  ): Promise<boolean> {
    const host = this.context.screenProps();
    const rules = { host, accepts: () => true, keepSignedIn: true };
    const login = await this.whileShown(loginExchange(Promise.resolve(this.reply), rules));
    if (login.kind !== 'accepted') return login.kind === 'downtime';
    const check = await this.whileShown(checkSession(host, true));
    if (check.kind === 'lost') throw check.failure;
    if (check.kind !== 'accepted') return check.kind === 'downtime';
    const session = check.reply.data as CheckLoginResponse;
    this.sendSuccessEvent(session, scenario, sourceScreen, { sourceForm, inviteCode, isAuto });
    void LoginReg.setDataForAutoLogin('', session.user_id, '', true, this.loginMedium);
    await enterLobby(host, session);
    return false;
  }

  private sendSuccessEvent(
    { ssid, user_id: userId }: CheckLoginResponse,
    scenario: SocialScenario,
    source_screen: string,
    { sourceForm, inviteCode, isAuto }: { sourceForm?: string; inviteCode?: string; isAuto: boolean },
  ) {
    const screenProps = this.context.screenProps();
    const isApple = appleSources.includes(source_screen);
    const event = isApple
      ? TaxonomyEvents.Apple.APPLE_LOGIN_SUCCESS
      : TaxonomyEvents.Facebook.FB_LOGIN_SUCCESS;
    sendTaxonomyEvent({ screenProps }, event, {
      device_id: deviceFacts().deviceId,
      source_screen,
      scenario,
      userId,
      ...(isApple ? {} : { SSID: ssid }),
      source_form: sourceForm,
      isAuto,
      baf_invite_code: inviteCode,
    });
    const [register, login] = isApple
      ? [LoginRegType.APPLE_REG, LoginRegType.APPLE_LOGIN]
      : [LoginRegType.FB_REG, LoginRegType.FB_LOGIN];
    const loginRegType = scenario === 'registration' ? register : login;
    screenProps.sendLoginRegSucessEvent({ ssid, userId, loginRegType });
  }
}
