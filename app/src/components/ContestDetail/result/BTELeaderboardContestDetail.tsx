/*
 * Shows an expert's figure beside the contest's name, fee and description. On a low window it
 * draws nothing, leaving the height to the leaderboard. The fee has two forms: where users choose
 * it, shownFee gives the user's own as plain text; otherwise EntryFeeLabel draws the contest's.
 */
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { formatEntryFee } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { ExpertFigure } from '../../Commons/ExpertFigure';
import { EntryFeeLabel } from '../../Contests/entry/EntryFeeLabel';

const ids = TestIds.Leaderboard;
/**
 * Measured once when the module loads, so a later change of window size has no effect. Rounding
 * moves the border by half a point: 529.6 becomes 530 and has room, 529.4 becomes 529 and has not.
 */
const hasRoom = Math.round(windowSize.height) >= 530;

/**
 * Where users choose their fee, this is what the user's first team has paid. Others see the contest's own.
 */
export const shownFee = ({ userJoinedTeams, entryFee }: ContestRecord) =>
  formatEntryFee(userJoinedTeams[0]?.entryFee ?? entryFee);

/** Names the contest against an expert over its leaderboard. */
export function BTELeaderboardContestDetail({ contest }: { contest: ContestRecord }) {
  if (!hasRoom) return null;
  const { expertImgUrl, contestDisplayName, contestDetailsOnTile, contestCategoryType } = contest;
  // Decides who draws the fee. With a first team that paid 25 in a contest whose entryFee is 10,
  // shownFee formats 25. A paid fee of 0 is kept as well, because ?? falls back on null or
  // undefined alone; so does a user without teams, whose first team is undefined.
  const isChosen = contestCategoryType === Contest.CONTEST_CATEGORY.BTE_VARIABLE_ENTRY;
  const label = { size: 11, color: colors.textGrayDarker1 } as const;
  // Also passed to EntryFeeLabel as its look, so that both forms of the fee match the contest
  // name.
  const value = { size: 14, weight: 'bold', color: colors.textGrayDarker8 } as const;
  return (
    <View style={styles.box}>
      <ExpertFigure uri={expertImgUrl} width={80} height={115} shownHeight={90} testID="expert-image" />
      <View style={styles.texts}>
        <View style={styles.facts}>
          <View style={styles.name}>
            <CardText id="contest-name-label" {...label}>
              Contest Name
            </CardText>
            <CardText id={ids.bteContestName} {...value} lines={1}>
              {contestDisplayName}
            </CardText>
          </View>
          <View style={styles.fee}>
            <CardText id="entry-fee-label" {...label}>
              Entry Fee
            </CardText>
            {isChosen ? (
              <CardText id={ids.bteContestEntryFee} {...value}>
                {shownFee(contest)}
              </CardText>
            ) : (
              <EntryFeeLabel contest={contest} look={value} />
            )}
          </View>
        </View>
        <CardText id={ids.bteContestDesc} size={11} color={colors.textGrayDarker4} lines={2}>
          {contestDetailsOnTile}
        </CardText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    overflow: 'hidden',
    margin: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  texts: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 14 },
  facts: { flexDirection: 'row', gap: 10 },
  name: { flex: 1, gap: 3 },
  fee: { gap: 3 },
});
