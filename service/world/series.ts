/*
 * Builds the leaderboards that run over all matches of a sport's main series. seriesCampaign turns
 * a sport into a campaign, ranking and matchScores do the reckoning on it, and what remains here
 * is prizes, paging and texts. findSeries goes from a series id to the campaign that the page, the
 * breakup and the questions take. No standings are stored here: they are asked for at world.now()
 * with each page.
 */
import type { SeriesLeaderboardInfo, SeriesLeaderboardPage } from '@/core/records/leaderboards';
import type { Sport } from '@/core/records/matches';
import { pageUrl, pictureUrl } from '../http/addresses';
import { againstExpert, byFees, type Campaign, CUTOFF, matchScores, ranking } from './campaigns';
import { prizeBands, prizeOf } from './prizes';
import { seriesOf } from './schedule';
import type { User } from './users';
import type { World } from './World';

const PAGE = 100;
/**
 * Goes into the campaign as its leastContests and into the texts for the user, so that the rule
 * and its wording change together.
 */
const LEAST_CONTESTS = 3;
const prizes = { pool: 1_000_000, winners: 500 };

type SeriesCampaign = Campaign & { sport: Sport; seriesId: number; title: string; isNormal: boolean };

/** Each sport's main series is played against the expert, football's in ordinary contests. */
export function seriesCampaign(world: World, sport: Sport): SeriesCampaign {
  // Only the first entry of the sport's list counts as its main series, so the order in the
  // schedule matters.
  const [{ id: seriesId, name }] = seriesOf[sport];
  const isNormal = sport === 3;
  return {
    id: `series ${seriesId}`,
    sport,
    seriesId,
    title: name,
    isNormal,
    fixtures: world.fixtures(sport).filter(({ series }) => series.id === seriesId),
    fans: 3300,
    leastContests: LEAST_CONTESTS,
    scoring: isNormal ? { ...byFees, additionalScoreType: 0, additionalScoreBuckets: [] } : againstExpert,
  };
}

/**
 * Gives undefined for an id that isn't the main series of one of the three sports, even if the
 * schedule has such a series.
 */
export const findSeries = (world: World, seriesId: number) =>
  ([1, 2, 3] as const)
    .map((sport) => seriesCampaign(world, sport))
    .find((series) => series.seriesId === seriesId);

export function seriesInfo(world: World): Record<string, SeriesLeaderboardInfo> {
  const infoOf = (sport: Sport): SeriesLeaderboardInfo => {
    const { seriesId, title, isNormal } = seriesCampaign(world, sport);
    return {
      seriesId,
      headerTitle: title,
      seriesPhasedOut: false,
      isSeriesLBNormalContestActive: isNormal,
      lobbyIcon: pictureUrl('trophy'),
      lbCardTopPannelUrl: pictureUrl('banner/series'),
      lbCardBottomTxt: isNormal ? 'Every contest counts' : 'Beat the expert match by match',
      moreMenuTitle: `${title} Leaderboard`,
      moreMenuIcon: pictureUrl('trophy'),
      contestLBSeriesIconUrl: pictureUrl('trophy'),
      totalPrize: prizes.pool,
      defType: 1,
    };
  };
  return { 1: infoOf(1), 2: infoOf(2), 3: infoOf(3) };
}

export function seriesPage(
  world: World,
  series: SeriesCampaign,
  user: User,
  start: number,
): SeriesLeaderboardPage {
  const { standings } = ranking(world, series, world.now());
  // Users whose rank isn't above zero are left out of the list and the paging. The user's own
  // entry is looked up in the full standings, so it still shows a score then, but no prize.
  const ranked = standings.filter(({ rank }) => rank > 0);
  const own = standings.find(({ userId }) => userId === user.id);
  const bands = prizeBands(prizes);
  // Counts how many users hold each rank, since prizeOf is told among how many a prize is shared:
  // two users at rank 3 make it prizeOf(bands, 3, 2).
  const sharing = new Map<number, number>();
  for (const { rank } of ranked) sharing.set(rank, (sharing.get(rank) ?? 0) + 1);
  // A rank of zero and a prize of nothing both become undefined, so a row never carries a prize of
  // 0.
  const prizeAt = (rank: number) =>
    (rank > 0 ? prizeOf(bands, rank, sharing.get(rank) ?? 1) : 0) || undefined;
  // The token is simply the index of the next row. With 250 ranked users the pages start at 0, 100
  // and 200; the last has 50 rows and no token, as 300 isn't below 250.
  const rows = ranked.slice(start, start + PAGE);
  return {
    leaderboard: rows.map(({ userId, userName: username, points: totalScore, rank }) => {
      return { userId, rank, username, totalScore, prizeAmount: prizeAt(rank) };
    }),
    pagingToken: start + PAGE < ranked.length ? `${start + PAGE}` : undefined,
    sportsType: series.sport,
    ...(own && {
      rank: own.rank,
      score: own.points,
      loginid: own.userName,
      userId: own.userId,
      prizeAmount: prizeAt(own.rank),
    }),
    seriesBannerUrl: pictureUrl('banner/series/325'),
    expertSeriesVideoLink: series.isNormal ? undefined : `${pageUrl('video')}?v=expert-series`,
    seriesPhasedOut: false,
    seriesCompleted: false,
    tabHeaderTitle: 'Leaderboard',
    seriesNotStartedText: 'Ranks show once the first match has started',
    seriesPrizeDetail: bands.map(({ rank, amount = 0 }) => ({ rank, amount })),
    seriesPrizeText: [
      `Join at least ${LEAST_CONTESTS} contests of the series to win`,
      'Teams with equal points share their prizes',
    ],
    minContestJoinNeededForPrize: LEAST_CONTESTS,
  };
}

export const seriesBreakup = (world: World, series: SeriesCampaign, userId: number) => ({
  contestList: matchScores(world, series, userId, world.now()).map(
    ({ matchId, matchDName: matchName, points, basePoints, lbPoints }) => {
      return { matchId, matchName, myScore: points, expertScore: basePoints, finalScore: lbPoints };
    },
  ),
  sportsType: series.sport,
  baseRankPercent: series.isNormal ? CUTOFF : undefined,
  seriesIneligibleText: `Join at least ${LEAST_CONTESTS} contests of the series to be ranked`,
});

export const seriesQuestions = ({ isNormal }: SeriesCampaign) => [
  {
    title: 'How do I take part?',
    contents: [
      isNormal
        ? 'Join a contest for money in any match of the series.'
        : 'Join a contest against the expert in any match of the series.',
      'Your best team of each match counts.',
    ],
  },
  {
    title: 'How are the points reckoned?',
    contents: [
      isNormal
        ? `Your points less those at the ${CUTOFF}% rank are your points of the match.`
        : "Your points less the expert's are your points of the match.",
      'A match can cost you points, too.',
    ],
  },
  {
    title: 'When do I get my prize?',
    contents: [`At the end of the series, if you have joined at least ${LEAST_CONTESTS} contests.`],
  },
];
