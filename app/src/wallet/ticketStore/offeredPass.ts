import { formatDate } from '@/core/helpers/DateHelpers';
import { roundToTwoDecimal } from '@/core/helpers/money';
import { timeLeft } from '@/core/helpers/timeLeft';
import type { TicketPass } from '@/core/records/money';

export const DATE_FORMAT = 'MMM Do, YYYY hh:mm A';

export type OfferedPass = TicketPass & {
  /** With two decimals, as it is charged. */
  discountedPrice: string;
  /** As the button says it. */
  discountedPriceRounded: number;
  soldOut: boolean;
};

export function offeredPass(pass: TicketPass): OfferedPass {
  const { financialValueOfPass, discountPercent, passesSold, maxPasses } = pass;
  // Rounded first: a price of 43 must not become 44 for what a double adds to it.
  const price = roundToTwoDecimal((financialValueOfPass * (100 - (discountPercent ?? 0))) / 100);
  return {
    ...pass,
    discountedPrice: price.toFixed(2),
    discountedPriceRounded: Math.ceil(price),
    soldOut: passesSold >= maxPasses,
  };
}

const READ = ['discountedPrice', 'noOfTickets', 'name', 'ticketName', 'contestName'] as const;

/** Whether the two say the same to the user. */
export const isSameOffer = (one: OfferedPass, other: OfferedPass) =>
  READ.every((field) => one[field] === other[field]);

/** A pass without its price can't be sold. */
export const hasPrice = ({ financialValueOfPass }: TicketPass) => Number.isFinite(financialValueOfPass);

/** What the clock says of an offer. One that hasn't begun can be bought, and says nothing. */
export function offerTime({ offerStartTime, offerEndTime }: TicketPass, now: number): string {
  if (now >= offerEndTime) return `Expired on ${formatDate(offerEndTime, DATE_FORMAT)}`;
  const left = timeLeft(offerEndTime, 0, now);
  if (now <= offerStartTime || !left) return '';
  if (left.days >= 2) return `Offer ends on ${formatDate(offerEndTime, DATE_FORMAT)}`;
  return `Ends In : ${left.days}d ${left.hours}h ${left.minutes}m ${left.seconds}s`;
}
