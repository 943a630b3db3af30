/*
 * The wallet's pocket for money from hosting private contests: fills a WalletSection with the
 * amount and leads to the transactions of those contests. The screen renders it only for a balance
 * above 0, so an unknown or empty one never gets here.
 */
import { Screen } from '@/core/constants/Screen';
import { rupeesCut } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { TestIds } from '@/ui/testIds/TestIds';
import { WalletSection } from './WalletSection';

const ids = TestIds.PromoCashExpiry;
/**
 * These transactions have an app screen of their own, unlike those of the balance card, which open
 * through openAccountPage.
 */
const openTransactions = () => NavigationService.navigate(Screen.PRIVATE_CONTEST_TRANSACTIONS);

/** What the user has earned as a host. */
export const WalletPrivateContestSection = ({ privateContestBalance }: { privateContestBalance: number }) => (
  <WalletSection
    title="Private Contest Balance"
    message="Earn money by hosting private contest"
    amount={rupeesCut(privateContestBalance)}
    ids={{
      section: ids.privateContestSection,
      title: ids.privateContestBalance,
      message: ids.infoMessage,
      amount: ids.privateContestAmount,
      arrow: ids.arrowPrivateContestSymbol,
    }}
    onPress={() => {
      // Sent before the navigation and for the card only; the arrow below opens the same screen
      // unreported.
      Taxonomy.queue(TaxonomyEvents.PROMOCASH_EXPIRY.T_CLICK_ON_PRIVATE_CONTEST_MYWALLET);
      openTransactions();
    }}
    onArrow={openTransactions}
  />
);
