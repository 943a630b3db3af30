import { LoginConstants } from '../constants/LoginConstants';
import { Filters } from '../utils/Filters';

const { loginUserName, password: passwordTexts } = LoginConstants.Msg.VALIDATIONS;

/** Why an e-mail address, user name or number cannot be used; null for one that can. */
export function loginIdError(text: string): string | null {
  if (!text) return loginUserName.isEmptyV2;
  return Filters.filterOnlyChar(text) ? loginUserName.onlyChars : null;
}

export function userNameError(text: string): string | null {
  if (!text) return loginUserName.isEmpty;
  return Filters.filterOnlyNumber(text) || Filters.filterOnlyChar(text) ? loginUserName.onlyNumbers : null;
}

export function passwordError(text: string): string | null {
  if (!text) return passwordTexts.isEmpty;
  return text.length < 6 || text.length > 12 ? passwordTexts.invalidLength : null;
}
