import {
  resetChallenges,
  resetTooltipDetails,
  setActiveChallenges,
  setPastChallenges,
  setTooltipDetails,
} from '@/core/actions/challengerActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppDispatch } from '@/core/store/appStore';

/** `isWanted`: whether the user who asked is still there. A late answer would greet the next one. */
export const ChallengerUseCases = {
  /** The lists give back why they could not be had. */
  async getActiveChallenges(dispatch: AppDispatch, isWanted: () => boolean): Promise<string | undefined> {
    const reply = await ApiWrapper.Api.getActiveChallenges();
    if (isApiError(reply)) return reply.errorMessage;
    if (isWanted()) dispatch(setActiveChallenges(reply));
  },

  async getPastChallenges(dispatch: AppDispatch, isWanted: () => boolean): Promise<string | undefined> {
    const reply = await ApiWrapper.Api.getPastChallenges();
    if (isApiError(reply)) return reply.errorMessage;
    if (isWanted()) dispatch(setPastChallenges(reply));
  },

  /** What the header says of a challenge that the user has just been given. */
  async getMilestoneDetailsById(dispatch: AppDispatch, chain: { chainId: number }, isWanted: () => boolean) {
    const reply = await ApiWrapper.Api.getMilestoneDetailsById(chain);
    if (!isApiError(reply) && isWanted()) dispatch(setTooltipDetails(reply));
  },
};

export const ChallengerResetHelpers = {
  resetChallengesUC: (dispatch: AppDispatch) => dispatch(resetChallenges()),
  resetToolTipDetails: (dispatch: AppDispatch) => dispatch(resetTooltipDetails()),
};
