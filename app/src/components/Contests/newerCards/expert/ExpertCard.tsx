/*
 * Puts together the card of a contest against an expert from the shared parts of the newer cards.
 * The contest decides the fee on the button and the line of the card, the surrounding list
 * supplies the match and the leaderboard, and useCardTouches turns presses into actions. A parent
 * contest changes two things at once: the fee is no longer a choice, and the line becomes an offer
 * that can be pressed.
 */
import { Contest } from '@/core/constants/Contest';
import { feeRounded } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { buttonFee, hasAllTeams } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import type { CardProps } from '../cardPlace';
import { leaderboardFor, parentOffer } from '../cardRules';
import { CardHeader } from '../parts/CardHeader';
import { CardPanel } from '../parts/CardPanel';
import { ContestLine } from '../parts/ContestLine';
import { JoinedFooter } from '../parts/JoinedFooter';
import { JoinRow } from '../parts/JoinRow';
import { useCardTouches } from '../useCardTouches';
import { Expert } from './Expert';
import { WinningsBand } from './WinningsBand';

const { CONTEST_CATEGORY, PRIZE_MODAL_TYPE } = Contest;

/** One expert's team to beat. A win may also bring a discount on a contest over several matches. */
export function ExpertCard(card: CardProps) {
  const { contest, place } = card;
  const listed = useContestPlace();
  const touches = useCardTouches(card);
  const { contestId, contestCategoryType, contestDisplayName, entryFeeDetails, parentContest } = contest;
  // A fee of choice is told by its lowest value, so a minEntryFee of 10 reads "Starts from ₹10".
  // With a parent contest the button names the one fee from buttonFee instead, even in this
  // category.
  const isChoice = contestCategoryType === CONTEST_CATEGORY.BTE_VARIABLE_ENTRY && !parentContest;

  // The hook takes the event of this kind of card as a callback and gives back the handler for a
  // press on the panel.
  const openContest = touches.openContest(() =>
    Taxonomy.queue(TaxonomyEvents.BTE_CONTEST.T_BTE_CONTEST_CARD_CLICK, {
      matchId: listed.matchId,
      contestId,
    }),
  );
  // The offer describes the parent, but the line still gets this contest. The text may be
  // undefined in both branches, since parentOffer gives nothing without a percentage above 0 and a
  // name, and conLine is optional.
  const line = parentContest ? (
    <ContestLine
      contest={contest}
      text={parentOffer(parentContest)}
      color={colors.textBlue}
      onPress={() => touches.openOffer(PRIZE_MODAL_TYPE.BTE_WC)}
    />
  ) : (
    <ContestLine contest={contest} text={contest.displayAttributes?.conLine} />
  );
  return (
    <CardPanel contestId={contestId} onPress={openContest} line={line}>
      <CardHeader contest={contest} label={contestDisplayName} />
      <JoinRow
        contest={contest}
        lead={isChoice ? 'Starts from ' : undefined}
        label={isChoice ? feeRounded(entryFeeDetails?.minEntryFee) : buttonFee(contest)}
        isClosed={hasAllTeams(contest)}
        onJoin={touches.join}
      >
        <Expert contest={contest} />
      </JoinRow>
      <WinningsBand contest={contest} />
      <JoinedFooter
        contest={contest}
        lbDetails={leaderboardFor(contest, place, listed)}
        onLeaderboard={touches.openLeaderboard}
      />
    </CardPanel>
  );
}
