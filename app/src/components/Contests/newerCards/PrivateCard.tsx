/*
 * Draws the card of a contest among friends, which behaves in two ways depending on its place. On
 * the contest's page the button carries the fee and joins; in a list it says that friends can be
 * invited, with the fee as a lead before it. The host also sees earnings, if the contest gives a
 * share. Who the user is comes from the contest place, and the touches come from useCardTouches.
 */
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { feeAsSent, rupeesRounded } from '@/core/helpers/money';
import { getEarnings } from '@/core/helpers/PrivateContest';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { hasAllTeams, isFull, isPractice } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { JoinHint } from '../flatList/JoinHint';
import { isHostedBy } from '../privateContest/HostLine';
import type { CardProps } from './cardPlace';
import { CardFooter } from './parts/CardFooter';
import { CardLabel } from './parts/CardLabel';
import { CardPanel } from './parts/CardPanel';
import { JoinRow } from './parts/JoinRow';
import { PrizeTouch } from './parts/PrizeTouch';
import { useCardTouches } from './useCardTouches';

const ids = TestIds.ContestsV2;

/** For the host's eyes: what the contest has brought so far, and what it can bring. */
function Earnings({ contest }: { contest: ContestRecord }) {
  // Both figures come from one call on the same record, so they belong to the same state of the
  // contest. They are rounded for display only.
  const { currentEarnings, maxEarnings } = getEarnings(contest);
  const { contestId } = contest;
  return (
    <View style={styles.earnings}>
      <CardText
        id={ids.privateContestCurrentEarning(contestId)}
        weight="medium"
        size={11}
        color={base.primary0}
      >
        {`Current earning: ${rupeesRounded(currentEarnings)} `}
      </CardText>
      <CardText id={ids.privateContestMaxEarning(contestId)} size={11} color={colors.textGrayDarker4}>
        {` (Max: ${rupeesRounded(maxEarnings)})`}
      </CardText>
    </View>
  );
}

/** A contest among friends. It is joined on its own page; everywhere else it asks for more friends. */
export function PrivateCard(card: CardProps) {
  const { contest, place } = card;
  const { userId } = useContestPlace();
  const touches = useCardTouches(card);
  // A share that is missing counts as 0, which hides the earnings even from the host.
  const { contestId, contestName, creatorLogin, entryFee, revSharePerc = 0 } = contest;
  // Chooses the words "Hosted by you" and is one of the two conditions for the earnings.
  const isHost = isHostedBy(contest, userId);
  const isOnPage = place === 'detail';
  // Does not close the button; it only changes what a touch does. Even on the contest's page, a
  // full contest or one with all of the user's teams leads to the invitation.
  const isClosed = hasAllTeams(contest) || isFull(contest);
  // A practice contest has nothing to break up, so the name of the host then stands alone in place
  // of the prize.
  const hasPrize = !isPractice(contest);
  // Used in two spots: if it reads ₹50, the page's button says "₹50", while a list shows "₹50 . "
  // as the lead and "Invite" as the label.
  const fee = feeAsSent(entryFee);
  const prize = rupeesRounded(contest.totalPrizeAmount);
  // Kept as one element because it goes to one of two places: above the prize, or instead of it.
  // Without a creator's login the name stays empty rather than reading "undefined".
  const host = (
    <CardText id={ids.privateContestPrizePool(contestId)} size={11} color={colors.textGrayDarker4} lines={1}>
      {`Hosted by ${isHost ? 'you' : (creatorLogin ?? '')}`}
    </CardText>
  );
  // Joining passes screenType as undefined on purpose in its last argument, so the key is present
  // there and differs from leaving it out. The hint is a sibling of the join row inside the same
  // wrapper, which places it right below the button.
  return (
    <CardPanel contestId={contestId} onPress={touches.openContest()}>
      <View style={styles.header}>
        {contestName ? <CardLabel contestId={contestId} text={contestName} /> : null}
      </View>
      {isHost && revSharePerc > 0 ? <Earnings contest={contest} /> : null}
      <View style={styles.row}>
        <JoinRow
          contest={contest}
          label={isOnPage ? fee : 'Invite'}
          lead={isOnPage ? undefined : `${fee} . `}
          tellsCoins={false}
          onJoin={(label) =>
            isOnPage && !isClosed
              ? touches.join(label, undefined, { screenType: undefined })
              : touches.invite()
          }
        >
          <Trophy width={24} isGrey />
          {hasPrize ? (
            <PrizeTouch
              id={ids.prizeStructureClick(contestId)}
              label={`Prizes: ${prize}`}
              onPress={isOnPage ? undefined : () => touches.openPrizes()}
              above={host}
            >
              <CardText weight="bold" size={18} color={colors.textGrayDarker9} lines={1}>
                {prize}
              </CardText>
            </PrizeTouch>
          ) : (
            host
          )}
        </JoinRow>
        <JoinHint contestId={contestId} isNewer />
      </View>
      <CardFooter contest={contest} isShort onLegend={touches.reportLegend} />
    </CardPanel>
  );
}

/**
 * The header keeps its height of at least 21 when the contest has no name, so the rows below start
 * at the same height on named and unnamed cards.
 */
const styles = StyleSheet.create({
  header: { minHeight: 21, flexDirection: 'row', paddingHorizontal: 12 },
  earnings: { flexDirection: 'row', paddingHorizontal: 12, paddingTop: 4 },
  // The hint may reach over the foot.
  row: { zIndex: 1 },
});
