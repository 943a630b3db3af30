import type { BundleOffer } from '@/core/records/offers';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const { BUNDLE_CONTEST } = TaxonomyEvents;

/** What has led to an offer. */
export type BundleTrigger = {
  matchId: number;
  triggerId: number;
  /** The screen that the user was leaving: it closes with the offer. */
  leaves?: string;
};

export type OpenBundle = BundleTrigger & {
  view: 'offer' | 'confirmation';
  /** As the service last answered it. */
  offer: BundleOffer;
  /** Until the service has answered, no further request leaves. */
  isAsking: boolean;
  /** A payment can't be called back: nothing in the window can be pressed. */
  isPaying: boolean;
  /** It costs something else than the user has read until now. */
  hasChanged?: boolean;
};

type Reported = BundleTrigger & { offer?: BundleOffer };

export const reportBundle = (
  event: keyof typeof BUNDLE_CONTEST,
  { matchId, triggerId, offer }: Reported,
  data: object = {},
  more: object = {},
) =>
  Taxonomy.queue(BUNDLE_CONTEST[event], { matchId, data: { ...offer?.info, ...data, triggerId }, ...more });
