import dayjs from 'dayjs';

/** A date that cannot be read is left out. The blank separates it from what stands before. */
export function promoExpiryText(promoExpiry: unknown): string | null {
  if (typeof promoExpiry !== 'string' && typeof promoExpiry !== 'number') return null;
  const expiry = dayjs(promoExpiry);
  return promoExpiry && expiry.isValid() ? expiry.format(' MMM DD YYYY, hh:mm a') : null;
}
