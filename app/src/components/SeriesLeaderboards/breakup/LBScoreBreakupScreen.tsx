/*
 * Fetches one user's scores in one leaderboard and shows them under its banner. The banner is
 * drawn from the route's parameters and needn't wait, while the place below it goes from a spinner
 * to the table, or to an error that offers a retry.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { LBDetails } from '@/core/records/leaderboards';
import { ScreenError } from '@/ui/common/ScreenError';
import { useReply } from '@/ui/hooks/useReply';
import { colors } from '@/ui/theme/LegacyTheme';
import { LBBanner } from '../banner/LBBanner';
import { leaderboardWays } from '../page/leaderboardWays';
import { LBScoreTable } from './LBScoreTable';

/**
 * `initPoint` takes no part in the request; it only goes on to `leaderboardWays`, which makes the
 * banner's two callbacks.
 */
export type LBScoreBreakupParams = { lbDetails: LBDetails; userId: number; initPoint?: string };

/** How one user's points came about, match by match. */
export function LBScoreBreakupScreen({ route }: StaticScreenProps<LBScoreBreakupParams>) {
  const { lbDetails, userId, initPoint } = route.params;
  const { reply, failure, retry } = useReply(() =>
    ApiWrapper.Api.getLBScoreBreakupData(lbDetails.lbId, userId),
  );
  // `reply` is tested before `failure`, so a table that can be shown wins over an error.
  return (
    <View style={styles.screen}>
      <LBBanner lbDetails={lbDetails} {...leaderboardWays(lbDetails, initPoint)} />
      {reply ? (
        <LBScoreTable data={reply} />
      ) : failure ? (
        <ScreenError errorMessage={failure} onPress={retry} isPart />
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
