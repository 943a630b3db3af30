import { Leaderboard } from '@/core/constants/Leaderboard';
import type { LBCard } from '@/core/records/leaderboards';

export type CardTexts = {
  header?: string;
  footer?: string;
  /** How the user stands: what the rank would bring now, or what it has brought. */
  score?: 'estimated' | 'final';
};

const { LIVE, SETTLEMENT_IN_PROGRESS } = Leaderboard.STATUS;
/** While a leaderboard runs, only users near its top are told their rank. */
const TOP_SHARE = 0.2;

export function cardTexts({ leaderboardDataDO, userData }: LBCard): CardTexts {
  const { status, lastPrizeRank, lbText } = leaderboardDataDO;
  const rank = userData?.rank;
  if (!rank) return { footer: lbText };
  if (status === LIVE || status === SETTLEMENT_IN_PROGRESS) {
    return lastPrizeRank && rank <= TOP_SHARE * lastPrizeRank
      ? { header: 'Current Leaderboard Status', score: 'estimated' }
      : { footer: 'Going good ! Keep playing..' };
  }
  return {
    header: userData?.prize ? 'Congratulations! You Won' : 'You played well, better luck next time.',
    score: 'final',
  };
}
