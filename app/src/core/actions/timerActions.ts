import { createAction } from '@reduxjs/toolkit';
import { ActionTypes } from './ActionTypes';

/**
 * Once a second, with the lobby's ticker. Nothing on the screen redraws by it: countdowns follow
 * `secondTicker` or `upcomingMatchStatus`.
 */
export const updateRunningTimers = createAction(ActionTypes.UPDATE_RUNNING_TIMERS);

export const resetContestTimers = createAction(ActionTypes.RESET_CONTEST_TIMERS);
