import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Contest } from '@/core/constants/Contest';
import { Error as ErrorConstants } from '@/core/constants/Error';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { ModalTypes } from '@/core/store/modalTypes';
import type { JoinFlow } from '../JoinFlow';
import type { JoinOrigin, JoinRefusal } from '../openJoin';
import { askForAddress } from '../refusals/askForAddress';
import { buildTeam } from '../refusals/buildTeam';
import { offerAddCash } from '../refusals/offerAddCash';
import { refuseLocation, showRefusal } from '../refusals/showRefusal';

const { CONTEST_JOIN } = ApiErrors;
const FROM_LIST = Contest.JOIN_FROM.CONTEST_LIST;

type Joining = { flow: JoinFlow; origin: JoinOrigin; matchId: number };

/** For a user whose teams are all in, or who has none: the join goes on with the team that they build now. */
export const buildTeamFor = ({ flow, origin, matchId }: Joining, offerTeam: (teamId: number) => void) =>
  buildTeam(flow, {
    matchId,
    isPrivate: true,
    joinAfterTeamCreate: (teamId) => flow.goOnLater(origin, () => offerTeam(teamId)),
  });

type Refused = {
  join: Joining;
  /** The refused step, for a user who has added cash since. */
  again: () => void;
  offerTeam: (teamId: number) => void;
};

/** A private contest has no similar one, and no doors of the VIP club. */
export function answerPrivateRefusal(refusal: JoinRefusal, { join, again, offerTeam }: Refused) {
  const { flow, origin, matchId } = join;
  const clearDialogs = () => flow.store.dispatch(removeModalFromQueue(ModalTypes.UIModal));
  switch (Number(refusal.errorCode)) {
    case CONTEST_JOIN.NO_TEAM_AVAILABLE:
      return buildTeamFor(join, offerTeam);
    case CONTEST_JOIN.INVALID_ADDRESS:
      clearDialogs();
      return askForAddress(flow, FROM_LIST);
    case CONTEST_JOIN.INSUFFICIENT_BALANCE:
      clearDialogs();
      return offerAddCash(flow, {
        matchId,
        message: refusal.errorMessage,
        isFromDetails: FROM_LIST,
        goOn: () => flow.goOnWithMoney(origin, again),
      });
    case CONTEST_JOIN.DEVICE_LOCATION_ERROR:
    case CONTEST_JOIN.APP_LOCATION_ERROR:
      return refuseLocation(flow, refusal, FROM_LIST);
    case ErrorConstants.PERMISSION_ERROR.PERMISSION_DONT_DO_ERROR_CODE:
      return;
    default:
      Events.emit(EventNames.JOIN_PRIVATE_CONTEST_REFUSED);
      return showRefusal(flow, refusal, FROM_LIST, true);
  }
}
