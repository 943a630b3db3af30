import { Leaderboard } from '@/core/constants/Leaderboard';
import { Match } from '@/core/constants/Match';
import type { TeamRankState } from '../leaderboardModel';

const { CHANGE_UP_ARROW, CHANGE_DOWN_ARROW, CHANGE_STATUS_QUO } = Leaderboard.STATUS_ARROW;
const { UPCOMING, COMPLETED } = Match.MATCH_STATUS;

export type Mark = 'rank-up' | 'rank-same' | 'rank-down' | 'badge' | 'trophy';

const MOVES: Readonly<Record<number, Mark>> = {
  [CHANGE_UP_ARROW]: 'rank-up',
  [CHANGE_STATUS_QUO]: 'rank-same',
  [CHANGE_DOWN_ARROW]: 'rank-down',
};

type MarkRules = {
  matchStatus?: number;
  /** Against a mark of one's own choice the first rank is worth nothing by itself. */
  hasTrophy?: boolean;
};

/** Whether a rank is worth anything: money, a ticket or goods. */
export const hasPrize = ({ prizeAmount = 0, ticketName, whiteGoods }: TeamRankState['data']) =>
  prizeAmount > 0 || !!ticketName || !!whiteGoods;

/** How a team has moved, or in the end what it has won. */
export function markOf({ change, data }: TeamRankState, { matchStatus, hasTrophy = true }: MarkRules) {
  if (matchStatus === UPCOMING) return null;
  if (matchStatus !== COMPLETED) return change === null ? null : MOVES[change];
  if (hasTrophy && data.rank === 1) return 'trophy';
  return hasPrize(data) ? 'badge' : null;
}
