import { createHash, randomUUID } from 'node:crypto';
import type { Millis } from '@/core/records/units';
import { type Attributes, type Counters, seedAttributes, seedCounters } from './featureSeed';
import type { Posting } from './ledger';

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
};

/** Until the second factor is given, a session is good for nothing else. */
type Session = { user: User; isPending: boolean };
type Wish = Partial<Omit<User, 'id'>> & { mobile: string };

/** The code that every one-time password is here, and the password of every user who has one. */
export const DEVELOPMENT_OTP = '123456';
export const DEVELOPMENT_PASSWORD = 'monsoon1';

export class Users {
  private readonly all: User[] = [];
  private readonly logins = new Map<string, User>();
  private readonly sessions = new Map<string, Session>();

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
      ...wish,
    };
    this.all.push(user);
    return user;
  }

  byId(id: number) {
    return this.all.find((user) => user.id === id);
  }

  byChallenge(challenge: string) {
    return this.all.find((user) => user.challenge === challenge);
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
  at: Millis;
  /** Once the match is over: what it came to. */
  result?: { rank: number; prize: number };
};
