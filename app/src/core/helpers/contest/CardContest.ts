import type { ContestRecord } from '@/core/records/contests';

/** A contest as a card gets it. Cards inside notifier zones carry two fields of their zone. */
export type CardContest = Partial<ContestRecord> & { template?: number; shownEvent?: boolean | null };
