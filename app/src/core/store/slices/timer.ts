import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { updateRunningTimers } from '@/core/actions/timerActions';
import type { CaseAction } from '../caseAction';

type TimerState = {
  /** Turns over with every tick; its value means nothing. */
  tickerCount: boolean | 0;
  sysTimeDelta: number;
};

const initialTimerState: TimerState = { tickerCount: 0, sysTimeDelta: 0 };

export const timerReducer = createReducer(initialTimerState, (builder) => {
  builder
    .addCase(updateRunningTimers, (state) => {
      state.tickerCount = !state.tickerCount;
    })
    .addCase(ActionTypes.SET_SYSTIME_DELTA, (state, { payload }: CaseAction<number>) => {
      state.sysTimeDelta = payload;
    });
});
