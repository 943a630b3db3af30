import { useState } from 'react';
import { joinCounts } from '@/core/api/readers/contests';
import { Ws } from '@/core/constants/Ws';
import type { ContestRecord } from '@/core/records/contests';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

/** How many teams are in a contest that stands in none of the store's lists. */
export function useJoinedCount({ contestId, joinedTeamCount = 0 }: ContestRecord, matchId: number): number {
  const [count, setCount] = useState(joinedTeamCount);
  useSocketMessage(Ws.EVENTS.JOIN_COUNTS, (message) => {
    if (message.matchId !== matchId) return;
    const entry = joinCounts(message.contests)?.find((each) => each.contestId === contestId);
    if (entry) setCount(entry.joined);
  });
  return count;
}
