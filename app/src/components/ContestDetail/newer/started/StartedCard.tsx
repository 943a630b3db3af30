import type { ComponentType } from 'react';
import { Contest, type ContestCardType } from '@/core/constants/Contest';
import { getCardType } from '@/core/helpers/contest/getCardType';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { ExpertCard } from './ExpertCard';
import { NormalCard } from './NormalCard';
import { ParentCard } from './ParentCard';
import { PrivateCard } from './PrivateCard';
import { ScoreCard } from './ScoreCard';
import { mainLine, SummaryCard, smallLine } from './SummaryCard';

const { CARD_TYPE } = Contest;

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

const cards: Partial<Record<ContestCardType, ComponentType<StartedCardProps>>> = {
  [CARD_TYPE.BTS]: ScoreCard,
  [CARD_TYPE.PRIVATE]: PrivateCard,
  [CARD_TYPE.PRACTICE]: PracticeCard,
  [CARD_TYPE.NORMAL]: NormalCard,
  [CARD_TYPE.SPECIAL]: NormalCard,
  [CARD_TYPE.ENHANCED_FIRST_PRIZE]: NormalCard,
  [CARD_TYPE.BTE]: ExpertCard,
  [CARD_TYPE.BTE_WC]: ExpertCard,
  [CARD_TYPE.WEEKLY_CROREPATI]: ParentCard,
};

/** The contest as it stands over its leaderboard once the match has begun. */
export function StartedCard(props: StartedCardProps) {
  const type = getCardType(props.contest);
  const Card = type ? cards[type] : undefined;
  return Card ? <Card {...props} /> : null;
}
