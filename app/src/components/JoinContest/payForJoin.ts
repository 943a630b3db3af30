/*
 * Sends the confirmation of a join, works out from the answer whether the team is in, and on
 * success updates the store and tells the user. `payForJoin` is the way in: it builds the request,
 * reports the press, waits for the reply and, where a refusal leaves the result open, looks for
 * the team in a fresh list of contests. A direct success and a payment found by that lookup end in
 * the same celebration, which also asks for the match list and the joined contests again. The
 * caller gets null or the refusal, and showing the refusal is left to it.
 */
import { getContestsSuccess, getContestsSuccessV2 } from '@/core/actions/contestActions';
import { getJoinedContests } from '@/core/actions/joinedContestActions';
import { getList } from '@/core/actions/matchListThunks';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime } from '@/core/api/inTime';
import { Contest } from '@/core/constants/Contest';
import { Events as EventNames } from '@/core/constants/Events';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Events } from '@/core/events';
import { shouldValidateGeoLocation } from '@/core/helpers/Contest';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { ContestRecord } from '@/core/records/contests';
import type { AppStore } from '@/core/store/appStore';
import type { ContestList } from '@/core/store/contestLists';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { hasOwnRoad } from './joinRefusals';
import { confirmationRequest, isMarquee, type Payment } from './joinRequests';
import { type OpenJoin, splitOf } from './openJoin';

const { CONTEST_CATEGORY, ENTRY_TYPE, PRIZE_TYPE } = Contest;

function reportPress(join: OpenJoin, { entryType, coins }: Payment) {
  const { entryFee, ticketName } = join.attempt.contest;
  const paysCoins = coins > 0;
  // A ticket wins over coins: a ticket entry with 20 coins is reported as 'ticket', with the entry
  // fee as cash and 0 coins. Without a ticket the same 20 coins give 'cash_coin', and the cash is
  // then the split's share instead of the whole fee.
  const field = entryType === ENTRY_TYPE.TICKET ? 'ticket' : paysCoins ? 'cash_coin' : 'cash';
  Taxonomy.queue(TaxonomyEvents.JOIN_FLOW.T_JOIN_NOW_CLICKED, {
    userType: join.usrVip ? 1 : 2,
    selectedField: field,
    efeeCash: field === 'cash_coin' ? splitOf(join).cash : entryFee,
    efeeCoin: field === 'cash_coin' ? coins : 0,
    efeeTicket: ticketName ?? 'NA',
  });
}

/** Of the contest itself, or of the similar one that a forced join leads to. */
const entriesOf = (
  contests: readonly ContestRecord[] | undefined,
  { contestId, contestTemplateId }: ContestRecord,
) =>
  (contests ?? [])
    .filter((each) => each.contestId === contestId || each.contestTemplateId === contestTemplateId)
    .flatMap(({ userJoinedTeams }) => userJoinedTeams);

const holds = (entries: { userTeamId: number }[], teamId: number) =>
  entries.some(({ userTeamId }) => userTeamId === teamId);

/**
 * The answer is lost or says no more than that something went wrong: the money may have gone all the same. The
 * contests tell.
 */
async function findPaidJoin({ attempt, teamId }: OpenJoin) {
  // A team that was in the contest before the press proves nothing about this payment, so there is
  // no lookup and the refusal stands.
  if (holds(attempt.contest.userJoinedTeams, teamId)) return null;
  const reply = await inTime(ApiWrapper.Api.getContests(attempt.matchId));
  if (isApiError(reply)) return null;
  // The whole reply goes back rather than a plain yes, because the celebration feeds it to the
  // store.
  return holds(entriesOf(reply.contests, attempt.contest), teamId) ? reply : null;
}

function takeContests({ dispatch, getState }: AppStore, reply: ContestList, matchId: number) {
  // The team is in, whatever the reply leaves out: the held list stays until it has been asked for again.
  if (!reply.contests?.length) return askForContests({ dispatch, getState } as AppStore, matchId);
  dispatch(selectIsNewerArm(getState()) ? getContestsSuccessV2(reply) : getContestsSuccess(reply));
}

async function askForContests({ dispatch }: AppStore, matchId: number) {
  const reply = await ApiWrapper.Api.getContests(matchId);
  // When this request fails too, the store keeps the list it has.
  if (!isApiError(reply)) dispatch(getContestsSuccess(reply));
}

function celebrate(
  store: AppStore,
  join: OpenJoin,
  payment: Payment,
  reply: ContestList & { isPrivate?: boolean },
) {
  const { dispatch, getState } = store;
  const { matchId, contest } = join.attempt;
  const { contestCategoryType, entryType, prizeType } = contest;
  const withBooster = payment.perkId === undefined ? '' : ' with a booster';
  showTopToast({
    text: `You have successfully joined the contest${withBooster}`,
    icon: 'check',
    iconColor: colors.toastGreen,
    durationMs: LegacyEnums.TOAST_DURATION,
  });
  // The requests from here on are not awaited, so a slow refresh doesn't hold up the result of the
  // payment.
  void dispatch(getList(false, true, getState().match.sportsType));
  if (!reply.isPrivate) void takeContests(store, reply, matchId);
  void dispatch(getJoinedContests(matchId));
  if (contestCategoryType === CONTEST_CATEGORY.BEAT_THE_SCORE)
    Events.emit(EventNames.JOIN_BTS_CONTEST_SUCCESS);
  const isPaidForCash = entryType !== ENTRY_TYPE.FREE && prizeType === PRIZE_TYPE.CASH;
  const joined = reply.contests?.find(({ contestId }) => contestId === contest.contestId)?.userJoinedTeams;
  // Only the first team in a contest counts: one entry in the reply sets the event off, two don't.
  // If the reply lacks this very contest, `joined` is undefined and nothing is sent.
  if (isPaidForCash && !isMarquee(join.attempt) && joined?.length === 1) {
    Events.emit(EventNames.BUNDLE_JOIN_SUCCESS_TRIGGER, { matchId });
  }
}

/** Sends one payment. What comes back is the refusal, or null once the team is in. */
export async function payForJoin(
  store: AppStore,
  join: OpenJoin,
  payment: Payment,
): Promise<ApiError | null> {
  const { attempt, teamId, isDiscountValid } = join;
  const { getState } = store;
  // Set up before the request leaves and asked again after each wait, since the user may be gone
  // by the time a reply arrives.
  const hasLeft = watchUser(getState);
  const { coinMult } = getMatchDetailById(attempt.matchId, getState().match.list) ?? {};
  const { referrerSource } = getState().contests;
  const request = confirmationRequest(attempt, teamId, payment, {
    isDiscountValid,
    referrerSource,
    coinMult,
  });
  reportPress(join, payment);
  const reply = await inTime(
    ApiWrapper.Api.joinContestConfirm(request, shouldValidateGeoLocation(attempt.contest)),
  );
  if (!isApiError(reply)) {
    // The team is in either way: without the celebration the result is still null, so the caller
    // doesn't take it for a refusal.
    if (!hasLeft()) celebrate(store, join, payment, reply);
    return null;
  }
  if (hasOwnRoad(reply)) return reply;
  const found = await findPaidJoin(join);
  // Nothing was found, or the lookup failed as well: the caller gets the refusal of the payment,
  // not the error of the lookup.
  if (!found) return reply;
  if (!hasLeft()) celebrate(store, join, payment, found);
  return null;
}
