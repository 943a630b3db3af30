/*
 * Picks what stands above the tabs by the status of the match: a notice when there is none, the
 * card for joining with its description before the start, and the card of a started contest
 * afterwards. The status comes from the surrounding contest place, not from the contest itself.
 */
import { StyleSheet, View } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { ContestCardV2 } from '@/components/Contests/newerCards/ContestCardV2';
import { ScoreHeaderV2 } from '@/components/Scores/scoreHeader/ScoreHeaderV2';
import { Match } from '@/core/constants/Match';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import type { PageSectionsProps } from '../ContestPage';
import { Description } from './description/Description';
import { StartedCard } from './started/StartedCard';

const { UPCOMING, LIVE, COMPLETED } = Match.MATCH_STATUS;

/** The way into the contest, and later what it was played for and how the match goes. */
export function TopSection({ contest, params }: PageSectionsProps) {
  const { sectionData, teamId } = params;
  const { matchId, match } = useContestPlace();
  const matchStatus = match?.matchStatus;
  // Covers a match that is missing as well as one without a status. It has to come first, since
  // the last return takes whatever status is left over.
  if (!matchStatus) {
    return (
      <CardText id="match-missing" size={13} color={base.dark400} style={styles.missing}>
        The details of this match are not available right now. The contest's prizes and teams are shown below.
      </CardText>
    );
  }
  if (matchStatus === UPCOMING) {
    return (
      <View style={styles.joinable}>
        <ContestCardV2 contest={contest} place="detail" section={params.sectionData} />
        <Description contest={contest} sectionData={sectionData} />
      </View>
    );
  }
  // Reached by every status other than upcoming. The score header is drawn for live and completed
  // only; a match that was called off, for example, gets the started card alone.
  return (
    <View style={styles.started}>
      {matchStatus === LIVE || matchStatus === COMPLETED ? (
        <ScoreHeaderV2 matchId={matchId} matchStatus={matchStatus} screen="LeaderboardScreenV2" />
      ) : null}
      <StartedCard contest={contest} teamId={teamId} />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: { padding: 20, lineHeight: 19, textAlign: 'center' },
  joinable: { gap: 8, padding: 10, backgroundColor: base.light0 },
  started: { backgroundColor: base.light0 },
});
