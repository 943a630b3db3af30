import type { ChallengeChain } from '@/core/records/challenges';
import { ActionTypes } from './ActionTypes';

export const setActiveChallenges = (payload: ChallengeChain[]) => ({
  type: ActionTypes.SET_ACTIVE_CHALLENGES,
  payload,
});

export const setPastChallenges = (payload: ChallengeChain[]) => ({
  type: ActionTypes.SET_PAST_CHALLENGES,
  payload,
});

export const setTooltipDetails = (payload: { header?: string; desc?: string; iconUrl?: string }) => ({
  type: ActionTypes.SET_CHALLENGER_TOOLTIP_DETAILS,
  payload,
});

export const resetTooltipDetails = () => ({ type: ActionTypes.RESET_CHALLENGER_TOOLTIP_DETAILS });

export const resetChallenges = () => ({ type: ActionTypes.RESET_CHALLENGER_STATE });
