/*
 * Loads the bonus cash history and shows one of four states: an error with a retry, a spinner, a
 * note that there is nothing, or the page itself. The page puts the value strip on top, then the
 * batches that end soon, then the monthly summary. The two lists come from the service's reply,
 * while the value of one bonus cash comes from the configuration in the store.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { isAndroid } from '@/core/platformName';
import type { CoinInfo } from '@/core/records/money';
import { useAppSelector } from '@/core/store/hooks';
import { ScreenError } from '@/ui/common/ScreenError';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BonusCashInnerHeader } from '../BonusCashInnerHeader';
import { useBonusCashInfo } from '../useBonusCashInfo';
import { useLatestReply } from '../useLatestReply';
import { ExpiringSoonSection } from './ExpiringSoonSection';
import { MonthlySummarySection } from './MonthlySummarySection';

/**
 * Handed over by the screen that opens this one. The coin info goes only to the explanation behind
 * the help button; the amounts on the page come from the reply.
 */
export type BonusCashHistoryParams = { isVip: boolean; coinInfo: Partial<CoinInfo> };

/** What has come to the user's bonus cash, what has gone, and what ends soon. */
export function BonusCashHistory({ route }: StaticScreenProps<BonusCashHistoryParams>) {
  const { isVip, coinInfo } = route.params;
  const { reply, failure, retry } = useLatestReply(() => ApiWrapper.Api.bonusCashHistory());
  // May be undefined when the configuration lacks it; the strip then receives 0.
  const coinValue = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.bonusCashValue);
  // This hook and those above come before the early returns, because React needs the same hooks in
  // the same order on each render.
  const showInfo = useBonusCashInfo(() => ({ isVip, coinInfo }));

  // Compared with undefined so that an empty message still counts as a failure. It comes before
  // the check for a reply, since a failed first load would otherwise show the spinner.
  if (failure !== undefined) return <ScreenError errorMessage={failure} onPress={retry} />;
  if (!reply) {
    return (
      <View style={styles.centred}>
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
      </View>
    );
  }
  const { expiringSoon, monthlySummary } = reply;
  // One filled list is enough to show the page. With months but no batches, the expiring section
  // leaves itself out.
  if (!expiringSoon?.length && !monthlySummary?.length) {
    return (
      <View style={styles.centred}>
        <CardText size={14} color={colors.textGrayDarker5} grows style={styles.nothing}>
          There is no Bonus Cash set to expire for you
        </CardText>
      </View>
    );
  }
  return (
    <ScrollView showsVerticalScrollIndicator={isAndroid()} style={styles.page}>
      <BonusCashInnerHeader cashToSpendForOneCoin={coinValue ?? 0} showCoinsModal={showInfo} />
      <ExpiringSoonSection data={expiringSoon} />
      <MonthlySummarySection data={monthlySummary} isVip={isVip} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  nothing: { textAlign: 'center', lineHeight: 20 },
});
