import type { MatchListReply, MatchMap, Sport, SportsTabInfo } from '../../records/matches';
import type { CompletedPlayer } from '../../records/players';
import type { Millis } from '../../records/units';
import { defineOperation } from '../defineOperation';
import { match, matchList, matchListParts, matchMap, sportsTab, withServiceTime } from '../readers/matches';
import { fullScorecard } from '../readers/scores';
import { completedPlayer, matchSquad, playerProfile, ultimateTeam } from '../readers/teams';
import { list, record } from '../readReply';
import { nonCash } from './flavourFields';

type SportsTabs = { sportsTabs: SportsTabInfo[]; defaultSelectedSportsType: Sport };

/** After this time the user reads that the matches didn't load, and can try again. */
const LIST_TIMEOUT = 15_000;

export const matchOperations = {
  getInitialMatches: defineOperation({
    path: '/api/lobbyApi/matches/v1/getAllMatches',
    body: () => nonCash,
    reply: withServiceTime(
      record<MatchListReply & { sportsTabsInfo: SportsTabs }>(
        { ...matchListParts.always, sportsTabsInfo: record<SportsTabs>({ sportsTabs: list(sportsTab) }, {}) },
        matchListParts.sometimes,
        ['matches', 'sportsTabsInfo'],
      ),
    ),
    retries: true,
    timeout: LIST_TIMEOUT,
  }),
  getMatches: defineOperation({
    path: 'api/lobbyApi/v1/getMatches',
    body: (sportsType: Sport) => ({ sportsType, ...nonCash }),
    reply: withServiceTime(matchList),
    retries: true,
    timeout: LIST_TIMEOUT,
  }),
  getMyMatches: defineOperation({
    path: 'api/lobbyApi/v1/getMyMatches',
    body: (sportsType: Sport) => ({ sportsType, ...nonCash }),
    reply: withServiceTime(
      record<{ matches: MatchMap; systemTime: Millis }>({ matches: matchMap }, {}, ['matches']),
    ),
    retries: true,
    timeout: LIST_TIMEOUT,
  }),
  getMatchesByPeerMatch: defineOperation({
    path: '/api/lobbyApi/matches/v1/getPeerMatchesHavingSameSportsType',
    body: (matchId: number) => ({ matchId, ...nonCash }),
    reply: withServiceTime(
      record<MatchListReply & { sportsType: Sport }>(matchListParts.always, matchListParts.sometimes, [
        'matches',
        'sportsType',
      ]),
    ),
    retries: true,
    timeout: LIST_TIMEOUT,
  }),
  getMatchById: defineOperation({
    path: '/api/lobbyApi/matches/v1/getMatchDetails',
    body: (matchId: number) => ({ matchId, ...nonCash }),
    reply: match,
    retries: true,
  }),
  getMatchSquad: defineOperation({
    path: 'api/lobbyApi/matches/v1/getMatchSquad',
    body: (matchId: number) => ({ matchId }),
    reply: matchSquad,
  }),
  getCompletedPlayerStats: defineOperation({
    path: 'api/lobbyApi/matches/v1/getMatchPlayerPoints',
    body: (matchId: number) => ({ matchId }),
    reply: record<{ players: CompletedPlayer[] }>({ players: list(completedPlayer) }, {}, ['players']),
  }),
  getUltimateTeam: defineOperation({
    path: 'api/lobbyApi/matches/v1/getUltimateTeam',
    body: (matchId: number) => ({ matchId }),
    reply: ultimateTeam,
  }),
  getFullScore: defineOperation({
    path: '/api/lobbyApi/matches/v1/getFullScoreCard',
    body: (matchId: number) => ({ matchId }),
    reply: fullScorecard,
  }),
  getPlayerProfile: defineOperation({
    path: 'api/lobbyApi/players/v1/getPlayerStatistics',
    body: (matchId: number, playerId: number) => ({
      matchId,
      playerId,
      getSeriesLifeTimeStats: true as const,
    }),
    reply: playerProfile,
  }),
};
