import { useRef, useState } from 'react';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { CarromGameMap } from '@/core/records/carrom';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { gameAt, useLastEnd } from '../cards/offers';
import type { OpenBoard } from '../play/joinOnce';
import { useNewFlow } from '../play/usePlay';
import { defaultCard, type Games, gamesOf, placeOfGame } from './gameCards';

const { CARROM_RESPONSE_CODES: CODE, GENERIC_ERROR_TEXT } = LegacyEnums;

/** The games as they are offered now: an offer may end while they are shown. */
function useCurrentGames(known: Games | null): Games | null {
  const all = [...(known?.cash ?? []), ...(known?.practice ?? [])];
  const lastEnd = useLastEnd(all.map(({ contestConfig }) => contestConfig.discEndTime));
  return (
    known && {
      cash: known.cash.map((card) => gameAt(lastEnd, card)),
      practice: known.practice.map((card) => gameAt(lastEnd, card)),
    }
  );
}

/** The games for cash and for practice, and which of each the user has chosen. */
export function useGames(onOpenBoard: (board: OpenBoard) => void) {
  const dispatch = useAppDispatch();
  const isNewFlow = useNewFlow();
  const [known, setKnown] = useState<Games | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [cashId, setCashId] = useState<number>();
  const [practiceId, setPracticeId] = useState<number>();
  /** The game that a link has named, until a list has come or the user has chosen another one. */
  const linkedId = useRef<string>(undefined);
  const asked = useRef(0);
  const answered = useRef(0);
  /** The last request that was sent before a game's end. */
  const lastOfGame = useRef(0);
  const games = useCurrentGames(known);

  const show = (map: CarromGameMap | undefined) => {
    if (!map) return setKnown((held) => held ?? { cash: [], practice: [] });
    const next = gamesOf(map);
    const linked = linkedId.current;
    linkedId.current = undefined;
    setKnown(next);
    setCashId((chosen) =>
      linked === undefined && placeOfGame(next.cash, chosen) >= 0 ? chosen : defaultCard(map, linked),
    );
  };

  return {
    games,
    hasFailed: hasFailed && !games,
    cashAt: Math.max(0, placeOfGame(games?.cash, cashId)),
    setCashAt(at: number) {
      linkedId.current = undefined;
      setCashId(games?.cash[at]?.contestConfig.id);
    },
    practiceAt: Math.max(0, placeOfGame(games?.practice, practiceId)),
    setPracticeAt: (at: number) => setPracticeId(games?.practice[at]?.contestConfig.id),

    /** The next list begins with the game of a link. */
    follow(gameId: string) {
      linkedId.current = gameId;
    },

    setFailed,

    /** What was asked before the game's end resumes nothing. */
    endGame() {
      lastOfGame.current = asked.current;
    },

    /** `isVisit`: the user has come to the lobby, and is led back to a game that is still open. */
    async load({ isVisit }: { isVisit: boolean }) {
      asked.current += 1;
      const turn = asked.current;
      setFailed(false);
      Taxonomy.queue(TaxonomyEvents.CARROM.T_LOAD_OF_CARROM_LOBBY);
      const reply = await ApiWrapper.CarromApi?.getContests({ newFlow: isNewFlow() });
      if (!reply) return setFailed(true);
      if (turn < answered.current) return;
      answered.current = turn;
      if (!isApiError(reply)) return show(reply.prizeWiseGameCardMap);
      if (reply.errorCode === CODE.USER_ALREADY_IN_GAME) {
        const { result, trnId, gameUrl } = reply as OpenBoard;
        show(result?.prizeWiseGameCardMap);
        if (isVisit && turn > lastOfGame.current) onOpenBoard({ trnId, gameUrl });
        return;
      }
      setFailed(true);
      if (games && reply.errorCode === CODE.SOMETHING_WENT_WRONG)
        dispatch(showGenericError(GENERIC_ERROR_TEXT));
    },
  };
}
