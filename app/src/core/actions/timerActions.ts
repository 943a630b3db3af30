import { ActionTypes } from './ActionTypes';

/** The client's one tick a second: whoever shows a countdown redraws. */
export const updateRunningTimers = () => ({ type: ActionTypes.UPDATE_RUNNING_TIMERS });

export const resetContestTimers = () => ({ type: ActionTypes.RESET_CONTEST_TIMERS });
