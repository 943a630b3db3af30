import { showGenericError } from '@/core/actions/errorActions';
import { startJoinFlow } from '@/core/actions/joinFlowActions';
import { updateSelectTeams } from '@/core/actions/myTeamActions';
import { clearOutPDOData } from '@/core/actions/productDrivenOverlayActions';
import { getAccountBalance } from '@/core/actions/rootActions';
import { API_ERROR_TEXTS, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Contest } from '@/core/constants/Contest';
import { Events as EventNames } from '@/core/constants/Events';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import type { BundleOffer } from '@/core/records/offers';
import type { AppStore } from '@/core/store/appStore';
import { watchPayer, watchUser } from '@/core/store/watchUser';
import { frontRoute, NavigationService } from '@/shell/services/navigation/NavigationService';
import { whenNoDialogIsUp } from '@/ui/dialogs/whenNoDialogIsUp';
import { whenClear } from '@/ui/toast/whenClear';
import { ReadingTime } from '@/ui/touch/ReadingTime';
import { NOTICING } from '@/ui/touch/times';
import { tellTooLate } from '../../Commons/tellTooLate';
import type { JoinFlow } from '../JoinFlow';
import { answerBundleRefusal } from './answerBundleRefusal';
import { type ChosenContests, priceOf } from './bundleAmounts';
import { celebrateBundle } from './celebrateBundle';
import { type BundleTrigger, type OpenBundle, reportBundle } from './openBundle';
import { payForBundle } from './payForBundle';

const { INVALID_ADDRESS, NO_BAL_TO_PROCEED, ALL_BUNDLE_CONTEST_FULL } = ApiErrors.CONTEST_JOIN;
const { CLICK_ON_BACK_ON_CONTEST_SCREEN } = Contest.BUNDLE_TRIGGER;

/** How long a press on "back" waits for an offer. */
const PATIENCE = 3000;
/** The window must have gone before the form comes. */
const FORM_DELAY = 500;
const NOT_JOINED = 'The contests on offer could not be joined, and nothing was paid.';

/** An offer doesn't name its match: over another one's screens, or over the wallet, nobody would know what it is for. */
function isMatchInFront(matchId: number) {
  const front = frontRoute(NavigationService.getNavigator()?.getRootState());
  const shown = (front?.params as { matchId?: number } | undefined)?.matchId;
  return !front || front.name === Screen.MATCH_CENTER || Number(shown) === matchId;
}

/** Further contests of a match, offered together for less: from the reason for an offer to its payment. */
export class BundleFlow {
  private bundle: OpenBundle | null = null;
  private trigger: BundleTrigger = { matchId: 0, triggerId: 0 };
  private firstOffer: BundleOffer | null = null;
  private readonly leaving = new Set<string>();
  private readonly listeners = new Set<() => void>();
  private steps = 0;
  private readonly reading = new ReadingTime();
  private teamId = 0;
  private cashFrom: string | undefined;
  /** Whether the user has begun no join since they left for money. */
  private isWantedWithCash: (() => boolean) | undefined;
  /** The offer has gone from the screen while its payment is on its way: until its answer there is no other one. */
  private isLeft = false;
  /** The selection whose last answer was lost. */
  private unclear = '';

  constructor(
    readonly store: AppStore,
    private readonly joins: JoinFlow | null,
  ) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
  readonly current = () => this.bundle;

  private show(bundle: OpenBundle | null) {
    this.bundle = bundle;
    for (const listener of this.listeners) listener();
  }

  private watchJoins = () => this.joins?.questions.watch() ?? (() => true);

  /** An answer counts until the next step is taken, by whomever, or a join begins. */
  private step() {
    const step = ++this.steps;
    const hasNoJoin = this.watchJoins();
    const hasLeft = watchUser(this.store.getState);
    return () => step === this.steps && hasNoJoin() && !this.joins?.current() && !hasLeft();
  }

  /** A new team, or a first join: whoever has one may want more contests, once they have read that it worked. */
  readonly offerAfter = async (trigger: BundleTrigger) => {
    if (this.bundle || this.isLeft) return;
    const isWanted = this.step();
    const reply = await ApiWrapper.Api.getUserBundleConfig(trigger.matchId, trigger.triggerId);
    if (isApiError(reply)) return;
    whenClear(() => {
      if (isWanted() && isMatchInFront(trigger.matchId)) this.openOffer(trigger, reply);
    });
  };

  /** Back from a match's contests: the screen closes, unless there is something to offer. */
  readonly leaveContests = async ({ matchId }: { matchId: number }) => {
    const screen = NavigationService.frontKey();
    if (!screen || this.bundle || this.leaving.has(screen)) return;
    this.leaving.add(screen);
    // Whoever presses "Join" meanwhile stays for it; a join that was asked for before is left behind.
    this.joins?.questions.leaveBehind();
    const isWanted = this.step();
    const hasNoJoin = this.watchJoins();
    const triggerId = CLICK_ON_BACK_ON_CONTEST_SCREEN;
    const late = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
    const reply = await Promise.race([ApiWrapper.Api.getUserBundleConfig(matchId, triggerId), late]);
    this.leaving.delete(screen);
    // The user may have gone on since, and must not lose what they do there.
    if (!hasNoJoin() || !NavigationService.isInFront(screen)) return;
    if (!reply || isApiError(reply) || this.isLeft) NavigationService.goBack();
    else if (isWanted()) this.openOffer({ matchId, triggerId, leaves: screen }, reply);
  };

  private openOffer(trigger: BundleTrigger, offer: BundleOffer) {
    this.trigger = trigger;
    this.firstOffer = offer;
    this.teamId = 0;
    if (this.store.getState().productDrivenOverlayData.productDrivenOverlay) {
      this.store.dispatch(clearOutPDOData());
    }
    this.show({ ...trigger, view: 'offer', offer, isAsking: false, isPaying: false });
  }

  /** `byUser`: the close icon or the system's back key. */
  readonly close = (byUser = false) => {
    const { bundle } = this;
    if (!bundle || bundle.isPaying) return;
    this.steps += 1;
    this.show(null);
    if (!byUser) return;
    reportBundle('T_BUNDLE_CROSS_CLICK', bundle);
    const { view, leaves } = bundle;
    if (view === 'offer' && leaves && NavigationService.isInFront(leaves)) NavigationService.goBack();
  };

  /** A link has brought another match's screen, over which no offer may stand. A payment on its way goes on. */
  readonly leave = () => {
    // Calls off an offer that isn't shown yet: it may still be loading, or waiting for a toast to close.
    this.steps += 1;
    if (!this.bundle?.isPaying) return this.close();
    this.isLeft = true;
    this.show(null);
  };

  /** Nobody can join the match any more. */
  readonly endMatch = ({ matchId }: { matchId: number }) => {
    const { bundle } = this;
    // An offer that is still asked for comes too late as well.
    if (!bundle) this.steps += 1;
    if (bundle?.matchId !== matchId || bundle.isPaying) return;
    this.close();
    tellTooLate();
  };

  /** Asks for the price of what the user has chosen, also once a new team or money has come. */
  readonly validate = async (chosen: ChosenContests) => {
    const { bundle, trigger } = this;
    if (bundle?.isAsking || bundle?.isPaying) return;
    const isWanted = this.step();
    if (bundle) this.show({ ...bundle, isAsking: true });
    const selection = { ...chosen, triggerId: trigger.triggerId };
    const reply = await ApiWrapper.Api.bundleContestJoinValidate(selection);
    if (!isWanted()) return;
    if (bundle) this.show({ ...bundle, isAsking: false });
    if (isApiError(reply)) {
      answerBundleRefusal(this, reply, { selection, isPaid: false });
      return reportBundle('T_BUNDLE_CONTEST_ERROR', trigger, { error: reply, ...selection });
    }
    const { msg, userTeams } = reply;
    if (msg) reportBundle('T_BUNDLE_CONTEST_ERROR', { ...trigger, offer: bundle?.offer }, { error: msg });
    const teams = userTeams?.userTeams ?? [];
    const [first, second] = teams;
    // It was closed for money or a team, and comes up again by itself.
    if (!bundle) this.reading.begin(NOTICING);
    const hasChanged = !!bundle && priceOf(bundle.offer, chosen) !== priceOf(reply, chosen);
    const isPointless = msg?.code === NO_BAL_TO_PROCEED || msg?.code === ALL_BUNDLE_CONTEST_FULL;
    if (isPointless) this.askToConfirm(reply, { hasChanged });
    else if (first && !second) this.askToConfirm(reply, { hasChanged, teamId: first.userTeamId });
    // Whoever had to add cash first has chosen a team already.
    else if (teams.some(({ userTeamId }) => userTeamId === this.teamId))
      this.askToConfirm(reply, { hasChanged });
    else if (userTeams && first) this.askForTeam(reply, userTeams, hasChanged);
    else if (msg?.code === INVALID_ADDRESS) this.askForAddress();
    else this.store.dispatch(showGenericError(API_ERROR_TEXTS.UNKNOWN));
  };

  private askToConfirm(offer: BundleOffer, { hasChanged = false, teamId = this.teamId }) {
    this.teamId = teamId;
    if (offer.msg?.code === INVALID_ADDRESS) return this.askForAddress();
    if (hasChanged) this.reading.begin();
    this.show({ ...this.trigger, view: 'confirmation', offer, isAsking: false, isPaying: false, hasChanged });
  }

  private askForTeam(
    offer: BundleOffer,
    { matchId, userTeams }: NonNullable<BundleOffer['userTeams']>,
    hasChanged: boolean,
  ) {
    this.store.dispatch(updateSelectTeams(matchId, userTeams));
    this.close();
    if (this.store.getState().root.nav.currentRoute === Screen.MY_TEAM) NavigationService.goBack();
    NavigationService.navigate(Screen.MY_TEAM, {
      matchId: this.trigger.matchId,
      select: true,
      bundleId: offer.info.id,
      triggerId: this.trigger.triggerId,
      teams: userTeams,
      inBundleJourney: true,
      joinedTeams: [],
      joinModal: (teamId) => this.askToConfirm(offer, { hasChanged, teamId }),
    });
  }

  /** Joins what is chosen, once for all presses. */
  readonly confirm = async (chosen: ChosenContests) => {
    const { bundle, store } = this;
    if (!bundle || bundle.isAsking || bundle.isPaying || !this.reading.takesPress()) return;
    this.show({ ...bundle, isPaying: true });
    const hasLeft = watchUser(store.getState);
    const hasSessionEnded = watchPayer(store.getState);
    const selection = { ...chosen, triggerId: bundle.triggerId, teamId: this.teamId };
    const key = JSON.stringify(selection);
    const outcome = await payForBundle(selection, {
      read: bundle.offer,
      mayBePaid: key === this.unclear,
      hasSessionEnded,
    });
    const { bought, refusal } = outcome;
    const { isLeft } = this;
    this.isLeft = false;
    this.unclear = refusal && outcome.mayBePaid ? key : '';
    // What is paid, or may be, has to be told to whoever has pressed.
    if (bought || this.unclear ? hasLeft() : hasSessionEnded()) return this.show(null);
    if (!isLeft) this.show({ ...bundle, isPaying: false });
    void store.dispatch(getAccountBalance());
    if (isLeft && (refusal || bought.offer)) {
      const message = refusal?.errorMessage ?? NOT_JOINED;
      return whenNoDialogIsUp(store, () => store.dispatch(showGenericError(message)));
    }
    if (refusal) return answerBundleRefusal(this, refusal, { selection, isPaid: true });
    if (bought.offer) return this.askToConfirm(bought.offer, { hasChanged: true });
    this.close();
    celebrateBundle(store, bundle.matchId, bought);
  };

  /** Back from the confirmation: the offer as it first was. */
  readonly showOffer = () => {
    if (this.firstOffer && !this.bundle?.isPaying) this.openOffer(this.trigger, this.firstOffer);
  };

  /** The window makes room for the form. With the address saved the offer comes up again. */
  readonly askForAddress = () => {
    const { trigger } = this;
    this.close();
    setTimeout(() => {
      Events.emit(EventNames.GO_TO_ADDRESS_FORM, {
        onAddressFormSubmitSuccess: () => void this.offerAfter(trigger),
      });
    }, FORM_DELAY);
  };

  readonly leaveForCash = () => {
    this.cashFrom = NavigationService.frontKey();
    this.isWantedWithCash = this.watchJoins();
    this.close();
  };

  /** Money has come: the bundle goes on when the user is back from the page that took it. */
  readonly goOnWithCash = (chosen: ChosenContests) => {
    const routeKey = this.cashFrom ?? NavigationService.frontKey() ?? '';
    const validate = () => Events.emit(EventNames.BUNDLE_CONTEST_JOIN_VALIDATE, chosen);
    const { joins, isWantedWithCash: isWanted = this.watchJoins() } = this;
    this.store.dispatch(startJoinFlow(() => isWanted() && joins?.goOnLater({ routeKey }, validate)));
    this.close();
  };
}
