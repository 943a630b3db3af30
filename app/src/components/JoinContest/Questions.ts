import type { ApiError } from '@/core/api/ApiError';
import { Departure } from '@/core/api/Departure';
import type { AppStore } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { JoinOrigin } from './openJoin';

/** Milliseconds. Until then a second tap on the same screen means the first one, which is still being answered. */
const PATIENCE = 5000;

type Question = { origin: JoinOrigin; departure: Departure; askedAt: number };

/** What the service is asked before a join: one thing at a time, the latest. */
export class Questions {
  private latest: Question | null = null;
  /** How often the user has begun a join, or turned to something else. */
  private turns = 0;

  constructor(
    private readonly store: AppStore,
    private readonly tell: () => void,
  ) {}

  get isOpen() {
    return this.latest !== null;
  }

  /**
   * For what comes up by itself. Returns a function that tells whether the user has neither begun a join nor
   * turned to anything else since.
   */
  watch() {
    const { turns } = this;
    return () => turns === this.turns;
  }

  private turn(latest: Question | null) {
    this.latest = latest;
    this.tell();
  }

  /** `isWanted`: the user still looks at the screen that asked, and has asked for nothing else since. */
  async ask<Reply>(origin: JoinOrigin, needsLocation: boolean, send: (geo: Departure) => Promise<Reply>) {
    this.leaveBehind();
    const hasLeft = watchUser(this.store.getState);
    const question = { origin, departure: new Departure(needsLocation), askedAt: performance.now() };
    this.turn(question);
    const reply: Reply | ApiError = await send(question.departure);
    const isLatest = this.latest === question;
    if (isLatest) this.turn(null);
    return { reply, isWanted: isLatest && !hasLeft() && NavigationService.isInFront(origin.routeKey) };
  }

  /** Nobody waits for the answer any more. What hasn't left is never sent. */
  drop() {
    const { latest } = this;
    if (!latest) return;
    this.turn(null);
    latest.departure.callOff();
  }

  /** Whether a tap on this screen is still being answered. The host, or the service, may never do so. */
  awaits({ routeKey }: JoinOrigin) {
    const { latest } = this;
    return latest?.origin.routeKey === routeKey && performance.now() - latest.askedAt < PATIENCE;
  }

  /** The user has turned to something else: no join that began before comes back over it. */
  leaveBehind() {
    this.drop();
    this.turns += 1;
  }

  /** Called whenever the user has come to another screen. */
  onArrival() {
    if (this.latest && !NavigationService.isInFront(this.latest.origin.routeKey)) this.drop();
  }
}
