import { updateSelectTeams } from '@/core/actions/myTeamActions';
import { getAccountBalance, updateUserCoins } from '@/core/actions/rootActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime } from '@/core/api/inTime';
import { Contest } from '@/core/constants/Contest';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isDiscountPromoCodeValid, shouldValidateGeoLocation } from '@/core/helpers/Contest';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppStore } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { reportJoinClick } from './joinEvents';
import { answerRefusal } from './joinRefusals';
import { asksForCoins, isMarquee, type JoinAttempt, type Payment, validationRequest } from './joinRequests';
import { type JoinChoices, type JoinOrigin, type OpenJoin, splitOf } from './openJoin';
import { payForJoin } from './payForJoin';

const { ENTRY_TYPE, CONTEST_CATEGORY } = Contest;

/**
 * Every join of the client runs through here: asked for by a card, priced by the service, confirmed by the
 * user, paid. It outlives the card and the list that started it.
 */
export class JoinFlow {
  private join: OpenJoin | null = null;
  private readonly listeners = new Set<() => void>();

  constructor(readonly store: AppStore) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
  readonly current = () => this.join;

  private show(join: OpenJoin | null) {
    this.join = join;
    for (const listener of this.listeners) listener();
  }

  /** The service says whether the user may join, and with which teams. */
  readonly validate = async (origin: JoinOrigin, attempt: JoinAttempt) => {
    if (!origin.gate.enter()) return;
    const { dispatch, getState } = this.store;
    const { contest, matchId } = attempt;
    const hasLeft = watchUser(getState);
    const isDiscountValid = isDiscountPromoCodeValid(contest, getState().timer.sysTimeDelta);
    const coinsAsked = asksForCoins(attempt, SplitTest.showPerksOrCoinsInfo());
    const reply = await inTime(
      ApiWrapper.Api.joinContestValidation(
        validationRequest(attempt, { isDiscountValid, coinsAsked }),
        shouldValidateGeoLocation(contest),
      ),
    );
    origin.gate.openLater();
    if (hasLeft()) return;
    reportJoinClick(
      attempt,
      isApiError(reply) ? reply : null,
      isApiError(reply) ? {} : { userType: reply.usrVip ? 1 : 2 },
    );
    // The user has gone on: nothing may open over what they do now.
    if (!NavigationService.isInFront(origin.routeKey)) return;
    if (isApiError(reply)) return answerRefusal(this, reply, { attempt, origin });

    if (reply.userCoins !== undefined) dispatch(updateUserCoins(reply.userCoins));
    const teams = Array.isArray(reply.userTeams) ? reply.userTeams : reply.userTeams.userTeams;
    const ask = (teamId: number) => {
      const { userCoins = 0, userCash = 0, usrVip = false, perks = [] } = reply;
      const entryType = contest.entryType === ENTRY_TYPE.BOTH ? ENTRY_TYPE.CASH : contest.entryType;
      const perkId = attempt.joinData?.perkToBeApplied || undefined;
      const choices: JoinChoices = { entryType, perkId, useCoins: false };
      const terms = { isDiscountValid, coinsAsked, userCoins, userCash, usrVip, perks };
      this.show({ attempt, origin, teamId, ...terms, choices, isPaying: false });
    };
    const [only] = teams;
    if (!only) this.buildTeam(origin, attempt);
    else if (teams.length === 1) ask(only.userTeamId);
    else {
      dispatch(updateSelectTeams(matchId, teams));
      NavigationService.navigate(Screen.MY_TEAM, {
        matchId,
        select: true,
        teams,
        joinedTeams: contest.userJoinedTeams,
        joinModal: ask,
      });
    }
  };

  /** Without a team there is no join: the user builds one, and is asked again. */
  buildTeam(origin: JoinOrigin, attempt: JoinAttempt) {
    const { matchId, contest } = attempt;
    const match = getMatchDetailById(matchId, this.store.getState().match.list);
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CREATE_NEW_TEAM_JOIN_INITIATOR);
    NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, {
      matchId,
      contestId: contest.contestId,
      isMarquee: isMarquee(attempt),
      isDYW: isPlaystoreBuild ? undefined : match?.addInfo?.dYWProps?.isDYW,
      joinAfterTeamCreate: () => this.resume(origin, { ...attempt, isForce: 0 }),
    });
  }

  /** Goes on once the screen that asked is back in front. */
  resume(origin: JoinOrigin, attempt: JoinAttempt) {
    origin.gate.open();
    const go = () => void this.validate(origin, attempt);
    if (NavigationService.isInFront(origin.routeKey)) go();
    else this.waiting = { origin, go };
  }

  private waiting: { origin: JoinOrigin; go: () => void } | null = null;

  /** Called whenever the user has come to another screen. */
  readonly onArrival = () => {
    const { waiting } = this;
    if (!waiting) return;
    const { routeKey } = waiting.origin;
    if (!NavigationService.isOpen(routeKey)) this.waiting = null;
    else if (NavigationService.isInFront(routeKey)) {
      this.waiting = null;
      waiting.go();
    }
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
    const { contest, matchId } = join.attempt;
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
    const coins = useCoins ? splitOf(join).coins : 0;
    void this.pay(join, { entryType, perkId, coins, chosenFee });
  };

  /** One payment at a time, and none again without a new press. */
  async pay(join: OpenJoin, payment: Payment) {
    if (this.join?.isPaying) return;
    this.show({ ...join, isPaying: true });
    const hasLeft = watchUser(this.store.getState);
    const failure = await payForJoin(this.store, join, payment);
    if (hasLeft()) return this.show(null);
    void this.store.dispatch(getAccountBalance());
    if (!failure) return this.close();
    this.show({ ...join, isPaying: false, choices: { ...join.choices, perkId: undefined, useCoins: false } });
    answerRefusal(this, failure, { attempt: join.attempt, origin: join.origin, paid: { join, payment } });
  }
}
