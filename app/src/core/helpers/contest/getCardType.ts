/*
 * Chooses the card design for a contest by testing its fields from the most specific to the most
 * general. The first match decides, so the order of the tests is the rule: a contest that is both
 * parent and private gets the parent's card.
 */
import { Contest, type ContestCardType } from '@/core/constants/Contest';
import type { CardContest } from './CardContest';

const { BG_TYPE, CARD_TYPE, CONTEST_CATEGORY, PRIZE_TYPE } = Contest;

const ZONE_CARDS: Readonly<Record<number, ContestCardType>> = {
  1: CARD_TYPE.NIC_LARGE,
  2: CARD_TYPE.NIC_MEDIUM,
  3: CARD_TYPE.NIC_SMALL,
};

/** An empty text where a zone asks for a card that this client does not know. */
export function getCardType(contest: CardContest): ContestCardType | '' {
  // Both zone fields are needed. `shownEvent` may be false, as only null and undefined mean that
  // the card is outside a zone.
  if (contest.template && contest.shownEvent != null) return ZONE_CARDS[contest.template] ?? '';

  // Categories not listed here fall out of the switch to the tests below.
  switch (contest.contestCategoryType) {
    case CONTEST_CATEGORY.BTE:
    case CONTEST_CATEGORY.BTE_VARIABLE_ENTRY:
      return contest.parentContest ? CARD_TYPE.BTE_WC : CARD_TYPE.BTE;
    case CONTEST_CATEGORY.BEAT_THE_SCORE:
      return CARD_TYPE.BTS;
  }
  if (contest.isParent) return CARD_TYPE.WEEKLY_CROREPATI;
  if (contest.isPrivate) return CARD_TYPE.PRIVATE;
  if (contest.prizeType === PRIZE_TYPE.PRACTICE) return CARD_TYPE.PRACTICE;

  const background = contest.displayAttributes?.bgDesign;
  if (background === BG_TYPE.SPECIAL) return CARD_TYPE.SPECIAL;
  return background === BG_TYPE.ENHANCED_FIRST_PRIZE ? CARD_TYPE.ENHANCED_FIRST_PRIZE : CARD_TYPE.NORMAL;
}
