import { joinCounts } from '@/core/api/readers/contests';
import { miniScore } from '@/core/api/readers/matches';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { MatchRecord } from '@/core/records/matches';
import type { JoinCountEntry } from '@/core/store/contestLists';
import type { WsMessage } from '@/shell/services/sockets/WsMessage';

/** The counts of a push, when it is about the match whose contests were loaded last. */
export function joinCountsOf(message: WsMessage, openMatchId: number | undefined): JoinCountEntry[] | null {
  const { matchId, contests } = message;
  return openMatchId && matchId === openMatchId ? (joinCounts(contests) ?? null) : null;
}

type LiveScore = Pick<MatchRecord, 'matchId' | 'score' | 'miniScore'>;

/** The score of a push, when it is about the shown sport. Cricket tells it by innings, if it has any. */
export function liveScoreOf(message: WsMessage, shownSport: number): LiveScore | null {
  const { sportsType, matchPlayerStats, inningsScores, score } = message;
  const matchId = (matchPlayerStats as { matchId?: unknown } | null | undefined)?.matchId;
  if (typeof matchId !== 'number' || !matchId || sportsType !== shownSport) return null;
  const hasInnings = sportsType === LegacyEnums.SPORTS_TYPE.CRICKET && !!inningsScores;
  const text = hasInnings ? inningsScores : score;
  return {
    matchId,
    score: typeof text === 'string' ? text : undefined,
    miniScore: miniScore(message.miniScore),
  };
}
