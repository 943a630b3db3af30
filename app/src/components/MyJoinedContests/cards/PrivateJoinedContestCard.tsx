/*
 * Builds the card of a private contest in three bands: host, name and fee on top, the user's
 * standing in the middle, and prize, teams joined and the host's earnings at the bottom. Match and
 * user come from useContestPlace; the match status feeds both the earnings and the layout of
 * PrivateStanding. The user id decides whether the earnings column is there. Pressing the strip
 * opens the standing for this contest id.
 */
import { StyleSheet, View } from 'react-native';
import { isPractice } from '@/components/Contests/contestFacts';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { hostEarnings, RupeeIcon } from '@/components/Contests/privateContest/HostEarnings';
import { HostLine, isEarningHost } from '@/components/Contests/privateContest/HostLine';
import { Match } from '@/core/constants/Match';
import { formatEntryFee, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';
import { Fact, factLook } from './Fact';
import { PrivateStanding } from './PrivateStanding';
import { StripCard } from './StripCard';
import { useOpenStanding } from './useOpenStanding';

const ids = TestIds.PrivateContest;
/**
 * Fact applies its look only to plain values and places an element as it is. The two elements
 * built below therefore need this look themselves to match their neighbours.
 */
const value = { ...factLook, lines: 1 } as const;

/** A private contest whose match has begun: whose it is, how the user's teams do, and what it brings its host. */
export function PrivateJoinedContestCard({ contest }: { contest: ContestRecord }) {
  const { match, userId } = useContestPlace();
  const open = useOpenStanding();
  // The defaults apply to undefined only. Without them the joined count would read "undefined /
  // undefined" when the record lacks both numbers.
  const {
    contestId,
    contestName = '',
    entryFee,
    totalPrizeAmount,
    joinedTeamCount = 0,
    maxJoinees = 0,
  } = contest;
  // Worked out for every viewer, though shown only when isEarningHost accepts this user. For
  // others the bottom band has two columns, which share the width.
  const earnings = hostEarnings(contest, match?.matchStatus);
  // The visible count is made of two texts of different size, so the test id helper gets the whole
  // as one string: 3 teams of 10 give "3 / 10".
  const joined = `${joinedTeamCount} / ${maxJoinees}`;
  // PrivateStanding gets a plain yes or no: any status but COMPLETED, or no match, counts as not
  // over. A practice contest shows N/A for its prize, whatever sum the record holds.
  return (
    <StripCard id={ids.privateContestGoToLeaderboard(contestId)} onOpen={() => open(contestId)}>
      <View style={styles.content}>
        <View style={styles.top}>
          <View style={styles.host}>
            <HostLine contest={contest} />
          </View>
          <View style={styles.name}>
            <Fact label="Contest Name" value={contestName} valueId={ids.privateContestName(contestId)} />
          </View>
          <Fact
            label="Entry Fee"
            value={formatEntryFee(entryFee)}
            valueId={ids.privateContestEntryFee(contestId)}
          />
        </View>
        <PrivateStanding contest={contest} isOver={match?.matchStatus === Match.MATCH_STATUS.COMPLETED} />
        <View style={styles.bottom}>
          <Fact
            label="TOTAL PRIZE"
            labelId="total-prize-label"
            value={isPractice(contest) ? 'N/A' : formatPrizeMoneyInCrores(totalPrizeAmount)}
            valueId={ids.privateContestTotalPrize(contestId)}
          />
          <Fact
            label="TEAM JOINED"
            labelId="team-joined-label"
            value={
              <CardText {...setTestIdPlatform(ids.privateContestTeamJoined(contestId), joined)} {...value}>
                {joinedTeamCount}
                <CardText size={10}>{` / ${maxJoinees}`}</CardText>
              </CardText>
            }
          />
          {isEarningHost(contest, userId) ? (
            <Fact
              label={earnings.caption}
              labelId={ids.privateContestEarningsDesc(contestId)}
              value={
                <View style={styles.earnings}>
                  <RupeeIcon />
                  <CardText id={ids.privateContestEarnings(contestId)} {...value}>
                    {earnings.amount}
                  </CardText>
                </View>
              }
            />
          ) : null}
        </View>
      </View>
    </StripCard>
  );
}

/**
 * The name's wrapper is a row so that the flex of the Fact inside works on the width; in a column
 * it would work on the height. The name takes 1.6 parts to the fee's 1 of what the host leaves.
 * Gaps shrink on small phones.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 10 },
  top: { flexDirection: 'row', alignItems: 'center', gap: isSmallPhone ? 3 : 6, paddingVertical: 9 },
  /** A long name leaves the others their room. */
  host: { maxWidth: '46%' },
  /** Longer than a fee, and often it begins with the name of the host beside it. */
  name: { flex: 1.6, flexDirection: 'row', marginLeft: isSmallPhone ? 5 : 8 },
  bottom: {
    flexDirection: 'row',
    paddingVertical: 9,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter7,
  },
  earnings: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
