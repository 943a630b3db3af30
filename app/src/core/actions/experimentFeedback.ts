import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { AppThunk } from '@/core/store/appStore';
import { getExperimentData } from './rootThunks';

/** Tells the service, once for each user, that they have met an experiment, and loads what follows from it. */
export const ExperimentFeedback =
  (experimentName: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const experiment = getState().root.experimentData[experimentName];
    if (experiment?.experimentId === undefined || experiment.hasExp) return;
    const { status } = await ApiWrapper.Api.sendExperimentFeedback(experiment.experimentId);
    if (status === 200) await dispatch(getExperimentData());
  };
