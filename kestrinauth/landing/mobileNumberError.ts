import { LoginConstants } from '../constants/LoginConstants';

const { isEmpty, invalidLengthOrFormat } = LoginConstants.Msg.VALIDATIONS.mobileNo;

/** Why a number cannot be used; null for one that can. */
export function mobileNumberError(mobileNo: string): string | null {
  if (!mobileNo) return isEmpty;
  return mobileNo.length !== 10 || mobileNo.startsWith('0') ? invalidLengthOrFormat : null;
}
