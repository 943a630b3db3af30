import type { TicketPass } from '@/core/records/money';
import type { Slots } from './definition';

type OfferedPass = TicketPass & { discountedPrice?: number };

const serializedPass = (pass: OfferedPass) => ({
  passName: pass.name,
  ticketName: pass.ticketName,
  noOfTickets: pass.noOfTickets,
  actualPrice: pass.financialValueOfPass,
  discountedPrice: pass.discountedPrice,
  expiryDate: pass.offerEndTime,
});

/** The passes on sale, the one that the user looks at, and what went wrong. */
export const passSlots: Slots = (
  _reader,
  { passes, id, error }: { passes?: OfferedPass[]; id?: number; error?: unknown },
) => {
  const chosen = passes?.find((pass) => pass.id === id);
  return {
    ...(passes && { str3: passes.map(serializedPass) }),
    ...(chosen && { str4: serializedPass(chosen) }),
    ...(error ? { str8: error } : {}),
  };
};
