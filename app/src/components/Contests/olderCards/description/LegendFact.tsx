/*
 * Turns one fact from the description helper into a line of the legend. The name chooses the form,
 * and kind carries a detail where a form needs one: a multiplier for boosters, a position for fee
 * notes. Most lines are a mark and a text in a LegendLine, while the leaderboard, coins, booster
 * and VIP facts hand over to rows of their own, which may draw nothing.
 */
import { StyleSheet, View } from 'react-native';
import { GuaranteeHand } from '@/components/Commons/GuaranteeHand';
import { LegendMarker } from '@/components/Commons/LegendMarker';
import { Contest } from '@/core/constants/Contest';
import type { contestDescriptionLengthCalculator } from '@/core/helpers/contest/descriptionRows';
import { entryFeeNotes } from '@/core/helpers/contest/descriptionRows';
import { tooltipMessageDecider } from '@/core/helpers/contest/tooltips';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { isEnhancedPrize, isGuaranteed } from '../../contestFacts';
import { TicketIcon } from '../../entry/TicketIcon';
import { LeaderboardEligibleRow } from '../../leaderboard/LeaderboardEligibleRow';
import { BoosterLegendRow } from './BoosterLegendRow';
import { CoinsFeeRow } from './CoinsFeeRow';
import { LegendLine, LegendText } from './LegendLine';
import { useApplyBooster } from './useApplyBooster';
import { VipProgressRow } from './VipProgressRow';

/**
 * Derived from the helper's return type, so names and kinds used here are checked against what it
 * produces.
 */
export type Fact = ReturnType<typeof contestDescriptionLengthCalculator>[number];

type LegendFactProps = { contest: ContestRecord; fact: Fact; showsBoosters: boolean };

/**
 * A component of its own because useApplyBooster is a hook and couldn't be called within
 * LegendFact's switch, where only some facts would reach it.
 */
function Boosters({ contest, multiplier }: { contest: ContestRecord; multiplier: Fact['kind'] }) {
  const applyBooster = useApplyBooster(contest);
  // The fact knows its booster only by multiplier; the perkId comes from the entry found here.
  const booster = contest.displayAttributes.boosterDetails?.find(
    ({ boosterMultiplier }) => boosterMultiplier === multiplier,
  );
  // The details describe a booster, but the contest must also list it among its perks. With either
  // missing, nothing is drawn.
  const isOffered = booster && contest.perks?.some(({ id }) => id === booster.perkId);
  return isOffered ? (
    <BoosterLegendRow contest={contest} booster={booster} applyBooster={applyBooster} />
  ) : null;
}

/** One line of the legend. A fact that draws nothing still counts among the first four. */
export function LegendFact({ contest, fact: { name, kind }, showsBoosters }: LegendFactProps) {
  const { contestId, maxJoinTeamCount, multiTeamJoinAllowed, ticketName } = contest;
  // The letter goes into the test id as well, so "M", "S" and "G" can be told apart.
  const letter = (text: string) => <LegendMarker id={TestIds.Contests.legend(text)} letter={text} />;
  switch (name) {
    case 'multiTeamJoinAllowed':
      return (
        <LegendLine mark={letter(multiTeamJoinAllowed ? 'M' : 'S')}>
          <LegendText>
            {multiTeamJoinAllowed
              ? `You can join this contest with ${maxJoinTeamCount} teams`
              : 'You can join this contest with 1 team only.'}
          </LegendText>
        </LegendLine>
      );
    // "G" takes both conditions: guaranteed and not enhanced. An enhanced prize gets the hand even
    // when it is guaranteed.
    case 'prizePoolType':
      return (
        <LegendLine
          mark={
            isGuaranteed(contest) && !isEnhancedPrize(contest) ? letter('G') : <GuaranteeHand width={17} />
          }
        >
          <LegendText>{tooltipMessageDecider(Contest.TOOLTIPS.PRIZETYPE, contest)}</LegendText>
        </LegendLine>
      );
    case 'leaderboardInfo':
      return <LeaderboardEligibleRow size={12} />;
    case 'ticket': {
      const text = `You can join this contest with "${ticketName}" ticket.`;
      return (
        <LegendLine mark={<TicketIcon height={12} />}>
          <LegendText>{text}</LegendText>
        </LegendLine>
      );
    }
    // Hidden unless boosters are shown, even though the fact is in the list.
    case 'coinsInfo':
      return showsBoosters ? <CoinsFeeRow contest={contest} /> : null;
    case 'booster':
      return <Boosters contest={contest} multiplier={kind} />;
    // Here kind is the note's position, counted from zero: 1 picks the second note. Number turns
    // it into an index, as its type is shared with the other facts.
    case 'entryFeeDesc':
      return (
        <LegendLine mark={<View style={styles.bullet} />}>
          <LegendText id={TestIds.Contests.newContestDescEntryFeeDesc(contestId)}>
            {entryFeeNotes(contest)[Number(kind)]}
          </LegendText>
        </LegendLine>
      );
    case 'vipDesc':
      return <VipProgressRow />;
    // A name without a form here draws nothing and doesn't break the legend.
    default:
      return null;
  }
}

/**
 * A triangle that points right, made of borders around an empty box: the coloured left border
 * gives its width of 6, the two transparent ones its height of 8.
 */
const styles = StyleSheet.create({
  bullet: {
    width: 0,
    height: 0,
    marginLeft: 5,
    borderLeftWidth: 6,
    borderTopWidth: 4,
    borderBottomWidth: 4,
    borderTopColor: colors.transparent,
    borderBottomColor: colors.transparent,
    borderLeftColor: colors.textGrayDarker1,
  },
});
