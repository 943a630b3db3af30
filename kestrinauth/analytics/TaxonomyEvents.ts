/*
 * Declares the analytics events of the login screens as tables, which defineGroup turns into
 * definitions when the module loads. In a row, the first text is the label that is sent, and the
 * rest say which params go into the event's slot. Members shared by many rows are constants,
 * spread or placed into them. Params that a row doesn't name are dropped without a word, so a new
 * value has to be added here before it can be sent.
 */
import { getInitPointStringForVerifyScreen } from '../utils/initPoints';
import { defineEvent, defineGroup, type SlotMember, withoutSlot } from './defineGroup';
import type { LoginEventParams } from './LoginEventDefinition';

const LOGINREG = { journey: 'LOGINREG' };
/**
 * The journey alone doesn't decide the slot. Events of this journey go into str3 within
 * LoginRegEvents and into str2 within APPLOAD_EVENTS.
 */
const APPLOAD = { journey: 'APPLOAD' };

/**
 * A null becomes undefined, which the slot leaves out. An empty text is neither, so it is sent as
 * it is.
 */
const nullAsAbsent = (name: string) => (params: LoginEventParams) => params[name] ?? undefined;
/**
 * The code is sent under one name, but callers pass it under different ones. The argument is the
 * name to read from the params.
 */
const inviteCodeOf = (name: string): SlotMember => ['baf_invite_code', nullAsAbsent(name)];
/**
 * Derived from source_screen and not read from a param of its own, so a caller has to pass
 * source_screen to get a meaningful value.
 */
const otpInitiationPoint: SlotMember = [
  'otp_initiation_point',
  (params) => getInitPointStringForVerifyScreen(params.source_screen),
];
/**
 * Sends LOGIN whatever the params say. The Facebook and Apple rows name 'scenario' as plain text
 * instead, and so take it from the caller.
 */
const scenario: SlotMember = ['scenario', () => 'LOGIN'];
/**
 * Spread into a row, these are two separate members, and either is left out when its param is
 * undefined.
 */
const source = ['source_screen', 'source_form'] as const;
/**
 * The name before the colon is sent, the one after it is read: errorMsg 'x' goes out as
 * error_message 'x'. A caller that passes error_message here sends no message.
 */
const failure = ['status', 'error_message:errorMsg', 'error_code:errorCode'] as const;

/**
 * Two groups of different journeys are merged into one object, so their keys have to stay
 * distinct: a key used in both would keep only the later event. Labels may repeat.
 * 'login_register_using_mobile_clicked' stands in both groups, once with the source members and
 * once with hardware_id. None of the settings names a slot, so all of these events use str3.
 */
const LoginRegEvents = {
  ...defineGroup(LOGINREG, {
    SPLASH_SCREEN_LOADED: ['splash_screen_loading'],
    INTERMEDIATE_SCREEN_LOADED: ['load_of_intermediate_screen'],
    LOGIN_BUTTON_CLICKED: ['login_button_clicked'],
    REGISTER_BUTTON_CLICKED: ['register_button_clicked'],
    CONNECT_VIA_FACEBOOK: ['connect_via_facebook'],
    LOGIN_SCREEN_LOADED: ['login_screen_loaded', 'login_initiation_point:initiation_point'],
    KEEP_ME_LOGGED_IN: ['click_on_keep_me_signed_in', 'check_status', 'source_form'],
    FORGOT_PASSWORD_CLICK: ['click_on_forgot_password', ...source],
    USER_NAME_CLICKED: ['username_clicked', ...source, 'login_initiation_point:initiation_point'],
    EMAIL_CLICKED: ['email_clicked', ...source],
    MOBILE_CLICKED: ['mobile_clicked', ...source],
    PASSWORD_CLICKED: ['password_clicked', ...source],
    PASSWORD_EYE_CLICKED: ['password_eyeicon_click', 'eye_icon', ...source],
    CLICK_ON_LOGIN_BUTTON: ['click_on_login_button', 'loginType', 'login_initiation_point:initiation_point'],
    CLICK_ON_REGISTER_BUTTON: ['click_on_register_button'],
    LOGIN_VIA_FACEBOOK: ['facebook_login_button_clicked'],
    REGISTER_VIA_FACEBOOK: ['facebook_register_button_clicked'],
    LOGIN_SUCCESS: ['login_success', 'userId', 'SSID', 'source_form', 'source_screen'],
    LOGIN_FAILED: ['login_failed', 'error_code', 'error_message', ...source],
    REGISTRATION_SUCCESS: ['registration_success', 'baf_invite_code:bafInviteCode'],
    REGISTRATION_FAILED: [
      'registration_failure',
      'baf_invite_code:bafInviteCode',
      'error_code',
      'error_message',
    ],
    NEW_USER_REGISTER: ['new_user_register_here', ...source],
    LOGIN_REGISTER_WITH_MOBILE_CLICK: ['login_register_using_mobile_clicked', ...source],
    EXISTING_USER_LOGIN: ['existing_user_click_here', ...source],
    LOAD_REGISTER_SCREEN: ['registration_screen_loaded'],
    TnC_CLIKED: ['tnc_clicked', 'source_screen'],
    PRIVACY_CLIKED: ['privacy_clicked', 'source_screen'],
    DIRECTED_TO_LOGIN: ['directed_to_login_screen'],
  }),
  ...defineGroup(APPLOAD, {
    EMPTY_MOBILE: ['empty_mobile', 'hardware_id'],
    INVALID_MOBILE: ['invalid_mobile', 'hardware_id'],
    APP_LOAD_LOGIN_REG: ['appload_login_reg_screen', 'hardware_id'],
    INVALID_EMAIL: ['invalid_email', 'hardware_id'],
    EMPTY_EMAIL: ['empty_email', 'hardware_id'],
    LOGIN_REGISTER_USING_MOBILE_CLICKED: ['login_register_using_mobile_clicked', 'hardware_id'],
  }),
};

/**
 * An empty or missing SSID is left out altogether, unlike an empty invite code, which is kept.
 */
const otpSession: SlotMember = ['SSID', (params) => params.SSID || undefined];

/**
 * The group's settings append the session to each row, so no row names it. CLICK_ON_EYE_ICON is
 * defined outside the group because it goes without the session. OTP_VERIFICATION_STATUS computes
 * its error members so that both are present even on success: an errorCode of 0 is sent as null
 * and a missing errorMsg as an empty text. TWOFA_FIRST_FACTOR_STATUS names the same two as plain
 * text, so there they are absent when undefined.
 */
const OTP = {
  ...defineGroup(
    { ...LOGINREG, alwaysLast: otpSession },
    {
      VERIFY_OTP_SHOWN: ['verify_with_otp_screen_shown', ...source, otpInitiationPoint],
      CLICK_ON_ENTER_OTP: ['click_on_enter_otp', ...source, otpInitiationPoint],
      CLICK_ON_VERIFY_OTP: ['clicked_on_verify_otp', ...source, otpInitiationPoint],
      CLICK_ON_VERIFY_OTP_AUTO: ['clicked_on_verify_otp_auto', ...source],
      OTP_VERIFICATION_STATUS: [
        'otp_verification_status',
        ...source,
        'status',
        ['errorMsg', (params) => params.errorMsg || ''],
        ['errorCode', (params) => params.errorCode || null],
      ],
      CLICK_ON_CHANGE_NUMBER: ['clicked_on_changenumber', ...source],
      SAVE_GET_OTP_CLICKED: ['clicked_on_save_and_getotp', ...source],
      ERROR_CHANGE_NUMBER: ['changenumber_verification_error', ...source, 'error_message', 'error_code'],
      CANCEL_CHANGE_NUMBER_CLICKED: ['clicked_on_cancel_on_changenumber', ...source],
      GET_OTP_ON_CALL_CLICKED: ['clicked_on_getotp_on_call', ...source],
      OTP_SENT: ['otp_sent', ...source],
      OTP_AUTO_FETCHED: ['otp_autofetched', ...source],
      RESEND_OTP_CLICKED: ['clicked_on_resend_otp_button', ...source],
      OTP_PASSWORD_SWITCH: ['clicked_on_change_cta', ...source, 'current_screen:screen', scenario],
      PASSWORD_SUBMIT_CLICK: ['clicked_on_submit_password', ...source, 'current_screen:screen', scenario],
      PASSWORD_CLICKED: ['clicked_on_password_field', ...source],
      CLICK_LOGIN_WITH_PASSWORD: ['click_on_login_with_password', ...source, scenario],
      LOGIN_WITH_PASSWORD_SHOWN: ['login_with_password_shown', ...source, scenario],
      GO_BACK_BTN_CLICK: ['click_on_go_back_btn', ...source],
      TWOFA_SCREEN_SHOWN: ['twofa_screen_shown', 'source_screen'],
      TWOFA_SCREEN_SUBMIT_CLICKED: ['twofa_screen_submit_clicked', 'source_screen'],
      TWOFA_VERIFICATION_STATUS: ['twofa_verification_status', 'source_screen', ...failure],
      SUPPORT_LINK_CLICK: ['support_link_click', ...source, 'status'],
      TWOFA_RESEND_OTP_CLICK: ['twofa_resent_otp_click', 'source_screen'],
      TWOFA_RESEND_STATUS: ['twofa_resent_otp_status', 'source_screen', ...failure],
      TWOFA_GET_OTP_ON_CALL_CLICK: ['twofa_get_otp_on_call_click', 'source_screen'],
      LOAD_OF_USERNAME_POPUP: ['load_of_username_popup', 'source_screen'],
      TWOFA_FIRST_FACTOR_STATUS: [
        'twofa_first_factor_status',
        'source_screen',
        'status',
        'errorMsg',
        'errorCode',
      ],
    },
  ),
  CLICK_ON_EYE_ICON: defineEvent(['click_on_eyeIcon', 'source_screen'], LOGINREG),
};

/**
 * Success and failure read the invite code from different params, baf_invite_code and
 * bafInviteCode, though both send it as baf_invite_code. Likewise isAuto is sent as auto_reg, and
 * device_id as hardware_id. Some labels also occur in LoginRegEvents, so the label alone doesn't
 * tell which definition was used.
 */
const Facebook = defineGroup(LOGINREG, {
  CONNECT_VIA_FACEBOOK: ['connect_via_facebook'],
  LOGIN_VIA_FB: ['facebook_login_button_clicked'],
  REGISTER_VIA_FB: ['facebook_register_button_clicked'],
  LOAD_OF_LINKING_ACC_POP_UP: ['load_of_linking_accnt_popup', ...source, 'email_autofilled'],
  LOAD_OF_FB_EMAIL_FORM: ['load_of_fbemail_form', ...source],
  FB_LOGIN_SUCCESS: [
    'fbsignin_success',
    'source_screen',
    'scenario',
    'source_form',
    'auto_reg:isAuto',
    inviteCodeOf('baf_invite_code'),
  ],
  FB_LOGIN_FAILURE: [
    'fbsignin_failure',
    'source_screen',
    'error_code',
    'error_message',
    'source_form',
    'scenario',
    inviteCodeOf('bafInviteCode'),
  ],
  FB_LOGIN_CANCEL: ['fb_login_cancel', 'source_screen'],
  FB_SIGN_IN_DIALOG_CANCEL: ['cancel_clicked_on_fbsignin_screen', ...source],
  FB_SIGN_IN_DIALOG_SUBMIT: ['submit_clicked_on_fbsignin_screen', ...source],
  FB_PHONE_FORM_SHOWN: ['fb_phone_form_shown', 'hardware_id:device_id'],
});

/**
 * These go into str2. APP_LOAD_LOGIN_REG also exists in LoginRegEvents with the same label and
 * journey but in str3, so the group a caller picks decides where hardware_id arrives.
 */
const APPLOAD_EVENTS = defineGroup(
  { ...APPLOAD, slot: 'str2' },
  {
    APP_LOAD_LOGIN_REG: ['appload_login_reg_screen', 'hardware_id'],
    APP_LOAD_SUBMIT_BUTTON_CLICK: ['appload_submit_button_click', 'hardware_id'],
    APP_LOAD_VERIFY_OTP: ['appload_verify_otp', 'hardware_id'],
    APP_LOAD_CHECK_OTP_SUCCESS: ['appload_check_otp_success', 'hardware_id'],
    APP_LOAD_CHECK_LOGIN_SUCCESS: ['appload_check_login_success', 'hardware_id', 'userId'],
    APP_LOAD_AUTO_LOGIN_SUCCESS: ['appload_autologin_success', 'hardware_id', 'userId'],
  },
);

/**
 * The first two return an empty object from enrich and ignore their params, whereas a row without
 * members in a group would still return an empty str3. The failure event reads the form from
 * sourceForm, while the success event reads it from source_form.
 */
const Apple = {
  LOGIN_VIA_APPLE: withoutSlot('apple_login_button_clicked', 'LOGINREG'),
  REGISTER_VIA_APPLE: withoutSlot('apple_register_button_clicked', 'LOGINREG'),
  ...defineGroup(LOGINREG, {
    APPLE_SIGN_IN_DIALOG_SUBMIT: ['submit_clicked_on_applesignin_screen', ...source],
    APPLE_LOGIN_SUCCESS: [
      'applesignin_success',
      'source_screen',
      'scenario',
      'email_type:emailType',
      'source_form',
      'auto_reg:isAuto',
      inviteCodeOf('baf_invite_code'),
    ],
    APPLE_LOGIN_FAILURE: [
      'applesignin_failure',
      'source_screen',
      'error_code',
      'error_message',
      'scenario',
      'email_type:emailType',
      'source_form:sourceForm',
      inviteCodeOf('bafInviteCode'),
    ],
  }),
};

/**
 * Here error_message is the param and error_msg the name that is sent, the other way round than in
 * the rows that rename errorMsg. The other renamed members turn camel case params into names with
 * underscores.
 */
const BAF = defineGroup(LOGINREG, {
  HAVE_INVITE_CODE_PRESSED: ['have_an_invite_code', 'source_screen'],
  INVITE_CODE_CLICKED: ['click_on_invite_code', 'source_screen'],
  INVITE_CODE_FOCUS_OUT: ['focus_out_from_invite_code', 'source_screen'],
  INVITE_CODE_ERROR_SHOWN: [
    'have_an_invite_code_error_shown',
    'source_screen',
    'error_code',
    'error_msg:error_message',
  ],
  INVITE_CODE_VERIFIED: ['have_an_invite_code_tick', 'source_screen'],
  CROSS_BTN_CLICKED: ['users_clicking_on_cross_button', 'source_screen', 'click_type:clickType'],
  SKIP_AND_REGISTER_CLICKED: ['click_on_skip_and_register', 'source_screen', 'code_entered:codeEntered'],
  INVITE_CODE_PAGE_LOADED: ['invite_code_page_loaded', 'reg_type:regType'],
});

/** The events of the login screens, by group and key. */
export const TaxonomyEvents = {
  Login: { LOGIN_SCREEN_LOADED: withoutSlot('login_screen_load', 'GENERIC') },
  LoginReg: LoginRegEvents,
  OTP,
  Facebook,
  APPLOAD: APPLOAD_EVENTS,
  Apple,
  BAF,
};
