import type { PlatformName } from '@/core/platformName';
import { ActionTypes } from './ActionTypes';

export { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';

/** Once a zone's content has been reported as shown. */
export const markNotifierTrackingEventSent = (zoneId: string, OS: PlatformName) => ({
  type: ActionTypes.NOTIFIER_TRACKING_EVENT,
  payload: { zoneId },
  extraData: { OS },
});

export const closeRootModal = () => ({ type: ActionTypes.HIDE_PLO });

export const closeAppRatingModal = () => ({ type: ActionTypes.CLOSE_APP_RATING_MODAL });
