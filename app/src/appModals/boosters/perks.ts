import { roundToTwoDecimal } from '@/core/helpers/money';

/** The service sends amounts as numbers or as text. */
export type Booster = { perkName?: string; perkIcon?: string; defaultCost?: number | string };
export type HeroPerk = Booster & { coinNeeded?: number | string };

export const shownAmount = (amount: unknown) => roundToTwoDecimal(Number(amount) || 0);

export const STRIP_COLOR = '#dbf6ff';
