/*
 * Wraps the tile of a score contest and adds a box of notes inside it. The notes come from
 * entryFeeNotes, one bulleted line each, and the row about leaderboard eligibility follows them
 * when there are lbDetails. The tile itself is told that it stands on a page.
 */
import { StyleSheet, View } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { LeaderboardEligibleRow } from '@/components/Contests/leaderboard/LeaderboardEligibleRow';
import { BTSContestTile } from '@/components/Contests/olderCards/score/BTSContestTile';
import { entryFeeNotes } from '@/core/helpers/contest/descriptionRows';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** The contest for a score at the top of its page, with what else there is to know. */
export function BTSContestDetailCard({ contest }: { contest: ContestRecord }) {
  const { lbDetails = contest.lbDetails } = useContestPlace();
  // Each note's text is also its React key, so the notes have to differ from one another. Their
  // test ids count from 0 in the order of the list.
  const notes = entryFeeNotes(contest);
  // With neither notes nor lbDetails the whole box is left out, as its padding and background
  // would otherwise show as an empty strip.
  return (
    <BTSContestTile contest={contest} isOnPage>
      {notes.length || lbDetails ? (
        <View style={styles.notes}>
          {notes.map((note, at) => (
            <View key={note} style={styles.line}>
              <View style={styles.bullet} />
              <CardText
                id={TestIds.Contests.btsContestDetailEntryFeeDesc(at)}
                size={11}
                color={colors.textGrayDarker7}
                style={styles.text}
              >
                {note}
              </CardText>
            </View>
          ))}
          {lbDetails ? <LeaderboardEligibleRow /> : null}
        </View>
      ) : null}
    </BTSContestTile>
  );
}

const styles = StyleSheet.create({
  notes: {
    gap: 6,
    padding: 10,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.bgBlueLighter4,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: {
    width: 4,
    height: 4,
    marginHorizontal: 6,
    borderRadius: 2,
    backgroundColor: colors.textGrayDarker4,
  },
  text: { flex: 1 },
});
