/*
 * Decides from a counter in the feature data whether a user still counts as new to hosting, and
 * builds the question that puts the terms before them.
 */
import { HmsManager } from '@/core/featureData/HmsManager';
import type { AppState, AppThunk } from '@/core/store/appStore';
import { askFirst } from './askFirst';

const FEATURE = 'privateContests';
const COUNTER = 'privateContestBanner';

/** Until a user has hosted for money, the banner explains it, and the terms have to be accepted. */
export function isNewToHosting({ allHMSData }: AppState): boolean {
  const counter = allHMSData.featureData?.[FEATURE]?.[COUNTER];
  // Without a counter nobody is new. With a maxcount of 1, a count of 0 is new and a count of 1 no
  // longer is.
  return !!counter && counter.count < counter.maxcount;
}

export const rememberHosting = () => HmsManager.setHMSFeatureData(FEATURE, COUNTER, 1);

/**
 * Only ‘I Agree’ carries goOn; the other answer has no handler here.
 */
export const askForTerms = (goOn: () => void): AppThunk =>
  askFirst({
    name: 'private-contest-confirmation',
    header: 'Terms and Conditions',
    body: 'By clicking on ‘I Agree’ button you are accepting to the T&C set by Zorvani for hosting a Private contest',
    bodyId: 'private-contest-confirmation-modal-content',
    answers: [{ text: 'Maybe Later' }, { text: 'I Agree', onPress: goOn }],
  });
