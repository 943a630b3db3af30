/*
 * Shows one user's series result as a banner above a table of matches. Everything comes from the
 * route's params, which go whole to both children.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Sport } from '@/core/records/matches';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { SeriesLeaderboardBanner } from './SeriesLeaderboardBanner';
import { SeriesMatchTable } from './SeriesMatchTable';

/**
 * seriesPhasedOut and seriesCompleted aren't among these params, so a caller that keeps to the
 * type gets both buttons in the banner.
 */
export type SeriesLeaderboardDetailParams = {
  userId: number;
  /** Below 0 the user isn't eligible. */
  rank: number;
  score: number;
  loginid: string;
  expertSeriesVideoLink?: string;
  seriesBannerUrl?: string;
  seriesId: number;
  headerTitle: string;
  sportsType: Sport;
};

/** How one user's points of a series came about. */
export function SeriesLeaderboardDetailScreen({ route }: StaticScreenProps<SeriesLeaderboardDetailParams>) {
  const { params } = route;
  const navigation = useNavigation();
  // The title differs by caller, so it is set from the params, and again if they change. The
  // effect stands before the early return, as hooks must.
  useEffect(() => navigation.setOptions({ title: params.headerTitle }), [navigation, params.headerTitle]);
  // A userId of 0 or a missing one ends here with a message, before the table is mounted.
  if (!params.userId) {
    return (
      <CardText size={14} style={styles.wrong}>
        Oops!! Something went wrong.
      </CardText>
    );
  }
  return (
    <View style={styles.screen}>
      <SeriesLeaderboardBanner otherData={params} seriesId={params.seriesId} sportsType={params.sportsType} />
      <SeriesMatchTable data={params} seriesId={params.seriesId} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  wrong: { marginTop: 80, textAlign: 'center' },
});
