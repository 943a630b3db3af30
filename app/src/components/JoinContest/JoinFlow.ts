import { closeGenericError, showGenericError } from '@/core/actions/errorActions';
import { getAccountBalance } from '@/core/actions/rootActions';
import { type ApiError, isApiError, isSessionOver } from '@/core/api/ApiError';
import { Departure, isCalledOff } from '@/core/api/Departure';
import { Contest } from '@/core/constants/Contest';
import { isDiscountPromoCodeValid, shouldValidateGeoLocation } from '@/core/helpers/Contest';
import { withinTime } from '@/core/helpers/withinTime';
import type { AppStore } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { whenNoDialogIsUp } from '@/ui/dialogs/whenNoDialogIsUp';
import { ReadingTime } from '@/ui/touch/ReadingTime';
import { NOTICING } from '@/ui/touch/times';
import { asksAgain } from '@/ui/touch/unreadSpot';
import { tellTooLate } from '../Commons/tellTooLate';
import { openedJoin, termsOf, withinMeans } from './choices';
import {
  type Checkout,
  type JoinChoices,
  type JoinOffer,
  type JoinOrigin,
  type OpenJoin,
  type Paid,
  type Payment,
  splitOf,
} from './openJoin';
import { unclearPayment } from './payOnce';
import { lookIntoPurse } from './purse';
import { Questions } from './Questions';

const { CONTEST_CATEGORY } = Contest;
const BALANCE_TIME = 3000;
/** Milliseconds. A dialog that comes later is a surprise: the finger may be on its way to something below. */
const EXPECTED = 1000;
const DISCOUNT_OVER = 'This offer has ended. Please check the entry fee.';

/**
 * Holds the one join that waits for the user's word, and its payment. It outlives the card and the list that
 * started it. A press pays for what its user has read, once:
 * - `questions` keeps the latest thing that the service was asked. A second tap on the same screen means the first one;
 *   whoever has turned to something else since gets no dialog for what was asked before, and no money is used for it.
 * - `reading` passes over presses on what has changed by itself, such as the price, on a dialog that nobody expected any
 *   more, and on what a refusal is about to cover.
 * - `lost` finds what a press has paid whose answer never came, before anything is paid again.
 * - `ui/touch` passes over taps on what has come to lie under the finger.
 */
export class JoinFlow {
  private join: OpenJoin | null = null;
  private readonly listeners = new Set<() => void>();
  private waiting: { routeKey: string; isWanted: () => boolean; step: () => void } | null = null;
  /** The payment of the open dialog, and the screen from which it was made. */
  private payment: { departure: Departure; screen: string | undefined; outcome: Promise<Paid> } | null = null;
  private readonly reading = new ReadingTime();
  /** What the next press pays has changed under another dialog, such as the message of a refusal. */
  private hasChangedBelow = false;
  /** Money has come that a join lacked: its dialog comes up without a press. */
  private hasMoneyCome = false;
  /** For payments whose answers are lost: a further press for the same thing first looks for the result. */
  private readonly lost = new Map<string, Checkout['find']>();
  readonly questions: Questions;

  constructor(readonly store: AppStore) {
    this.questions = new Questions(store, () => this.tell());
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
  readonly current = () => this.join;
  readonly isAsking = () => this.questions.isOpen;

  private tell() {
    for (const listener of this.listeners) listener();
  }

  private show(join: OpenJoin | null) {
    this.join = join;
    this.tell();
  }

  /** Whether an earlier press has paid for this after all: then the user reads so, and nothing begins. */
  async recover(origin: JoinOrigin, key: string): Promise<boolean> {
    const find = this.lost.get(key);
    if (!find || this.join) return false;
    const { reply, isWanted } = await this.questions.ask(origin, false, find);
    if (!reply) return !isWanted;
    if (isApiError(reply)) {
      if (isWanted) this.store.dispatch(showGenericError(reply.errorMessage));
    } else if (this.lost.delete(key)) reply();
    return true;
  }

  /** Asks whether a join may begin: once for many taps on a screen. */
  async ask<Reply>(
    origin: JoinOrigin,
    { key, needsLocation }: { key: string; needsLocation: boolean },
    send: (geo: Departure) => Promise<Reply>,
  ) {
    if (this.join || this.questions.awaits(origin)) return null;
    if (this.lost.has(key) && (await this.recover(origin, key))) return null;
    const askedAt = performance.now();
    const answer = await this.questions.ask(origin, needsLocation, send);
    if (isApiError(answer.reply) && isCalledOff(answer.reply)) return null;
    if (answer.isWanted && performance.now() - askedAt > EXPECTED) this.reading.begin(NOTICING);
    return answer;
  }

  /** Opens the dialog in which the user confirms. */
  readonly offer = (offer: JoinOffer, choices?: JoinChoices) => {
    if (this.join?.isPaying) return;
    this.hasChangedBelow = false;
    if (this.hasMoneyCome) this.reading.begin(NOTICING);
    this.hasMoneyCome = false;
    this.show(openedJoin(offer, choices));
  };

  choose(choices: Partial<JoinChoices>) {
    const { join } = this;
    if (!join || join.isPaying) return;
    this.show(withinMeans({ ...join, choices: { ...join.choices, ...choices } }));
  }

  /** The price goes up while the dialog is open. */
  readonly endDiscount = () => {
    const { join } = this;
    if (!join?.isDiscountValid || join.isPaying) return;
    this.hasChangedBelow = this.store.getState().appModals.modals.length > 0;
    this.reading.begin();
    this.show(withinMeans({ ...join, isDiscountValid: false, notice: DISCOUNT_OVER }));
  };

  /** "Cancel" and the close icon. Once a payment has left it can't be called back. */
  readonly cancel = (isCancelButton: boolean) => {
    const { join } = this;
    if (!join || (join.isPaying && !this.payment?.departure.callOff())) return;
    this.payment = null;
    const { matchId, contest } = join;
    const { contestId, contestCategoryType } = contest;
    if (contestCategoryType === CONTEST_CATEGORY.BTE_VARIABLE_ENTRY) {
      Taxonomy.queue(TaxonomyEvents.VARIABLE_ENTRYFEE.T_CLOSE_EFEE_POPUP, { contestId, matchId });
    }
    if (isCancelButton && contestCategoryType === CONTEST_CATEGORY.BEAT_THE_SCORE) {
      Taxonomy.queue(TaxonomyEvents.BTS.CLICK_ON_JOIN_CTA_CANCEL, { contestId, matchId });
    }
    this.close();
  };

  /** No other dialog is up any more: what has changed below it can be read only now. */
  readonly uncovered = () => {
    // The press that closed a refusal has paid nothing: its burst may reach the question once more.
    if (this.join?.isPaying === false) asksAgain();
    if (!this.hasChangedBelow) return;
    this.hasChangedBelow = false;
    this.reading.begin();
  };

  /** Nobody can join the match any more. */
  readonly endMatch = ({ matchId }: { matchId: number }) => {
    const { join, waiting, questions } = this;
    const isBack = !!waiting && NavigationService.isInFront(waiting.routeKey);
    if (join?.matchId !== matchId && !isBack && !questions.isOpen) return;
    questions.drop();
    if (isBack) this.waiting = null;
    if (join?.matchId === matchId) this.cancel(false);
    // A payment may have been refused for the same reason.
    if (!this.join && !this.store.getState().error.showGenericError) tellTooLate();
  };

  /** A link has brought another screen, over which nothing of this join may stand. A payment on its way goes on. */
  readonly leave = () => {
    // The screen of one match can become that of the next: an answer, or money, that comes late is for the one before.
    this.questions.leaveBehind();
    this.cancel(false);
    const { join, payment } = this;
    if (!join) return;
    // Whoever comes back to the contest before the answer is there waits for it, and doesn't pay again.
    this.lost.set(join.key, async () => {
      await payment?.outcome;
      return join.checkout.find();
    });
    this.payment = null;
    this.close();
  };

  close() {
    if (!this.join) return;
    Taxonomy.queue(TaxonomyEvents.JOIN_FLOW.T_JOIN_MODAL_CLOSED, { userType: this.join.usrVip ? 1 : 2 });
    this.show(null);
  }

  /** The press that pays. `chosenFee`: where the contest leaves the fee to the user. */
  readonly confirm = (chosenFee?: number) => {
    const { join } = this;
    if (!join || join.isPaying || !this.reading.takesPress()) return;
    const { choices, isDiscountValid } = join;
    // After a sleep the app still shows the old price.
    if (isDiscountValid && !isDiscountPromoCodeValid(join.contest)) return this.endDiscount();
    const { entryType, perkId, useCoins } = choices;
    const coins = useCoins ? splitOf(join).coins : 0;
    void this.pay(join, { entryType, perkId, coins, chosenFee, isDiscountValid });
  };

  /** For a user who has just given their word in another dialog. */
  payAtOnce(offer: JoinOffer, payment: Payment) {
    const { entryType, perkId, coins } = payment;
    this.offer(offer, { entryType, perkId, useCoins: coins > 0 });
    if (this.join) void this.pay(this.join, payment);
  }

  /** Looks for the result of an earlier press first, so that nothing is paid for twice. */
  private async payOrFind(join: OpenJoin, payment: Payment, departure: Departure): Promise<Paid> {
    const found = await this.lost.get(join.key)?.();
    if (!found) return join.checkout.pay(payment, departure);
    return isApiError(found) ? { refusal: unclearPayment(), mayBePaid: true } : { bought: found };
  }

  /** One payment at a time, and none again without a new press. */
  private async pay(join: OpenJoin, payment: Payment) {
    if (this.join?.isPaying) return;
    const isOurs = () => this.payment?.departure === departure;
    const departure = new Departure(shouldValidateGeoLocation(join.contest), () => {
      if (this.join && isOurs()) this.show({ ...this.join, isSent: true });
    });
    const paying = this.payOrFind(join, payment, departure);
    this.payment = { departure, screen: NavigationService.frontKey(), outcome: paying };
    this.show({ ...join, isPaying: true, notice: undefined });
    const { dispatch, getState } = this.store;
    const hasLeft = watchUser(getState);
    // A finger that stayed down while a refusal came pays below its message.
    dispatch(closeGenericError());
    const outcome = await paying;
    if (hasLeft()) return this.stop();
    // A payment that was never sent tells nothing of an earlier one.
    if (outcome.bought || departure.hasLeft) this.lost.delete(join.key);
    if (outcome.refusal && outcome.mayBePaid && departure.hasLeft)
      this.lost.set(join.key, join.checkout.find);
    // Its screen has gone meanwhile. Called off before it left there is nothing to tell.
    const tellLater = (refusal: ApiError) => {
      if (!departure.hasLeft || isSessionOver(refusal)) return;
      whenNoDialogIsUp(this.store, () => dispatch(showGenericError(refusal.errorMessage)));
    };
    if (outcome.refusal && !isOurs()) return tellLater(outcome.refusal);
    const balance = dispatch(getAccountBalance());
    if (outcome.bought) {
      if (isOurs()) {
        this.payment = null;
        this.close();
      }
      return outcome.bought();
    }
    // Whoever presses again must see what they have now.
    let means: Partial<JoinOffer> = {};
    const purse = lookIntoPurse({ ...join, ...outcome.offer }).then((known) => {
      means = known;
    });
    await withinTime(Promise.all([balance, purse]), BALANCE_TIME);
    if (hasLeft()) return this.stop();
    // After a refusal by the host the user may have cancelled meanwhile.
    if (!isOurs()) return tellLater(outcome.refusal);
    this.payment = null;
    const { refusal, offer } = outcome;
    const state = { isPaying: false, isSent: false, notice: offer && refusal.errorMessage };
    const next = withinMeans({ ...join, ...offer, ...means, ...state });
    this.hasChangedBelow = !offer && termsOf(next) !== termsOf(join);
    if (offer || this.hasChangedBelow) this.reading.begin();
    // Not every refusal says something: whoever goes on pressing must be heard.
    else this.reading.begin(NOTICING, 0);
    this.show(next);
    if (!offer) join.checkout.answer(refusal, payment);
  }

  /** The session has ended: what hasn't left yet is never sent, and nothing meets the next user. */
  readonly stop = () => {
    this.questions.drop();
    this.payment?.departure.callOff();
    this.payment = null;
    this.waiting = null;
    this.lost.clear();
    this.show(null);
  };

  /** The user mends something elsewhere first: the join goes on when they are back, or ends with its screen. */
  goOnLater({ routeKey }: JoinOrigin, step: () => void) {
    this.waiting = { routeKey, isWanted: this.questions.watch(), step };
    this.onArrival();
  }

  goOnWithMoney(origin: JoinOrigin, step: () => void) {
    this.goOnLater(origin, () => {
      this.hasMoneyCome = true;
      step();
    });
  }

  /** Called whenever the user has come to another screen. */
  readonly onArrival = () => {
    const { payment, waiting } = this;
    this.questions.onArrival();
    if (payment?.screen && !NavigationService.isInFront(payment.screen)) this.cancel(false);
    if (!waiting) return;
    const isBack = NavigationService.isInFront(waiting.routeKey);
    if (isBack || !NavigationService.isOpen(waiting.routeKey)) this.waiting = null;
    // Whoever has begun another join since means that one.
    if (isBack && waiting.isWanted() && !this.join) waiting.step();
  };
}
