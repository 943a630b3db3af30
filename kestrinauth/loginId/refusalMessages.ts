import { LoginConstants } from '../constants/LoginConstants';

const formLoginMessages = [
  [['closed'], 'Account has been Closed!'],
  [['credentials'], 'Invalid Username/Email or Password'],
  [['unknown error', 'User not allowed'], 'Not authorised to login from this network'],
  [['Self-Exclusion'], 'We are facing some issue, Please try again later...'],
] as const;

/** What the user reads for the reason that the form login gives. */
export function formLoginMessage(reason: string): string {
  const known = formLoginMessages.find(([parts]) => parts.some((part) => reason.includes(part)));
  return known?.[1] ?? 'Something went wrong';
}

/** What the error status of the first step says about the account. */
export function statusMessage(status: number | undefined): string | null {
  if (status === 401) return 'Account does not exist. Please register.';
  const { FAIR_PLAY_EMAIL } = LoginConstants.Config;
  return status === 403
    ? `Account has been closed.For further information, please contact ${FAIR_PLAY_EMAIL}`
    : null;
}
