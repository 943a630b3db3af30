/*
 * The wallet's BonusCash pocket: fills a WalletSection with the coins and leads to the BonusCash
 * screen. Unknown coins show as a dash, while 0 is shown as 0.
 */
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { TestIds } from '@/ui/testIds/TestIds';
import { CoinIcon } from '../bonusCash/CoinIcon';
import { WalletSection } from './WalletSection';

const ids = TestIds.PromoCashExpiry;
/**
 * A screen of the app itself, so it is reached by navigate and not through openAccountPage as the
 * bonus page is.
 */
const openBonusCash = () => NavigationService.navigate(Screen.BONUSCASH);

export const WalletBonusCashSection = ({ coins }: { coins?: number }) => (
  <WalletSection
    title="BonusCash"
    message="Use BonusCash for discounts on contest joins"
    icon={<CoinIcon size={15} />}
    amount={coins ?? '-'}
    ids={{
      section: ids.bounsCashSection,
      title: ids.bonusCash,
      message: ids.bonusCashInfoMessage,
      amount: ids.bonusCashValue,
      arrow: ids.arrowBonusCashSymbol,
    }}
    onPress={() => {
      // Belongs to the card alone; the arrow gets the bare opener and reports nothing.
      Taxonomy.queue(TaxonomyEvents.PROMOCASH_EXPIRY.T_CLICK_ON_BONUSCASH_MYWALLET);
      openBonusCash();
    }}
    onArrow={openBonusCash}
  />
);
