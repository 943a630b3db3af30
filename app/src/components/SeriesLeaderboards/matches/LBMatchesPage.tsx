import { type StaticScreenProps, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Fragment } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { LBDetails, LBMatch } from '@/core/records/leaderboards';
import type { AppState } from '@/core/store/appStore';
import { useAppStore } from '@/core/store/hooks';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { ScreenError } from '@/ui/common/ScreenError';
import { useReply } from '@/ui/hooks/useReply';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { openStartedMatch } from '../../Commons/openStartedMatch';
import { matchNow } from '../../Commons/useOpenedMatch';
import { LBMatchTile } from './LBMatchTile';
import { matchDays } from './matchDays';

export type LBMatchesParams = { lbDetails: LBDetails; initPoint?: string };

const { BONANZA, MATCHCENTER, CONTESTS } = TaxonomyEvents;
const JOIN = 'Join matches to participate in leaderboard';
const NONE = 'Currently, no matches open for registration. Stay Tuned.';

const useLBMatches = ({ lbId, sportsType }: LBDetails) =>
  useReply(
    () => ApiWrapper.Api.getLBMatches(lbId),
    (reply) => {
      const list = isApiError(reply) ? [] : (reply.lbMatchDetailsList ?? []);
      const matchIdList = list.map(({ matchId }) => matchId);
      Taxonomy.queue(BONANZA.T_LOAD_OF_LEADERBOARD_MATCH_LOBBY, { matchIdList, lbId, sportsType });
    },
  );

/** The lobby may not have the match: then its time decides. */
function hasBegun(state: AppState, { matchId, startTime }: LBMatch) {
  const { matchStatus } = matchNow(state, matchId);
  return matchStatus ? matchStatus !== Match.MATCH_STATUS.UPCOMING : !dayjs(startTime).isAfter(serviceNow());
}

/** The matches that count for a leaderboard, day by day. */
export function LBMatchesPage({ route }: StaticScreenProps<LBMatchesParams>) {
  const { lbDetails, initPoint } = route.params;
  const { key } = useRoute();
  const { getState } = useAppStore();
  const { reply, failure, retry } = useLBMatches(lbDetails);

  const open = (match: LBMatch) => {
    // The first tap closes the page; a second one may still reach it.
    if (!NavigationService.isOpen(key)) return;
    const { matchId } = match;
    const state = getState();
    if (hasBegun(state, match)) openStartedMatch(matchId);
    else {
      NavigationService.popToTop();
      const route = selectIsNewerArm(state) ? Screen.CONTEST_SECTION : Screen.CONTEST_LIST_LOADING;
      NavigationService.push(route, { matchId });
    }
    Taxonomy.queue(MATCHCENTER.T_MATCH_SELECTED_INITIATOR, {
      lbList: [lbDetails.lbId],
      matchId,
      contestFlag: 0,
      initSource: initPoint,
    });
    Taxonomy.queue(CONTESTS.T_CONTEST_LOADED_ON_MATCH_CLICK_INITIATOR, { initPoint });
  };

  if (failure) return <ScreenError errorMessage={failure} onPress={retry} />;
  if (!reply)
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.wait} />;
  const days = matchDays(reply.lbMatchDetailsList ?? []);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <CardText weight="bold" size={13} style={styles.text}>
        {days.length ? reply.txtOnTopOfMatchesPage || JOIN : NONE}
      </CardText>
      {days.length ? <View style={styles.rule} /> : null}
      {days.map((day) => (
        <Fragment key={day.title}>
          <CardText weight="medium" size={12} color={colors.textGrayDarker4} style={styles.day}>
            {day.title}
          </CardText>
          {day.matches.map((match) => (
            <LBMatchTile key={match.matchId} matchDetails={match} onPress={() => open(match)} />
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
