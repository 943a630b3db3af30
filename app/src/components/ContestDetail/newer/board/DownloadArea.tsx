/*
 * Offers the file of all teams in a contest. Before the match it is an icon that only reports the
 * press and explains why there is nothing yet; later it is the real download button, or nothing if
 * the user has no team or the contest has no link.
 */
import { type GestureResponderEvent, StyleSheet, TouchableOpacity } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { DownloadTeamsButton } from '@/components/Leaderboard/download/DownloadTeamsButton';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';

const { T_CLICK_ON_DOWNLOAD_TEAM_ICON } = TaxonomyEvents.DOWNLOADTEAMS;

type DownloadAreaProps = {
  contest: ContestRecord;
  /** There is no file of the teams before the match. */
  onEarly: (event: GestureResponderEvent) => void;
};

/** Everybody's teams as a file, for users who have joined. */
export function DownloadArea({ contest, onEarly }: DownloadAreaProps) {
  const { matchId, match } = useContestPlace();
  const { contestId, teamsDownloadLink, userJoinedTeams } = contest;
  // Before the match neither the user's teams nor the link are looked at, so the icon also appears
  // for users who haven't joined.
  if (match?.matchStatus === Match.MATCH_STATUS.UPCOMING) {
    // The press is reported first and then handed on with its event, which the caller's handler
    // expects.
    const explain = (event: GestureResponderEvent) => {
      Taxonomy.queue(T_CLICK_ON_DOWNLOAD_TEAM_ICON, {
        seriesId: match.seriesId ?? null,
        matchId,
        contestId,
      });
      onEarly(event);
    };
    return (
      <TouchableOpacity
        {...setTestIdPlatform('DownloadTeamUpcomingCTA', 'Download Teams')}
        role="button"
        hitSlop={10}
        onPress={explain}
      >
        <Picture source={require('@assets/images/download_team/download.svg')} style={styles.picture} />
      </TouchableOpacity>
    );
  }
  // A match that isn't known comes here too. The ternary turns a length of 0 into null; a bare &&
  // would hand the number 0 to React Native as a child, which fails outside a text element.
  return userJoinedTeams.length && teamsDownloadLink ? (
    <DownloadTeamsButton contestId={contestId} fileUrl={teamsDownloadLink} />
  ) : null;
}

const styles = StyleSheet.create({ picture: { width: 20, height: 20 } });
