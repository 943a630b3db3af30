import { updateSelectTeams } from '@/core/actions/myTeamActions';
import { updateUserCoins } from '@/core/actions/rootActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Contest } from '@/core/constants/Contest';
import { Screen } from '@/core/constants/Screen';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isDiscountPromoCodeValid, shouldValidateGeoLocation } from '@/core/helpers/Contest';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { JoinFlow } from '../JoinFlow';
import { reportJoinClick } from '../joinEvents';
import type { JoinOrigin } from '../openJoin';
import { answerRefusal, buildTeamFor } from '../refusals/answerRefusal';
import { asksForCoins, type JoinAttempt, validationRequest } from './joinRequests';
import { publicJoinOffer } from './publicJoinOffer';

/** What the tap on "Join" is reported with, besides who was tapped. */
function clickDetails({ contest, choice, joinData }: JoinAttempt, usrVip?: boolean) {
  const isScore = contest.contestCategoryType === Contest.CONTEST_CATEGORY.BEAT_THE_SCORE;
  return {
    ...(isScore ? { selectedMultiplierObj: choice } : joinData?.additionalInfo),
    vipExclusive: contest.vipExclusive,
    ...(usrVip !== undefined && { userType: usrVip ? 1 : 2 }),
  };
}

/** The service says whether the user may join, and with which teams. */
export async function validateJoin(flow: JoinFlow, origin: JoinOrigin, attempt: JoinAttempt) {
  const { dispatch, getState } = flow.store;
  const { contest, matchId } = attempt;
  const isDiscountValid = isDiscountPromoCodeValid(contest, getState().timer.sysTimeDelta);
  const coinsAsked = asksForCoins(attempt, SplitTest.showPerksOrCoinsInfo());
  const request = validationRequest(attempt, { isDiscountValid, coinsAsked });
  const answer = await flow.ask(origin, () =>
    ApiWrapper.Api.joinContestValidation(request, shouldValidateGeoLocation(contest)),
  );
  if (!answer) return;
  const { reply, isWanted } = answer;
  reportJoinClick(attempt, reply, clickDetails(attempt, isApiError(reply) ? undefined : reply.usrVip));
  if (!isWanted) return;
  const again = (next: JoinAttempt) => void validateJoin(flow, origin, next);
  const join = { flow, origin, attempt, again };
  if (isApiError(reply)) {
    const force = () => {
      if (!origin.gate.isOpen) return false;
      again({ ...attempt, isForce: 1 });
      return true;
    };
    return answerRefusal(reply, { ...join, force });
  }

  const { userCoins = 0, userCash = 0, usrVip = false, perks = [], userTeams } = reply;
  if (reply.userCoins !== undefined) dispatch(updateUserCoins(userCoins));
  const means = { isDiscountValid, coinsAsked, userCoins, userCash, usrVip, perks };
  const offer = (teamId: number) => flow.offer(publicJoinOffer(join, teamId, means));
  const teams = Array.isArray(userTeams) ? userTeams : userTeams.userTeams;
  const [first, second] = teams;
  if (!first) buildTeamFor(join);
  else if (!second) offer(first.userTeamId);
  else {
    dispatch(updateSelectTeams(matchId, teams));
    NavigationService.navigate(Screen.MY_TEAM, {
      matchId,
      select: true,
      teams,
      joinedTeams: contest.userJoinedTeams,
      joinModal: offer,
    });
  }
}
