/*
 * Draws the smallest of the cards: a title, a join button and a short footer. There is no prize,
 * so nothing here opens a break-up, and no leaderboard or contest place is read.
 */
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { hasAllTeams, isFull } from '../contestFacts';
import type { CardProps } from './cardPlace';
import { CardFooter } from './parts/CardFooter';
import { CardPanel } from './parts/CardPanel';
import { JoinRow } from './parts/JoinRow';
import { useCardTouches } from './useCardTouches';

/** For no prize, and free, whatever fee the contest names. */
export function PracticeCard(card: CardProps) {
  // The whole set of props goes on to useCardTouches; the card itself needs only the contest.
  const { contest } = card;
  const touches = useCardTouches(card);
  const { contestId } = contest;
  // The button is closed in two cases: the user has all teams in, or the contest has no room left.
  return (
    <CardPanel contestId={contestId} onPress={touches.openContest()}>
      <JoinRow
        contest={contest}
        label="Free"
        isClosed={hasAllTeams(contest) || isFull(contest)}
        tellsCoins={false}
        onJoin={touches.join}
      >
        <CardText
          id={TestIds.ContestsV2.practiceContestTitle(contestId)}
          weight="bold"
          size={18}
          color={colors.textGrayDarker9}
        >
          Practice
        </CardText>
      </JoinRow>
      <CardFooter contest={contest} isShort onLegend={touches.reportLegend} />
    </CardPanel>
  );
}
