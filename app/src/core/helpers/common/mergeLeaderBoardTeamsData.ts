import type { LeaderboardEntry } from '@/core/records/scores';

type Row = Pick<LeaderboardEntry, 'teamId' | 'rank'>;

/** The user's own rows on top, best rank first, and no row twice. */
export function mergeLeaderBoardTeamsData<Each extends Row>(
  rows: readonly Each[] = [],
  ownRows: readonly Each[] = [],
): Each[] {
  const own = new Set(ownRows.map(({ teamId }) => teamId));
  return [
    ...[...ownRows].sort((one, other) => one.rank - other.rank),
    ...rows.filter(({ teamId }) => !own.has(teamId)),
  ];
}
