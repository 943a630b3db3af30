import type { AssociatedLB, LBCard, LBDetails, LBMatch, LBRankEntry } from '../../records/leaderboards';
import type { Sport } from '../../records/matches';
import { defineOperation } from '../defineOperation';
import {
  lbCard,
  lbDetails,
  lbMatch,
  lbRankEntry,
  lbScoreBreakup,
  seriesLeaderboardPage,
} from '../readers/leaderboards';
import { leaderboardPage } from '../readers/scores';
import { list, mapOf, plain, record, unread } from '../readReply';

type SeriesFAQ = {
  faqs?: { title: string; contents: string[] }[];
  howToPlayImageUrl?: string;
  seriesCompleted: boolean;
  sportsType: Sport;
};
type SeriesMatches = {
  contestList: {
    matchId: number;
    matchName: string;
    myScore: number;
    expertScore: number;
    finalScore: number;
  }[];
  sportsType: Sport;
  baseRankPercent?: number;
  seriesIneligibleText?: string;
};
type LeaderboardName = { lbId: number; lbDName: string };
type LeaderboardPage = {
  lbDetails: LBDetails;
  leaderboard?: LBRankEntry[];
  /** Absent or empty after the last page. */
  pagingToken?: string;
  userdata?: LBRankEntry;
  associatedLBs?: AssociatedLB[];
};

const faq = record<NonNullable<SeriesFAQ['faqs']>[number]>({ contents: list(plain<string>()) }, {});

export const leaderboardOperations = {
  getLeaderboard: defineOperation({
    path: 'api/lobbyApi/contests/v1/getLeaderBoard',
    body: (matchId: number, contestId: number, pagingToken: string | null = null) => ({
      contestId,
      matchId,
      pagingToken,
    }),
    reply: leaderboardPage,
    retries: true,
  }),
  getSeriesLeaderboard: defineOperation({
    path: '/api/lobbyApi/series/v1/getLeaderboard',
    body: (pageSize: number | undefined, pagingToken: string | undefined, seriesId: number) => ({
      pageSize: pageSize ?? 100,
      pagingToken: pagingToken ?? '',
      seriesId,
    }),
    reply: seriesLeaderboardPage,
  }),
  getSeriesLeaderboardFAQ: defineOperation({
    path: '/api/lobbyApi/series/v1/faq',
    body: (seriesId: number) => ({ seriesId }),
    reply: record<SeriesFAQ>({}, { faqs: list(faq) }),
  }),
  getSeriesMatchwiseData: defineOperation({
    path: '/api/lobbyApi/series/v1/matchWiseBreakup',
    body: (userId: number, seriesId: number) => ({ userId, seriesId }),
    reply: record<SeriesMatches>({ contestList: list(record({}, {})) }, {}, ['contestList']),
  }),
  getLBCards: defineOperation({
    path: '/api/lobbyApi/lb/v1/getLBCards',
    body: (sportsType: Sport) => ({ sportsType }),
    reply: list<LBCard>(lbCard),
    retries: true,
  }),
  getAllLBCards: defineOperation({
    path: '/api/lobbyApi/lb/v1/getAllLBCards',
    reply: mapOf(list(record<LeaderboardName>({}, {}, ['lbId', 'lbDName']))),
  }),
  getLBMatches: defineOperation({
    path: '/api/lobbyApi/lb/v1/getLBMatches',
    body: (lbId: number) => ({ lbId }),
    reply: record<{ lbMatchDetailsList?: LBMatch[]; txtOnTopOfMatchesPage?: string }>(
      {},
      { lbMatchDetailsList: list(lbMatch) },
    ),
    retries: true,
  }),
  getLeaderboardDetails: defineOperation({
    path: '/api/lobbyApi/lb/v1/getLBDetails',
    body: (
      pageSize: number | undefined,
      pagingToken: string | undefined,
      lbId: number,
      onlyStaticData: boolean = false,
    ) => ({ lbId, pagingToken: pagingToken ?? '', pageSize: pageSize ?? 100, onlyStaticData }),
    reply: record<LeaderboardPage>(
      { lbDetails },
      { leaderboard: list(lbRankEntry), userdata: lbRankEntry, associatedLBs: list(record({}, {})) },
      ['lbDetails'],
    ),
  }),
  getLBScoreBreakupData: defineOperation({
    path: '/api/lobbyApi/lb/v1/getScoreBreakup',
    body: (lbId: number, userId: number) => ({ lbId, userId }),
    reply: lbScoreBreakup,
  }),
  getLeaderboardFAQ: defineOperation({
    path: 'api/appHelpers/v1/getLeaderboardFAQ.json',
    reply: unread,
  }),
};
