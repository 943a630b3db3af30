import { createHash, randomUUID } from 'node:crypto';
import type { Millis } from '@/core/records/units';
import { type Attributes, type Counters, seedAttributes, seedCounters } from './featureSeed';
import type { Posting } from './ledger';
import type { Pass } from './passes';

export type User = {
  id: number;
  loginId: string;
  mobile: string;
  email: string;
  isVip: boolean;
  hasAddress: boolean;
  hasSecondFactor: boolean;
  hasOwnName: boolean;
  /** The credential that a device keeps for its next automatic login; it outlives a restart of the service. */
  challenge: string;
  counters: Counters;
  attributes: Attributes;
  seenExperiments: Set<number>;
  vipSpend: number;
  /** Tax details, which hosts of private contests give. */
  hasPan: boolean;
  hostSince?: Millis;
  /** Whose code came with the registration, until both have been thanked for it. */
  invitedBy?: number;
};

/** Until the second factor is given, a session is good for nothing else. */
type Session = { user: User; isPending: boolean; hidesCash?: boolean };
type Wish = Partial<Omit<User, 'id'>> & { mobile: string };

/** The code that every one-time password is here, and the password of every user who has one. */
export const DEVELOPMENT_OTP = '123456';
export const DEVELOPMENT_PASSWORD = 'monsoon1';

export class Users {
  private readonly all: User[] = [];
  private readonly logins = new Map<string, User>();
  private readonly sessions = new Map<string, Session>();
  private readonly numbersWithCode = new Set<string>();
  private readonly transactions = new Map<string, string>();
  /** Who has invited the owner of a number that isn't registered yet. */
  readonly invitations = new Map<string, number>();

  add({ mobile, ...wish }: Wish): User {
    const id = 5001 + this.all.length;
    const user: User = {
      id,
      loginId: `player${id}`,
      mobile,
      email: `player${id}@example.com`,
      isVip: false,
      hasAddress: true,
      hasSecondFactor: false,
      hasOwnName: false,
      challenge: createHash('sha256').update(`${id} ${mobile}`).digest('hex'),
      counters: seedCounters(),
      attributes: seedAttributes(),
      seenExperiments: new Set(),
      vipSpend: 0,
      hasPan: false,
      ...wish,
    };
    this.all.push(user);
    return user;
  }

  get everybody(): readonly User[] {
    return this.all;
  }

  byId(id: number) {
    return this.all.find((user) => user.id === id);
  }

  byChallenge(challenge: string) {
    return this.all.find((user) => user.challenge === challenge);
  }

  /** Answers the name of the transaction, which doesn't tell the number to whoever came by another name. */
  sendCode(mobile: string): string {
    const name = randomUUID();
    this.numbersWithCode.add(mobile);
    this.transactions.set(name, mobile);
    return name;
  }

  numberOf(transaction: string) {
    return this.transactions.get(transaction);
  }

  /** A code opens the number that it was sent to, no other, and only once. */
  takeCode(mobile: string, otp: string) {
    return otp === DEVELOPMENT_OTP && this.numbersWithCode.delete(mobile);
  }

  /** Names a login that has begun; unlike the user's credential it opens nothing by itself. */
  beginLogin(user: User): string {
    const name = randomUUID();
    this.logins.set(name, user);
    return name;
  }

  begunLogin(name: string) {
    return this.logins.get(name);
  }

  /** By mobile number, user name or e-mail address. */
  find(login: string) {
    const wanted = login.trim().toLowerCase();
    if (!wanted) return undefined;
    return this.all.find(
      ({ mobile, loginId, email }) =>
        mobile === wanted || loginId.toLowerCase() === wanted || email.toLowerCase() === wanted,
    );
  }

  logIn(user: User, isPending = false): string {
    const ssid = randomUUID().replaceAll('-', '');
    this.sessions.set(ssid, { user, isPending });
    return ssid;
  }

  logOut(ssid: string) {
    this.sessions.delete(ssid);
  }

  ofSession(ssid = ''): User | null {
    const session = this.sessions.get(ssid);
    return session && !session.isPending ? session.user : null;
  }

  /** An app's requests say whether it hides offers of cash; its pages are to know it too. */
  noteApp(ssid: string, hidesCash: boolean) {
    const session = this.sessions.get(ssid);
    if (session) session.hidesCash = hidesCash;
  }

  hidesCash(ssid: string) {
    return this.sessions.get(ssid)?.hidesCash === true;
  }

  awaitingSecondFactor(ssid = ''): User | null {
    const session = this.sessions.get(ssid);
    return session?.isPending ? session.user : null;
  }
}

export type Joining = {
  userId: number;
  matchId: number;
  contestId: number;
  teamId: number;
  fee: number;
  payment: Posting;
  /** Boosters on the team. */
  perkIds?: number[];
  /** In a beat-the-score contest: the score that the team has to reach, and what it then wins. */
  milestone?: { score: number; multiplier: number; prizeValue: number };
  perkPayment?: Posting;
  /** Whose ticket has paid for the place. */
  pass?: Pass;
  /** The time-limited offer that has lowered the fee: it holds once. */
  promoCodeId?: number;
  /** The contest that the user had asked for; a twin takes the place of a full one. */
  askedFor?: number;
  /** Discounts for won matches that went into the fee. */
  winDiscIds?: number[];
  at: Millis;
  /** When the match was called off. */
  paidBackAt?: Millis;
  /** Once the match is over: what it came to. */
  result?: { rank: number; prize: number };
};
