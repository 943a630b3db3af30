/*
 * Tells the client whether somebody is logged in, with the account and balances if so, and logs
 * users out. The operations are open ones, so they also run without a user, and sessionOf has to
 * deal with null itself.
 */
import type { CheckLoginResponse } from '@/core/records/login';
import { WS } from '../http/addresses';
import { type Call, openOperation } from '../http/operation';
import { optional, text } from '../http/shape';
import type { User } from '../world/users';
import { accountBalance } from './money';

const NOBODY = { loggedIn: false } as const;

function sessionOf({ world, user, ssid, keepSession }: Call<unknown, User | null>) {
  // Leaves before keepSession and the balances, both of which are only for a known user.
  if (!user) return NOBODY;
  keepSession();
  const { cashBalance, depositString, withdrawable, nonwithdrawable, promocash, practicebalance } =
    accountBalance(world, user);
  // The id goes out under two names, and some balances are renamed from what accountBalance calls
  // them. A user counts as a cash player after one joining with a fee above 0.
  return {
    loggedIn: true,
    ssid,
    user_id: user.id,
    userId: user.id,
    mobile: user.mobile,
    email: user.email,
    loginId: user.loginId,
    isCashPlayer: world.joinings.some(({ userId, fee }) => userId === user.id && fee > 0),
    pathc_unique: user.hasOwnName ? 'true' : 'false',
    challenge: user.challenge,
    cashBalance,
    depositString,
    withdrawableString: withdrawable,
    nonwithdrawable,
    promoCash: promocash,
    funBalance: practicebalance,
    edsNotifierUrl: `${WS}/notifier`,
  } satisfies CheckLoginResponse;
}

const checkLogin = openOperation({ source: text, header: optional(text) }, sessionOf);
const logout = openOperation({}, ({ logOut }) => {
  logOut();
  return {};
});

/**
 * Paths that mean the same share one operation, so a change to it reaches both.
 */
export const sessionAnswers = {
  '/api/morvesh/v1/checkLogin': checkLogin,
  '/api/signup/v1/checkLogin': checkLogin,
  '/api/signup/v1/logout': logout,
  '/signup/logout': logout,
  '/api/checkConnection': openOperation({}, () => ({})),
};
