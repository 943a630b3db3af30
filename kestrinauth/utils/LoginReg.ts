import type { LoginReply } from '../api/LoginReply';
import { setDataForAutoLogin } from './autoLoginStore';
import { extractSSIDFromResponse, getCookieHeader } from './cookies';
import { getInitPointStringForLoginRegScreen, getInitPointStringForVerifyScreen } from './initPoints';
import { asRecord, asText, type JsonRecord } from './json';

/** The referral code that the install came with. */
export const referralCode = (naeData: JsonRecord) =>
  asText(asRecord(asRecord(naeData.utmParams).reqQueryParams).refCode);

export const LoginReg = {
  getCookieHeader,
  extractSSIDFromResponse,
  setDataForAutoLogin,

  isDowntime: (reply: LoginReply) => String(reply.headers.downtime ?? '').includes('true'),

  isValidMobileNumber: (text: string) => /^\d{10}$/.test(text),

  getInitPointStringForLoginRegScreen,
  getInitPointStringForVerifyScreen,
};
