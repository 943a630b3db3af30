import type { LoginReply } from '../api/LoginReply';
import { LoginConstants } from '../constants/LoginConstants';
import { isIOS } from '../native/phone';
import { setDataForAutoLogin } from './autoLoginStore';
import { extractSSIDFromResponse, getCookieHeader } from './cookies';
import { asRecord, asText, type JsonRecord } from './json';
import { fixedUserAgent } from './userAgent';

const InviteCodeVisibility = { always: 2, never: 0 };

/** The referral code that the install came with. */
export const referralCode = (naeData: JsonRecord) =>
  asText(asRecord(asRecord(naeData.utmParams).reqQueryParams).refCode);

type SessionApi = { checkLogin(): Promise<unknown>; getHMSData(pageName: string): Promise<unknown> };

export const LoginReg = {
  getCookieHeader,
  extractSSIDFromResponse,
  setDataForAutoLogin,

  isDowntime: (reply: LoginReply) => String(reply.headers.downtime ?? '').includes('true'),

  showInviteCodeField(experimentData: unknown, naeData: JsonRecord): boolean {
    if (isIOS()) return true;
    const feature = asRecord(asRecord(experimentData).BAF_Invite_code);
    const visibility = asRecord(feature.configMap).showInviteCode ?? InviteCodeVisibility.never;
    if (visibility === InviteCodeVisibility.never) return false;
    return visibility === InviteCodeVisibility.always || referralCode(naeData) !== '';
  },

  isValidMobileNumber: (text: string) => /^\d{10}$/.test(text),

  getInitPointStringForLoginRegScreen: (screen: unknown) =>
    screen === LoginConstants.Screen.LOGIN_WITH_PHONE_SCREEN ? 'registration_screen' : 'app_open',

  getInitPointStringForVerifyScreen: (screen: unknown) =>
    screen === LoginConstants.Screen.LOGIN_WITH_PHONE_SCREEN ? 'registration_screen' : 'login_screen',

  getConfigData(checkLogin: JsonRecord, hmsData: unknown, zkData: unknown, version: string): string {
    return JSON.stringify({
      hmsData,
      userParams: { userId: checkLogin.userId, phoneNo: checkLogin.mobile },
      zkData,
      appFlavor: LoginConstants.Config.LUMBREL_PRIMARY,
      ssid: checkLogin.ssid,
      isCashPlayer: checkLogin.isCashPlayer,
      useragent: fixedUserAgent(version),
    });
  },

  checkLoginAndHMSCall: (api: SessionApi) => Promise.all([api.checkLogin(), api.getHMSData('lobby')]),
};
