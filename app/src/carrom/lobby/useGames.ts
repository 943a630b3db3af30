import { useRef, useState } from 'react';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime } from '@/core/api/inTime';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { CarromGameMap } from '@/core/records/carrom';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { type OpenBoard, useNewFlow } from '../play/usePlay';
import { defaultCard, type Games, gamesOf } from './gameCards';

const { CARROM_RESPONSE_CODES: CODE, GENERIC_ERROR_TEXT } = LegacyEnums;

type Options = {
  gameId: string | null | undefined;
  onOpenBoard: (board: OpenBoard) => void;
};

/** The games for cash and for practice, and which card of each stands in the middle. */
export function useGames({ gameId, onOpenBoard }: Options) {
  const dispatch = useAppDispatch();
  const isNewFlow = useNewFlow();
  const [games, setGames] = useState<Games | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [cashAt, setCashAt] = useState(0);
  const [practiceAt, setPracticeAt] = useState(0);
  const asked = useRef(0);
  const answered = useRef(0);
  /** The last request that may still call a game unfinished that has ended. */
  const lastOfGame = useRef(0);

  const show = (map: CarromGameMap | undefined) => {
    if (!map) return setGames((held) => held ?? { cash: [], practice: [] });
    setGames(gamesOf(map));
    setCashAt(defaultCard(map, gameId));
  };

  return {
    games,
    hasFailed: hasFailed && !games,
    cashAt,
    setCashAt,
    practiceAt: Math.min(practiceAt, Math.max(0, (games?.practice.length ?? 0) - 1)),
    setPracticeAt,

    fail: () => setFailed(true),

    /** What was asked before the game's end resumes nothing. */
    endGame() {
      lastOfGame.current = asked.current;
    },

    async load({ afterGame = false } = {}) {
      asked.current += 1;
      const turn = asked.current;
      if (afterGame) lastOfGame.current = turn;
      setFailed(false);
      Taxonomy.queue(TaxonomyEvents.CARROM.T_LOAD_OF_CARROM_LOBBY);
      const request = ApiWrapper.CarromApi?.getContests({ newFlow: isNewFlow() });
      if (!request) return setFailed(true);
      const reply = await inTime(request);
      if (turn < answered.current) return;
      const isOver = answered.current < lastOfGame.current;
      answered.current = turn;
      if (!isApiError(reply)) return show(reply.prizeWiseGameCardMap);
      if (reply.errorCode === CODE.USER_ALREADY_IN_GAME) {
        if (isOver) return show(undefined);
        const { result, trnId, gameUrl } = reply as OpenBoard;
        show(result?.prizeWiseGameCardMap);
        return onOpenBoard({ trnId, gameUrl });
      }
      setFailed(true);
      if (games && reply.errorCode === CODE.SOMETHING_WENT_WRONG)
        dispatch(showGenericError(GENERIC_ERROR_TEXT));
    },
  };
}
