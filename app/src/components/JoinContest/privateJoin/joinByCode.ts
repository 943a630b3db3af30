/*
 * Takes the user from an invite code to the offer of a private join. `joinByCode` looks the code
 * up and passes the match and contest on to `validateInvitation`, which a caller that already
 * knows the contest can enter directly. The validation then leads to a refusal, to building a
 * team, to the choice of a team or straight to the offer. Replies are reported even when the user
 * has left the screen, but nothing is shown or opened then.
 */
import { showGenericError } from '@/core/actions/errorActions';
import { updateSelectTeams } from '@/core/actions/myTeamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Screen } from '@/core/constants/Screen';
import { shouldValidateGeoLocation } from '@/core/helpers/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { findJoined } from '../findJoined';
import type { JoinFlow } from '../JoinFlow';
import type { JoinContext } from '../joinCall';
import { reportJoinClick, reportJoinStep } from '../joinEvents';
import type { JoinOrigin } from '../openJoin';
import { keyOf } from '../publicJoin/joinRequests';
import { takePrivateContest } from '../takeContests';
import { tellSuccess } from '../tellSuccess';
import { answerPrivateRefusal, buildTeamFor } from './answerPrivateRefusal';
import { offerTo, type PrivateJoin } from './privateOffer';

const { T_CLICK_ON_JOIN_CONTEST_WITH_INVITE_CODE_CLICKED: CODE_SENT } = TaxonomyEvents.INVITE_WITH_CODE;

export type Invitation = {
  matchId: number;
  inviteCode: string;
  contest: ContestRecord;
  /**
   * Used only for reporting the click; the join itself doesn't depend on it.
   */
  joinData?: JoinContext;
};

/**
 * Binds the code and the contest into the steps of a private payment, so that the offer needs
 * nothing more than a team.
 */
const joinOf = (flow: JoinFlow, origin: JoinOrigin, invitation: Invitation): PrivateJoin => {
  const { matchId, inviteCode, contest } = invitation;
  return {
    key: keyOf(invitation),
    flow,
    origin,
    matchId,
    contest,
    send: (teamId, departure) =>
      ApiWrapper.Api.joinPrivateContestConfirm(matchId, inviteCode, teamId, departure),
    // A payment without a clear answer is looked up by this exact contest, as a private contest
    // has no similar one to end up in.
    find: (teamId) => findJoined(matchId, teamId, ({ contestId }) => contestId === contest.contestId),
    celebrate(joined) {
      tellSuccess(flow.store, matchId);
      takePrivateContest(flow.store, matchId, joined);
    },
    onRefusal: (refusal) => reportJoinStep('refused', 0, refusal),
  };
};

/** Joins a private contest whose code is known. */
export async function validateInvitation(flow: JoinFlow, origin: JoinOrigin, invitation: Invitation) {
  const { matchId, inviteCode, contest, joinData } = invitation;
  const answer = await flow.ask(
    origin,
    { key: keyOf(invitation), needsLocation: shouldValidateGeoLocation(contest) },
    (geo) => ApiWrapper.Api.joinPrivateContestValidate(matchId, inviteCode, geo),
  );
  // Without an answer there is nothing to report or to refuse, so the join simply ends.
  if (!answer) return;
  const { reply, isWanted } = answer;
  reportJoinClick({ matchId, contest, joinData }, reply);
  if (!isWanted) return;
  const join = joinOf(flow, origin, invitation);
  const offer = offerTo(join);
  if (isApiError(reply)) {
    // Validates anew instead of repeating the payment, so teams and balance are judged by a fresh
    // reply.
    const again = () => void validateInvitation(flow, origin, invitation);
    return answerPrivateRefusal(reply, { join, again, offerTeam: offer });
  }
  const { userTeams: teams, maxTeamsPerUser, currUserTeamCount } = reply.userTeams;
  const [first, second] = teams;
  // The number of usable teams decides: none leads to building one, exactly one is offered at
  // once, and from two on the user picks.
  if (!first) return buildTeamFor(join, offer);
  if (!second) return offer(first.userTeamId);
  flow.store.dispatch(updateSelectTeams(reply.matchId, teams, maxTeamsPerUser, currUserTeamCount));
  // The screen gets `offer` itself, to be called with the id of the chosen team.
  NavigationService.navigate(Screen.MY_TEAM, { matchId, select: true, joinModal: offer });
}

/** Looks up what a code that the user typed or got leads to, and joins it. */
export async function joinByCode(flow: JoinFlow, origin: JoinOrigin, typedCode: string, matchId?: number) {
  // A pasted code often carries spaces: ' AB12 ' is sent as 'AB12'.
  const inviteCode = typedCode.trim();
  const { reply, isWanted } = await flow.questions.ask(origin, false, () =>
    ApiWrapper.Api.getInviteCodeDetails(inviteCode, matchId),
  );
  if (isApiError(reply)) {
    const { errorCode, errorMessage } = reply;
    reportJoinStep('refused', 0, reply);
    if (isWanted) flow.store.dispatch(showGenericError(errorMessage));
    // There is no match in a refused reply, so the event has only the caller's `matchId`, which
    // may be undefined.
    Taxonomy.queue(CODE_SENT, { matchId, error: { server_error: errorCode, client_error: errorMessage } });
    return;
  }
  const { match, contest } = reply;
  const { contestId, joinedTeamCount } = contest;
  Taxonomy.queue(CODE_SENT, { matchId: match.matchId, contestId, contest, joinedTeamCount });
  if (!isWanted) return;
  // The caller's match goes first, and the one from the reply fills in only when none was given.
  await validateInvitation(flow, origin, { matchId: matchId ?? match.matchId, inviteCode, contest });
}
