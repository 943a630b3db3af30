/*
 * Chooses a tooltip by its kind and fills the contest's numbers into the message templates. Two
 * deciders share the texts for entry and prize pool but differ in their input: one reads boosters
 * from `displayAttributes` and describes a single one, the other gets them directly on the card
 * and lists them all. A kind that a decider doesn't know gives undefined.
 */
import { Contest } from '@/core/constants/Contest';
import { Msg } from '@/core/constants/Msg';
import type { ContestDisplayAttributes } from '@/core/records/contests';
import type { CardContest } from './CardContest';

const { PRIZE_POOL_TYPE, TOOLTIPS } = Contest;
const TEXTS = Msg.CONTESTS;

type EntryFields = Pick<CardContest, 'multiTeamJoinAllowed' | 'maxJoinTeamCount'>;

const entryText = ({ multiTeamJoinAllowed, maxJoinTeamCount }: EntryFields) =>
  multiTeamJoinAllowed
    ? TEXTS.MULTIPLE_ENTRY.replaceAll('{number}', String(maxJoinTeamCount))
    : TEXTS.SINGLE_ENTRY;

/**
 * Other pool types have no text, so the caller must cope with undefined.
 */
function prizePoolText(type: number | undefined) {
  if (type === PRIZE_POOL_TYPE.GURANTEED) return TEXTS.GURANTEED_PRIZE;
  return type === PRIZE_POOL_TYPE.ULTIMATE_GUARANTEED ? TEXTS.ULTIMATE_GUARANTEED_PRIZE : undefined;
}

/**
 * `boosterIndex` is a position in the list as it stands, so sorting that list changes which
 * booster is described.
 */
export function tooltipMessageDecider(kind: string, contest: CardContest, boosterIndex = 0) {
  switch (kind) {
    case TOOLTIPS.ENTRYFEE:
      return entryText(contest);
    case TOOLTIPS.PRIZETYPE:
      return prizePoolText(contest.prizePoolType);
    case TOOLTIPS.BOOSTERS: {
      // An index beyond the list, or no boosters at all, prints a multiplier of 0.
      const multiplier = contest.displayAttributes?.boosterDetails?.[boosterIndex]?.boosterMultiplier ?? 0;
      return TEXTS.BOOSTERS.replaceAll('{Mul}', String(multiplier));
    }
    case TOOLTIPS.BONANZA:
      return TEXTS.BONANZA;
  }
}

type CardFields = EntryFields &
  Pick<CardContest, 'prizePoolType'> &
  Pick<ContestDisplayAttributes, 'boosterDetails'>;

/** Also puts the card's own list of boosters in the order of the text. */
export function tooltipMessageDeciderNew(kind: string, card: CardFields) {
  switch (kind) {
    case TOOLTIPS.ENTRYTYPE:
      return entryText(card);
    case TOOLTIPS.PRIZETYPE:
      return prizePoolText(card.prizePoolType);
    case TOOLTIPS.BOOSTERS: {
      const boosters = card.boosterDetails ?? [];
      // Sorts in place and by number; multipliers 3, 1.5 and 2 come out as "1.5x,2x,3x".
      boosters.sort((one, other) => one.boosterMultiplier - other.boosterMultiplier);
      const multipliers = boosters.map(({ boosterMultiplier }) => `${boosterMultiplier}x`).join(',');
      return TEXTS.BOOSTERS_NEW.replaceAll('{Multipliers}', multipliers);
    }
  }
}
