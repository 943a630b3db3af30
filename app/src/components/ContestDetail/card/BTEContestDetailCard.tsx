/*
 * Builds the card for a contest against an expert: the head where the window is high enough, then
 * winnings, number joined and entry side by side, and a share row below the card. The same contest
 * goes to each part, while the match id comes from the surrounding place. PageCard uses this card
 * for both the expert and the expertVip kinds.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { joinedText } from '../../Contests/contestFacts';
import { useContestPlace } from '../../Contests/contestPlace';
import { LeaderboardEligibleRow } from '../../Contests/leaderboard/LeaderboardEligibleRow';
import { ContestShareRow } from '../../Contests/share/ContestShareLinkRow';
import { ExpertEntry } from './ExpertEntry';
import { ExpertHead } from './ExpertHead';
import { ExpertWinnings } from './ExpertWinnings';

/** On lower windows the way in counts for more than the expert's face. */
const hasRoom = Math.round(windowSize.height) > 530;

/** The contest against an expert at the top of its page. */
export function BTEContestDetailCard({ contest }: { contest: ContestRecord }) {
  // The place's lbDetails come first; those of the contest count only where the place leaves them
  // undefined.
  const { matchId, lbDetails = contest.lbDetails } = useContestPlace();
  // A window 530.4 high rounds to 530 and gets no head, while 530.5 rounds to 531 and gets one.
  // The name tag, the badge and the video go with the head.
  return (
    <View>
      <View style={styles.card}>
        {hasRoom ? <ExpertHead contest={contest} /> : null}
        <View style={styles.columns}>
          <ExpertWinnings contest={contest} />
          <View style={styles.joined}>
            <CardText id="bte-total-joined-label" size={11} color={colors.textGrayDarker1}>
              Total Joined
            </CardText>
            <CardText id="bte-total-joined-value" weight="bold" size={13} color={colors.textGrayDarker8}>
              {joinedText(contest)}
            </CardText>
          </View>
          <ExpertEntry contest={contest} />
        </View>
        {lbDetails ? <LeaderboardEligibleRow /> : null}
      </View>
      <ContestShareRow contest={contest} matchId={matchId} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    paddingBottom: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
    backgroundColor: colors.bgWhite,
  },
  columns: { flexDirection: 'row', gap: 10, paddingTop: 10 },
  joined: { alignItems: 'center', gap: 4 },
});
