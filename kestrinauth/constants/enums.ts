type ValueOf<T> = T[keyof T];

/** How the stored session was obtained; kept on the device as decimal text. */
export const LoginMedium = { Facebook: 0, Apple: 1, Normal: 2, NormalV2: 3, NormalV3: 4 } as const;
export type LoginMedium = ValueOf<typeof LoginMedium>;

/** The kind of a finished login or registration, as the host's attribution counts it. */
export const LoginRegType = {
  TQ_LOGIN: 0,
  TQ_REG: 1,
  FB_LOGIN: 2,
  FB_REG: 3,
  NONE: 4,
  APPLE_LOGIN: 5,
  APPLE_REG: 6,
} as const;
export type LoginRegType = ValueOf<typeof LoginRegType>;

/** Why the service asks for a second step. */
export const LoginSubStatus = {
  OTP_ONLY_SCREEN: 601,
  PASSWD_ONLY_SCREEN: 602,
  OTP_WITH_PASSWD_SCREEN: 603,
  TWOFA_PWD_ONLY_SCREEN: 604,
  OTP_TO_EMAIL_ONLY_SCREEN: 605,
  OTP_TO_EMAIL_ONLY_WITH_PASSWORD_SCREEN: 606,
  OTP_ONLY_DUMMY_SCREEN: 3,
  TWOFA_ACTUAL_SCREEN: 999,
  MANDATORY_MOBILE_VERIFICATION: 1000,
} as const;

export const OTPScreenViewType = {
  verifyMobileNumber: 0,
  changeMobileNumber: 1,
  TwoFA: 2,
  Password: 3,
  Facebook: 4,
  Apple: 5,
  verifyMobileNumberTP1: 6,
} as const;
export type OTPScreenViewType = ValueOf<typeof OTPScreenViewType>;

/** Names the remote switch that the host's location check follows. */
export const LocationSwitchType = { LOGIN: 0, REGISTER: 1, FACEBOOK: 2, APPLE: 3 } as const;
export type LocationSwitchType = ValueOf<typeof LocationSwitchType>;

export const API_TYPE = { v1: 0, v2: 1, v3: 2 } as const;
export type API_TYPE = ValueOf<typeof API_TYPE>;

export const AB_PATHS = { PATHB: 'PATHB', PATHC: 'PATHC' } as const;
export type AB_PATHS = ValueOf<typeof AB_PATHS>;

export const SOURCE_SCREEN = {
  REGISTER_SCREEN: 'REGISTER_SCREEN',
  LOGIN_SCREEN: 'LOGIN_SCREEN',
  REGISTER_VIA_FB: 'REGISTER_VIA_FB',
  LOGIN_VIA_FB: 'LOGIN_VIA_FB',
  CONNECT_VIA_FB: 'CONNECT_VIA_FB',
  LANDING_SCREEN: 'LANDING_SCREEN',
  ONBOARDING_SCREEN: 'ONBOARDING_SCREEN',
  REGISTER_VIA_APPLE: 'REGISTER_VIA_APPLE',
  LOGIN_VIA_APPLE: 'LOGIN_VIA_APPLE',
  LOGIN_VIA_PHONE: 'LoginWithPhoneScreen',
  LOGIN_WITH_EMAIL: 'LoginWithEmail',
} as const;

export const INPUTS = {
  userName: 0,
  password: 1,
  mobileNo: 2,
  email: 3,
  userNameV2: 4,
  None: 5,
  inviteCode: 6,
} as const;
export type INPUTS = ValueOf<typeof INPUTS>;

/** What kind of identifier the service took the typed login for. */
export const userInputType = { mobile: 1, username: 2, email: 3 } as const;

export const SociaLlinkViewType = { signIn: 0, signUp: 1 } as const;
