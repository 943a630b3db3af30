import type { LoginEventDefinition } from './analytics/LoginEventDefinition';
import type { CheckLoginResponse } from './CheckLoginResponse';
import type { LocationSwitchType, LoginRegType } from './constants/enums';

export type LoginReport = {
  ssid: string | undefined;
  userId: string | number | undefined;
  loginRegType: LoginRegType;
};

type LocationAnswer = (valid: boolean, message: string, geoLocState: string) => void;

type NativeCredentials = (
  userName?: unknown,
  password?: unknown,
  facebook?: unknown,
  apple?: unknown,
) => void;

/** What the host gives the login screens, at each of its redraws: its values, and the ways to reach it. */
export type AuthStackScreenProps = {
  /** The configuration has been applied and the permission step has ended. */
  isLoaded: boolean;
  /** The install's attribution; empty until fetched. */
  naeData: Record<string, unknown>;
  hostName: string;
  altHostName: string;
  Taxonomy?: {
    queue(
      event: LoginEventDefinition,
      params?: Record<string, unknown>,
      overrides?: Record<string, unknown>,
    ): void;
  };
  lumbrelTermsUrl?: string;
  lumbrelPrivacyUrl?: string;
  hasLoggedOutOnce: boolean;
  /** Seconds until a code may be sent again; 0 leaves it to the package. */
  OTPTimeout?: number;
  isNAEInitialized?: boolean;
  t20Icon?: string | null;
  vpxLogoUrl?: string | null;
  navigateToLobby(reply: CheckLoginResponse): void;
  isLocationValid(type: LocationSwitchType, answer: LocationAnswer): void;
  /** Calls back only when the host has stored the cookies. */
  syncCookies(cookies: string[], keepSignedIn: boolean, done: () => void): void;
  sendLoginRegSucessEvent(report: LoginReport): void;
  logout(): void;
  getNAEData(done?: () => void): void;
  showGoogleSelector(pickerType: string): void;
  showDowntimeWebView(): void;
  getNativeAuth(answer: NativeCredentials): void;
  showResetPassword(): void;
  setUserInfo(reply: CheckLoginResponse): void;
  initApplelogin?(first: unknown, second: unknown): void;
  eventEmitter?: unknown;
  fetchVBEdata?(): void;
  VBEexperimentData?: unknown;
  registerScreenLoaded?(): void;
  loginScreenLoaded?(): void;
  nativeLogging?(text: string): void;
  isTQLogout?: boolean;
  storeDataForAttribution(report: LoginReport): void;
  propUA?: string | null;
  loginFBCtaVisiblity?: boolean;
};
