import { addCashSuccess } from '@/core/actions/joinFlowActions';
import { getAccountBalance } from '@/core/actions/rootActions';
import type { AppDispatch } from '@/core/store/appStore';
import { tellHost } from '@/shell/services/native/hostRequest';

/** What a payment says of itself; the page or the payment app may leave it out. */
export type Receipt = { amount?: unknown; firstDepositor?: unknown };

type Owner = {
  dispatch: AppDispatch;
  isHub: boolean;
  comingFromAddCash?: boolean;
  redirectBackToCarromLobby?: boolean;
  /** Makes ready what waits for the money: a join, or the purchase of a pass. */
  joinCallbackForAddCash?: () => void;
  /** Whether the screen that waits is still there. */
  isAwaited: () => boolean;
  closePage: () => void;
};

/**
 * What happens once money has come on a page. After a first deposit the user finishes on the page, and after
 * a later one the client goes on at once. In both cases whatever waited for the money goes on exactly once,
 * however the page is left.
 */
export class Deposits {
  private hasCome = false;
  private hasGoneOn = false;
  private isPageGone = false;

  constructor(private readonly owner: Owner) {}

  /** Every way out of the page then leads to the screen that waits. */
  leadBack() {
    const { joinCallbackForAddCash, redirectBackToCarromLobby } = this.owner;
    return this.hasCome && !!(joinCallbackForAddCash || redirectBackToCarromLobby);
  }

  private note(receipt?: Receipt) {
    this.hasCome = true;
    if (receipt) {
      const { amount, firstDepositor } = receipt;
      tellHost('ADD_CASH_SUCCESS', { value: amount, currency: 'INR', ftd: firstDepositor });
    }
    void this.owner.dispatch(getAccountBalance());
  }

  private goOn() {
    if (this.hasGoneOn) return;
    this.hasGoneOn = true;
    this.owner.joinCallbackForAddCash?.();
    this.owner.dispatch(addCashSuccess());
  }

  private goOnAfterPage() {
    if (this.hasCome && this.owner.joinCallbackForAddCash && this.owner.isAwaited()) this.goOn();
  }

  /** A payment app has taken the money while the page stays open. */
  comeByApp(receipt: Receipt, closesHubPage = false) {
    const { comingFromAddCash, isHub, joinCallbackForAddCash, redirectBackToCarromLobby, closePage } =
      this.owner;
    this.note(receipt);
    if (this.isPageGone) return this.goOnAfterPage();
    if (receipt.firstDepositor === true || !comingFromAddCash) return;
    if (closesHubPage && isHub && (joinCallbackForAddCash || redirectBackToCarromLobby)) closePage();
    this.goOn();
  }

  /** The page has taken the money itself. */
  comeOnPage(receipt?: Receipt) {
    const { comingFromAddCash, isHub, joinCallbackForAddCash, redirectBackToCarromLobby, closePage } =
      this.owner;
    this.note(receipt);
    if (isHub) {
      if (!comingFromAddCash) return;
      if (joinCallbackForAddCash || redirectBackToCarromLobby) closePage();
      this.goOn();
    } else if (receipt?.firstDepositor !== true && joinCallbackForAddCash) {
      closePage();
      this.goOn();
    }
  }

  pageGone() {
    this.isPageGone = true;
    // Pages move money without a word to the client: a withdrawal, or a payment whose answer is lost.
    if (!this.hasCome) void this.owner.dispatch(getAccountBalance());
    this.goOnAfterPage();
  }
}
