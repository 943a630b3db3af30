import { LoginSubStatus, OTPScreenViewType } from '../constants/enums';
import type { SecondStepState } from './secondStepState';
import { subStatusRule } from './subStatuses';

type Step = Pick<
  SecondStepState,
  'currentViewType' | 'loginSubStatus' | 'displayName' | 'mobileNumber' | 'userName' | 'userInput'
>;

export function getHeaderText({ currentViewType, loginSubStatus, displayName }: Step): string {
  switch (currentViewType) {
    case OTPScreenViewType.changeMobileNumber:
      return 'Change Mobile Number';
    case OTPScreenViewType.TwoFA:
      return loginSubStatus && loginSubStatus !== LoginSubStatus.TWOFA_ACTUAL_SCREEN
        ? 'Verify with OTP'
        : 'Confirm your identity';
    case OTPScreenViewType.Password:
      return displayName ? 'Link with Facebook' : 'Login with Password';
    case OTPScreenViewType.Facebook:
      return 'Link with Facebook';
    case OTPScreenViewType.Apple:
      return 'Link with Apple';
    default:
      return 'Verify with OTP';
  }
}

export function getStatusText(step: Step): string {
  switch (step.currentViewType) {
    case OTPScreenViewType.verifyMobileNumber:
      return `SMS sent to ${step.mobileNumber}`;
    case OTPScreenViewType.verifyMobileNumberTP1:
      return `OTP sent to your mobile no. +91 ${step.mobileNumber}`;
    case OTPScreenViewType.TwoFA:
      return subStatusRule(step.loginSubStatus).subText(step.userName, step.userInput);
    default:
      return '';
  }
}
