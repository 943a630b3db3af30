/*
 * Lists a leaderboard's matches under a heading for each day. useLBMatches brings the list,
 * matchDays groups it against the current day, and each tile hands its match to the tap from
 * useLBMatchTap. That tap may first have to load the match into the lobby, and the page is covered
 * by Asking for that time. A failed list gives an error with retry in place of the page.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Fragment } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { LBDetails } from '@/core/records/leaderboards';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Asking } from '@/ui/common/Asking';
import { ScreenError } from '@/ui/common/ScreenError';
import { useReply } from '@/ui/hooks/useReply';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LBMatchTile } from './LBMatchTile';
import { matchDays } from './matchDays';
import { useLBMatchTap } from './useLBMatchTap';

export type LBMatchesParams = { lbDetails: LBDetails; initPoint?: string };

const { BONANZA } = TaxonomyEvents;
const JOIN = 'Join matches to participate in leaderboard';
const NONE = 'Currently, no matches open for registration. Stay Tuned.';

/**
 * The load event goes out for a failed reply too, then with an empty matchIdList.
 */
const useLBMatches = ({ lbId, sportsType }: LBDetails) =>
  useReply(
    () => ApiWrapper.Api.getLBMatches(lbId),
    (reply) => {
      const list = isApiError(reply) ? [] : (reply.lbMatchDetailsList ?? []);
      const matchIdList = list.map(({ matchId }) => matchId);
      Taxonomy.queue(BONANZA.T_LOAD_OF_LEADERBOARD_MATCH_LOBBY, { matchIdList, lbId, sportsType });
    },
  );

/** The matches that count for a leaderboard, day by day. */
export function LBMatchesPage({ route }: StaticScreenProps<LBMatchesParams>) {
  const { lbDetails, initPoint } = route.params;
  const { reply, failure, retry } = useLBMatches(lbDetails);
  // initPoint is passed on only so that the tap can report where the user came from.
  const { isAsking, tap } = useLBMatchTap(lbDetails.lbId, initPoint);
  // Cutting the time down to the start of the day gives the same answer from one midnight to the
  // next. That is precise enough for matchDays, which compares days only, and lets the headings
  // change when the date does.
  const today = useAnswerInTime(true, (now) => dayjs(now).startOf('day').valueOf());

  // The early returns have to stay below the hooks above, which must run in the same order on each
  // render.
  if (failure) return <ScreenError errorMessage={failure} onPress={retry} />;
  if (!reply)
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.wait} />;
  // An empty or absent list gives no days, and then NONE is the only text. With matches, an empty
  // text from the server falls back to JOIN. matchDays gives each title once, so titles can be
  // keys.
  const days = matchDays(reply.lbMatchDetailsList ?? [], today);
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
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
              <LBMatchTile key={match.matchId} matchDetails={match} onPress={() => tap(match)} />
            ))}
          </Fragment>
        ))}
      </ScrollView>
      {isAsking ? <Asking /> : null}
    </View>
  );
}

/**
 * The rule's margin of -12 cancels the content's padding of 12, so the line runs from edge to
 * edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter5 },
  content: { padding: 12, paddingBottom: 32 },
  wait: { marginTop: 60 },
  text: { textAlign: 'center', marginVertical: 6 },
  rule: { height: 1, marginTop: 8, marginHorizontal: -12, backgroundColor: colors.borderGrayLighter4 },
  day: { marginTop: 14, marginBottom: 8 },
});
