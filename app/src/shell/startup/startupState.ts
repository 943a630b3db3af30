import type { ZkData } from '@/core/records/configuration';

/**
 * - `login`: the login package looks for a user.
 * - `inside`: the logged-in root is shown.
 * - `renewing`: the session has ended. The login package lies over the logged-in root, and looks for its user.
 * - `leaving`: a logout runs, and nothing of the user may be drawn any more.
 */
export type Session = 'login' | 'inside' | 'renewing' | 'leaving';

/** What start-up has learnt so far; the login package and the logged-in root are drawn from it. */
export type StartupState = {
  isLoaded: boolean;
  session: Session;
  configDataString: string;
  naeData: Record<string, unknown>;
  hostName: string;
  altHostName: string;
  lumbrelTermsUrl?: string;
  lumbrelPrivacyUrl?: string;
  edsNotifierUrl?: string;
  facebookLocationSwitch?: number;
  registrationLocationSwitch?: number;
  loginLocationSwitch?: number;
  hasLoggedOutOnce: boolean;
  OTPTimeout?: number;
  isNAEInitialized: boolean;
  t20IconUrl?: string | null;
  vpxLogoUrl?: string | null;
  isTQLogout: boolean;
  userAgent: string | null;
  loginFBCtaVisiblity: boolean;
  /** Why the client cannot start; shown with a way to try again. */
  failure: string | null;
  zkData: ZkData | null;
};

export const initialStartupState: StartupState = {
  isLoaded: false,
  session: 'login',
  configDataString: '',
  naeData: {},
  hostName: '',
  altHostName: '',
  lumbrelTermsUrl: '',
  lumbrelPrivacyUrl: '',
  edsNotifierUrl: '',
  facebookLocationSwitch: 0,
  registrationLocationSwitch: 0,
  loginLocationSwitch: 0,
  hasLoggedOutOnce: false,
  OTPTimeout: 0,
  isNAEInitialized: false,
  t20IconUrl: null,
  vpxLogoUrl: null,
  isTQLogout: false,
  userAgent: null,
  loginFBCtaVisiblity: false,
  failure: null,
  zkData: null,
};
