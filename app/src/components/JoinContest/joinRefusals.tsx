/*
 * Turns a refused join into what the user meets next: a dialog, a form or a message.
 * `answerRefusal` chooses by the error code, then calls a helper below or hands the attempt back
 * to the `JoinFlow` it was given. Where the user can still mend the matter, the attempt is kept in
 * a closure, so that a button of the dialog can go on with the same join. `paid` separates a
 * refused payment from a refused question, which matters for the offer of a similar contest.
 */
import { View } from 'react-native';
import { showGenericError, showLocationError } from '@/core/actions/errorActions';
import { startJoinFlow } from '@/core/actions/joinFlowActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { ApiError } from '@/core/api/ApiError';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Error as ErrorConstants } from '@/core/constants/Error';
import { Events as EventNames } from '@/core/constants/Events';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import { isIOS } from '@/core/platformName';
import type { VipRefusal } from '@/core/records/money';
import type { AppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { CardText } from '@/ui/text/CardText';
import { AddCashBtn } from '@/wallet/header/AddCashBtn';
import { hostExplainsLocation } from './hostExplainsLocation';
import type { JoinFlow } from './JoinFlow';
import { reportJoinStep } from './joinEvents';
import type { JoinAttempt, Payment } from './joinRequests';
import type { JoinOrigin, OpenJoin } from './openJoin';

const { JOIN_FLOW, LOCATION_ERROR } = TaxonomyEvents;
const { CONTEST_JOIN } = ApiErrors;
const { HIGH } = ModalPriority;

type Refused = {
  attempt: JoinAttempt;
  origin: JoinOrigin;
  /** The payment that was refused; without it, the question whether the user may join. */
  paid?: { join: OpenJoin; payment: Payment };
};
/**
 * `vipInfo` is read for the VIP refusal alone, and may be missing even there.
 */
type Refusal = ApiError & { vipInfo?: VipRefusal };

/** Codes that lead somewhere. For all others the service's words are all there is to say. */
const ownRoads: readonly unknown[] = [
  ...Object.values(CONTEST_JOIN),
  ErrorConstants.PERMISSION_ERROR.PERMISSION_DONT_DO_ERROR_CODE,
];
/**
 * Codes come as numbers or as text: `Number` makes '304' equal to 304, and turns a word such as
 * 'ETIMEDOUT' into NaN, which equals no number.
 */
export const hasOwnRoad = ({ errorCode }: ApiError) => ownRoads.includes(Number(errorCode));

/** Leads to what mends a refused join. */
export function answerRefusal(flow: JoinFlow, refusal: Refusal, refused: Refused) {
  const { attempt, origin } = refused;
  const { isFromDetails } = attempt;
  switch (Number(refusal.errorCode)) {
    case CONTEST_JOIN.NOT_A_VIP_MEMBER:
      return showVipGate(flow.store, refusal.vipInfo, attempt);
    case CONTEST_JOIN.NO_TEAM_AVAILABLE:
      return flow.buildTeam(origin, attempt);
    case CONTEST_JOIN.INVALID_ADDRESS:
      flow.close();
      return askForAddress(isFromDetails);
    case CONTEST_JOIN.INSUFFICIENT_BALANCE:
      flow.close();
      // Runs later, through the action that `offerAddCash` dispatches. `isForce` goes back to 0,
      // so a "Join" once pressed for a similar contest doesn't count for the new try.
      return offerAddCash(flow.store, refusal.errorMessage, isFromDetails, () =>
        flow.resume(origin, { ...attempt, isForce: 0 }),
      );
    case CONTEST_JOIN.FORCE_JOIN:
      return offerSimilarContest(flow, refused);
    case CONTEST_JOIN.DEVICE_LOCATION_ERROR:
    case CONTEST_JOIN.APP_LOCATION_ERROR:
      return refuseLocation(flow, refusal, isFromDetails);
    case ErrorConstants.PERMISSION_ERROR.PERMISSION_DONT_DO_ERROR_CODE:
      // Ends without a message, and leaves an open join dialog as it is.
      return;
    default:
      return showRefusal(flow, refusal, isFromDetails);
  }
}

export function showRefusal(flow: JoinFlow, refusal: ApiError, isFromDetails: 0 | 1) {
  // On iOS the join dialog and a queued `UIModal` go before the message is dispatched. Elsewhere
  // the dialog stays open, and the user can press again with the same choices.
  if (isIOS()) flow.close();
  reportJoinStep('refused', isFromDetails, refusal);
  if (isIOS()) flow.store.dispatch(removeModalFromQueue(ModalTypes.UIModal));
  flow.store.dispatch(showGenericError(refusal.errorMessage));
}

export function refuseLocation(flow: JoinFlow, refusal: ApiError, isFromDetails: 0 | 1) {
  const { errorMessage, errorCode } = refusal;
  const { dispatch } = flow.store;
  // Outside iOS the dialog stays and no event is sent. The service's words are shown only where
  // the host doesn't explain the refusal, or the user would read two explanations.
  if (!isIOS()) {
    if (!hostExplainsLocation) dispatch(showGenericError(errorMessage));
    return;
  }
  flow.close();
  reportJoinStep('refused', isFromDetails, refusal);
  dispatch(removeModalFromQueue(ModalTypes.UIModal));
  dispatch(showLocationError(errorMessage, errorCode));
  Taxonomy.queue(LOCATION_ERROR.T_LOAD_LOCATION_ACCESS_POP_UP, { journeyInitiator: 'JOINCTA' });
}

export function askForAddress(isFromDetails: 0 | 1) {
  reportJoinStep('addressShown', isFromDetails);
  // Whoever listens for the event opens the form. Its success is reported and no more: unlike
  // `offerAddCash`, this passes on nothing that would continue the join.
  Events.emit(EventNames.GO_TO_ADDRESS_FORM, {
    onAddressFormSubmitSuccess: () => reportJoinStep('addressSent', isFromDetails),
  });
}

/** `goOn`: the join that waits for the money. */
export function offerAddCash(store: AppStore, message: string, isFromDetails: 0 | 1, goOn: () => void) {
  reportJoinStep('addCashShown', isFromDetails);
  const close = () => {
    Taxonomy.queue(JOIN_FLOW.T_ADD_CASH_MODAL_CLOSED);
    store.dispatch(removeModalFromQueue(ModalTypes.UIModal));
  };
  // `goOn` isn't called here but handed over with `startJoinFlow`. The event counts the choice to
  // add cash, not its success.
  const whenAdded = () => {
    store.dispatch(startJoinFlow(goOn));
    reportJoinStep('addCashChosen', isFromDetails);
  };
  store.dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: HIGH,
      viewProps: {
        modalData: { header: 'Insufficient Funds' },
        cancelButton: false,
        closeIcon: true,
        footer: false,
        children: (
          <View style={{ alignItems: 'center', gap: 16, paddingVertical: 8 }}>
            <CardText size={14} style={{ textAlign: 'center', lineHeight: 20 }}>
              {message}
            </CardText>
            <AddCashBtn callback={whenAdded} closeAddCashModal={close} />
          </View>
        ),
      },
      onClose: close,
    }),
  );
}

/**
 * Accepting sends the same attempt with `isForce` 1. A refused payment is made again at once,
 * since the user has already confirmed it; a refused question starts over through `resume`,
 * because there are no choices to pay with yet.
 */
function offerSimilarContest(flow: JoinFlow, { attempt, origin, paid }: Refused) {
  const { dispatch } = flow.store;
  const forced: JoinAttempt = { ...attempt, isForce: 1 };
  const accept = () => {
    Taxonomy.queue(JOIN_FLOW.T_FORCE_JOIN_CLICKED);
    dispatch(removeModalFromQueue(ModalTypes.UIModal));
    // Only the attempt is replaced in the copied join, so booster and coins stay as the user chose
    // them. `isRepeat` tells `flow.pay` that this follows a refused payment.
    if (paid) void flow.pay({ ...paid.join, attempt: forced }, { ...paid.payment, isRepeat: true });
    else flow.resume(origin, forced);
  };
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: HIGH,
      viewProps: {
        modalData: { header: 'Confirmation', confirmText: 'Join', confirmCallback: accept },
        closeIcon: true,
        children: (
          <CardText size={14} style={{ textAlign: 'center', lineHeight: 20 }}>
            {'Uh Oh! That contest filled up\n\nJoin an exactly similar contest'}
          </CardText>
        ),
      },
      // Closing is counted and pays nothing.
      onClose: () => Taxonomy.queue(JOIN_FLOW.T_FORCE_JOIN_MODAL_CLOSED),
    }),
  );
}

/**
 * Stands in when the refusal brings no numbers. Both are 0, so the dialog gets an amount of 0 and
 * a progress of 0.
 */
const nothingPlayed: VipRefusal = { spentThisMonth: 0, totalSpendRequired: 0 };

function showVipGate({ dispatch, getState }: AppStore, vipInfo = nothingPlayed, attempt: JoinAttempt) {
  const { spentThisMonth, totalSpendRequired } = vipInfo;
  const { matchId, contest, isFromDetails } = attempt;
  if (!isVipExclusiveExp(getState())) {
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.VipExclusiveContest,
        priority: HIGH,
        viewProps: { vipInfo },
        onSuccess: () => NavigationService.navigate(Screen.VIPLANDING),
      }),
    );
    return;
  }
  // With 300 spent of 1200 required, 900 are left to play and the progress is 25 percent. A
  // requirement of 0 gives 0, as 0 / 0 would hand NaN to the progress bar.
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.NonVip,
      priority: HIGH,
      viewProps: {
        benifitImgUrl: getState().root.configData.zkData?.appConfigs?.benefitsPageImage ?? '',
        modalTitle: 'VIP Exclusive',
        modalSubText: 'Only VIPs can join this contest',
        toPlayAmount: totalSpendRequired - spentThisMonth,
        progressPercentage: totalSpendRequired > 0 ? (spentThisMonth / totalSpendRequired) * 100 : 0,
        matchId,
        contestId: contest.contestId,
        initiationPoint: isFromDetails ? 'contest_details_screen' : 'contest_tile',
      },
    }),
  );
}
