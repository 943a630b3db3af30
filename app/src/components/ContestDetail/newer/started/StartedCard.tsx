/*
 * Picks the card for a contest by its card type and hands all props on to it. The choice is a
 * lookup in one table, so supporting another type means adding a row there. A contest whose type
 * is unknown or has no row draws nothing.
 */
import type { ComponentType } from 'react';
import { Contest, type ContestCardType } from '@/core/constants/Contest';
import { getCardType } from '@/core/helpers/contest/getCardType';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { StartedExpertCard } from './StartedExpertCard';
import { StartedNormalCard } from './StartedNormalCard';
import { StartedParentCard } from './StartedParentCard';
import { StartedPrivateCard } from './StartedPrivateCard';
import { StartedScoreCard } from './StartedScoreCard';
import { mainLine, SummaryCard, smallLine } from './SummaryCard';

const { CARD_TYPE } = Contest;

/**
 * Shared by all cards in the table. Of these, StartedScoreCard reads teamId; the others take the
 * contest alone or, like PracticeCard, nothing.
 */
type StartedCardProps = {
  contest: ContestRecord;
  /** One of the user's teams, where each plays for itself. */
  teamId?: number;
};

const PracticeCard = () => (
  <SummaryCard>
    <CardText id="practice-contest-title" {...mainLine}>
      Practice Contest
    </CardText>
    <CardText id="practice-contest-ef" {...smallLine} size={12}>
      Entry : Free
    </CardText>
  </SummaryCard>
);

/**
 * Built once at module level, so a card keeps the same component between renders and React doesn't
 * remount it. It must come after PracticeCard, a const that can't be read before its declaration.
 */
const cards: Partial<Record<ContestCardType, ComponentType<StartedCardProps>>> = {
  [CARD_TYPE.BTS]: StartedScoreCard,
  [CARD_TYPE.PRIVATE]: StartedPrivateCard,
  [CARD_TYPE.PRACTICE]: PracticeCard,
  [CARD_TYPE.NORMAL]: StartedNormalCard,
  [CARD_TYPE.SPECIAL]: StartedNormalCard,
  [CARD_TYPE.ENHANCED_FIRST_PRIZE]: StartedNormalCard,
  [CARD_TYPE.BTE]: StartedExpertCard,
  [CARD_TYPE.BTE_WC]: StartedExpertCard,
  [CARD_TYPE.WEEKLY_CROREPATI]: StartedParentCard,
};

/** The contest as it stands over its leaderboard once the match has begun. */
export function StartedCard(props: StartedCardProps) {
  const type = getCardType(props.contest);
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Card = type ? cards[type] : undefined;
  return Card ? <Card {...props} /> : null;
}
