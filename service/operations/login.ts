/*
 * Signs users in by one-time code, password, saved token or social account, and registers those it
 * doesn't know yet. The flows take two requests: the first sends a code and hands out a challenge
 * or transaction id, the second checks the answer and calls `logIn`. State between the two lives
 * in `world.users`: codes by mobile, begun logins by challenge, invitations by mobile, and
 * half-finished logins by session id. A password login of a user with a second factor stays
 * pending until a code confirms it.
 */
import { openOperation, Refusal } from '../http/operation';
import { anything, flag, number, oneOf, optional, record, text } from '../http/shape';
import { whoInvites } from '../world/referrals';
import { WELCOME_GIFT } from '../world/seedUsers';
import { DEVELOPMENT_PASSWORD, type User } from '../world/users';
import type { World } from '../world/World';

/** What every login request may carry beside its own members. */
const device = {
  deviceId: optional(text),
  deviceName: optional(text),
  nae: anything,
  geoLocState: optional(text),
  captchaToken: optional(text),
};

const SECOND_FACTOR = 120;
const LOGIN = { mobile: 603, userName: 602, guardedUserName: 604, email: 606, secondFactor: 999 };

/**
 * Only the two-factor step passes a `status` (400); for the other callers it stays undefined and
 * `Refusal` decides.
 */
function mustMatchOtp({ users }: World, mobile: string, otp: string, status?: number) {
  if (!users.takeCode(mobile, otp)) throw new Refusal(1301, 'Incorrect OTP. Please try again', { status });
}

function mustBeNumber(mobile: string) {
  if (!/^\d{10}$/.test(mobile)) throw new Refusal(1201, 'Please enter a valid mobile number');
}

/** On a first start the client sends no code yet: the install itself knows who has invited the user. */
function codeOfInstall(attribution: unknown) {
  // The attribution is unchecked input, so null, a missing member or an unexpected form must end
  // in undefined and not in a TypeError.
  const { utmParams } = (attribution ?? {}) as { utmParams?: { reqQueryParams?: { refCode?: unknown } } };
  const code = utmParams?.reqQueryParams?.refCode;
  // The code passed no shape check on its way in, so a value that isn't text is dropped here.
  return text.accepts(code) ? code : undefined;
}

function register(world: World, identity: Pick<User, 'mobile'> & Partial<Pick<User, 'email' | 'invitedBy'>>) {
  const user = world.users.add(identity);
  // The user is added first because the ledger entry needs the new id. In the poor scenario the
  // account starts without the gift.
  if (!world.scenario.isEverybodyPoor) {
    world.ledger.post(user.id, world.now(), 'Welcome gift', WELCOME_GIFT);
  }
  return user;
}

function entryOf(login: string, { mobile, email, hasSecondFactor }: User) {
  // The mobile is compared first, then the email, and whatever matches neither counts as a user
  // name. Only the typed login is lowercased, so stored emails have to be in lower case already. A
  // user name gives code 604 with a second factor and 602 without, both with `userInput` 2.
  if (login === mobile) return { reasonCode: LOGIN.mobile, userInput: 1 };
  if (login.toLowerCase() === email) return { reasonCode: LOGIN.email, userInput: 3 };
  return { reasonCode: hasSecondFactor ? LOGIN.guardedUserName : LOGIN.userName, userInput: 2 };
}

/**
 * Sends the code, then returns the refusal for the caller to throw. The body carries the mobile
 * because a user who logged in by name hasn't sent it.
 */
function secondFactor({ users }: World, { mobile }: User) {
  users.sendCode(mobile);
  return new Refusal(SECOND_FACTOR, 'Please verify your mobile number', { body: { error: { mobile } } });
}

export const loginAnswers = {
  '/api/fl/auth/v3/getOtp': openOperation(
    { ...device, email: optional(text), mobile: text, state: optional(text), refCode: optional(text) },
    ({ world, body: { mobile, email, refCode, nae } }) => {
      mustBeNumber(mobile);
      const user = world.users.find(mobile);
      // The email matters only for a mobile without an account; a known user passes whatever email
      // comes along.
      if (!user && email && world.users.find(email)) throw new Refusal(1202, 'Email is already registered');
      // A code in the request wins; a missing or empty one falls back to that of the install.
      const host = whoInvites(world, refCode || codeOfInstall(nae));
      // There may be no account yet, so the invitation is kept under the mobile until
      // `authenticate` registers the user and reads it.
      if (host) world.users.invitations.set(mobile, host.id);
      // A known mobile begins a login and gets its challenge; a new one gets an identifier built
      // from the number.
      const identity = user
        ? { challenge: world.users.beginLogin(user) }
        : { uniqueIdentifier: `new-${mobile}` };
      return {
        success: 1,
        data: {
          isLogin: !!user,
          otpTransactionId: world.users.sendCode(mobile),
          reasonCode: 601,
          userInput: 1,
          ...identity,
        },
      };
    },
  ),
  '/api/fl/auth/v3/authenticate': openOperation(
    {
      ...device,
      mobile: text,
      isLogin: flag,
      otp: text,
      keepMeSignedIn: flag,
      reasonCode: optional(number),
      challenge: optional(text),
      uniqueIdentifier: optional(text),
    },
    ({ world, body: { mobile, otp }, logIn }) => {
      // Checked before the lookup, so a wrong code never creates an account.
      mustMatchOtp(world, mobile, otp);
      const known = world.users.find(mobile);
      // The inviter counts at registration only; without a stored invitation `invitedBy` is
      // undefined.
      const user = known ?? register(world, { mobile, invitedBy: world.users.invitations.get(mobile) });
      logIn(user);
      const identity = { userId: user.id, challenge: user.challenge };
      return { success: true, ...identity, data: { register: !known, ...identity } };
    },
  ),
  '/api/fl/auth/v2/getLogin': openOperation({ ...device, loginid: text }, ({ world, body: { loginid } }) => {
    const user = world.users.find(loginid);
    if (!user) throw new Refusal(1101, 'There is no account of this name', { status: 401 });
    const entry = entryOf(loginid, user);
    // This challenge is how `/api/fl/auth/v2/login` finds the user again, since that request
    // carries no login name.
    const challenge = world.users.beginLogin(user);
    return { success: true, data: { ...entry, transactionId: world.users.sendCode(user.mobile), challenge } };
  }),
  '/api/fl/auth/v2/login': openOperation(
    {
      ...device,
      reasonCode: number,
      challenge: text,
      keepMeSignedIn: optional(flag),
      otp: optional(text),
      passwd: optional(text),
    },
    ({ world, body: { challenge, otp, passwd }, logIn }) => {
      const user = world.users.begunLogin(challenge);
      if (!user) throw new Refusal(1102, 'Please start again');
      // A code takes precedence: the password is compared only when `otp` is missing or empty.
      if (otp) mustMatchOtp(world, user.mobile, otp);
      else if (passwd !== DEVELOPMENT_PASSWORD)
        throw new Refusal(1103, 'Incorrect password. Please try again');
      // A user who came with a code has already proved the mobile, so just password logins need
      // the second step.
      const needsMore = !otp && user.hasSecondFactor;
      // Must run before the refusal below ends the handler: `loginTwoFactorOtp` later finds the
      // waiting user by session id alone.
      logIn(user, needsMore);
      if (needsMore) throw secondFactor(world, user);
      return { success: true, challenge: user.challenge, userId: user.id };
    },
  ),
  '/api/fl/auth/v2/autoLogin': openOperation(
    { ...device, userId: anything, token: text, passwd: optional(text), keepMeSignedIn: optional(flag) },
    ({ world, body: { userId, token }, logIn }) => {
      const user = world.users.byChallenge(token);
      // The user id may arrive as text or number, so it's converted first: "42" and 42 both match
      // user 42. A token that belongs to another id is refused.
      if (!user || user.id !== Number(userId)) throw new Refusal(1104, 'Please log in again');
      logIn(user);
      return { success: true, challenge: user.challenge };
    },
  ),
  '/j_spring_security_check': openOperation(
    { ...device, j_username: text, j_password: text },
    ({ world, body: { j_username, j_password }, logIn }) => {
      // Failures here are ordinary replies with `success` as the string 'false', not thrown
      // refusals as in the other logins.
      const refused = (ErrorCode: number, reason: string, reasonCode?: number) => ({
        success: 'false',
        error: { ErrorCode, reason, reasonCode },
      });
      const user = world.users.find(j_username);
      if (!user || j_password !== DEVELOPMENT_PASSWORD) return refused(1103, 'Bad credentials');
      // With a second factor the login is recorded as pending, and the reply below is a refusal
      // although the password was right.
      logIn(user, user.hasSecondFactor);
      if (!user.hasSecondFactor) return { success: 'true' };
      world.users.sendCode(user.mobile);
      return refused(SECOND_FACTOR, 'Second factor needed', LOGIN.secondFactor);
    },
  ),
  '/api/fl/account/v1/sendOtp': openOperation(
    { otpOnCall: flag, otpType: oneOf(1, 6, 7, 8), mobile: optional(text), transactionId: optional(text) },
    // Who came by name has no number to send; the transaction knows it.
    ({ world, body: { mobile, transactionId } }) => {
      // With neither a mobile nor a known transaction this becomes an empty string, which the next
      // check refuses with 1201.
      const number = mobile || world.users.numberOf(transactionId ?? '') || '';
      mustBeNumber(number);
      return { transactionId: world.users.sendCode(number) };
    },
  ),
  '/api/fl/account/v1/loginTwoFactorOtp': openOperation(
    { verificationText: text, deviceId: optional(text), authType: number },
    ({ world, ssid, body, logIn }) => {
      const user = world.users.awaitingSecondFactor(ssid);
      // A code in a good reply isn't read here.
      if (!user) throw new Refusal(1102, 'Please start again', { status: 401 });
      mustMatchOtp(world, user.mobile, body.verificationText, 400);
      // Called without the second argument, unlike in the password step, which completes the
      // pending login.
      logIn(user);
      return { success: true, userId: user.id };
    },
  ),
  '/player/mobileverification/verifyotp': openOperation(
    { otp: text, journeyId: text, journeyType: number, transactionId: optional(text) },
    ({ world, user, ssid, body: { otp }, logIn }) => {
      // Serves a user who is already logged in as well as one still waiting for the second factor.
      const who = user ?? world.users.awaitingSecondFactor(ssid);
      if (!who) throw new Refusal(1102, 'Please start again');
      mustMatchOtp(world, who.mobile, otp);
      logIn(who);
      return { status: true };
    },
  ),
  '/api/fl/baf/v1/validateInviteCode': openOperation({ inviteCode: text }, ({ world, body }) => ({
    data: { status: whoInvites(world, body.inviteCode) ? 'success' : 'failure' },
  })),
  '/api/fl/auth/v3/social/login': openOperation(
    { ...device, value: record, attributionData: anything },
    ({ world, body: { value, nae }, logIn }) => {
      // The address is derived from the social id, so the same id finds the same account next
      // time. An id "A7" gives the name part "sociala7", in the lower case that `entryOf` compares
      // with.
      const email = `social${value.social_userid}@example.com`.toLowerCase();
      const known = world.users.find(email);
      // Used only if the account is new; an existing one keeps the inviter it has.
      const invitedBy = whoInvites(world, codeOfInstall(nae))?.id;
      logIn(known ?? register(world, { mobile: '', email, invitedBy }));
      return { success: true, data: { register: !known } };
    },
  ),
};
