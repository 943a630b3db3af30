/*
 * Creates a private contest on the user's own terms and joins it with one of their teams. The
 * terms are validated first; a refusal goes to the refusal handling, while a good reply brings the
 * teams, and the chosen team leads to an offer. Only that offer's checkout sends the payment,
 * looks for a contest whose answer was lost, or celebrates. The terms themselves, written as JSON,
 * are the key throughout, since there is no contest id to go by before the payment.
 */
import { updateSelectTeams } from '@/core/actions/myTeamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Contest } from '@/core/constants/Contest';
import { Screen } from '@/core/constants/Screen';
import { shouldValidateGeoLocation } from '@/core/helpers/Contest';
import type { CardContest } from '@/core/helpers/contest/CardContest';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { findJoined, untilKnown, watchNewContests } from '../findJoined';
import type { JoinFlow } from '../JoinFlow';
import type { JoinOrigin } from '../openJoin';
import { tellSuccess } from '../tellSuccess';
import { answerPrivateRefusal } from './answerPrivateRefusal';
import { offerTo, type PrivateJoin } from './privateOffer';

const { ENTRY_TYPE } = Contest;
const { INVITE_FRIENDS } = TaxonomyEvents;

/** A contest that the service doesn't know yet. */
export type OwnContest = {
  matchId: number;
  entryFee: number;
  totalPrizeAmount: number;
  contestSize: number;
  isMultiTeamAllowed: boolean | 0 | 1;
};

function joinOf(flow: JoinFlow, origin: JoinOrigin, own: OwnContest): PrivateJoin {
  const { matchId, entryFee, totalPrizeAmount, contestSize, isMultiTeamAllowed } = own;
  // The card carries no contestId. Its entry type follows the prize money and not the fee: a total
  // of 0 gives FREE, any other amount CASH.
  const contest: CardContest = {
    isPrivate: true,
    entryFee,
    totalPrizeAmount,
    entryType: totalPrizeAmount ? ENTRY_TYPE.CASH : ENTRY_TYPE.FREE,
  };
  // Nobody knows the id of the new contest. It is the private one that this team is in, and that wasn't there
  // before.
  const known = untilKnown(() => watchNewContests(matchId));
  const find = async (teamId: number) => {
    const isNew = await known();
    // The error is handed on, so that "couldn't look" stays distinct from "looked and found
    // nothing".
    if (isApiError(isNew)) return isNew;
    return findJoined(matchId, teamId, (joined) => !!joined.isPrivate && isNew(joined));
  };
  return {
    key: JSON.stringify(own),
    flow,
    origin,
    matchId,
    contest,
    async send(teamId, departure) {
      // Without knowing what was there, a lost answer could never be cleared up: nothing is sent.
      const isNew = await known();
      if (isApiError(isNew)) return isNew;
      const args = [matchId, entryFee, totalPrizeAmount, contestSize, isMultiTeamAllowed, teamId] as const;
      return ApiWrapper.Api.createPrivateContestConfirm(...args, departure);
    },
    find,
    async celebrate(created, teamId) {
      tellSuccess(flow.store, matchId);
      // The created contest may come without its invite code, and then it is looked up again by
      // team. If that fails or finds nothing, the celebration ends with the success message, which
      // has already been told.
      const whole = created.inviteCode ? created : await find(teamId);
      if (!whole || isApiError(whole)) return;
      Taxonomy.queue(INVITE_FRIENDS.T_INVITE_FRIENDS_POST_CREATE_PVT_CONTEST_INITIATOR);
      const { inviteCode } = whole;
      NavigationService.navigate(Screen.INVITE_FRIENDS, { inviteCode, matchId, contest: whole });
    },
  };
}

/** Opens a private contest and joins it with one of the user's teams. */
export async function openOwnContest(flow: JoinFlow, origin: JoinOrigin, own: OwnContest) {
  const { matchId, entryFee, contestSize, isMultiTeamAllowed } = own;
  // This string must match the key that joinOf builds, so both serialise the same object. A truthy
  // answer ends the call before anything is validated.
  if (await flow.recover(origin, JSON.stringify(own))) return;
  const needsLocation = shouldValidateGeoLocation({ isPrivate: true, entryFee });
  const { reply, isWanted } = await flow.questions.ask(origin, needsLocation, (geo) =>
    ApiWrapper.Api.createPrivateContestValidate(matchId, entryFee, contestSize, isMultiTeamAllowed, geo),
  );
  if (!isWanted) return;
  const join = joinOf(flow, origin, own);
  const offer = offerTo(join);
  if (isApiError(reply)) {
    // Starts over from the top, with recovery and validation, so the old reply is never reused.
    const again = () => void openOwnContest(flow, origin, own);
    return answerPrivateRefusal(reply, { join, again, offerTeam: offer });
  }
  const { userTeams: teams } = reply;
  const [first, second] = teams;
  // Exactly one team is offered at once. With none or several the team screen opens, and the same
  // offer function travels along as joinModal.
  if (first && !second) return offer(first.userTeamId);
  flow.store.dispatch(updateSelectTeams(reply.matchId, teams));
  NavigationService.navigate(Screen.MY_TEAM, { matchId, select: true, teams, joinModal: offer });
}
