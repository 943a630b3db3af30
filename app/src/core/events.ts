import type { ChosenContests } from '@/components/JoinContest/bundle/bundleAmounts';
import type { TeamDownload } from '@/shell/root/downloadTeams';
import type { AddCashLimitEvaluation } from '@/wallet/addCash/addCashLimits';
import type { Events as Names } from './constants/Events';
import type { ContestRecord } from './records/contests';
import type { PokerModalsData } from './store/rootTypes';
import type { PexoModalState } from './store/slices/pexoModal';

type Match = { matchId: number };
type AddressForm = Partial<Pick<PexoModalState, 'onAddressFormSubmitSuccess' | 'queryParams' | 'channelId'>>;

/** What the app-wide events carry. Those that aren't here carry nothing. */
type Payloads = {
  [Names.NAVIGATETOADDCASH]: { data: object; aclData?: AddCashLimitEvaluation };
  /** What the invite screen is opened with. */
  [Names.NAVIGATE_TO_INVITE_CODE]: object | null;
  /** A screen, and what it is opened with. */
  [Names.NAVIGATETOCONTEST]: { screenToShow: string; matchId: number; [parameter: string]: unknown };
  [Names.HOSTED_PRIVATE_CONTEST]: ContestRecord;
  [Names.JOIN_PRIVATE_CONTEST_SUCCESS]: ContestRecord;
  /** The match has begun while the user was on a screen for joining it. */
  [Names.JOINING_HAS_ENDED]: Match;
  /** The contest that the user got instead of one that was full. */
  [Names.JOINED_SIMILAR_CONTEST]: Match & { fullId: number; contest: ContestRecord };
  [Names.SHOW_TOAST]: { text: string; isError?: boolean };
  [Names.BUNDLE_CREATE_TEAM_TRIGGER]: Match;
  [Names.BUNDLE_CONTEST_BACK_TRIGGER]: Match;
  [Names.BUNDLE_JOIN_SUCCESS_TRIGGER]: Match;
  [Names.BUNDLE_CONTEST_JOIN_VALIDATE]: ChosenContests;
  [Names.GO_TO_ADDRESS_FORM]: AddressForm | undefined;
  [Names.TEAM_DOWNLOADED]: TeamDownload;
  [Names.TRIGGER_POKER_MODALS]: PokerModalsData;
};

type AppEvents = {
  [Name in (typeof Names)[keyof typeof Names]]: Name extends keyof Payloads ? Payloads[Name] : undefined;
};

type Handler<Payload> = (payload: Payload) => void;
type Handlers<Table> = { [Name in keyof Table]?: Handler<Table[Name]> };
type With<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload];

/** An event bus; the table says what each event carries. Handlers run inside `emit`, in the order they were added. */
export class EventBus<Table extends object = Record<string, unknown>> {
  private readonly handlers = new Map<keyof Table, Handler<never>[]>();

  addListener<Name extends keyof Table>(name: Name, handler: Handler<Table[Name]>) {
    this.handlers.set(name, [...(this.handlers.get(name) ?? []), handler]);
  }

  removeListener<Name extends keyof Table>(name: Name, handler: Handler<Table[Name]>) {
    const left = (this.handlers.get(name) ?? []).filter((each) => each !== handler);
    this.handlers.set(name, left);
  }

  /** Several at once; returns the way to stop them all. */
  listen(handlers: Handlers<Table>): () => void {
    const pairs = Object.entries(handlers) as [keyof Table, Handler<Table[keyof Table]>][];
    for (const [name, handler] of pairs) this.addListener(name, handler);
    return () => {
      for (const [name, handler] of pairs) this.removeListener(name, handler);
    };
  }

  once<Name extends keyof Table>(name: Name, handler: Handler<Table[Name]>) {
    const single: Handler<Table[Name]> = (payload) => {
      this.removeListener(name, single);
      handler(payload);
    };
    this.addListener(name, single);
  }

  hasListener(name: keyof Table) {
    return !!this.handlers.get(name)?.length;
  }

  emit<Name extends keyof Table>(name: Name, ...[payload]: With<Table[Name]>) {
    for (const handler of this.handlers.get(name) ?? []) handler(payload as never);
  }
}

export const Events = new EventBus<AppEvents>();
