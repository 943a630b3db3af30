/*
 * Puts together the card of a free contest that is tied to VIP membership, inside a gold frame
 * that opens the contest. The touch hook supplies what the frame, the winners button and the
 * invite do, while joining goes through the join call with a note of where it began. `isOnPage`
 * tells the contest's own page from a list: on the page the legends and the membership line fall
 * away and the fill bar is inset. Membership is read from the store and not from the contest, so
 * the same contest reads differently for different users.
 */
import { StyleSheet, View } from 'react-native';
import { FillBar } from '@/components/Commons/FillBar';
import { hideProgressBarAndMaxJoinees } from '@/core/helpers/Contest';
import { formatPrizeMoneyInCrores, numberAsSent } from '@/core/helpers/money';
import { vipData } from '@/core/helpers/UserDataHelpers';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { fillRatio } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import { JoinContestButton } from '../../entry/JoinContestButton';
import { useJoinCall } from '../../useJoinCall';
import { VipCardLine } from '../description/VipCardLine';
import { useCardTouches } from '../ordinary/useCardTouches';
import { GoldFrame } from './GoldFrame';
import { PrizeDropdownButton } from './PrizeDropdownButton';
import { VipExclusiveTag } from './VipExclusiveTag';
import { VipLegendRow } from './VipLegendRow';

const ids = TestIds.Contests;

/** Whether the gift is for this user already, and what is missing otherwise. */
function VipLine({ contestId }: { contestId: number }) {
  // Only the contest id comes from the card; the rest follows the store, so the line changes with
  // `vipInfo` even if the contest stays the same.
  const vipInfo = useAppSelector(({ vip }) => vip.vipInfo);
  const { isVip, amountToSpendToBecomeVip, amountSpentByNonVip } = vipData(vipInfo);
  return (
    <VipCardLine
      id={contestId}
      isVip={isVip}
      fill={isVip ? 100 : amountSpentByNonVip}
      border={2}
      vipDesc={
        isVip ? (
          'Congrats! You are a VIP. Enjoy this FREE contest.'
        ) : (
          <CardText>
            {'You need to play for '}
            <CardText weight="bold">{`₹${amountToSpendToBecomeVip}`}</CardText>
            {' more to become a VIP'}
          </CardText>
        )
      }
    />
  );
}

/**
 * Without `isOnPage` the card takes itself to be in a list, with legends and membership line.
 */
type VipNormalContestCardProps = { contest: ContestRecord; isOnPage?: boolean };

/** Free for members of the VIP club, and only for them. */
export function VipNormalContestCard({ contest, isOnPage = false }: VipNormalContestCardProps) {
  const { appConfigs } = useContestPlace();
  const callJoin = useJoinCall(contest);
  const { openContest, openWinners, invite } = useCardTouches(contest);
  const { contestId, totalPrizeAmount, noOfWinners, joinedTeamCount, maxJoinees } = contest;
  // One answer steers two places, the joined text in the legend row and the fill bar, so that a
  // hidden size is not given away by the other. The helper takes the configs wrapped in `zkData`,
  // hence the small object around them.
  const hidesSize = hideProgressBarAndMaxJoinees(contest, { zkData: { appConfigs } });
  // The label comes from the button that was pressed and is passed on with the starting point:
  // "contestDetailCard" on the page, "bteContestCard" in a list.
  const join = (joinLabel: string) =>
    callJoin(false, { joinLabel, initPoint: isOnPage ? 'contestDetailCard' : 'bteContestCard' });
  return (
    <GoldFrame id={ids.newContestCard(contestId)} isOnPage={isOnPage} onPress={openContest}>
      <View style={styles.head}>
        <VipExclusiveTag />
        <CardText id={ids.freeJoin(contestId)} size={15} color={colors.textGrayDarker4}>
          Free
        </CardText>
      </View>
      <View style={styles.middle}>
        <CardText
          id={ids.newContestCardPrizeAmount(contestId)}
          weight="bold"
          size={18}
          color={colors.textGrayDarker9}
          lines={1}
          style={styles.prize}
        >
          {formatPrizeMoneyInCrores(totalPrizeAmount)}
        </CardText>
        <PrizeDropdownButton
          id={ids.contestCardPrizeStructure(contestId)}
          text={`Winners : ${numberAsSent(noOfWinners)}`}
          onPress={openWinners}
        />
        <JoinContestButton contest={contest} onJoin={join} onInvite={invite} style={styles.join} />
      </View>
      <VipLegendRow contest={contest} hideMaxJoinees={hidesSize} hideLegends={isOnPage} />
      {hidesSize ? null : (
        <FillBar
          ratio={fillRatio(joinedTeamCount, maxJoinees)}
          testID={ids.newContestProgressBar(contestId)}
          style={isOnPage ? styles.inset : styles.bar}
        />
      )}
      {isOnPage ? null : <VipLine contestId={contestId} />}
    </GoldFrame>
  );
}

/**
 * In a list the bar runs the full width; on the page `inset` gives it side margins and round
 * corners. `prize` takes the free width and so pushes the winners and join buttons to the right.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: 10 },
  middle: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, paddingVertical: 8 },
  prize: { flex: 1 },
  join: { marginLeft: 17 },
  bar: { backgroundColor: colors.bgGrayLighter6 },
  inset: {
    marginHorizontal: 10,
    marginBottom: 8,
    borderRadius: 8,
    backgroundColor: colors.bgGrayLighter6,
  },
});
