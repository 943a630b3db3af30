import { defineOperation } from '../defineOperation';
import { JOURNEYS } from '../journeys';
import { unread } from '../readReply';

/** Passed on as the caller gives it. */
type Details = Record<string, unknown>;
const asGiven = (details: Details) => details;

export const accountOperations = {
  logout: defineOperation({
    path: '/api/signup/v1/logout',
    // The host has deleted the cookies by now; without one the service wouldn't know which session to end.
    headers: (ssid?: string): Record<string, string> => (ssid ? { Cookie: `SSID=${ssid}` } : {}),
    // Nobody waits longer, and a later reply would take the cookies of whoever has logged in since.
    timeout: 2000,
    reply: unread,
  }),
  checkNetworkConnection: defineOperation({ path: '/api/checkConnection', reply: unread }),
  checkLogin: defineOperation({
    path: 'api/signup/v1/checkLogin',
    body: () => ({ source: 'lobby' as const }),
    reply: unread,
  }),
  getZkData: defineOperation({ path: 'api/config/webApp/v1/appConfig.json', reply: unread }),
  getUserBalance: defineOperation({ path: 'api/myAccountApi/v1/getCashBalance', reply: unread }),
  getUserPromoCash: defineOperation({ path: 'api/myAccountApi/v1/getPromoCashBalance', reply: unread }),
  getBonusList: defineOperation({ path: '/api/myAccountApi/v1/bonusList', reply: unread }),
  initPayment: defineOperation({ path: 'api/addCashApi/v1/initPayment', body: asGiven, reply: unread }),
  checkPromoCode: defineOperation({
    path: 'api/addCashApi/v1/checkPromoCode',
    body: asGiven,
    reply: unread,
    wholeReply: true,
    journey: JOURNEYS.ADD_CASH,
  }),
  updateMontlyLimit: defineOperation({
    path: 'api/addCashApi/v1/updateMonthlyLimit',
    body: (newLimit: number, from: string, kycStatus: number) => ({ newLimit, from, kycStatus }),
    reply: unread,
  }),
  requestDailyLimitRaise: defineOperation({
    path: 'api/addCashApi/v1/requestDailyLimitRaise',
    body: (newLimit: number, mobileNo: string) => ({ newLimit, mobileNo }),
    reply: unread,
  }),
  requestMaxMonthlyLimitRaise: defineOperation({
    path: 'api/addCashApi/v1/requestMaxMonthlyLimitRaise',
    body: (newLimit: number, mobileNo: string) => ({ newLimit, mobileNo }),
    reply: unread,
  }),
  postAddressFormData: defineOperation({
    path: 'api/myAccountApi/v1/saveAddressDetails',
    body: asGiven,
    reply: unread,
    wholeReply: true,
  }),
  getUserDetailsforAddressForm: defineOperation({
    path: 'api/myAccountApi/v1/getAddressPageDetails',
    body: () => ({ isGarbage: 'whatDoYouThink' as const }),
    reply: unread,
  }),
  getPostalCodeData: defineOperation({
    path: 'api/myAccountApi/v1/getPostalCodeDetails',
    body: asGiven,
    reply: unread,
    wholeReply: true,
  }),
  validateOTP: defineOperation({
    path: 'api/myAccountApi/v1/validateOtpAndSaveMobile',
    body: asGiven,
    reply: unread,
    wholeReply: true,
    journey: JOURNEYS.ADD_CASH,
  }),
  sendOTP: defineOperation({
    path: 'api/myAccountApi/v1/resendOtp',
    body: asGiven,
    reply: unread,
    wholeReply: true,
    journey: JOURNEYS.ADD_CASH,
  }),
  listDocTypes: defineOperation({ path: '/api/fl/kyc/v1/listDocTypes', reply: unread }),
  uploadKYCDocs: defineOperation({ path: '/api/fl/kyc/v1/upload', body: asGiven, reply: unread }),
  getKYCStatus: defineOperation({ path: '/api/fl/kyc/v1/getStatus', reply: unread }),
  getUserMessageFromEDSMessage: defineOperation({
    path: '/api/fl/kyc/v1/getUserMessageFromEDSMessage',
    body: asGiven,
    reply: unread,
  }),
  register: defineOperation({
    path: '/api/signup/v1/register',
    body: asGiven,
    reply: unread,
    wholeReply: true,
  }),
  login: defineOperation({ path: '/api/signup/v1/login', body: asGiven, reply: unread, wholeReply: true }),
  resendTFAOtp: defineOperation({
    path: '/api/signup/v1/resendOTP',
    body: (transactionId: string) => ({ otpOnCall: false as const, transactionId }),
    reply: unread,
  }),
  verifyTFAOtp: defineOperation({
    path: '/api/signup/v1/verifyOTP',
    body: (otp: string, deviceId: string) => ({ verificationText: otp, deviceId }),
    reply: unread,
  }),
  getStateForGeoLoc: defineOperation({ path: '/api/fl/geo/v1/getState', body: asGiven, reply: unread }),
};
