import { getAccountBalance } from '@/core/actions/rootActions';
import {
  clearInProcessPurchase,
  markAddCashSuccess,
  setInProcessPurchase,
} from '@/core/actions/ticketStoreActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime } from '@/core/api/inTime';
import type { AppStore } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { OfferedPass } from './offeredPass';
import type { PassDialogs } from './passDialogs';

const { TICKET_PASS, TICKET_STORE } = TaxonomyEvents;
const TOO_LITTLE_CASH = 104;

type Owner = {
  store: AppStore;
  dialogs: PassDialogs;
  passes: () => readonly OfferedPass[];
  /** Whether the user still looks at the store. */
  isInFront: () => boolean;
  /** Asks for the passes again and keeps one in view. */
  reload: (passId: number) => void;
};

/** Sells passes, one at a time: from the press to the service's last word nothing else can be bought. */
export class PassDesk {
  private isBusy = false;

  constructor(private readonly owner: Owner) {}

  private report(event: Parameters<typeof Taxonomy.queue>[0], id: number, error?: object) {
    Taxonomy.queue(event, { passes: this.owner.passes(), id, error });
  }

  /** The press on a card: the service says whether the pass can be had, and the user confirms. */
  readonly buy = async (id: number) => {
    const pass = this.owner.passes().find((each) => each.id === id);
    if (!pass || this.isBusy) return;
    this.isBusy = true;
    this.report(TICKET_STORE.T_TICKET_STORE_CLICKED_ON_BUY_CTA, id);
    const reply = await inTime(ApiWrapper.Api.validatePassPurchase(id));
    this.isBusy = false;
    if (!this.owner.isInFront()) return;
    if (!isApiError(reply)) return this.askToConfirm(pass);
    if (Number(reply.ErrorCode) === TOO_LITTLE_CASH) return this.offerAddCash(pass, reply.ErrorMessage);
    this.owner.dialogs.tell('Error', reply.ErrorMessage);
  };

  private askToConfirm(pass: OfferedPass) {
    this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_SHOWN, pass.id);
    this.owner.dialogs.confirm(pass, {
      onConfirm: () => void this.purchase(pass),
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

  private async purchase({ id }: OfferedPass) {
    if (this.isBusy) return;
    this.isBusy = true;
    const { store, dialogs, reload } = this.owner;
    const hasLeft = watchUser(store.getState);
    this.report(TICKET_PASS.T_TICKET_STORE_BUY_TICKET_CONFIRMATION_BUY_CLICKED, id);
    const reply = await inTime(ApiWrapper.Api.purchasePass(id));
    this.isBusy = false;
    if (hasLeft()) return;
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
