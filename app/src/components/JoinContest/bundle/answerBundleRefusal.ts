/*
 * Sorts a refused bundle by its error code and starts what fits: the team choice, the address
 * form, a location message or a plain error. The window closes here for a lacking team and in the
 * last branch; the address is left to the flow, and a location error leaves the window as it is.
 */
import { showGenericError, showLocationError } from '@/core/actions/errorActions';
import type { ApiError } from '@/core/api/ApiError';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Events as EventNames } from '@/core/constants/Events';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import { isIOS } from '@/core/platformName';
import type { BundleSelection } from '@/core/records/joins';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { isUnclear } from '../payOnce';
import { showUnclear } from '../refusals/showUnclear';
import type { BundleFlow } from './BundleFlow';
import { reportBundle } from './openBundle';

const { NO_TEAM_AVAILABLE, INVALID_ADDRESS, DEVICE_LOCATION_ERROR, APP_LOCATION_ERROR } =
  ApiErrors.CONTEST_JOIN;

type Refused = { selection: BundleSelection; isPaid: boolean };

/** Leads to what mends a refused bundle. */
export function answerBundleRefusal(flow: BundleFlow, refusal: ApiError, { selection, isPaid }: Refused) {
  const { errorMessage, errorCode } = refusal;
  const { dispatch } = flow.store;
  // A code that is no number, such as 'ETIMEDOUT', becomes NaN, equals none of the constants and
  // so ends in the last branch.
  const code = Number(errorCode);
  if (code === NO_TEAM_AVAILABLE) {
    const { matchId, triggerId } = selection;
    // Taken before the window closes, because the report below still needs the offer.
    const offer = flow.current()?.offer;
    flow.close();
    NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, {
      matchId,
      contestId: '',
      // Emits the very selection that was refused, so the user goes on with the same contests once
      // there is a team.
      showBundleAfterTeamCreate: () => Events.emit(EventNames.BUNDLE_CONTEST_JOIN_VALIDATE, selection),
    });
    if (!isPaid) reportBundle('T_BUNDLE_CONTEST_CREATE_TEAM_START', { matchId, triggerId, offer });
  } else if (code === INVALID_ADDRESS) flow.askForAddress();
  else if (!isPaid && (code === DEVICE_LOCATION_ERROR || code === APP_LOCATION_ERROR)) {
    // Only iOS goes on to the location dialog and its report; elsewhere the message alone is
    // shown.
    if (!isIOS()) return void dispatch(showGenericError(errorMessage));
    dispatch(showLocationError(errorMessage, errorCode));
    Taxonomy.queue(TaxonomyEvents.LOCATION_ERROR.T_LOAD_LOCATION_ACCESS_POP_UP, {
      journeyInitiator: 'JOINCTA',
    });
  } else {
    // Location codes of a paid bundle end here too. An unclear outcome is told with its selection,
    // not as a plain refusal.
    flow.close();
    if (isUnclear(refusal)) showUnclear(flow.store, refusal, selection);
    else dispatch(showGenericError(`${errorMessage} (T&C applied)`));
  }
}
