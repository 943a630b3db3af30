import { LoginConstants } from '../constants/LoginConstants';

const { FACEBOOK_ERROR_S_CODE: sCode } = LoginConstants.Api;
const { SUPPORT_EMAIL, FAIR_PLAY_EMAIL } = LoginConstants.Config;

const tryAgain = ['Error Occurred', 'Something went wrong, Please try again'] as const;

/** Title and message of the dialog, by the status code of the social-login reply. */
export const facebookErrors: Readonly<Record<number, readonly [title: string, message: string]>> = {
  [sCode.COULD_NOT_FETCH_DETAILS]: tryAgain,
  [sCode.EMPTY_PAYLOAD]: tryAgain,
  [sCode.NOT_ALLOWED]: [
    'Not authorized',
    `User not allowed to login from this network. For further information, please contact ${SUPPORT_EMAIL}`,
  ],
  [sCode.IP_MISSING]: ['IP missing', 'IP is missing'],
  [sCode.ACCOUNT_CLOSED]: [
    'Account Closed',
    `Account has been closed.For further information, please contact ${FAIR_PLAY_EMAIL}`,
  ],
};

/** Codes of accounts that lack an e-mail address or a number, or are registered already: to be linked first. */
export const needsAccountLinking: readonly number[] = [
  sCode.FB_EMAIL_MISSING,
  sCode.ALREADY_REGISTERED,
  sCode.FB_PHONE_MISSING,
  sCode.FB_EMAIL_AND_PHONE_MISSING,
];
