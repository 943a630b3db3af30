import { getAccountBalance } from '@/core/actions/rootActions';
import type { ApiError } from '@/core/api/ApiError';
import { inTime } from '@/core/api/inTime';
import { Contest } from '@/core/constants/Contest';
import { withinTime } from '@/core/helpers/withinTime';
import type { AppStore } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import {
  type JoinChoices,
  type JoinOffer,
  type JoinOrigin,
  type OpenJoin,
  type Payment,
  splitOf,
} from './openJoin';

const { ENTRY_TYPE, CONTEST_CATEGORY } = Contest;
const BALANCE_TIME = 3000;

/**
 * Holds the one join that waits for the user's word, and its payment. It outlives the card and the list that
 * started it.
 */
export class JoinFlow {
  private join: OpenJoin | null = null;
  private readonly listeners = new Set<() => void>();
  private waiting: { routeKey: string; step: () => void } | null = null;
  /** The screen whose question the service hasn't answered yet. */
  private asking: string | null = null;

  constructor(readonly store: AppStore) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
  readonly current = () => this.join;
  readonly isAsking = () => this.asking !== null;

  private tell() {
    for (const listener of this.listeners) listener();
  }

  private show(join: OpenJoin | null) {
    this.join = join;
    this.tell();
  }

  private turnAsking(asking: string | null) {
    this.asking = asking;
    this.tell();
  }

  /** An answer is wanted only while the user still looks at the screen that asked. */
  async request<Reply>({ routeKey }: JoinOrigin, send: () => Promise<Reply>) {
    const hasLeft = watchUser(this.store.getState);
    this.turnAsking(routeKey);
    const reply: Reply | ApiError = await inTime(send());
    if (this.asking === routeKey) this.turnAsking(null);
    return { reply, isWanted: !hasLeft() && NavigationService.isInFront(routeKey) };
  }

  /** Asks whether a join may begin: once for many taps on a screen. */
  async ask<Reply>(origin: JoinOrigin, send: () => Promise<Reply>) {
    if (this.join || !origin.gate.enter()) return null;
    const answer = await this.request(origin, send);
    origin.gate.openLater();
    return answer;
  }

  /** Opens the dialog in which the user confirms. */
  readonly offer = (offer: JoinOffer) => {
    if (this.join?.isPaying) return;
    const { entryType = ENTRY_TYPE.CASH } = offer.contest;
    this.show({
      ...offer,
      choices: {
        entryType: entryType === ENTRY_TYPE.BOTH ? ENTRY_TYPE.CASH : entryType,
        perkId: offer.perkId,
        useCoins: false,
      },
      isPaying: false,
      mayBePaid: false,
    });
  };

  choose(choices: Partial<JoinChoices>) {
    const { join } = this;
    if (!join || join.isPaying) return;
    const next: OpenJoin = { ...join, choices: { ...join.choices, ...choices } };
    // Coins pay the fee first: a booster that the rest doesn't cover is taken back.
    const booster = next.perks.find(({ id }) => id === next.choices.perkId);
    if (booster && booster.cost > splitOf(next).coinsForBooster) next.choices.perkId = undefined;
    this.show(next);
  }

  /** "Cancel" and the close icon. A payment under way can't be called back. */
  readonly cancel = (isCancelButton: boolean) => {
    const { join } = this;
    if (!join || join.isPaying) return;
    const { matchId, contest } = join;
    const { contestId, contestCategoryType } = contest;
    if (contestCategoryType === CONTEST_CATEGORY.BTE_VARIABLE_ENTRY) {
      Taxonomy.queue(TaxonomyEvents.VARIABLE_ENTRYFEE.T_CLOSE_EFEE_POPUP, { contestId, matchId });
    }
    if (isCancelButton && contestCategoryType === CONTEST_CATEGORY.BEAT_THE_SCORE) {
      Taxonomy.queue(TaxonomyEvents.BTS.CLICK_ON_JOIN_CTA_CANCEL, { contestId, matchId });
    }
    join.origin.gate.open();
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
    if (!join || join.isPaying) return;
    const { entryType, perkId, useCoins } = join.choices;
    void this.pay(join, { entryType, perkId, coins: useCoins ? splitOf(join).coins : 0, chosenFee });
  };

  /** For a user who has just given their word in another dialog. */
  payAtOnce(offer: JoinOffer, payment: Payment) {
    this.offer(offer);
    if (this.join) void this.pay(this.join, payment);
  }

  /** One payment at a time, and none again without a new press. */
  private async pay(join: OpenJoin, payment: Payment) {
    if (this.join?.isPaying) return;
    this.show({ ...join, isPaying: true });
    const { dispatch, getState } = this.store;
    const hasLeft = watchUser(getState);
    const outcome = await join.checkout.pay(payment, join.mayBePaid);
    if (hasLeft()) return this.show(null);
    const balance = dispatch(getAccountBalance());
    if (outcome.bought) {
      this.close();
      return outcome.bought();
    }
    // Whoever presses again must see what they have now.
    await withinTime(balance, BALANCE_TIME);
    if (hasLeft()) return this.show(null);
    const choices = { ...join.choices, perkId: undefined, useCoins: false };
    this.show({ ...join, choices, isPaying: false, mayBePaid: outcome.mayBePaid });
    join.checkout.answer(outcome.refusal, payment);
  }

  /** The user mends something elsewhere first: the join goes on when they are back, or ends with its screen. */
  goOnLater({ gate, routeKey }: Partial<JoinOrigin> & Pick<JoinOrigin, 'routeKey'>, step: () => void) {
    gate?.open();
    this.waiting = { routeKey, step };
    this.onArrival();
  }

  /** Called whenever the user has come to another screen. */
  readonly onArrival = () => {
    const { asking, waiting } = this;
    if (asking !== null && !NavigationService.isInFront(asking)) this.turnAsking(null);
    if (!waiting) return;
    const isBack = NavigationService.isInFront(waiting.routeKey);
    if (isBack || !NavigationService.isOpen(waiting.routeKey)) this.waiting = null;
    if (isBack) waiting.step();
  };
}
