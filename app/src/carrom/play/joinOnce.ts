import { type ApiError, apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { type Outcome, sendOnce } from '@/core/api/sendOnce';
import { LegacyEnums } from '@/core/constants/LegacyEnums';

const { CARROM_RESPONSE_CODES: CODE } = LegacyEnums;
const UNCLEAR = 'Your connection broke off. If your game has begun, you will find it here.';

const answers: readonly unknown[] = Object.values(CODE).filter((code) => code !== CODE.USER_ALREADY_IN_GAME);
/**
 * The service's own words: no board has been paid for. "Already in a game" doesn't say so: it is also the answer to a
 * join that the browser has repeated on its own.
 */
const isPlain = ({ errorCode }: ApiError) => answers.includes(Number(errorCode));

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
      const reply = await api.getContests({ newFlow });
      if (!isApiError(reply)) return null;
      if (reply.errorCode !== CODE.USER_ALREADY_IN_GAME) return reply;
      const isOfTournament = 'trnId' in reply && !!reply.trnId;
      return isOfTournament ? null : 'isSeated';
    },
    isPlain,
    unclear: UNCLEAR,
  });
}
