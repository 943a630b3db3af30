/*
 * Lines up the icons and the cash button on the right of a header, and decides from the user's
 * attributes and the open tab which of them appear. On the Carrom lobby tab the promotions and
 * quiz icons go, while the challenger icon stays.
 */
import { View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { ChallengerIcon } from '@/modules/challenger/ChallengerIcon';
import { AddCashBtn } from '@/wallet/header/AddCashBtn';
import { BonusRelease } from '@/wallet/header/BonusRelease';
import { headerWalletStyles as styles } from '@/wallet/header/headerWalletStyles';
import { PromotionsIcon } from './PromotionsIcon';
import { QuizzerIcon } from './QuizzerIcon';
import { useBalanceAfterBonus } from './useBalanceAfterBonus';
import { useOpenTab } from './useOpenTab';

/** What stands at the right of each header unless the screen has something of its own. */
export function HeaderRight({ header = false }: { header?: boolean }) {
  // Missing attributes count as no. A yes here is not enough for the quiz: `QuizzerIcon` still
  // draws nothing without a configured picture.
  const hasQuiz = useAppSelector(({ allHMSData }) => !!allHMSData.attributes?.showQuizIcon);
  const hasChallenges = useAppSelector(({ allHMSData }) => !!allHMSData.attributes?.showChsIcon);
  const isCarromTab = useOpenTab() === Screen.CARROM_LOBBY;
  // Hands `BonusRelease` the callbacks for its start and its end, between which the balance on
  // show stays as it was.
  const afterBonus = useBalanceAfterBonus();
  return (
    <View style={styles.headerRightContainer}>
      <BonusRelease {...afterBonus} />
      {header && !isCarromTab ? <PromotionsIcon /> : null}
      {hasQuiz && !isCarromTab ? <QuizzerIcon /> : null}
      {hasChallenges ? <ChallengerIcon /> : null}
      <AddCashBtn header={header} />
    </View>
  );
}
