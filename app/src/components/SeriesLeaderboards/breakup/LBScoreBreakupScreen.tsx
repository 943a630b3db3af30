import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { LBDetails, LBScoreBreakup } from '@/core/records/leaderboards';
import { useAppDispatch } from '@/core/store/hooks';
import { colors } from '@/ui/theme/LegacyTheme';
import { LBBanner } from '../banner/LBBanner';
import { leaderboardWays } from '../page/leaderboardWays';
import { LBScoreTable } from './LBScoreTable';

export type LBScoreBreakupParams = { lbDetails: LBDetails; userId: number; initPoint?: string };

/** How one user's points came about, match by match. */
export function LBScoreBreakupScreen({ route }: StaticScreenProps<LBScoreBreakupParams>) {
  const { lbDetails, userId, initPoint } = route.params;
  const dispatch = useAppDispatch();
  const [breakup, setBreakup] = useState<LBScoreBreakup | null>(null);
  useEffect(() => {
    let isLate = false;
    void ApiWrapper.Api.getLBScoreBreakupData(lbDetails.lbId, userId).then((reply) => {
      if (isLate) return;
      if (isApiError(reply)) dispatch(showGenericError(reply.errorMessage));
      else setBreakup(reply);
    });
    return () => {
      isLate = true;
    };
  }, []);
  return (
    <View style={styles.screen}>
      <LBBanner lbDetails={lbDetails} {...leaderboardWays(lbDetails, initPoint)} />
      {breakup ? (
        <LBScoreTable data={breakup} />
      ) : (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.wait} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  wait: { marginTop: 60 },
});
