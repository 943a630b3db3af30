/*
 * Puts the rating dialog into the modal queue when the store asks for it, the platform is iOS and
 * the zone entry is there. When one of these fails, it takes the dialog out of the queue again.
 * useWaitingDialog picks the moment, and the callbacks made here reach RatingOverlay through
 * viewProps.
 */
import { useEffect } from 'react';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { closeAppRatingModal } from '@/core/actions/notifierActions';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { isIOS } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { selectZone } from '@/core/store/selectors/notifier';
import { selectUserId } from '@/core/store/selectors/user';
import { DeviceInfo } from '@/shell/services/device/DeviceInfo';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { useWaitingDialog } from '../useWaitingDialog';
import type { Rating } from './ratingSteps';

/** An iPhone's user is asked for a rating when the service sends the wish for one. */
export function useRatingPrompt() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(({ ratingModal }) => ratingModal.show);
  const entry = useAppSelector((state) => selectZone(state, 'iOSRateTheApp'));
  const userId = useAppSelector(selectUserId);

  // A plain boolean, so a new zone entry alone is not a new wish. It has to turn false and true
  // again before the dialog is opened a second time.
  const canAsk = isWanted && isIOS() && !!entry;
  useEffect(() => {
    // Also runs on mount, so on other platforms it dispatches one removal.
    if (!canAsk) dispatch(removeModalFromQueue(ModalTypes.Rating));
  }, [canAsk, dispatch]);

  useWaitingDialog(canAsk, () => {
    const sendEventToEds = (rating: Rating) =>
      void ApiWrapper.Api.sendAppRateEventToEds({
        rating,
        userId: userId ?? '',
        eventType: EventNames.APP_RATE_EVENT_EDS,
        appVersion: DeviceInfo.getInfo().appVersion,
      });
    // A missing address is passed on as an empty string.
    const launchPlatformRatingModal = () =>
      NativeCommunication.showAppRatingsDialog(String(entry?.data?.appStoreUrl ?? ''));
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.Rating,
        priority: ModalPriority.HIGH,
        viewProps: { configData: entry, sendEventToEds, launchPlatformRatingModal },
        // useModalHost calls this after it has removed the entry from the queue.
        onClose: () => dispatch(closeAppRatingModal()),
      }),
    );
  });
}
