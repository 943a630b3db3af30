import type { HostBalance } from '@/core/api/operations/privateContests';
import { Screen } from '@/core/constants/Screen';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

/** Of the withdrawal page: what the user has earned as a host. */
const HOST_WALLET = '2';

/** Who has never hosted has no commission yet, and gives no PAN. */
export const isHost = (balance: HostBalance | null) => balance?.creationDate != null;

export const commission = ({ balance = 0, tdsDeductedBalance = 0 }: HostBalance) =>
  balance + tdsDeductedBalance;

function withdrawalPage(): string | null {
  try {
    const page = new URL(UrlRegistry.urls.withdrawWV);
    page.searchParams.append('walletType', HOST_WALLET);
    return page.toString();
  } catch {
    return null;
  }
}

export function openWithdrawal() {
  const url = withdrawalPage();
  if (url) NavigationService.navigate(Screen.MORE_MENU_WEBVIEW, { url });
}

export const reportWithdrawal = () =>
  Taxonomy.queue(TaxonomyEvents.PRIVATE_CONTEST.T_CLICK_ON_WITHDRAW_AMOUNT_PRIVATE_CONTEST);
