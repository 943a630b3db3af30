import type { IdValue } from '../IdValue';

export const TicketStore = {
  nextTicketItem: 'next',
  previousTicketItem: 'previous',
  buyTicketItem: (ticketId: IdValue) => `ticket-store-buy-ticket-${ticketId}`,
  checkValidityTicketItem: (ticketId: IdValue) => `ticket-store-check-validity-ticket-${ticketId}`,
} as const;
