import { createAction } from '@reduxjs/toolkit';
import { ActionTypes } from './ActionTypes';

/** The client's one tick a second: whoever shows a countdown redraws. */
export const updateRunningTimers = createAction(ActionTypes.UPDATE_RUNNING_TIMERS);

export const resetContestTimers = createAction(ActionTypes.RESET_CONTEST_TIMERS);
