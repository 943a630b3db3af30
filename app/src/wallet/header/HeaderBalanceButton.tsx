/*
 * Draws the balance pill of the header: the cash as text, a wallet icon at the right end and, at
 * the top left corner, a clock while there is promo cash. Both values are selected from the
 * account balance in the store, so the pill follows it; what a press does is left to the caller.
 */
import { TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { balanceLabel } from './balanceLabel';
import { FadeInView } from './FadeInView';
import { headerWalletStyles as styles } from './headerWalletStyles';

const { walletIcon, tickerSymbol } = TestIds.PromoCashExpiry;

/** The user's cash in the header; a clock says that promo cash, which expires, is part of it. */
export function HeaderBalanceButton({ onCashButtonPress }: { onCashButtonPress: () => void }) {
  // Undefined while no account balance is loaded; balanceLabel then answers 'Add Cash', as it does
  // for zero.
  const cashBalance = useAppSelector(({ root }) => root.accountBalance?.cashBalance);
  // Selected as a boolean, so a promo amount that goes from 50 to 30 causes no render through this
  // selector.
  const hasPromoCash = useAppSelector(({ root }) => !!root.accountBalance?.promocashBalance);
  return (
    <TouchableOpacity role="button" activeOpacity={1} onPress={onCashButtonPress} style={styles.btnContainer}>
      <View style={styles.balanceContainer}>
        <CardText weight="bold" size={11} color={colors.textWhite} lines={1}>
          {balanceLabel(cashBalance)}
        </CardText>
      </View>
      <View style={styles.addIconContainer}>
        <View {...setTestIdPlatform(walletIcon, 'Wallet Icon')}>
          <Icon name="wallet" size={14} color={colors.textWhite} />
        </View>
      </View>
      <FadeInView style={styles.clockIcon}>
        {hasPromoCash ? (
          <View {...setTestIdPlatform(tickerSymbol, 'Ticker Symbol')} style={clock}>
            <Icon name="time" size={14} color={colors.bgGreenDaker1} />
          </View>
        ) : null}
      </FadeInView>
    </TouchableOpacity>
  );
}

const clock = { borderRadius: 7, backgroundColor: colors.bgWhite } as const;
