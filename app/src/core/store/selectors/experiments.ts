import { EE } from '@/core/constants/EE';
import type { AppState } from '../appStore';

const { CONTROL, PATH_A } = EE.CRE_AB;

/** The user's arm of the contest revamp; absent until the experiments have come. */
export const selectContestRevampArm = (state: AppState) =>
  state.root.experimentData.cre_exp_1?.data?.cre_experiment_1 as string | undefined;

/** Shows the first contest detail. An absent arm does not. */
export const selectIsControlArm = (state: AppState) => selectContestRevampArm(state) === CONTROL;

/** Links and joins lead to the newer contest screens. An absent arm keeps the older ones. */
export const selectIsNewerArm = (state: AppState) => {
  const arm = selectContestRevampArm(state);
  return !!arm && arm !== CONTROL;
};

/** A tap on a match opens the contests in sections. An absent arm keeps the flat list. */
export const selectOpensSectionedLobby = (state: AppState) => {
  const arm = selectContestRevampArm(state);
  return !!arm && arm !== CONTROL && arm !== PATH_A;
};

/** Cards leave out what a contest says of itself. */
export const selectHidesContestLine = (state: AppState) =>
  !!state.root.experimentData.cre_exp_3?.data?.cre_experiment_3;

/** A leaderboard makes much of the user's winning teams, unless the experiment says no. */
export const selectHighlightsWinners = (state: AppState) =>
  state.root.experimentData.cre_exp_2?.data?.cre_experiment_2 !== false;
