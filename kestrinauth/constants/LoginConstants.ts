/*
 * Gathers the fixed values of the login flow in one object: route names, storage keys, user texts,
 * service codes and a few settings. The groups are built first and then put together under
 * `LoginConstants`, the only export. `as const` keeps the literal types, so a comparison with a
 * wrong value can fail to compile. The texts of the storage keys must stay as they are, or entries
 * already on a device would no longer be found.
 */
import { AB_PATHS, LoginMedium, OTPScreenViewType } from './enums';

/**
 * Use the keys in code and don't assume that the values match them: ONBOARDING_SCREEN stands for
 * the route 'SplashScreen'.
 */
const Screen = {
  ONBOARDING_SCREEN: 'SplashScreen',
  LANDING_SCREEN: 'LandingScreen',
  LOGIN_SCREEN: 'LoginScreen',
  REGISTER_SCREEN: 'RegisterScreen',
  LOGIN_WITH_PHONE_SCREEN: 'LoginWithPhoneScreen',
  LOGIN_WITH_EMAIL: 'LoginWithEmail',
  TWOFA_SCREEN: 'TwoFAScreen',
  SocialLink: 'SocialLink',
  BAFInviteCodeSocial: 'BAFInviteCodeSocial',
  CommonWebView: 'CommonWebView',
  WELCOME_SCREEN: 'WelcomeOverlay',
} as const;

/** The device's entries; `PASSWORD` lives in the secure store, the others in the plain one. */
const AsyncKeys = {
  USER_NAME: '@Zorvani:username',
  USER_ID: '@Zorvani:userId',
  LOGGED_IN_TYPE: '@Zorvani:LoginType',
  PASSWORD: '@Zorvani:token',
  COOKIES_LIST: '@Zorvani:cookies',
  IS_LOGGED_IN_ONCE: '@Zorvani:isLoggedIn',
  FB_LOGGED_IN: '@Zorvani:fbLogin',
  APPLE_LOGGED_IN: '@Zorvani:appleLogin',
} as const;

/**
 * Grouped by field, then by what is wrong with the input. Limits such as 6-12 characters are only
 * words here; nothing in this object enforces them, so a changed rule needs a changed text.
 */
const Msg = {
  DEFAULT_ERROR: 'Something went wrong.',
  VALIDATIONS: {
    email: { isEmpty: 'Please enter your Email ID', invalidFormat: 'Invalid Email address' },
    mobileNo: {
      isEmpty: 'Please enter mobile number',
      invalidLengthOrFormat: 'Please enter 10 digit mobile number',
    },
    password: {
      isEmpty: 'Please enter your password',
      invalidLength: 'Password should be 6-12 characters',
    },
    loginUserName: {
      isEmpty: 'Please enter your username',
      isEmptyV2: 'Please enter your Email ID or Username or 10 digit Mobile no.',
      onlyNumbers: 'Only alphanumeric characters and ., - , _ symbols are allowed',
      onlyChars: 'Only alphanumeric characters and ., - & _ symbols are allowed',
    },
  },
} as const;

/**
 * The code 120 for a required second factor stands here twice, and once more under `Error` below.
 * All three have to agree.
 */
const Api = {
  API_HEADERS: { USER_AGENT: 'User-Agent', CONTENT_TYPE: 'Content-Type' },
  OTP_AUTH_TYPE: 1,
  LOGIN_API_ERROR_CODE: { TWO_FAC_AUTH_REQUIRED: 120 },
  BRONDEL_OTP_TYPE: { TWOFA: 1, REG: 2, LOGIN: 6, EMAIL_ONLY: 7, MANDATORY_OTP: 8 },
  FACEBOOK_ERROR_S_CODE: {
    COULD_NOT_FETCH_DETAILS: 1,
    ACCOUNT_CLOSED: 2,
    NOT_ALLOWED: 8,
    FB_EMAIL_MISSING: 10,
    ALREADY_REGISTERED: 11,
    IP_MISSING: 16,
    USER_NOT_EXISTS: 16,
    EMPTY_PAYLOAD: 17,
    EMAIL_RECIEVED_SHOWBAF_SCREEN: 19,
    TWO_FAC_AUTH_REQUIRED: 120,
    FB_EMAIL_AND_PHONE_MISSING: 323,
    FB_PHONE_MISSING: 324,
    SOCIAL_ACC_TAGGED_OTHER_EMAIL: 1001,
  },
} as const;

/**
 * The enums are passed on by reference, so their numbers can't drift from those in './enums'. The
 * two addresses use `||`, so a variable that is set but empty also gives the default. Expo puts
 * EXPO_PUBLIC_ values in when it bundles, which requires the full `process.env.NAME` form.
 */
export const LoginConstants = {
  Screen,
  AsyncKeys,
  Msg,
  Error: { LOGIN_ERROR_CODE: { CODE_TWO_FAC_AUTH_REQUIRED: 120 } },
  Api,
  Keys: {
    PICKER: {
      GOOGLE_PHONE_SELECTOR: 'GOOGLE_PHONE_SELECTOR',
      GOOGLE_EMAIL_SELECTOR: 'GOOGLE_EMAIL_SELECTOR',
    },
  },
  Config: {
    OTPSCREENTYPE: OTPScreenViewType,
    AB_PATHS,
    LoginMedium,
    LUMBREL_PRIMARY: 'lumbrel_primary',
    SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@zorvani.example',
    FAIR_PLAY_EMAIL: process.env.EXPO_PUBLIC_FAIR_PLAY_EMAIL || 'fairplay@zorvani.example',
  },
} as const;
