import { setDataForAutoLogin } from './autoLoginStore';
import { getInitPointStringForLoginRegScreen, getInitPointStringForVerifyScreen } from './initPoints';
import { asRecord, asText, type JsonRecord } from './json';
import { extractSSIDFromResponse, getCookieHeader, isDowntime } from './replyHeaders';

/** The referral code that the install came with. */
export const referralCode = (naeData: JsonRecord) =>
  asText(asRecord(asRecord(naeData.utmParams).reqQueryParams).refCode);

export const LoginReg = {
  getCookieHeader,
  extractSSIDFromResponse,
  isDowntime,
  setDataForAutoLogin,

  isValidMobileNumber: (text: string) => /^\d{10}$/.test(text),

  getInitPointStringForLoginRegScreen,
  getInitPointStringForVerifyScreen,
};
