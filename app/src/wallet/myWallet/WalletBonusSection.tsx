/*
 * Fills a WalletSection with the bonus that is still to be released and leads to the bonus page.
 * The screen renders it only for an amount above 0.
 */
import { feeCut } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { openAccountPage } from './openAccountPage';
import { WalletSection } from './WalletSection';

const ids = TestIds.PromoCashExpiry;
/**
 * Kept apart from the report, so that the arrow can open the page without one.
 */
const openBonuses = () => openAccountPage('pexoBonusWV');

export const WalletBonusSection = ({ bonusAmount }: { bonusAmount: number }) => (
  <WalletSection
    title="Bonus"
    message="Claim bonus by playing contests"
    amount={feeCut(bonusAmount)}
    ids={{
      section: ids.bonusSection,
      title: ids.bonus,
      message: ids.bonusInfoMessage,
      amount: ids.bonusAmount,
      arrow: ids.arrowBonusSymbol,
    }}
    onPress={() => {
      // Only a press on the card is counted under this event.
      Taxonomy.queue(TaxonomyEvents.PROMOCASH_EXPIRY.T_CLICK_ON_BONUS_SUMMARY_MYWALLET);
      openBonuses();
    }}
    onArrow={openBonuses}
  />
);
