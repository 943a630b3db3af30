/*
 * Draws the card of a cash contest: header, prize with join button, extra prize, winners and
 * footer, inside one touchable panel. The contest's own fields decide the texts and the ground,
 * while the contest place supplies the match and leaderboard facts. An experiment in the store can
 * take away the line. All touches come from useCardTouches, which gets the whole set of props and
 * so knows the place and the section too.
 */
import { StyleSheet } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { hideProgressBarAndMaxJoinees } from '@/core/helpers/Contest';
import { getDYWMultiplier } from '@/core/helpers/contest/doubleYourWinnings';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { useAppSelector } from '@/core/store/hooks';
import { selectHidesContestLine } from '@/core/store/selectors/experiments';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { buttonFee, isJoinClosed } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import type { CardProps } from './cardPlace';
import { labelOf, leaderboardFor } from './cardRules';
import { CardFooter } from './parts/CardFooter';
import { CardHeader } from './parts/CardHeader';
import { CardPanel } from './parts/CardPanel';
import { ContestLine } from './parts/ContestLine';
import { ExtraPrizeRow } from './parts/ExtraPrizeRow';
import { JoinRow } from './parts/JoinRow';
import { PrizeTouch } from './parts/PrizeTouch';
import { WinnersRow } from './parts/WinnersRow';
import { SpecialGround } from './SpecialGround';
import { useCardTouches } from './useCardTouches';

/** An ordinary contest for cash. A special one is the same on a ground of its own. */
export function NormalCard(card: CardProps) {
  const { contest, place } = card;
  const listed = useContestPlace();
  const touches = useCardTouches(card);
  // Read before anything is chosen, since a hook has to run on every render, whether or not the
  // contest has a line.
  const hidesLine = useAppSelector(selectHidesContestLine);
  const { contestId, displayAttributes, totalPrizeAmount } = contest;
  // Contests without display attributes count as ordinary here. The flag changes the ground and
  // the colour of the line, and nothing else on the card.
  const isSpecial = displayAttributes?.bgDesign === Contest.BG_TYPE.SPECIAL;
  // The multiplier is put straight behind the amount without a space, so any gap between them has
  // to come from the helper. The result is shown and is also the label of the touch area.
  const prize = formatPrizeMoneyInCrores(totalPrizeAmount) + getDYWMultiplier(contest, listed.match);
  // Null leaves the panel without a line. An undefined colour leaves the choice to ContestLine;
  // only a special contest asks for a darker one, to go with its own ground.
  const line = hidesLine ? null : (
    <ContestLine
      contest={contest}
      text={displayAttributes?.conLine}
      color={isSpecial ? colors.textGrayDarker8 : undefined}
    />
  );
  // On the contest's own page the prize gets no handler, so it does not open the break-up there;
  // elsewhere the arrow function calls openPrizes without arguments, so that its defaults hold.
  return (
    <CardPanel
      contestId={contestId}
      onPress={touches.openContest()}
      ground={isSpecial ? <SpecialGround /> : null}
      line={line}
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
        onJoin={touches.join}
      >
        <PrizeTouch
          id={TestIds.ContestsV2.prizeStructureClick(contestId)}
          label={`Prizes: ${prize}`}
          onPress={place === 'detail' ? undefined : () => touches.openPrizes()}
        >
          <CardText weight="bold" size={20} color={colors.textGrayDarker9} style={styles.prize}>
            {prize}
          </CardText>
        </PrizeTouch>
      </JoinRow>
      <ExtraPrizeRow contest={contest} />
      <WinnersRow
        contest={contest}
        lbDetails={leaderboardFor(contest, place, listed)}
        onLeaderboard={touches.openLeaderboard}
      />
      <CardFooter
        contest={contest}
        hidesSize={hideProgressBarAndMaxJoinees(contest, { zkData: listed })}
        onLegend={touches.reportLegend}
      />
    </CardPanel>
  );
}

/**
 * Lets a long amount give way in its row instead of keeping its full width.
 */
const styles = StyleSheet.create({ prize: { flexShrink: 1 } });
