import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { BackHandler, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getPromoCashWalletInfo } from '@/core/actions/rootActions';
import { formatMoney, formatVariableFee } from '@/core/helpers/common/money';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { liveBonus } from './liveBonus';
import { WalletBalanceCard } from './WalletBalanceCard';
import { WalletBonusCashSection } from './WalletBonusCashSection';
import { WalletBonusSection } from './WalletBonusSection';
import { WalletPrivateContestSection } from './WalletPrivateContestSection';

const { PROMOCASH_EXPIRY } = TaxonomyEvents;

/** The user may have withdrawn or added money on the page that lay over the wallet: the figures are asked anew. */
function useWallet() {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void dispatch(getPromoCashWalletInfo());
  }, [isFocused, dispatch]);

  useEffect(() => {
    Taxonomy.queue(PROMOCASH_EXPIRY.T_LOAD_OF_MYWALLET_PAGE, { initPoint: getState().root.nav.currentRoute });
  }, [getState]);

  useEffect(() => {
    if (!isFocused) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      Taxonomy.queue(PROMOCASH_EXPIRY.T_CLICK_ON_BACK_MYWALLET);
      return false;
    });
    return () => key.remove();
  }, [isFocused]);
}

/** My Wallet: what the user has, in which pocket, and until when. */
export function PromoCashExpiry() {
  const balance = useAppSelector(({ root }) => root.promocashbalance) ?? 0;
  const chunks = useAppSelector(({ root }) => root.promocashExpiryChunk);
  const wallet = useAppSelector(({ root }) => root.promocashWallet);
  const bonusList = useAppSelector(({ root }) => root.bonusList);
  const hostBalance = useAppSelector(({ root }) => root.privateContestBalance?.balance) ?? 0;
  const coins = useAppSelector(({ root }) => root.coinInfo);
  const [openedAt] = useState(Date.now);
  const { bottom } = useSafeAreaInsets();
  useWallet();

  const bonus = liveBonus(bonusList, openedAt);
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: 12 + bottom }]}>
      <WalletBalanceCard
        balance={balance > 0 ? formatMoney(balance) : formatVariableFee(0)}
        promocashExpiryChunk={chunks}
        promocashWallet={wallet}
      />
      {bonus > 0 ? <WalletBonusSection bonusAmount={bonus} /> : null}
      {hostBalance > 0 ? <WalletPrivateContestSection privateContestBalance={hostBalance} /> : null}
      <WalletBonusCashSection coins={coins} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  content: { padding: 12, gap: 10 },
});
