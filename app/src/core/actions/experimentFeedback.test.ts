/*
 * Checks when meeting an experiment is reported to the service, and when the experiments are
 * loaded again after it.
 */
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { ExperimentFeedback } from './experimentFeedback';
import { setExperimentData } from './rootThunks';

// The columns are the stored experiment, the status of the reply, and the expected number of
// reports and of loads.
test.each([
  ['the first meeting is told, and what follows is loaded', { hasExp: false }, 200, 1, 1],
  ['a refusal leaves the experiments as they are', {}, 500, 1, 0],
  ['a later meeting is not told', { hasExp: true }, 200, 0, 0],
  ['an unknown experiment is not told', null, 200, 0, 0],
])('%s', async (_, experiment, status, told, loaded) => {
  const { dispatch } = createAppStore();
  const api = {
    sendExperimentFeedback: jest.fn(async () => ({ status })),
    getExperimentData: jest.fn(async () => ({})),
  };
  playApi(api);
  // The null row stores nothing, so the name is not found. The other rows all get the id 11,
  // because without an id nothing would be sent.
  if (experiment) dispatch(setExperimentData({ some: { experimentId: 11, ...experiment } as never }));
  await dispatch(ExperimentFeedback('some'));
  expect(api.sendExperimentFeedback).toHaveBeenCalledTimes(told);
  expect(api.getExperimentData).toHaveBeenCalledTimes(loaded);
});
