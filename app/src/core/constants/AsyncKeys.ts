/** Keys of what the device keeps. `PASSWORD` belongs to the secure store, never to the plain one. */
export const AsyncKeys = {
  USER_NAME: '@Zorvani:username',
  PASSWORD: '@Zorvani:token',
  IS_LOGGED_IN_ONCE: '@Zorvani:isLoggedIn',
  IS_NEXT_LAUNCH: '@Zorvani:isNextLaunch',
  FB_LOGGED_IN: '@Zorvani:fbLogin',
  APPLE_LOGGED_IN: '@Zorvani:appleLogin',
  USER_ID: '@Zorvani:userId',
  LOGGED_IN_TYPE: '@Zorvani:LoginType',
  COOKIES_LIST: '@Zorvani:cookies',
  ADDRESS_FORM_CACHE_DATA: '@Zorvani:addressFormCacheData',
  PRIVATE_CONTEST_FORM_DATA: '@Zorvani:privateContestFormData',
  KYC_MODAL_SHOWN: '@Zorvani:kycModalShown',
  SPLASH_IMAGE_URL: '@Zorvani:splashImageUrl',
  LOGO_IMAGE_URL: '@Zorvani:logoImageUrl',
  LOGIN_IMAGE_URL: '@Zorvani:loginImageUrl',
  CHALLENGER_ACCORDIAN_QUE_SHOWN: '@Zorvani:challengerAccordianQueShown',
} as const;
