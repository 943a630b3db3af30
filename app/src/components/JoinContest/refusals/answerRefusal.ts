import { isLost } from '@/core/api/sendOnce';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Error as ErrorConstants } from '@/core/constants/Error';
import type { JoinFlow } from '../JoinFlow';
import type { JoinOrigin, JoinRefusal } from '../openJoin';
import { isMarquee, type JoinAttempt } from '../publicJoin/joinRequests';
import { reloadContest } from '../publicJoin/reloadContest';
import { askForAddress } from './askForAddress';
import { buildTeam } from './buildTeam';
import { offerAddCash } from './offerAddCash';
import { offerSimilarContest } from './offerSimilarContest';
import { refuseLocation, showRefusal } from './showRefusal';
import { showVipGate } from './showVipGate';

const { CONTEST_JOIN } = ApiErrors;

/** One public join, from the tap on a card to its end. */
export type PublicJoin = {
  flow: JoinFlow;
  origin: JoinOrigin;
  attempt: JoinAttempt;
  /** Asks the service anew whether the user may join. */
  again: (attempt: JoinAttempt) => void;
};

/** The join begins anew with the team that the user builds now. */
export function buildTeamFor({ flow, origin, attempt, again }: PublicJoin) {
  const { matchId, contest } = attempt;
  buildTeam(flow, {
    matchId,
    contestId: contest.contestId,
    isMarquee: isMarquee(attempt),
    joinAfterTeamCreate: () =>
      flow.goOnLater(origin, () => again({ ...attempt, isForce: 0, teamId: undefined })),
  });
}

type Refused = PublicJoin & {
  /** Takes a place in an exactly similar contest. */
  force: () => void;
};

/** Leads to what mends a refused join. */
export function answerRefusal(refusal: JoinRefusal, { flow, origin, attempt, again, force }: Refused) {
  const { matchId, isFromDetails } = attempt;
  const goOn = () => flow.goOnWithMoney(origin, () => again({ ...attempt, isForce: 0 }));
  switch (Number(refusal.errorCode)) {
    case CONTEST_JOIN.NOT_A_VIP_MEMBER:
      return showVipGate(flow.store, refusal.vipInfo, attempt);
    case CONTEST_JOIN.NO_TEAM_AVAILABLE:
      return buildTeamFor({ flow, origin, attempt, again });
    case CONTEST_JOIN.INVALID_ADDRESS:
      return askForAddress(flow, isFromDetails);
    case CONTEST_JOIN.INSUFFICIENT_BALANCE:
      return offerAddCash(flow, { matchId, message: refusal.errorMessage, isFromDetails, goOn });
    case CONTEST_JOIN.FORCE_JOIN:
      return offerSimilarContest(flow.store, matchId, force);
    case CONTEST_JOIN.DEVICE_LOCATION_ERROR:
    case CONTEST_JOIN.APP_LOCATION_ERROR:
      return refuseLocation(flow, refusal, isFromDetails);
    case ErrorConstants.PERMISSION_ERROR.PERMISSION_DONT_DO_ERROR_CODE:
      return;
    default:
      // The card is out of date: its price, its places or the user's teams.
      if (!isLost(refusal)) void reloadContest(flow.store, attempt);
      return showRefusal(flow, refusal, isFromDetails);
  }
}
