import { useLayoutEffect, useState } from 'react';
import { getCompletedPlayers } from '@/core/actions/completedPlayerActions';
import type { CompletedPlayer } from '@/core/records/players';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { nextSorting, type Sorting, type SortKey, sortPlayers } from './sortPlayers';

type Shown = Sorting & { players: readonly CompletedPlayer[] };
const asSent = (players: readonly CompletedPlayer[] = []): Shown => ({ players, isAscending: false });

/** Every player of the match, in the service's order until the user sorts; a new reply is unsorted again. */
export function useCompletedPlayers(matchId: number) {
  const dispatch = useAppDispatch();
  const { loading, list } = useAppSelector(({ cps }) => cps);
  const [taken, setTaken] = useState(list);
  const [shown, setShown] = useState(() => asSent(list?.players));
  if (list !== taken) {
    setTaken(list);
    setShown(asSent(list?.players));
  }

  const load = () => void dispatch(getCompletedPlayers(matchId));
  // The store still has the match before: it must not show for a moment.
  useLayoutEffect(load, [matchId]);

  return {
    ...shown,
    isLoading: !!loading,
    failure: list?.errorCode ? list.errorMessage : undefined,
    load,
    catchUp: () => void dispatch(getCompletedPlayers(matchId, true)),
    sort(key: SortKey) {
      const sorting = nextSorting(shown, key);
      setShown({ ...sorting, players: sortPlayers(shown.players, key, sorting.isAscending) });
    },
  };
}
