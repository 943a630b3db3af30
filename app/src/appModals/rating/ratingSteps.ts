import type { ApiWrapper } from '@/core/api/ApiWrapper';
import { isRecord } from '@/core/helpers/parseRecord';

/** How a user liked the app, as the service counts it. */
export type Rating = Parameters<typeof ApiWrapper.Api.sendAppRateEventToEds>[0]['rating'];

/** The texts and the order of the steps are the service's. */
type Action = { text?: string; nextOverlayToBeShown?: string };

export type MainFeedbackTexts = {
  iconURL?: string;
  title?: string;
  message?: string;
  actions?: { primary?: Action; secondary?: Action; cancel?: Action };
};
export type WriteReviewTexts = {
  title?: string;
  tfPlaceholder?: string;
  tfCharacterLimit?: number;
  actions?: { primary?: Action; cancel?: Action };
};
export type ThankYouTexts = {
  iconURL?: string;
  title?: string;
  message?: string;
  appstoreReqText?: string;
  actions?: { primary?: Action };
};

type RatingStep =
  | { name: 'MainFeedback'; texts: MainFeedbackTexts }
  | { name: 'WriteReview'; texts: WriteReviewTexts }
  | { name: 'ThankYouForFeedback'; texts: ThankYouTexts };

const STEP_NAMES: readonly unknown[] = ['MainFeedback', 'WriteReview', 'ThankYouForFeedback'];

type RatingTable = ReadonlyMap<string, RatingStep>;

/** What the service sent, without the steps that could not be drawn. */
export function readRatingSteps(message: unknown): { first: string; steps: RatingTable } {
  const data = isRecord(message) && isRecord(message.data) ? message.data : {};
  const steps = new Map<string, RatingStep>();
  for (const overlay of Array.isArray(data.overlays) ? data.overlays : []) {
    if (!isRecord(overlay) || !STEP_NAMES.includes(overlay.overlayType)) continue;
    if (!isRecord(overlay.overlayConfiguration)) continue;
    const step = { name: overlay.overlayType, texts: overlay.overlayConfiguration } as RatingStep;
    steps.set(step.name, step);
  }
  return { first: stepName(data.initialOverlayToBeShown), steps };
}

/** Without a name the first question is meant. */
export const stepName = (name: unknown) => (name ? String(name) : 'MainFeedback');

export const decodeText = (text?: string) => text?.replaceAll('&#39;', "'") ?? '';
