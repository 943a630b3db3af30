import type { TicketPass } from '@/core/records/money';
import type { Slots } from './definition';

type OfferedPass = TicketPass & { discountedPrice?: number };

const serialize = (pass: OfferedPass) => ({
  passName: pass.name,
  ticketName: pass.ticketName,
  noOfTickets: pass.noOfTickets,
  actualPrice: pass.financialValueOfPass,
  discountedPrice: pass.discountedPrice,
  expiryDate: pass.offerEndTime,
});

const serialized = new WeakMap<OfferedPass, ReturnType<typeof serialize>>();

/** The store's screen reports the same passes with each of its events. */
function serializedPass(pass: OfferedPass) {
  const form = serialized.get(pass) ?? serialize(pass);
  serialized.set(pass, form);
  return form;
}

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
