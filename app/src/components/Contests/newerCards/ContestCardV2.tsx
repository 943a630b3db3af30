import type { ComponentType } from 'react';
import type { SectionData } from '@/components/JoinContest/joinCall';
import { Contest, type ContestCardType } from '@/core/constants/Contest';
import { getCardType } from '@/core/helpers/contest/getCardType';
import type { ContestRecord } from '@/core/records/contests';
import { useContestNow } from '../entry/useContestNow';
import { type CardPlace, type CardProps, type CardSection, sectionDataOf } from './cardPlace';
import { isUnderBanner } from './cardRules';
import { DoubledBanner } from './DoubledBanner';
import { EnhancedPrizeCard } from './EnhancedPrizeCard';
import { ExpertCard } from './expert/ExpertCard';
import { NormalCard } from './NormalCard';
import { ParentCard } from './ParentCard';
import { PracticeCard } from './PracticeCard';
import { PrivateCard } from './PrivateCard';
import { ScoreCard } from './score/ScoreCard';

const { CARD_TYPE } = Contest;

const cards: Partial<Record<ContestCardType, ComponentType<CardProps>>> = {
  [CARD_TYPE.NORMAL]: NormalCard,
  [CARD_TYPE.SPECIAL]: NormalCard,
  [CARD_TYPE.ENHANCED_FIRST_PRIZE]: EnhancedPrizeCard,
  [CARD_TYPE.PRIVATE]: PrivateCard,
  [CARD_TYPE.PRACTICE]: PracticeCard,
  [CARD_TYPE.BTS]: ScoreCard,
  [CARD_TYPE.BTE]: ExpertCard,
  [CARD_TYPE.BTE_WC]: ExpertCard,
  [CARD_TYPE.WEEKLY_CROREPATI]: ParentCard,
};

type ContestCardV2Props = {
  contest: ContestRecord;
  place: CardPlace;
  section?: CardSection;
  /** Of a section that the card's page was opened from. */
  sectionData?: SectionData;
  /** The first of its section stands under the banner of contests that double their prizes. */
  isFirst?: boolean;
};

/** A contest of the newer lobby, in the form that its kind has. Its list gives it room at the sides and below. */
export function ContestCardV2(props: ContestCardV2Props) {
  const { place, section, sectionData = sectionDataOf(section), isFirst } = props;
  const contest = useContestNow(props.contest);
  const kind = getCardType(contest);
  const Card = kind && cards[kind];
  if (!Card) return null;
  const hasBanner = isFirst && place !== 'detail' && isUnderBanner(contest, kind, section?.sectionType);
  return (
    <>
      {hasBanner ? <DoubledBanner kind={kind} /> : null}
      <Card contest={contest} place={place} sectionData={sectionData} />
    </>
  );
}
