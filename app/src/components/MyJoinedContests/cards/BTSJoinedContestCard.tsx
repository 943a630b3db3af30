/*
 * Draws a joined contest in which each team is measured on its own: a head with the contest's name
 * and entry fee, then one line for each joined team. The match status picks a single standing
 * component that serves all the lines. The card as a whole does not react to taps; each line has
 * its own button, which opens the standing for that team.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { EntryFeeLabel } from '@/components/Contests/entry/EntryFeeLabel';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { FinalScoreStanding, LiveScoreStanding } from './ScoreStanding';
import { useOpenStanding } from './useOpenStanding';

const { Contests, Leaderboard } = TestIds;
/**
 * Spread into both captions of the head so that they stay alike.
 */
const caption = { size: 10, color: colors.textGrayDarker1 } as const;

/** A joined contest for a score: each of the user's teams against its own mark. */
export function BTSJoinedContestCard({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  const open = useOpenStanding();
  const { contestId, contestTileTag, userJoinedTeams } = contest;
  // The name needs its capital letter, because JSX takes a lower-case tag for a built-in element.
  // Any status but LIVE gives the final form, and so does a missing match.
  const Standing = match?.matchStatus === Match.MATCH_STATUS.LIVE ? LiveScoreStanding : FinalScoreStanding;
  // The lines keep the order of userJoinedTeams and are keyed by userTeamId, so an id must not
  // occur twice within one contest. Three teams give three lines with three buttons, and an empty
  // list leaves the head alone.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.name}>
          <CardText {...caption}>Contest Name</CardText>
          <CardText
            id={Contests.btsContestTileTag(contestId)}
            weight="bold"
            size={13}
            color={colors.textGrayDarker8}
            lines={1}
          >
            {contestTileTag}
          </CardText>
        </View>
        <View style={styles.fee}>
          <CardText {...caption}>Entry Fee</CardText>
          <EntryFeeLabel contest={contest} look={{ size: 13, ticketHeight: 12 }} />
        </View>
      </View>
      {userJoinedTeams.map((team) => (
        <View key={team.userTeamId} style={styles.team}>
          <Standing team={team} />
          <TouchableOpacity
            {...setTestIdPlatform(Leaderboard.btsGoToLeaderboard(team.userTeamId), 'Performance')}
            role="button"
            onPress={() => open(contestId, team.userTeamId)}
            style={styles.performance}
          >
            <Icon name="trending-up" size={22} color={colors.textBlue} />
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

/**
 * The hidden overflow clips the last button's grey ground at the card's rounded corner. At 60
 * high, the button also sets the least height of a line.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrayLighter8,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.14)',
    backgroundColor: colors.bgWhite,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, padding: 12 },
  name: { flexShrink: 1, gap: 3 },
  fee: { alignItems: 'flex-end', gap: 3 },
  team: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter7,
  },
  performance: {
    width: 46,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgGrayLighter7,
  },
});
