import { type ApiError, apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { CarromApi } from '@/core/api/CarromApi';
import { type Outcome, sendOnce } from '@/core/api/sendOnce';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { CarromGameMap } from '@/core/records/carrom';

const { CARROM_RESPONSE_CODES: CODE } = LegacyEnums;

/** A game that the user hasn't finished; with `trnId` one of a tournament. */
export type OpenBoard = {
  trnId?: number;
  gameUrl?: string;
  /** The games on offer come with it. */
  result?: { prizeWiseGameCardMap?: CarromGameMap };
};

const UNCLEAR = 'Your connection broke off. If your game has begun, you will find it here.';

/** The board that the service sees the user at, if it's one of the wanted kind. */
async function findBoard(
  api: CarromApi,
  newFlow: boolean,
  isWanted: (board: OpenBoard) => boolean,
): Promise<OpenBoard | ApiError | null> {
  const reply = await api.getContests({ newFlow });
  if (!isApiError(reply)) return null;
  if (reply.errorCode !== CODE.USER_ALREADY_IN_GAME) return reply;
  const { trnId, gameUrl } = reply as OpenBoard;
  return isWanted({ trnId }) ? { trnId, gameUrl } : null;
}

/**
 * Pays for a board, once. When the answer is lost the service still knows who sits at a board: `isSeated` is a game
 * that has to be resumed, since it has begun without us.
 */
export async function joinOnce(
  id: number,
  promoCodeId: number | undefined,
  newFlow: boolean,
): Promise<Outcome<object | 'isSeated'>> {
  const api = ApiWrapper.CarromApi;
  if (!api) return { refusal: apiError(), mayBeDone: false };
  return sendOnce<object | 'isSeated'>({
    send: () => api.joinContest(id, promoCodeId, newFlow) as Promise<object>,
    async find() {
      const board = await findBoard(api, newFlow, ({ trnId }) => !trnId);
      return !board || isApiError(board) ? board : 'isSeated';
    },
    unclear: UNCLEAR,
  });
}

/**
 * Takes the user's place in a tournament that is played. If the user still sits at another board, the answer
 * names that one.
 */
export async function sitDownOnce(id: number, newFlow: boolean): Promise<Outcome<{ open?: OpenBoard }>> {
  const api = ApiWrapper.CarromApi;
  if (!api) return { refusal: apiError(), mayBeDone: false };
  return sendOnce<{ open?: OpenBoard }>({
    async send() {
      const reply = await api.playNowTournament(id);
      if (!isApiError(reply)) return {};
      return reply.errorCode === CODE.USER_ALREADY_IN_GAME ? { open: reply as OpenBoard } : reply;
    },
    async find() {
      const open = await findBoard(api, newFlow, ({ trnId }) => trnId === id);
      return !open || isApiError(open) ? open : { open };
    },
    unclear: UNCLEAR,
  });
}
