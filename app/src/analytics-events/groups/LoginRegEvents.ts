/*
 * Defines the events of signing in and registering on the LOGINREG journey: page loads, taps on
 * fields and buttons, and the outcome of a sign-in, registration or identity check. Apart from the
 * phone or email picker, the entries are unwrapped and carry a label alone, so success and error
 * are told apart by label, not by payload.
 */
import { eventsOf, unwrapped } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.LOGINREG);

/**
 * In the unwrapped entries the key and the label are the same text written twice. Nothing ties
 * them together, so renaming a key leaves the reported label as it was, and a new entry has to
 * spell out both. GOOGLE_FIELD_PICKER is the exception: its label differs from its key, it is not
 * unwrapped, and it copies pickerType into str3.
 */
export const LoginRegEvents = {
  GOOGLE_FIELD_PICKER: event('phone_or_email_picker_shown', (_reader, params) => ({
    str3: { pickerType: params.pickerType },
  })),
  LOAD_OF_SPLASH_SCREEN: unwrapped(event('LOAD_OF_SPLASH_SCREEN')),
  LOAD_OF_LANDING_PAGE: unwrapped(event('LOAD_OF_LANDING_PAGE')),
  CLICK_ON_SIGN_IN_MAIN_LOGIN_PAGE_CTA: unwrapped(event('CLICK_ON_SIGN_IN_MAIN_LOGIN_PAGE_CTA')),
  CLICK_ON_REGISTER_MAIN_LOGIN_PAGE_CTA: unwrapped(event('CLICK_ON_REGISTER_MAIN_LOGIN_PAGE_CTA')),
  LOAD_OF_SIGNIN_PAGE: unwrapped(event('LOAD_OF_SIGNIN_PAGE')),
  LOAD_OF_REGISTER_PAGE: unwrapped(event('LOAD_OF_REGISTER_PAGE')),
  CLICK_ON_USERNAME: unwrapped(event('CLICK_ON_USERNAME')),
  CLICK_ON_PASSWORD: unwrapped(event('CLICK_ON_PASSWORD')),
  CLICK_ON_EYE_ICON_PASSWORD: unwrapped(event('CLICK_ON_EYE_ICON_PASSWORD')),
  CLICK_ON_FORGOT_PASSWORD: unwrapped(event('CLICK_ON_FORGOT_PASSWORD')),
  CLICK_ON_KEEP_ME_SIGNIN_FLAG: unwrapped(event('CLICK_ON_KEEP_ME_SIGNIN_FLAG')),
  CLICK_ON_SIGNIN_CTA: unwrapped(event('CLICK_ON_SIGNIN_CTA')),
  SIGNIN_ERROR: unwrapped(event('SIGNIN_ERROR')),
  SIGNIN_SUCCESS: unwrapped(event('SIGNIN_SUCCESS')),
  CLICK_ON_REGISTER_HERE: unwrapped(event('CLICK_ON_REGISTER_HERE')),
  CLICK_ON_REGISTER_MOBILE_NUMBER: unwrapped(event('CLICK_ON_REGISTER_MOBILE_NUMBER')),
  CLICK_ON_REGISTER_EMAILID: unwrapped(event('CLICK_ON_REGISTER_EMAILID')),
  CLICK_ON_CLOSE_EMAILID_FIELD: unwrapped(event('CLICK_ON_CLOSE_EMAILID_FIELD')),
  CLICK_ON_REGISTER_CTA: unwrapped(event('CLICK_ON_REGISTER_CTA')),
  REGISTER_ERROR: unwrapped(event('REGISTER_ERROR')),
  REGISTER_SUCCESS: unwrapped(event('REGISTER_SUCCESS')),
  CLICK_ON_SIGNIN_HERE: unwrapped(event('CLICK_ON_SIGNIN_HERE')),
  CLICK_ON_LOGIN_REG_TNC: unwrapped(event('CLICK_ON_LOGIN_REG_TNC')),
  CLICK_ON_LOGIN_REG_PRIVACY_POLICY: unwrapped(event('CLICK_ON_LOGIN_REG_PRIVACY_POLICY')),
  LOAD_OF_CONFIRM_YOUR_IDENTITY_SCREEN: unwrapped(event('LOAD_OF_CONFIRM_YOUR_IDENTITY_SCREEN')),
  CLICK_ON_CLOSE_CONFIRM_YOUR_IDENTITY: unwrapped(event('CLICK_ON_CLOSE_CONFIRM_YOUR_IDENTITY')),
  CLICK_ON_RESEND_2FA_OTP_CODE: unwrapped(event('CLICK_ON_RESEND_2FA_OTP_CODE')),
  CLICK_ON_CONFIRM_AND_LOGIN: unwrapped(event('CLICK_ON_CONFIRM_AND_LOGIN')),
  CONFIRM_AND_LOGIN_ERROR: unwrapped(event('CONFIRM_AND_LOGIN_ERROR')),
  CONFIRM_AND_LOGIN_SUCCESS: unwrapped(event('CONFIRM_AND_LOGIN_SUCCESS')),
  AUTOLOGIN_SUCCESS: unwrapped(event('AUTOLOGIN_SUCCESS')),
  CHECKLOGIN: unwrapped(event('CHECKLOGIN')),
};
