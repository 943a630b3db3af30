import { createReducer } from '@reduxjs/toolkit';
import { updateRunningTimers } from '@/core/actions/timerActions';

type TimerState = {
  /** Turns over with every tick; its value means nothing. */
  tickerCount: boolean | 0;
};

const initialTimerState: TimerState = { tickerCount: 0 };

export const timerReducer = createReducer(initialTimerState, (builder) => {
  builder.addCase(updateRunningTimers, (state) => {
    state.tickerCount = !state.tickerCount;
  });
});
