import { rupeesCut } from '@/core/helpers/money';

/** Whole rupees; less than one is shown to the paisa, and nothing is an invitation. */
export function balanceLabel(cashBalance: number | string | null | undefined): string {
  const balance = Number(Number(cashBalance).toFixed(2));
  if (!balance) return 'Add Cash';
  const rupees = Math.trunc(balance);
  return rupees ? rupeesCut(rupees) : String(balance);
}
