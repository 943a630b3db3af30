/*
 * Keeps the active and the past challenges in two separate chain lists, plus the tooltip's texts.
 * The use cases fill the lists, while the tooltip is replaced or emptied here.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  resetChallenges,
  resetTooltipDetails,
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

/**
 * A function, because the lists are class instances: each call builds new ones, so a reset doesn't
 * hand back lists that were already in use.
 */
export const initialChallengerState = (): ChallengerState => ({
  ActiveChallenges: new ChallengeChainList(),
  PastChallenges: new ChallengeChainList(),
  MilestoneAssociationTooltip: {},
});

export const challengerReducer = createReducer(initialChallengerState, (builder) => {
  builder
    .addCase(setActiveChallenges, (state, { payload }) => {
      // The braces discard whatever the use case returns, so its outcome has to be written into
      // `state`.
      ActiveChallengesUC.setActiveChallenges(state, payload);
    })
    .addCase(setPastChallenges, (state, { payload }) => {
      PastChallengesUC.setPastChallenges(state, payload);
    })
    .addCase(setTooltipDetails, (state, { payload: { header, desc, iconUrl: icon } }) => {
      state.MilestoneAssociationTooltip = { header, desc, icon };
    })
    .addCase(resetTooltipDetails, (state) => {
      state.MilestoneAssociationTooltip = {};
    })
    .addCase(resetChallenges, () => initialChallengerState());
});
