import type { LBCard, LBRankEntry, LbStatus, LeaderboardSummary } from '@/core/records/leaderboards';
import type { Sport } from '@/core/records/matches';
import type { Fixture } from './fixtures';

export type Leaderboard = {
  id: number;
  sport: Sport;
  name: string;
  status: LbStatus;
  scheme: 1 | 2;
  totalPrize: number;
  matchIds: number[];
  /** The first user's own place: a rank, 0 not ranked, -1 not eligible, or nothing at all. */
  own?: Pick<LBRankEntry, 'rank' | 'points' | 'prize' | 'estPrize' | 'rankDelta'>;
};

type Row = [name: string, status: LbStatus, totalPrize: number, own?: Leaderboard['own']];

const rows: Row[] = [
  ['Weekend Stars', 21, 2_500_000, { rank: 5, points: 1843.5, estPrize: 12_000, rankDelta: 3 }],
  ['Monsoon Masters', 11, 15_000_000, { rank: 0, points: 0 }],
  ['Night Owls', 1, 500_000],
  ['Last Week', 31, 750_000, { rank: -1, points: 310 }],
  ['Opening Week', 51, 1_000_000, { rank: 5, points: 2210, prize: 8000 }],
  ['Rain Cup', 41, 200_000],
];

/** Leaderboards over several matches, one of each status for each sport. */
export const makeLeaderboards = (sport: Sport, fixtures: Fixture[]): Leaderboard[] =>
  rows.map(([name, status, totalPrize, own], index) => ({
    id: sport * 10 + index + 1,
    sport,
    name,
    status,
    scheme: index % 2 ? 2 : 1,
    totalPrize,
    matchIds: fixtures.map((fixture) => fixture.id).filter((id) => id % rows.length === index),
    own,
  }));

export const leaderboardSummary = ({
  id,
  name,
  status,
  totalPrize,
  scheme,
}: Leaderboard): LeaderboardSummary => ({
  lbId: id,
  lbDName: name,
  status,
  totalPrize,
  defType: scheme,
});

export const leaderboardCard = ({ id, name, status, totalPrize, scheme, own }: Leaderboard): LBCard => ({
  leaderboardDataDO: {
    lbId: id,
    status,
    lastPrizeRank: 500,
    lbText: 'Play more matches to climb',
    defType: scheme,
    totalPrize,
    lbDName: name,
  },
  userData: own,
});
