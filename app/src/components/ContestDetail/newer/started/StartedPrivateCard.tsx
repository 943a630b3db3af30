/*
 * Shows a private contest by name, with its host, prize pool and entry, and tells the host what it
 * earns. Two facts steer it: whether the user is the host, and whether the contest has prizes.
 * Earnings need both, while the pool and entry need prizes alone.
 */
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { isPractice } from '@/components/Contests/contestFacts';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { hostEarnings } from '@/components/Contests/privateContest/HostEarnings';
import { Match } from '@/core/constants/Match';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { entryText } from './StartedNormalCard';
import { mainLine, SummaryCard, smallLine } from './SummaryCard';

const ids = TestIds.PrivateContest;

/**
 * Relies on the caller to show it to the host of a contest with prizes; it doesn't check either
 * itself.
 */
function Earnings({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  const { contestId } = contest;
  // Changes the wording alone. Any status other than live, or no match, reads "You have earned";
  // the amount comes from hostEarnings, which gets the status too.
  const isLive = match?.matchStatus === Match.MATCH_STATUS.LIVE;
  return (
    <View style={styles.row}>
      <CardText id={ids.privateContestEarningsDesc(contestId)} size={12} color={base.dark200}>
        {isLive ? 'You can earn' : 'You have earned'}
      </CardText>
      <CardText id={ids.privateContestEarnings(contestId)} weight="medium" size={12} color={base.dark200}>
        {hostEarnings(contest, match?.matchStatus).amount}
      </CardText>
    </View>
  );
}

/** A contest among friends, with what it brings whoever hosts it. */
export function StartedPrivateCard({ contest }: { contest: ContestRecord }) {
  const { userId } = useContestPlace();
  const { contestId, contestName, creatorId, creatorLogin, totalPrizeAmount } = contest;
  // The user's id is turned into a number because strict equality never matches text with a
  // number: "42" becomes 42 and equals a creatorId of 42. A contest without a creatorId has no
  // host to match.
  const isHost = creatorId !== undefined && Number(userId) === creatorId;
  // Practice contests play for nothing, so the prize, the entry and the earnings all go together.
  // The host line stays, as it depends on creatorLogin.
  const hasPrizes = !isPractice(contest);
  return (
    <SummaryCard
      picture={<Trophy width={34} isGrey />}
      label={contestName}
      below={hasPrizes && isHost ? <Earnings contest={contest} /> : null}
    >
      {creatorLogin ? (
        <CardText id={ids.privateContestHostInfo(contestId)} {...smallLine}>
          {`Hosted by ${isHost ? 'you' : creatorLogin}`}
        </CardText>
      ) : null}
      {hasPrizes ? (
        <>
          <CardText id={ids.privateContestTotalPrize(contestId)} {...mainLine}>
            {formatPrizeMoneyInCrores(totalPrizeAmount)}
          </CardText>
          <CardText id={ids.privateContestEntryFee(contestId)} {...smallLine}>
            {entryText(contest)}
          </CardText>
        </>
      ) : null}
    </SummaryCard>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: base.dark900,
  },
});
