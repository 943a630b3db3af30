import type { ApiWrapper } from '@/core/api/ApiWrapper';
import { mapOf, record, texts } from '@/core/api/readReply';
import { isRecord } from '@/core/helpers/parseRecord';

/** How a user liked the app, as the service counts it. */
export type Rating = Parameters<typeof ApiWrapper.Api.sendAppRateEventToEds>[0]['rating'];

/** The texts and the order of the steps are the service's. */
type Action = { text?: string; nextOverlayToBeShown?: string };

/** Each step shows some of these. */
export type StepTexts = {
  iconURL?: string;
  title?: string;
  message?: string;
  tfPlaceholder?: string;
  tfCharacterLimit?: number | string;
  appstoreReqText?: string;
  actions?: { [Name in 'primary' | 'secondary' | 'cancel']?: Action };
};

const stepTexts = record<StepTexts>(
  {},
  {
    ...texts('iconURL', 'title', 'message', 'tfPlaceholder', 'appstoreReqText'),
    actions: mapOf(record<Action>({}, texts('text', 'nextOverlayToBeShown'))),
  },
);

const STEP_NAMES = ['MainFeedback', 'WriteReview', 'ThankYouForFeedback'] as const;
type RatingStep = { name: (typeof STEP_NAMES)[number]; texts: StepTexts };

type RatingTable = ReadonlyMap<string, RatingStep>;

/** What the service sent, without the steps that could not be drawn. */
export function readRatingSteps(message: unknown): { first: string; steps: RatingTable } {
  const data = isRecord(message) && isRecord(message.data) ? message.data : {};
  const steps = new Map<string, RatingStep>();
  for (const overlay of Array.isArray(data.overlays) ? data.overlays : []) {
    if (!isRecord(overlay) || !isRecord(overlay.overlayConfiguration)) continue;
    const name = STEP_NAMES.find((each) => each === overlay.overlayType);
    const shown = stepTexts({ ...overlay.overlayConfiguration });
    if (name && shown) steps.set(name, { name, texts: shown });
  }
  return { first: stepName(data.initialOverlayToBeShown), steps };
}

/** Without a name the first question is meant. */
export const stepName = (name: unknown) => (name ? String(name) : 'MainFeedback');

export const decodeText = (text?: string) => text?.replaceAll('&#39;', "'") ?? '';
