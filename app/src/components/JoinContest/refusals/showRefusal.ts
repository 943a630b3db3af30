/*
 * Tells the user why a join was refused. On iOS the join dialog is taken away first by default;
 * elsewhere it stays under the message. An ordinary refusal ends in a generic error, one with an
 * unclear outcome in the dialog that leads to the user's contests.
 */
import { showGenericError, showLocationError } from '@/core/actions/errorActions';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import type { ApiError } from '@/core/api/ApiError';
import { isIOS } from '@/core/platformName';
import { ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { asksAgain } from '@/ui/touch/unreadSpot';
import { hostExplainsLocation } from '../hostExplainsLocation';
import type { JoinFlow } from '../JoinFlow';
import { reportJoinStep } from '../joinEvents';
import { isUnclear } from '../payOnce';
import { showUnclear } from './showUnclear';

/** The service's own words, where there is nothing to mend. `closes`: the join dialog goes with them. */
export function showRefusal(flow: JoinFlow, refusal: ApiError, isFromDetails: 0 | 1, closes = isIOS()) {
  // Read before the flow may close, because the choice of message further down still needs the
  // match.
  const matchId = flow.current()?.matchId;
  if (closes) flow.close();
  reportJoinStep('refused', isFromDetails, refusal);
  // Must come before the message: showUnclear queues a UIModal too, which a later removal by type
  // could take away.
  if (closes) flow.store.dispatch(removeModalFromQueue(ModalTypes.UIModal));
  // The question stays below: whoever goes on pressing can close the message, and reach it again.
  if (flow.current()) asksAgain();
  // Without a match the way to the contests has no target, so even an unclear refusal gets the
  // generic error.
  if (!isUnclear(refusal) || matchId === undefined) {
    flow.store.dispatch(showGenericError(refusal.errorMessage));
  } else showUnclear(flow.store, refusal, { matchId, onLeave: () => flow.cancel(false) });
}

export function refuseLocation(flow: JoinFlow, refusal: ApiError, isFromDetails: 0 | 1) {
  const { errorMessage, errorCode } = refusal;
  const { dispatch } = flow.store;
  // Off iOS nothing is closed or reported, and the message is left out where hostExplainsLocation
  // holds.
  if (!isIOS()) {
    if (!hostExplainsLocation) dispatch(showGenericError(errorMessage));
    return;
  }
  flow.close();
  reportJoinStep('refused', isFromDetails, refusal);
  dispatch(removeModalFromQueue(ModalTypes.UIModal));
  dispatch(showLocationError(errorMessage, errorCode));
  Taxonomy.queue(TaxonomyEvents.LOCATION_ERROR.T_LOAD_LOCATION_ACCESS_POP_UP, {
    journeyInitiator: 'JOINCTA',
  });
}
