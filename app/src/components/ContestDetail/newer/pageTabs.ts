import { Contest } from '@/core/constants/Contest';
import { Leaderboard } from '@/core/constants/Leaderboard';
import type { ContestRecord } from '@/core/records/contests';

const { NORMAL, BEAT_THE_SCORE } = Contest.CONTEST_CATEGORY;
const { CASH, PROMOTIONAL } = Contest.PRIZE_TYPE;
const { PRIZETABTITLE, BTSUPCOMINGTABTITLE, BTSLIVETABTITLE } = Leaderboard.TAB_CONFIG.FIRST_TAB;

export type PageTab = 'first' | 'leaderboard';

/** What stands beside the leaderboard; nothing where there is no prize to tell of. */
export function firstTabTitle({ contestCategoryType, prizeType }: ContestRecord, isUpcoming: boolean) {
  if (contestCategoryType === BEAT_THE_SCORE) return isUpcoming ? BTSUPCOMINGTABTITLE : BTSLIVETABTITLE;
  const hasPrizes = prizeType === PROMOTIONAL || (contestCategoryType === NORMAL && prizeType === CASH);
  return hasPrizes ? PRIZETABTITLE : null;
}

/** Who can still join looks at the prizes first, and later everybody at the ranks. */
export const openingTab = (contest: ContestRecord, isUpcoming: boolean): PageTab =>
  isUpcoming && firstTabTitle(contest, isUpcoming) ? 'first' : 'leaderboard';
