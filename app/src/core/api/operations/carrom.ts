import type { CarromGameMap, CarromTournament } from '../../records/carrom';
import { defineOperation } from '../defineOperation';
import { JOURNEYS } from '../journeys';
import { carromGameMap, carromProfile, carromTournament } from '../readers/carrom';
import { list, plain, record, unread } from '../readReply';
import { HMS_APP_NAME, helpConfig } from './userData';

type GameFilters = { newFlow?: boolean; multiPlayerGameType?: number };
type Games = { prizeWiseGameCardMap: CarromGameMap };
/** The board that the user hasn't finished yet. */
type OpenBoard = { result?: Games; trnId?: number; gameUrl?: string };
type TournamentJoin = {
  trnId: number;
  joinCnt: number;
  waitlistCnt: number;
  userStatus: 2 | 3;
  state: number;
  msg: string;
};

const carromGame = { multiPlayerGameType: 100 };

const games = record<Games>({ prizeWiseGameCardMap: carromGameMap }, {});
const openBoard = record<OpenBoard>({}, { result: games });

export const carromOperations = {
  getAllAvatar: defineOperation({ path: 'api/dvk/ups/avatars', reply: list(plain<string>()) }),
  getPlayerProfile: defineOperation({
    path: 'api/dvk/ups/getUserProfile',
    body: () => carromGame,
    reply: carromProfile,
  }),
  setAvatar: defineOperation({
    path: '/api/dvk/ups/updateUserProfile',
    body: (userName: number | string, imgUrl: string) => ({ userName, imgUrl }),
    reply: unread,
  }),
  getContests: defineOperation({
    path: '/api/dvk/lobby/getContests',
    body: (filters?: GameFilters) => ({ ...carromGame, ...filters }),
    reply: games,
    refusal: openBoard,
  }),
  joinContest: defineOperation({
    path: '/api/dvk/lobby/contest/join',
    body: (contestTemplateId: number, userPromoCodeId?: number, newFlow?: boolean) => ({
      ...carromGame,
      contestTemplateId,
      userPromoCodeId,
      newFlow,
    }),
    reply: unread,
  }),
  getCarromHMSData: defineOperation({
    path: 'api/hms/v1/getHelpConfig',
    body: () => ({ featureList: ['carrom'], appName: HMS_APP_NAME }),
    reply: helpConfig,
  }),
  getTrnList: defineOperation({
    path: '/api/fl/tuvek/tournaments',
    body: () => carromGame,
    reply: record<{ tournaments: CarromTournament[] }>({ tournaments: list(carromTournament) }, {}, [
      'tournaments',
    ]),
  }),
  joinTournament: defineOperation({
    path: '/api/fl/tuvek/tournaments/join',
    body: (trnId: number, userPromoCodeId?: number) => ({ trnId, userPromoCodeId, ...carromGame }),
    reply: record<TournamentJoin>({}, {}, ['userStatus']),
    journey: JOURNEYS.CARROM,
  }),
  playNowTournament: defineOperation({
    path: '/api/fl/tuvek/tournaments/play',
    body: (trnId: number) => ({ trnId, ...carromGame }),
    reply: unread,
    refusal: openBoard,
    journey: JOURNEYS.CARROM,
  }),
  withDrawFromTournament: defineOperation({
    path: '/api/fl/tuvek/tournaments/withdraw',
    body: (trnId: number) => ({ trnId, ...carromGame }),
    reply: unread,
    journey: JOURNEYS.CARROM,
  }),
};
