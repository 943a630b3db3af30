import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { CoinsHistory } from '@/core/api/operations/money';
import { LOG_MODULES, Logger } from '@/core/logger';
import { isAndroid } from '@/core/platformName';
import type { CoinInfo } from '@/core/records/money';
import { useAppSelector } from '@/core/store/hooks';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { showServiceError } from '../../showServiceError';
import { BonusCashInnerHeader } from '../BonusCashInnerHeader';
import { useBonusCashInfo } from '../useBonusCashInfo';
import { ExpiringSoonSection } from './ExpiringSoonSection';
import { MonthlySummarySection } from './MonthlySummarySection';

export type BonusCashHistoryParams = { isVip: boolean; coinInfo: Partial<CoinInfo> };

const NOTHING: CoinsHistory = { expiringSoon: [], monthlySummary: [] };

async function fetchHistory(): Promise<CoinsHistory> {
  const reply = await ApiWrapper.Api.bonusCashHistory();
  if (!isApiError(reply)) return reply;
  showServiceError(reply.errorMessage);
  return NOTHING;
}

function useHistory() {
  const [history, setHistory] = useState<CoinsHistory | null>(null);
  useEffect(() => {
    let isOpen = true;
    fetchHistory().then(
      (reply) => isOpen && setHistory(reply),
      (error) => Logger(LOG_MODULES.MISC).log('bonus cash history', error),
    );
    return () => {
      isOpen = false;
    };
  }, []);
  return history;
}

/** What has come to the user's bonus cash, what has gone, and what ends soon. */
export function BonusCashHistory({ route }: StaticScreenProps<BonusCashHistoryParams>) {
  const { isVip, coinInfo } = route.params;
  const history = useHistory();
  const coinValue = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.bonusCashValue);
  const showInfo = useBonusCashInfo(() => ({ isVip, coinInfo }));

  if (!history) {
    return (
      <View style={styles.centred}>
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
      </View>
    );
  }
  const { expiringSoon, monthlySummary } = history;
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
