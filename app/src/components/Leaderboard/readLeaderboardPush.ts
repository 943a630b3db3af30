import { leaderboardPage } from '@/core/api/readers/scores';
import type { LeaderboardEntry } from '@/core/records/scores';
import type { WsMessage } from '@/shell/services/sockets/WsMessage';
import type { LeaderboardUpdate } from './leaderboardModel';

/** One of the user's teams as it stands now, and as a rule the whole first page with it. */
export function readLeaderboardPush(message: WsMessage): LeaderboardUpdate | undefined {
  const page = leaderboardPage({ ...message });
  if (!page) return undefined;
  const { teamId, rank, totalScore, username, teamName } = message as Partial<LeaderboardEntry>;
  // A rank or a score that is missing, or still 0, says nothing yet.
  const tells = teamId && rank && totalScore && username && teamName;
  return {
    ...page,
    // Without a list nothing is said of the others.
    leaderboard: Array.isArray(message.leaderboard) ? page.leaderboard : undefined,
    myTeam: tells ? [{ teamId, rank, totalScore, username, teamName }] : [],
  };
}
