import { Keyboard } from 'react-native';
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { INPUTS, LocationSwitchType } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import { checkLocation } from '../flow/checkLocation';
import { Flow, type FlowContext, type RouteParams } from '../flow/Flow';
import { keyValueStore } from '../storage/keyValueStore';
import { Filters } from '../utils/Filters';
import { asText, type JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';

const { LoginReg: Events } = TaxonomyEvents;
const { Screen, AsyncKeys } = LoginConstants;
export const SOMETHING_WRONG = 'Something went wrong';

const initialState = {
  userName: '',
  password: '',
  isChecked: true,
  isLoading: false,
  errorText: '',
  errorField: null as INPUTS | null,
  isPasswordVisible: false,
  showWebView: false,
  uri: '',
};

/** Login by e-mail address, user name or number, and by user name and password. */
export abstract class LoginBaseController extends Flow<typeof initialState> {
  protected readonly initPoint: string;

  constructor(
    context: FlowContext,
    private readonly params: RouteParams,
    private readonly focusField: () => void,
  ) {
    super(context, initialState);
    this.initPoint = LoginReg.getInitPointStringForLoginRegScreen(params.initPoint);
  }

  override mount() {
    super.mount();
    this.host.getNAEData();
    this.host.showResetPassword();
    this.track(Events.LOGIN_SCREEN_LOADED, { ...this.device, initiation_point: this.initPoint });
    void this.getUserName();
  }

  protected get device() {
    return { device_id: deviceFacts().deviceId };
  }

  private async getUserName() {
    const isBack = this.params.parentScreen === Screen.TWOFA_SCREEN;
    const known = isBack
      ? asText(this.params.userName)
      : await this.whileShown(keyValueStore.getItem(AsyncKeys.USER_NAME));
    if (known && !this.state.userName) this.setState({ userName: known });
  }

  setUserName(text: string) {
    this.setState({ userName: Filters.filterLoginUser(text) });
  }

  clearUserName() {
    this.setState({ userName: '', errorField: INPUTS.None });
  }

  setPassword(password: string) {
    this.setState({ password });
  }

  toggleChecked() {
    this.setState({ isChecked: !this.state.isChecked });
  }

  togglePassword() {
    this.setState({ isPasswordVisible: !this.state.isPasswordVisible });
  }

  userNameFocused() {
    const source_screen = 'LOGIN_SCREEN';
    this.track(Events.USER_NAME_CLICKED, { ...this.device, source_screen, initiation_point: this.initPoint });
  }

  openMobileLogin() {
    this.track(Events.NEW_USER_REGISTER, { ...this.device, source_screen: 'LOGIN_SCREEN' });
    this.context.navigate(Screen.REGISTER_SCREEN);
  }

  openRoute(route: string) {
    this.context.navigate(route);
  }

  showForgotPassword() {
    this.setState({ showWebView: true, uri: `${this.host.altHostName}/player/forgot-password.html` });
  }

  closeWebView() {
    this.setState({ showWebView: false });
  }

  protected failed(errorText: string, event: JsonRecord = {}) {
    this.track(Events.LOGIN_FAILED, {
      ...this.device,
      error_message: errorText,
      source_screen: 'LOGIN_SCREEN',
      ...event,
    });
    this.setState({ errorText, isLoading: false });
  }

  /** Shows why an input cannot be used; answers whether there was a reason. */
  protected isInputInvalid(errorField: INPUTS, message: string | null) {
    if (!message) return false;
    this.focusField();
    this.failed(message);
    this.setState({ errorField });
    return true;
  }

  protected async locationValidation() {
    Keyboard.dismiss();
    const location = await this.whileShown(checkLocation(this.host, LocationSwitchType.LOGIN));
    if (!location.valid) this.setState({ errorText: location.message, isLoading: false });
    return location;
  }

  protected commonBody(geoLocState: string): JsonRecord {
    return { geoLocState, captchaToken: '', ...deviceFacts(), nae: this.host.naeData };
  }
}
