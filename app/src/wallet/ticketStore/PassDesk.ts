import { getAccountBalance } from '@/core/actions/rootActions';
import {
  clearInProcessPurchase,
  markAddCashSuccess,
  setInProcessPurchase,
} from '@/core/actions/ticketStoreActions';
import { type ApiError, apiError, isApiError, isSessionOver } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { sendOnce } from '@/core/api/sendOnce';
import type { AppStore } from '@/core/store/appStore';
import { selectUserId } from '@/core/store/selectors/user';
import { watchPayer, watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { whenNoDialogIsUp } from '@/ui/dialogs/whenNoDialogIsUp';
import { hasPrice, isSameOffer, type OfferedPass, offeredPass } from './offeredPass';
import { findBought, type OwnedPasses, ownedPasses } from './ownedPasses';
import type { PassDialogs } from './passDialogs';

const { TICKET_PASS, TICKET_STORE } = TaxonomyEvents;
const TOO_LITTLE_CASH = 104;
const OVER = 'This offer is over';
const UNCLEAR =
  'Your connection broke off, and we could not find out whether this went through. Please look into your Tickets before you try again.';

const isTooLittleCash = ({ ErrorCode }: ApiError) => Number(ErrorCode) === TOO_LITTLE_CASH;

/**
 * Of passes that may have been paid for, since the answer was lost: what their user owned before. The next press looks
 * first, also when the user has left the store meanwhile.
 */
const unclear = new Map<string, OwnedPasses>();
/** Users whose pass is being paid: whoever leaves the store and comes back can't pay a second time meanwhile. */
const paying = new Set<ReturnType<typeof selectUserId>>();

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

  private userId = () => selectUserId(this.owner.store.getState());
  private keyOf = (id: number) => `${this.userId()} ${id}`;

  private tell(header: string, text: string) {
    const { store, dialogs } = this.owner;
    whenNoDialogIsUp(store, (isLate) => dialogs.tell(header, text, isLate));
  }

  private find = (pass: OfferedPass, before: OwnedPasses) =>
    findBought(pass, { before, onSale: this.owner.passes() });

  /** The press on a card. */
  readonly buy = async (id: number) => {
    const pass = this.owner.passes().find((each) => each.id === id);
    if (!pass || this.isBusy || paying.has(this.userId())) return;
    this.turnBusy(true);
    this.report(TICKET_STORE.T_TICKET_STORE_CLICKED_ON_BUY_CTA, id);
    const offer = await this.look(pass);
    this.turnBusy(false);
    if (offer) this.askToConfirm(offer.pass, pass);
  };

  /** The pass as it can be had at this moment. Null when it can't, or is bought already: then the user is told. */
  private async look(known: OfferedPass): Promise<{ pass: OfferedPass; owned: OwnedPasses } | null> {
    const { store, isInFront } = this.owner;
    const { id } = known;
    const key = this.keyOf(id);
    const hasLeft = watchUser(store.getState);
    const hasSessionEnded = watchPayer(store.getState);
    const before = unclear.get(key);
    const found = before && (await this.find(known, before));
    if (found && !isApiError(found)) {
      unclear.delete(key);
      if (!hasLeft()) this.end(known, found);
      return null;
    }
    const [reply, owned, onSale] = await Promise.all([
      ApiWrapper.Api.validatePassPurchase(id),
      before ?? ownedPasses(),
      ApiWrapper.Api.getAvailablePasses(),
    ]);
    if (hasSessionEnded() || !isInFront()) return null;
    if (isApiError(reply) && isTooLittleCash(reply)) this.offerAddCash(id, reply.ErrorMessage);
    else if (isApiError(reply)) this.tell('Error', reply.ErrorMessage);
    // Without knowing what was there, a lost answer could never be cleared up: nothing is sold.
    else if (isApiError(owned)) this.tell('Error', owned.ErrorMessage);
    else if (isApiError(onSale)) this.tell('Error', onSale.ErrorMessage);
    else {
      const pass = onSale.find((each) => each.id === id && hasPrice(each));
      if (pass) return { pass: offeredPass(pass), owned };
      this.tell('Error', OVER);
    }
    return null;
  }

  /** `read`: what the user has been told until now. */
  private askToConfirm(pass: OfferedPass, read: OfferedPass) {
    const { id } = pass;
    const hasChanged = !isSameOffer(pass, read);
    this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_SHOWN, id);
    this.owner.dialogs.confirm(pass, {
      hasChanged,
      onConfirm: () => void this.confirm(pass),
      onCancel: () => this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_CANCEL_CLICKED, id),
    });
    if (hasChanged) this.owner.reload(id);
  }

  /** The dialog may have been open for long: only what it says is paid. */
  private async confirm(read: OfferedPass) {
    if (this.isBusy || paying.has(this.userId())) return;
    this.turnBusy(true);
    this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_BUY_CLICKED, read.id);
    const offer = await this.look(read);
    const isAsRead = !!offer && isSameOffer(offer.pass, read);
    if (isAsRead) await this.purchase(read, offer.owned);
    this.turnBusy(false);
    if (offer && !isAsRead) this.askToConfirm(offer.pass, read);
  }

  private offerAddCash(id: number, message: string) {
    const { store, dialogs, isInFront } = this.owner;
    const error = { client_error: message, server_error: TOO_LITTLE_CASH };
    this.report(TICKET_PASS.T_TICKET_STORE_INSUFFICIENT_BALANCE_SHOWN, id, error);
    const onCancel = () => this.report(TICKET_PASS.T_TICKET_STORE_INSUFFICIENT_BALANCE_CANCEL_CLICKED, id);
    const onCashAdded = () => {
      onCancel();
      store.dispatch(setInProcessPurchase(id));
      store.dispatch(markAddCashSuccess());
    };
    whenNoDialogIsUp(store, () => isInFront() && dialogs.offerAddCash(message, { onCancel, onCashAdded }));
  }

  /** Pays once. A pass that wasn't there before the press is the one that was paid. */
  private async purchase(pass: OfferedPass, owned: OwnedPasses) {
    const { id } = pass;
    const userId = this.userId();
    paying.add(userId);
    const key = this.keyOf(id);
    const hasLeft = watchUser(this.owner.store.getState);
    const hasSessionEnded = watchPayer(this.owner.store.getState);
    const outcome = await sendOnce<{ message: string }>(
      {
        // After a lost answer this comes late: the look for that payment takes its time.
        send: async () => (hasSessionEnded() ? apiError() : ApiWrapper.Api.purchasePass(id)),
        // Somebody else may be logged in by then, and their tickets say nothing about this payment.
        find: async () => (hasLeft() ? apiError() : this.find(pass, owned)),
        unclear: UNCLEAR,
      },
      unclear.has(key),
    );
    paying.delete(userId);
    // Paid while nobody was logged in: their next press finds it, and tells.
    if (outcome.refusal ? outcome.mayBeDone : hasLeft()) unclear.set(key, owned);
    else unclear.delete(key);
    if (!hasLeft()) this.end(pass, outcome.done ?? outcome.refusal);
  }

  private end({ id }: OfferedPass, reply: { message: string } | ApiError) {
    const { store, reload } = this.owner;
    if (isApiError(reply)) {
      const { ErrorCode, ErrorMessage } = reply;
      Taxonomy.queue(TICKET_PASS.T_TICKET_STORE_PASS_PURCHASED_SUCCESSFULLY, {
        error: { client_error: ErrorMessage, server_error: ErrorCode },
        id,
      });
      if (!isSessionOver(reply)) this.tell('Error', ErrorMessage);
    } else {
      this.report(TICKET_PASS.T_TICKET_STORE_PASS_PURCHASED_SUCCESSFULLY, id);
      this.tell('Successfully Purchased!', reply.message);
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
