import { type StaticScreenProps, useRoute } from '@react-navigation/native';
import { Fragment, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Screen } from '@/core/constants/Screen';
import type { LBDetails } from '@/core/records/leaderboards';
import { useAppStore } from '@/core/store/hooks';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LBMatchTile } from './LBMatchTile';
import { type MatchDay, matchDays } from './matchDays';

export type LBMatchesParams = { lbDetails: LBDetails; initPoint?: string };

const { BONANZA, MATCHCENTER, CONTESTS } = TaxonomyEvents;
const JOIN = 'Join matches to participate in leaderboard';
const NONE = 'Currently, no matches open for registration. Stay Tuned.';

type Matches = { days: MatchDay[]; text?: string };

function useLBMatches({ lbId, sportsType }: LBDetails) {
  const { dispatch } = useAppStore();
  const [matches, setMatches] = useState<Matches | null>(null);
  useEffect(() => {
    let isLate = false;
    void ApiWrapper.Api.getLBMatches(lbId).then((reply) => {
      if (isLate) return;
      const list = isApiError(reply) ? [] : (reply.lbMatchDetailsList ?? []);
      if (isApiError(reply)) dispatch(showGenericError(reply.errorMessage));
      else setMatches({ days: matchDays(list), text: reply.txtOnTopOfMatchesPage });
      const matchIdList = list.map(({ matchId }) => matchId);
      Taxonomy.queue(BONANZA.T_LOAD_OF_LEADERBOARD_MATCH_LOBBY, { matchIdList, lbId, sportsType });
    });
    return () => {
      isLate = true;
    };
  }, []);
  return matches;
}

/** The matches that count for a leaderboard, day by day. */
export function LBMatchesPage({ route }: StaticScreenProps<LBMatchesParams>) {
  const { lbDetails, initPoint } = route.params;
  const { key } = useRoute();
  const { getState } = useAppStore();
  const matches = useLBMatches(lbDetails);

  const open = (matchId: number) => {
    // The first tap closes the page; a second one may still reach it.
    if (!NavigationService.isOpen(key)) return;
    NavigationService.popToTop();
    const opensSections = selectIsNewerArm(getState());
    NavigationService.push(opensSections ? Screen.CONTEST_SECTION : Screen.CONTEST_LIST_LOADING, { matchId });
    Taxonomy.queue(MATCHCENTER.T_MATCH_SELECTED_INITIATOR, {
      lbList: [lbDetails.lbId],
      matchId,
      contestFlag: 0,
      initSource: initPoint,
    });
    Taxonomy.queue(CONTESTS.T_CONTEST_LOADED_ON_MATCH_CLICK_INITIATOR, { initPoint });
  };

  if (!matches)
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.wait} />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <CardText weight="bold" size={13} style={styles.text}>
        {matches.days.length ? matches.text || JOIN : NONE}
      </CardText>
      {matches.days.length ? <View style={styles.rule} /> : null}
      {matches.days.map((day) => (
        <Fragment key={day.title}>
          <CardText weight="medium" size={12} color={colors.textGrayDarker4} style={styles.day}>
            {day.title}
          </CardText>
          {day.matches.map((match) => (
            <LBMatchTile key={match.matchId} matchDetails={match} onPress={() => open(match.matchId)} />
          ))}
        </Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter5 },
  content: { padding: 12, paddingBottom: 32 },
  wait: { marginTop: 60 },
  text: { textAlign: 'center', marginVertical: 6 },
  rule: { height: 1, marginTop: 8, marginHorizontal: -12, backgroundColor: colors.borderGrayLighter4 },
  day: { marginTop: 14, marginBottom: 8 },
});
