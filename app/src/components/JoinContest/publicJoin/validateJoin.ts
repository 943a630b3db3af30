/*
 * Takes a tap on "Join" for a public contest through validation and on to the offer. The contest
 * and the attempt shape the request; the reply is reported, then either answered as a refusal or
 * split into the user's means and teams. The number of teams decides whether the user builds one,
 * gets the offer at once or chooses on the team screen. Retries and forced joins come back in
 * through validateJoin with a changed attempt, so they are validated afresh.
 */
import { showGenericError } from '@/core/actions/errorActions';
import { updateSelectTeams } from '@/core/actions/myTeamActions';
import { updateUserCoins } from '@/core/actions/rootActions';
import { API_ERROR_TEXTS, isApiError } from '@/core/api/ApiError';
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
import { asksForCoins, isPriceKnown, type JoinAttempt, keyOf, validationRequest } from './joinRequests';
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
  const { dispatch } = flow.store;
  const { contest, matchId } = attempt;
  // Stops before any request is made or any click reported.
  if (!isPriceKnown(contest)) return void dispatch(showGenericError(API_ERROR_TEXTS.UNKNOWN));
  const isDiscountValid = isDiscountPromoCodeValid(contest);
  const coinsAsked = asksForCoins(attempt, SplitTest.showPerksOrCoinsInfo());
  const request = validationRequest(attempt, { isDiscountValid, coinsAsked });
  const answer = await flow.ask(
    origin,
    { key: keyOf(attempt), needsLocation: shouldValidateGeoLocation(contest) },
    (geo) => ApiWrapper.Api.joinContestValidation(request, geo),
  );
  // Without an answer there is no reply to report, so not even the click is.
  if (!answer) return;
  const { reply, isWanted } = answer;
  // Reported before isWanted is checked, so a reply that is no longer wanted counts as a click
  // too. After an error the user type is unknown and left out.
  reportJoinClick(attempt, reply, clickDetails(attempt, isApiError(reply) ? undefined : reply.usrVip));
  if (!isWanted) return;
  const again = (next: JoinAttempt) => void validateJoin(flow, origin, next);
  const join = { flow, origin, attempt, again };
  if (isApiError(reply)) {
    return answerRefusal(reply, { ...join, force: () => again({ ...attempt, isForce: 1 }) });
  }

  const { userCoins = 0, userCash = 0, usrVip = false, perks = [], userTeams } = reply;
  // The defaults above turn a missing balance into 0. Only a balance that the service really sent
  // may replace the stored one.
  if (reply.userCoins !== undefined) dispatch(updateUserCoins(userCoins));
  const means = { isDiscountValid, coinsAsked, userCoins, userCash, usrVip, perks };
  const offer = (teamId: number) => flow.offer(publicJoinOffer(join, teamId, means));
  // The teams come either as a plain list or wrapped in an object.
  const teams = Array.isArray(userTeams) ? userTeams : userTeams.userTeams;
  const [first, second] = teams;
  // No team means building one, and a single team is offered directly. With several, a team chosen
  // before the join was held up is offered again, provided that the reply still lists it;
  // otherwise the user chooses.
  if (!first) buildTeamFor(join);
  else if (!second) offer(first.userTeamId);
  else if (attempt.teamId && teams.some(({ userTeamId }) => userTeamId === attempt.teamId))
    offer(attempt.teamId);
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
