import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { ChallengerIcon } from '@/modules/challenger/ChallengerIcon';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { AddCashBtn } from '@/wallet/header/AddCashBtn';
import { BonusRelease } from '@/wallet/header/BonusRelease';
import { headerWalletStyles as styles } from '@/wallet/header/headerWalletStyles';
import { PromotionsIcon } from './PromotionsIcon';
import { QuizzerIcon } from './QuizzerIcon';
import { useBalanceAfterBonus } from './useBalanceAfterBonus';

/** Is it the tab under all pushed screens? */
function useIsCarromTab() {
  const nav = useAppSelector(({ root }) => root.nav);
  const [isCarrom, setCarrom] = useState(false);
  useEffect(() => setCarrom(NavigationService.getCurrentRouteFromNavigator() === Screen.CARROM_LOBBY), [nav]);
  return isCarrom;
}

/** What stands at the right of each header unless the screen has something of its own. */
export function HeaderRight({ header = false }: { header?: boolean }) {
  const hasQuiz = useAppSelector(({ allHMSData }) => !!allHMSData.attributes?.showQuizIcon);
  const hasChallenges = useAppSelector(({ allHMSData }) => !!allHMSData.attributes?.showChsIcon);
  const isCarromTab = useIsCarromTab();
  const afterBonus = useBalanceAfterBonus();
  return (
    <View style={styles.headerRightContainer}>
      <BonusRelease {...afterBonus} />
      {header && !isCarromTab ? <PromotionsIcon /> : null}
      {hasChallenges && !isCarromTab ? <ChallengerIcon /> : null}
      {hasQuiz && !isCarromTab ? <QuizzerIcon /> : null}
      <AddCashBtn header={header} />
    </View>
  );
}
