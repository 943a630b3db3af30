/*
 * Keeps the tournament list, merging whole lists from the service with counts from socket pushes
 * and changes from the user's own joins. Requests are numbered, so that an older answer can't
 * replace a newer one. The centred card is remembered by its id, and its position is worked out
 * anew from the current list on each render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { isApiError, isSessionOver } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Ws } from '@/core/constants/Ws';
import type { CarromTournament } from '@/core/records/carrom';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { tournamentAt, useLastEnd } from '../cards/offers';
import { reportedStatus } from '../cards/tournamentRules';
import { changed, isSame, placeOf, withCounts } from './tournamentList';

const { TOURNAMENT_JOIN_CNT, TOURNAMENT_LIST_REFRESH } = Ws.EVENTS;

const none: readonly CarromTournament[] = [];

/** The tournaments as the service and its pushes tell them, and which of them stands in the middle. */
export function useTournaments() {
  const isFocused = useIsFocused();
  const [known, setList] = useState<readonly CarromTournament[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [centredId, setCentredId] = useState<number | string>();
  const asked = useRef(0);
  const answered = useRef(0);
  const lastEnd = useLastEnd((known ?? none).map(({ discEndTime }) => discEndTime));
  const list = (known ?? none).map((item) => tournamentAt(lastEnd, item));
  const at = placeOf(list, centredId);

  const load = async () => {
    asked.current += 1;
    const turn = asked.current;
    const reply = await ApiWrapper.CarromApi?.getTrnList();
    // If requests 1 and 2 are out and 2 answers first, answered is 2 and the late answer 1 is
    // dropped.
    if (!reply || turn < answered.current) return;
    answered.current = turn;
    // A session that is over doesn't count as a failed list. After an error the list already held
    // stays.
    setFailed(isApiError(reply) && !isSessionOver(reply));
    if (!isApiError(reply)) setList(reply.tournaments);
  };

  useSocketMessage(TOURNAMENT_JOIN_CNT, ({ tournaments }) =>
    setList((held) => held && withCounts(held, tournaments)),
  );
  useSocketMessage(TOURNAMENT_LIST_REFRESH, () => void load());
  // What was pushed before it is missing: the way from another address to the lobby's takes seconds.
  useSocketMessage(RECONNECTED, () => {
    if (isFocused) void load();
  });

  return {
    isKnown: !!known,
    /** Until a list arrives, or the user has read it. */
    hasFailed,
    hideFailure: () => setFailed(false),
    list,
    at,
    load,
    find: (id: number | undefined) => list.find((item) => isSame(item.id, id)),
    change(id: number, change: Partial<CarromTournament>) {
      setList((held) => held && changed(held, id, change));
      // With asked 3 and answered 2, answered becomes 4: reply 3 is dropped as too old, and the
      // load below is number 4 and counts.
      if (answered.current === asked.current) return;
      // A list that is under way doesn't know of it.
      answered.current = asked.current + 1;
      void load();
    },
    centre: setCentredId,
    swipe(to: number) {
      // A swipe past either end finds no item and changes nothing.
      const item = list[to];
      if (!item) return;
      const swiped = to > at ? 'right' : 'left';
      Taxonomy.queue(TaxonomyEvents.CARROM.T_TOURNAMENT_CARD_SWIPPED, {
        swiped,
        item,
        status: reportedStatus(item),
      });
      setCentredId(item.id);
    },
  };
}

export type Tournaments = ReturnType<typeof useTournaments>;
