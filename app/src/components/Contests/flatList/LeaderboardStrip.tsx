/*
 * Renders one strip with a text and a leaderboard badge when the stored contest list both has
 * leaderboard details and is flagged as counting in full; otherwise it renders nothing. The match
 * comes from the contest place and serves only the analytics event, which is queued before the
 * leaderboard page opens.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../contestPlace';
import { ContestLBBadge } from '../leaderboard/ContestLBBadge';
import { openLeaderboardPage } from '../leaderboard/openLeaderboardPage';

const EVERY_CONTEST = 'All contests are eligible for Leaderboard';

/** Says once for the whole list that each contest counts for a leaderboard. */
export function LeaderboardStrip() {
  const { matchId, match } = useContestPlace();
  // Each selector returns a stored reference or a boolean. One selector building an object of both
  // would return a new reference each time and cause needless renders.
  const lbDetails = useAppSelector(({ contests }) => contests.list.lbDetails);
  const isForAll = useAppSelector(({ contests }) => !!contests.list.isLBOnAllContests);
  // This return has to stay below the hooks, which must run in the same order at every render.
  if (!isForAll || !lbDetails) return null;
  // The default steps in only for undefined; an empty text would be shown as it is.
  const { lbId, lbText = EVERY_CONTEST } = lbDetails;
  const open = () => {
    const event = TaxonomyEvents.BONANZA.T_CLICK_ON_LEADERBOARD_ALL_CONTEST_WIN_CTA;
    Taxonomy.queue(event, { lbId, seriesId: match?.seriesId, matchId });
    openLeaderboardPage(lbId);
  };
  return (
    <View style={styles.strip}>
      <CardText
        id={TestIds.Bonanza.allContestInfoStrip}
        weight="bold"
        size={11}
        color={colors.textGrayDarker8}
        style={styles.text}
      >
        {lbText}
      </CardText>
      <ContestLBBadge lbDetails={lbDetails} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    backgroundColor: '#ffefbe',
  },
  text: { flex: 1 },
});
