import { EE } from '@/core/constants/EE';
import type { AppState } from '../appStore';

const { CONTROL, PATH_A } = EE.CRE_AB;

/** The user's arm of the contest revamp; absent until the experiments have come. */
const selectContestRevampArm = (state: AppState) =>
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
