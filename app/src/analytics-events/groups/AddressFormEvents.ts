/*
 * Lists the events of a form with address, birth date and one-time password fields, each made from
 * a label alone, with no slots and no journey.
 */
import { eventsOf } from '../eventKinds';

/**
 * Called without a journey, so the definitions have no `journey` key at all.
 */
const event = eventsOf();

/**
 * The label is what identifies the event, not the key. They can differ in more than case: the
 * cross button's label says 'cross_tab', so changing a key to match must leave the label alone.
 */
export const AddressFormEvents = {
  MOBILE_NUMBER_PREVERIFIED: event('MOBILE_NUMBER_PREVERIFIED'),
  ADDRESS_FORM_INPUT_CLICK: event('ADDRESS_FORM_INPUT_CLICK'),
  WEAK_PASSWORD_SHOWN: event('WEAK_PASSWORD_SHOWN'),
  OTP_VERIFY_CTA_CLICK: event('OTP_VERIFY_CTA_CLICK'),
  WHY_LINK_CLICK: event('WHY_LINK_CLICK'),
  EYE_ICON_CLICK: event('EYE_ICON_CLICK'),
  DATE_PICKER_OPEN: event('DATE_PICKER_OPEN'),
  SEND_OTP_CLICK: event('SEND_OTP_CLICK'),
  OTP_FORM_SHOWN: event('OTP_FORM_SHOWN'),
  RESEND_OTP_CLICK: event('RESEND_OTP_CLICK'),
  FIRST_NAME_BLANK_ERROR: event('FIRST_NAME_BLANK_ERROR'),
  LAST_NAME_BLANK_ERROR: event('LAST_NAME_BLANK_ERROR'),
  ADDRESS_LENGTH_ERROR: event('ADDRESS_LENGTH_ERROR'),
  PINCODE_BLANK_ERROR: event('PINCODE_BLANK_ERROR'),
  MOBILE_BLANK_ERROR: event('MOBILE_BLANK_ERROR'),
  SEND_OTP_ERROR: event('SEND_OTP_ERROR'),
  VALIDATE_OTP_ERROR: event('VALIDATE_OTP_ERROR'),
  MOBILE_INVALID_ERROR: event('MOBILE_INVALID_ERROR'),
  CLICK_ON_DOB_FIELD: event('click_on_dob_field'),
  CLICK_ON_DATE_IN_DOB_FIELD: event('click_on_date_in_dob_field'),
  CLICK_ON_MONTH_IN_DOB_FIELD: event('click_on_month_in_dob_field'),
  CLICK_ON_YEAR_IN_DOB_FIELD: event('click_on_year_in_dob_field'),
  CLICK_ON_CROSS_BUTTON_IN_OTP_FORM: event('click_on_cross_tab_in_otp_form'),
  T_AUTOREAD_OTP: event('autoread_otp'),
};
