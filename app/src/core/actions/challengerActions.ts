/*
 * Carries the chains of active and past challenges and the texts of a tooltip to the store. The
 * setters bring their data as the whole payload; the two resets carry none, and the tooltip has
 * one of its own.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ChallengeChain } from '@/core/records/challenges';
import { ActionTypes } from './ActionTypes';

export const setActiveChallenges = createAction<ChallengeChain[]>(ActionTypes.SET_ACTIVE_CHALLENGES);

export const setPastChallenges = createAction<ChallengeChain[]>(ActionTypes.SET_PAST_CHALLENGES);

export const setTooltipDetails = createAction<{ header?: string; desc?: string; iconUrl?: string }>(
  ActionTypes.SET_CHALLENGER_TOOLTIP_DETAILS,
);

export const resetTooltipDetails = createAction(ActionTypes.RESET_CHALLENGER_TOOLTIP_DETAILS);

export const resetChallenges = createAction(ActionTypes.RESET_CHALLENGER_STATE);
