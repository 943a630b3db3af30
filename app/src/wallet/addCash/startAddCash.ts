/*
 * Fetches the add-cash details, adds the payment apps of the phone, and then takes one of several
 * ways out: the amounts screen, a refusal, a failure or a general error. Screens are reached
 * through events, while errors go through dispatch. ADDCASHDATAFETCHED goes out before the reply
 * is judged, so listeners hear it for errors and refusals as well.
 */
import { PixelRatio } from 'react-native';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Events } from '@/core/events';
import type { AddCashDetails } from '@/core/records/addCash';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { windowSize } from '@/ui/theme/windowSize';
import { type AddCashLimitEvaluation, getACLData } from './addCashLimits';
import { showFailure, showRefusal } from './answerAddCash';
import { askPaymentApps, type PaymentApps } from './askPaymentApps';

const { ADDCASH } = TaxonomyEvents;

function openAddCash(data: AddCashDetails & PaymentApps, aclData?: AddCashLimitEvaluation) {
  const ratio = PixelRatio.get();
  // Height comes first, in physical pixels: a window of 360 by 800 at ratio 3 gives "2400X1080".
  const screen_resolution = `${ratio * windowSize.height}X${ratio * windowSize.width}`;
  Events.emit(EventNames.NAVIGATETOADDCASH, { data, aclData });
  Taxonomy.queue(ADDCASH.CHOOSE_AMOUNT_SHOWN_TRACKER, { ...data, screen_resolution });
  Events.emit(EventNames.ADDCASHCALLBACK);
}

/** Asks the service whether and how the user may add cash, and hands the answer to the screens for it. */
export async function startAddCash({ dispatch, getState }: StoreAccess) {
  // Set up before the first await and asked after the waits, so a late answer neither opens a
  // screen nor shows an error once the user has left.
  const hasLeft = watchUser(getState);
  const { nav, configData } = getState().root;
  Taxonomy.queue(ADDCASH.ADDCASH_JOURNEY_INITIATOR, { journeyInitiator: nav.currentRoute || '' });
  try {
    const reply = await ApiWrapper.Api.getAddCashDetails(nav.currentRoute);
    // The reply may still be an error here. Without payment modes the call returns at once with an
    // empty list, so the check can wait until after the event below.
    const apps = await askPaymentApps(reply.paymentModes, configData.zkData);
    if (hasLeft()) return;
    Events.emit(EventNames.ADDCASHDATAFETCHED);
    if (isApiError(reply)) return showFailure(reply, dispatch);
    const { isAuthorized, limits, bonusDetails, authorizationCode, authorizationMsg } = reply;
    if (isAuthorized) {
      // Without limits there is no evaluation, and the bonus details alone decide whether the
      // amounts open.
      const aclData = limits && getACLData({ ...reply, limits });
      // The documents come first, and are asked for elsewhere.
      if (aclData?.limitType === LegacyEnums.LIMIT_TYPE.KYC_LIMIT) return;
      // An evaluation is enough by itself. With neither it nor an offer, as for bonusDetails of
      // [], the length 0 leads to the error instead.
      if (aclData || bonusDetails?.length) openAddCash({ ...reply, ...apps }, aclData);
      else dispatch(showGenericError('Something went wrong. Please try again.'));
    } else if (authorizationCode) showRefusal(authorizationCode, authorizationMsg, dispatch);
    else dispatch(showGenericError('UNKNOWN ERROR'));
  } catch {
    if (!hasLeft()) dispatch(showGenericError('UNKNOWN ERROR in Catch'));
  }
}
