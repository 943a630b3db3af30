import { formatMoney } from '@/core/helpers/CommonUtils';

/** Whole rupees; less than one is shown as it is, and nothing is an invitation. */
export function balanceLabel(cashBalance: number | string | null | undefined): string {
  if (!Number(cashBalance)) return 'Add Cash';
  const rupees = Number.parseInt(String(cashBalance), 10);
  return rupees ? formatMoney(rupees) : String(cashBalance);
}
