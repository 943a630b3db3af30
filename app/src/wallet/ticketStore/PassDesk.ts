import { getAccountBalance } from '@/core/actions/rootActions';
import {
  clearInProcessPurchase,
  markAddCashSuccess,
  setInProcessPurchase,
} from '@/core/actions/ticketStoreActions';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { sendOnce } from '@/core/api/sendOnce';
import type { AppStore } from '@/core/store/appStore';
import { selectUserId } from '@/core/store/selectors/user';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { hasPrice, type OfferedPass, offeredPass } from './offeredPass';
import { findBought, type OwnedPasses, ownedPasses } from './ownedPasses';
import type { PassDialogs } from './passDialogs';

const { TICKET_PASS, TICKET_STORE } = TaxonomyEvents;
const TOO_LITTLE_CASH = 104;
const UNCLEAR =
  'Your connection broke off, and we could not find out whether this went through. Please look into your Tickets before you try again.';

const isTooLittleCash = ({ ErrorCode }: ApiError) => Number(ErrorCode) === TOO_LITTLE_CASH;

/**
 * Of passes that may have been paid for, since the answer was lost: what their user owned before. The next press looks
 * first, also when the user has left the store meanwhile.
 */
const unclear = new Map<string, OwnedPasses>();
/** Whoever leaves the store and comes back can't pay a second time meanwhile. */
let isPaying = false;

type Owner = {
  store: AppStore;
  dialogs: PassDialogs;
  passes: () => readonly OfferedPass[];
  /** Whether the user still looks at the store. */
  isInFront: () => boolean;
  /** From a press to its answer. */
  showBusy: (isBusy: boolean) => void;
  /** Asks for the passes again and keeps one in view. */
  reload: (passId: number) => void;
};

/** Sells passes, one at a time: from the press to the service's last word nothing else can be bought. */
export class PassDesk {
  private isBusy = false;

  constructor(private readonly owner: Owner) {}

  private turnBusy(isBusy: boolean) {
    this.isBusy = isBusy;
    this.owner.showBusy(isBusy);
  }

  private report(event: Parameters<typeof Taxonomy.queue>[0], id: number, error?: object) {
    Taxonomy.queue(event, { passes: this.owner.passes(), id, error });
  }

  private keyOf = (id: number) => `${selectUserId(this.owner.store.getState())} ${id}`;

  private find = (pass: OfferedPass, before: OwnedPasses) =>
    findBought(pass, { before, onSale: this.owner.passes() });

  /** The press on a card: the service says whether the pass can be had, and the user confirms. */
  readonly buy = async (id: number) => {
    const pass = this.owner.passes().find((each) => each.id === id);
    if (!pass || this.isBusy || isPaying) return;
    this.turnBusy(true);
    this.report(TICKET_STORE.T_TICKET_STORE_CLICKED_ON_BUY_CTA, id);
    const before = unclear.get(this.keyOf(id));
    const found = before && (await this.find(pass, before));
    if (found && !isApiError(found)) {
      this.turnBusy(false);
      unclear.delete(this.keyOf(id));
      return this.end(pass, found);
    }
    const [reply, owned, onSale] = await Promise.all([
      ApiWrapper.Api.validatePassPurchase(id),
      before ?? ownedPasses(),
      ApiWrapper.Api.getAvailablePasses(),
    ]);
    this.turnBusy(false);
    if (!this.owner.isInFront()) return;
    if (isApiError(reply) && isTooLittleCash(reply)) return this.offerAddCash(pass, reply.ErrorMessage);
    if (isApiError(reply)) return this.owner.dialogs.tell('Error', reply.ErrorMessage);
    // Without knowing what was there, a lost answer could never be cleared up: nothing is sold.
    if (isApiError(owned)) return this.owner.dialogs.tell('Error', owned.ErrorMessage);
    // The store may have been open for long: what counts is the price of now.
    const fresh = isApiError(onSale) ? undefined : onSale.find((each) => each.id === id && hasPrice(each));
    this.askToConfirm(fresh ? offeredPass(fresh) : pass, owned);
  };

  private askToConfirm(pass: OfferedPass, owned: OwnedPasses) {
    this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_SHOWN, pass.id);
    this.owner.dialogs.confirm(pass, {
      onConfirm: () => void this.purchase(pass, owned),
      onCancel: () => this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_CANCEL_CLICKED, pass.id),
    });
  }

  private offerAddCash({ id }: OfferedPass, message: string) {
    const { dispatch } = this.owner.store;
    const error = { client_error: message, server_error: TOO_LITTLE_CASH };
    this.report(TICKET_PASS.T_TICKET_STORE_INSUFFICIENT_BALANCE_SHOWN, id, error);
    const onCancel = () => this.report(TICKET_PASS.T_TICKET_STORE_INSUFFICIENT_BALANCE_CANCEL_CLICKED, id);
    this.owner.dialogs.offerAddCash(message, {
      onCancel,
      onCashAdded() {
        onCancel();
        dispatch(setInProcessPurchase(id));
        dispatch(markAddCashSuccess());
      },
    });
  }

  /** Pays once. A pass that wasn't there before the press is the one that was paid. */
  private async purchase(pass: OfferedPass, owned: OwnedPasses) {
    if (this.isBusy || isPaying) return;
    isPaying = true;
    this.turnBusy(true);
    const { id } = pass;
    const key = this.keyOf(id);
    const hasLeft = watchUser(this.owner.store.getState);
    this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_BUY_CLICKED, id);
    const outcome = await sendOnce<{ message: string }>(
      {
        send: () => ApiWrapper.Api.purchasePass(id),
        find: () => this.find(pass, owned),
        unclear: UNCLEAR,
      },
      unclear.has(key),
    );
    isPaying = false;
    this.turnBusy(false);
    if (outcome.refusal && outcome.mayBeDone) unclear.set(key, owned);
    else unclear.delete(key);
    if (!hasLeft()) this.end(pass, outcome.done ?? outcome.refusal);
  }

  private end({ id }: OfferedPass, reply: { message: string } | ApiError) {
    const { store, dialogs, reload } = this.owner;
    if (isApiError(reply)) {
      const { ErrorCode, ErrorMessage } = reply;
      Taxonomy.queue(TICKET_PASS.T_TICKET_STORE_PASS_PURCHASED_SUCCESSFULLY, {
        error: { client_error: ErrorMessage, server_error: ErrorCode },
        id,
      });
      dialogs.tell('Error', ErrorMessage);
    } else {
      this.report(TICKET_PASS.T_TICKET_STORE_PASS_PURCHASED_SUCCESSFULLY, id);
      dialogs.tell('Successfully Purchased!', reply.message);
    }
    // After a failure, too: where only the reply was lost, the pass has been paid.
    void store.dispatch(getAccountBalance());
    reload(id);
  }

  /** The purchase that lacked money goes on when the user is back with some. */
  goOn(id: number) {
    this.owner.store.dispatch(clearInProcessPurchase());
    void this.buy(id);
    Taxonomy.queue(TICKET_PASS.T_TICKET_PURCHASE_PASS_INITIATOR, { journeyInitiator: 'addcash_success' });
  }
}
