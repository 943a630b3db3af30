import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type {
  setActiveChallenges,
  setPastChallenges,
  setTooltipDetails,
} from '@/core/actions/challengerActions';
import { ChallengeChainList } from '@/core/challenges/ChallengeChainList';
import { ActiveChallengesUC, PastChallengesUC } from '@/core/challenges/challengeUseCases';

type ChallengerState = {
  ActiveChallenges: ChallengeChainList;
  PastChallenges: ChallengeChainList;
  /** Under the challenges icon of the lobby's header. */
  MilestoneAssociationTooltip: { header?: string; desc?: string; icon?: string };
};

export const initialChallengerState: ChallengerState = {
  ActiveChallenges: new ChallengeChainList(),
  PastChallenges: new ChallengeChainList(),
  MilestoneAssociationTooltip: {},
};

export const challengerReducer = createReducer(initialChallengerState, (builder) => {
  builder
    .addCase(
      ActionTypes.SET_ACTIVE_CHALLENGES,
      (state, { payload }: ReturnType<typeof setActiveChallenges>) => {
        ActiveChallengesUC.setActiveChallenges(state, payload);
      },
    )
    .addCase(ActionTypes.SET_PAST_CHALLENGES, (state, { payload }: ReturnType<typeof setPastChallenges>) => {
      PastChallengesUC.setPastChallenges(state, payload);
    })
    .addCase(
      ActionTypes.SET_CHALLENGER_TOOLTIP_DETAILS,
      (state, { payload }: ReturnType<typeof setTooltipDetails>) => {
        const { header, desc, iconUrl: icon } = payload;
        state.MilestoneAssociationTooltip = { header, desc, icon };
      },
    )
    .addCase(ActionTypes.RESET_CHALLENGER_TOOLTIP_DETAILS, (state) => {
      state.MilestoneAssociationTooltip = {};
    })
    .addCase(ActionTypes.RESET_CHALLENGER_STATE, () => initialChallengerState);
});
