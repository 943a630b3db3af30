import { LegacyEnums } from '@/core/constants/LegacyEnums';

/** As typed. */
export type ContestDraft = { entryFee: string; size: string };

export const HIGHEST_FEE = 100_000;
export const LARGEST_SIZE = 100;

/** A change is taken when it empties the field, or leaves a whole number up to the limit. */
export const isTakenUpTo = (limit: number, text: string) =>
  text === '' || (/^\d+$/.test(text) && Number(text) <= limit);

/** The fees without the service's share. */
export const totalWinnings = ({ entryFee, size }: ContestDraft) =>
  LegacyEnums.PRIVATE_CONTEST.SERVICE_FEE * Number(entryFee) * Number(size);

export const winningsText = (draft: ContestDraft) =>
  Number(draft.entryFee) > 0 ? `₹${totalWinnings(draft).toFixed(1)}` : 'NA';
