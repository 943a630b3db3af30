/*
 * Puts the wallet screen together from the store and from useWallet, which loads the sums and says
 * whether that failed. The balance card and the BonusCash section are there at all times, while
 * the bonus, the host's balance and the failure notice appear only when they have something to
 * tell. The visit and the hardware back press are reported on the side by useReports.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { colors } from '@/ui/theme/LegacyTheme';
import { liveBonus } from './liveBonus';
import { useWallet } from './useWallet';
import { WalletBalanceCard } from './WalletBalanceCard';
import { WalletBonusCashSection } from './WalletBonusCashSection';
import { WalletBonusSection } from './WalletBonusSection';
import { WalletFailure } from './WalletFailure';
import { WalletPrivateContestSection } from './WalletPrivateContestSection';

const { PROMOCASH_EXPIRY } = TaxonomyEvents;

/**
 * Two reports with different lifetimes: the load belongs to the mount, the back press to the time
 * in focus.
 */
function useReports() {
  const { getState } = useAppStore();
  const isFocused = useIsFocused();
  useEffect(() => {
    // The previous route is read from the store at this moment instead of being subscribed to, so
    // later navigation neither renders the screen nor reports a second load.
    Taxonomy.queue(PROMOCASH_EXPIRY.T_LOAD_OF_MYWALLET_PAGE, { initPoint: getState().root.nav.prevRoute });
  }, [getState]);

  useEffect(() => {
    // A screen that lies over the wallet leaves it mounted. Without this check a back press up
    // there would be reported as one on the wallet.
    if (!isFocused) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      Taxonomy.queue(PROMOCASH_EXPIRY.T_CLICK_ON_BACK_MYWALLET);
      // False means the press is not consumed: it is only counted, and going back happens as
      // usual.
      return false;
    });
    return () => key.remove();
  }, [isFocused]);
}

/** My Wallet: what the user has, in which pocket, and until when. */
export function PromoCashExpiry() {
  const chunks = useAppSelector(({ root }) => root.promocashExpiryChunk);
  const bonusList = useAppSelector(({ root }) => root.bonusList);
  // An unknown host balance counts as 0, which hides its section just as an empty one does.
  const hostBalance = useAppSelector(({ root }) => root.privateContestBalance?.balance) ?? 0;
  const { total, winnings, coins, hasFailed, isAsking, load } = useWallet();
  const { bottom } = useSafeAreaInsets();
  // The sum depends on the clock as well as on the list. Of 60 with 10 released 50 is left, and it
  // drops out of the sum once its expiry has passed.
  const bonus = useAnswerInTime(!!bonusList?.length, (now) => liveBonus(bonusList, now));
  useReports();

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: 12 + bottom }]}>
      <WalletBalanceCard
        balance={total}
        winnings={winnings}
        promocashExpiryChunk={chunks?.filter(({ amount, expiry }) => amount && expiry)}
      />
      {hasFailed ? <WalletFailure isAsking={isAsking} onRetry={load} /> : null}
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
