/*
 * Feeds params to single events and compares everything that enrich returns, slot name included.
 * The cases cover renaming, the choice of slot, and which empty values are kept or left out.
 */
import { TaxonomyEvents } from './TaxonomyEvents';

const { OTP, LoginReg, Facebook, APPLOAD } = TaxonomyEvents;

// Each row holds a title, an event, its params and the expected result. An empty slot is expected
// as an empty object, not as a missing one.
test.each([
  [
    'a renamed member',
    LoginReg.REGISTRATION_SUCCESS,
    { bafInviteCode: 'A' },
    { str3: { baf_invite_code: 'A' } },
  ],
  ['members of other slots', LoginReg.INVALID_MOBILE, { error_message: 'x' }, { str3: {} }],
  ['the second slot', APPLOAD.APP_LOAD_LOGIN_REG, { hardware_id: 'd' }, { str2: { hardware_id: 'd' } }],
  [
    'a status without an error',
    OTP.OTP_VERIFICATION_STATUS,
    { status: 1, errorCode: 0, SSID: 's' },
    { str3: { status: 1, errorMsg: '', errorCode: null, SSID: 's' } },
  ],
  [
    'an empty invite code',
    Facebook.FB_LOGIN_SUCCESS,
    { baf_invite_code: '' },
    { str3: { baf_invite_code: '' } },
  ],
  ['no invite code', Facebook.FB_LOGIN_SUCCESS, { baf_invite_code: null }, { str3: {} }],
  ['an icon without the session', OTP.CLICK_ON_EYE_ICON, { SSID: 's' }, { str3: {} }],
])('%s', (_case, event, params, slot) => expect(event.enrich({}, params)).toEqual(slot));
