import { LoginSubStatus, userInputType } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';

const { BRONDEL_OTP_TYPE: OtpType } = LoginConstants.Api;

type Submit = 'verifyOTPV3' | 'verifyOTP' | 'loginV2Step2';

type SubStatusRule = {
  /** The step begins with the password, whatever view its opener names. */
  opensPassword: boolean;
  /** What the submit of an OTP view calls. */
  submit: Submit;
  /** The `otpType` of a resend. */
  otpType: number;
  canCall: boolean;
  canChange: boolean;
  /** The OTP view offers the password, and the password view the OTP. */
  linksToPassword: boolean;
  linksToOtp: boolean;
  subText: (userName: string, userInput: number) => string;
};

const byEmailAndMobile = (userName: string, userInput: number) => {
  if (userInput === userInputType.mobile) {
    return `An OTP has been sent to your registered email ID & ${userName}`;
  }
  return userInput === userInputType.email
    ? `An OTP has been sent to your registered mobile number & ${userName}`
    : 'An OTP has been sent to your registered email ID & mobile number';
};

const byEmail = (userName: string, userInput: number) =>
  `An OTP has been sent to ${userInput === userInputType.email ? userName : 'registered email ID'}`;

const toMobile = () => 'Enter OTP sent to your mobile number';
const noText = () => '';
const nameAlone = (userName: string) => userName;

const otpLogin = {
  opensPassword: false,
  submit: 'loginV2Step2',
  otpType: OtpType.LOGIN,
  canCall: false,
  canChange: false,
  linksToPassword: true,
  linksToOtp: true,
  subText: noText,
} satisfies SubStatusRule;

const passwordLogin = { ...otpLogin, opensPassword: true, linksToOtp: false, subText: nameAlone };

const withoutStatus: SubStatusRule = {
  ...otpLogin,
  submit: 'verifyOTPV3',
  otpType: OtpType.MANDATORY_OTP,
  canCall: true,
  canChange: true,
  subText: toMobile,
};

const rules: Readonly<Record<number, SubStatusRule>> = {
  [LoginSubStatus.OTP_ONLY_SCREEN]: {
    ...otpLogin,
    canCall: true,
    linksToPassword: false,
    linksToOtp: false,
    subText: byEmailAndMobile,
  },
  [LoginSubStatus.PASSWD_ONLY_SCREEN]: passwordLogin,
  [LoginSubStatus.OTP_WITH_PASSWD_SCREEN]: { ...otpLogin, canCall: true, subText: byEmailAndMobile },
  [LoginSubStatus.TWOFA_PWD_ONLY_SCREEN]: passwordLogin,
  [LoginSubStatus.OTP_TO_EMAIL_ONLY_SCREEN]: {
    ...otpLogin,
    otpType: OtpType.EMAIL_ONLY,
    linksToPassword: false,
    linksToOtp: false,
    subText: byEmail,
  },
  [LoginSubStatus.OTP_TO_EMAIL_ONLY_WITH_PASSWORD_SCREEN]: {
    ...otpLogin,
    otpType: OtpType.EMAIL_ONLY,
    subText: byEmail,
  },
  [LoginSubStatus.OTP_ONLY_DUMMY_SCREEN]: otpLogin,
  [LoginSubStatus.TWOFA_ACTUAL_SCREEN]: {
    ...otpLogin,
    submit: 'verifyOTP',
    otpType: OtpType.TWOFA,
    canCall: true,
    linksToPassword: false,
    subText: toMobile,
  },
  [LoginSubStatus.MANDATORY_MOBILE_VERIFICATION]: {
    ...withoutStatus,
    otpType: OtpType.LOGIN,
    subText: noText,
  },
};

/** A code that is not in the table is a login by OTP: the service may add reasons. */
export const subStatusRule = (subStatus: number): SubStatusRule =>
  subStatus === 0 ? withoutStatus : (rules[subStatus] ?? otpLogin);
