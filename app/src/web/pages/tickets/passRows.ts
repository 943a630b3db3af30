/*
 * Turns one pass into the labelled rows of its card, in display order, with dates, status and the
 * used count already worked out.
 */
import { formatDate } from '@/core/helpers/DateHelpers';
import type { UserPass } from '@/core/records/money';
import { colors } from '@/ui/theme/LegacyTheme';

const DATE_FORMAT = 'MMM Do, YYYY hh:mm A';

type Row = { label: string; value: string | number; isBold?: boolean; color?: string };

const EXPIRED = 0;

/** What a card says of a pass; `id` is its place in the list, counted from 1. */
export function passRows(pass: UserPass, id: number): Row[] {
  const { lastUsedTime, ticketsIssued, ticketsRemaining } = pass;
  // Status 0 alone reads as expired; any other value, such as 2, gives a green 'Active'.
  const isExpired = pass.status === EXPIRED;
  // 5 issued and 3 remaining give 2. An undefined count gives NaN, which the row below turns into
  // an empty value.
  const used = ticketsIssued - ticketsRemaining;
  // The order is the order on the card, and the test compares by position. An id of 9 is padded to
  // '09', while 10 stays as it is.
  return [
    { label: ' ID ', value: `${id}`.padStart(2, '0') },
    { label: ' Pass Name ', value: pass.name },
    { label: ' Ticket Name ', value: pass.ticketName },
    { label: ' Issued On ', value: formatDate(pass.issuedOn, DATE_FORMAT) },
    {
      label: ' Status ',
      value: isExpired ? 'Expired' : 'Active',
      isBold: true,
      color: isExpired ? colors.textRed : colors.textGreen,
    },
    { label: ' Last Used On ', value: lastUsedTime ? formatDate(lastUsedTime, DATE_FORMAT) : 'N/A' },
    { label: ' Ticket Used ', value: Number.isNaN(used) ? '' : used, isBold: true },
    { label: ' Ticket Remaining ', value: ticketsRemaining, isBold: true },
    { label: ' Expiry Date ', value: formatDate(pass.expiryTime, DATE_FORMAT) },
    { label: ' Asscociated Tournament(s) ', value: pass.contestName },
  ];
}
