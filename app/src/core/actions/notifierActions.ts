import { createAction } from '@reduxjs/toolkit';
import type { PlatformName } from '@/core/platformName';
import { ActionTypes } from './ActionTypes';

export { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';

/** Once a zone's content has been reported as shown. Like the zones' own actions it names the platform beside the payload. */
export const markNotifierTrackingEventSent = (zoneId: string, OS: PlatformName) => ({
  type: ActionTypes.NOTIFIER_TRACKING_EVENT,
  payload: { zoneId },
  extraData: { OS },
});

export const closeRootModal = createAction(ActionTypes.HIDE_PLO);

export const closeAppRatingModal = createAction(ActionTypes.CLOSE_APP_RATING_MODAL);
