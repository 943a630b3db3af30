/*
 * Shows a private contest's host, name, winners and entry fee, and adds the host's earnings where
 * isEarningHost allows it. The winners double as a button for the prize list. Whether the contest
 * is a practice one decides if that button works, and the match status feeds the earnings. What a
 * touch does comes from the actions of the contest place, so this panel opens nothing by itself.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isPractice } from '@/components/Contests/contestFacts';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { DownChevron } from '@/components/Contests/olderCards/ordinary/DownChevron';
import { hostEarnings, RupeeIcon } from '@/components/Contests/privateContest/HostEarnings';
import { HostLine, isEarningHost } from '@/components/Contests/privateContest/HostLine';
import { formatEntryFee } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const ids = TestIds.PrivateContest;
const label = { size: 11, color: colors.textGrayDarker1 } as const;
/**
 * Holds values to one line, so a long contest name is cut short instead of pushing the columns out
 * of line.
 */
const value = { size: 13, weight: 'bold', color: colors.textGrayDarker8, lines: 1 } as const;

/** Over the leaderboard of a private contest: whose it is, and what it brings its host. */
export function PrivateLeaderboardContestDetail({ contest }: { contest: ContestRecord }) {
  const { match, userId, actions } = useContestPlace();
  // The empty default is for toUpperCase below, which would throw on an undefined name.
  const { contestId, contestName = '', noOfWinners, entryFee } = contest;
  // Rules three things in the winners column at once: the count or "N/A", the chevron, and whether
  // a touch is accepted. Keep them together, or the chevron would promise a list that doesn't
  // open. A place without openPrizes ignores the touch.
  const hasPrizes = !isPractice(contest);
  // Worked out for every user but drawn for an earning host alone. Caption and amount come from
  // the same call with the same match status, so they can't disagree.
  const earnings = hostEarnings(contest, match?.matchStatus);
  return (
    <View style={styles.box}>
      <HostLine contest={contest} badgeId="pc-icon" />
      <View style={styles.facts}>
        <View style={styles.wide}>
          <CardText {...label}>Contest Name</CardText>
          <CardText id={ids.privateContestName(contestId)} {...value}>
            {contestName.toUpperCase()}
          </CardText>
        </View>
        <View style={styles.column}>
          <CardText {...label}>Winners</CardText>
          <TouchableOpacity
            {...setTestIdPlatform(ids.privateContestPrizeBreakupButton(contestId), 'Prizes')}
            role="button"
            disabled={!hasPrizes}
            hitSlop={10}
            onPress={() => actions.openPrizes?.(contest)}
            style={styles.winners}
          >
            <CardText id={ids.privateContestWinnerCount(contestId)} {...value}>
              {hasPrizes ? noOfWinners : 'N/A'}
            </CardText>
            {hasPrizes ? <DownChevron /> : null}
          </TouchableOpacity>
        </View>
        <View style={styles.column}>
          <CardText {...label}>Entry Fee</CardText>
          <CardText id={ids.privateContestEntryFee(contestId)} {...value}>
            {formatEntryFee(entryFee).toUpperCase()}
          </CardText>
        </View>
      </View>
      {isEarningHost(contest, userId) ? (
        <View style={styles.earnings}>
          <RupeeIcon />
          <CardText id={ids.privateContestEarningsDesc(contestId)} {...label}>
            {`${earnings.caption}:`}
          </CardText>
          <CardText id={ids.privateContestEarnings(contestId)} {...value}>
            {earnings.amount}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The name column has a flex of 2 against 1 for winners and fee, so it gets half of the width left
 * after the gaps.
 */
const styles = StyleSheet.create({
  box: {
    gap: 10,
    margin: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  facts: { flexDirection: 'row', gap: 10 },
  wide: { flex: 2, gap: 4 },
  column: { flex: 1, gap: 4 },
  winners: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  earnings: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 9,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter7,
  },
});
