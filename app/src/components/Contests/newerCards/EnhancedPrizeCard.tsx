/*
 * Draws the card of a contest whose first prize was raised. usePrizeCounted holds the state that
 * ties two parts together: the prize in the join row reports through onCounted that its counting
 * is done, and the line at the card's edge learns from isNews whether to tell of the increase.
 * Touches go through useCardTouches, and the facts about the match come from the contest place.
 */
import { hideProgressBarAndMaxJoinees } from '@/core/helpers/Contest';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { buttonFee, isJoinClosed } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { FirstPrizeCTA } from '../prize/FirstPrizeCTA';
import { PrizeIncreasedLine } from '../prize/PrizeIncreasedLine';
import { usePrizeCounted } from '../prize/usePrizeCounted';
import type { CardProps } from './cardPlace';
import { labelOf, leaderboardFor } from './cardRules';
import { CardFooter } from './parts/CardFooter';
import { CardHeader } from './parts/CardHeader';
import { CardPanel } from './parts/CardPanel';
import { JoinRow } from './parts/JoinRow';
import { PrizeTouch } from './parts/PrizeTouch';
import { WinnersRow } from './parts/WinnersRow';
import { useCardTouches } from './useCardTouches';

const ids = TestIds.ContestsV2;

/** The first prize was raised: it counts up, and then the line below tells of it. */
export function EnhancedPrizeCard(card: CardProps) {
  const { contest, place } = card;
  // Serves two helpers below: it helps to choose the leaderboard, and it is the data by which the
  // footer decides whether to hide the contest's size.
  const listed = useContestPlace();
  const touches = useCardTouches(card);
  // isOld is passed to the prize in the same prop as being on the contest's page, so a prize that
  // is no longer new is treated as it is there.
  const prize = usePrizeCounted(contest);
  const { contestId, displayAttributes, totalPrizeAmount } = contest;
  const isOnPage = place === 'detail';
  // Unlike other prizes these open their break-up on the contest's page, too.
  const openPrizes = () => touches.openPrizes();
  // Both the label of the touch area and the visible text, so the two always read alike.
  const totalText = `Total Prize ${formatPrizeMoneyInCrores(totalPrizeAmount, { shortSuffix: true })}`;
  // Built here and handed to the winners row, because the large figure on this card is the first
  // prize and the whole sum needs a place of its own. It opens the same break-up as the large
  // figure.
  const total = (
    <PrizeTouch id={ids.prizeStructureClick(contestId)} label={totalText} onPress={openPrizes}>
      <CardText id={ids.totalPrizeAmount(contestId)} size={11} color={colors.textGrayDarker7} lines={1}>
        {totalText}
      </CardText>
    </PrizeTouch>
  );
  // openContest is called while rendering; what it returns is the panel's touch handler. The prize
  // areas inside have handlers of their own.
  return (
    <CardPanel
      contestId={contestId}
      onPress={touches.openContest()}
      line={
        <PrizeIncreasedLine
          contest={contest}
          fromContestDetailPage={isOnPage}
          prizeAnimationDone={prize.isNews}
        />
      }
    >
      <CardHeader
        contest={contest}
        label={labelOf(contest)}
        isVip={contest.vipExclusive}
        info={displayAttributes?.addtnlInfoTxt}
        canDouble
      />
      <JoinRow
        contest={contest}
        label={buttonFee(contest)}
        isClosed={isJoinClosed(contest)}
        tellsCoins={false}
        onJoin={touches.join}
      >
        <FirstPrizeCTA
          contest={contest}
          fromContestDetailPage={isOnPage || prize.isOld}
          onPrizeStructureClick={openPrizes}
          animatePrizeCompleted={prize.onCounted}
        />
      </JoinRow>
      <WinnersRow
        contest={contest}
        lbDetails={leaderboardFor(contest, place, listed)}
        onLeaderboard={touches.openLeaderboard}
        total={total}
      />
      <CardFooter
        contest={contest}
        hidesSize={hideProgressBarAndMaxJoinees(contest, { zkData: listed })}
        tellsGuarantee
        onLegend={touches.reportLegend}
      />
    </CardPanel>
  );
}
