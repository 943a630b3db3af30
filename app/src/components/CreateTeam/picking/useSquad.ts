import { useCallback } from 'react';
import { setMatchSquadData } from '@/core/actions/matchSquadActions';
import type { MatchSquad } from '@/core/records/teams';
import { useAppStore } from '@/core/store/hooks';
import { useIsSaving } from '../saving/useIsSaving';
import { useOwnSquad } from '../useOwnSquad';
import { type TeamPicking, usePicks } from './TeamPicking';

/** The players to pick from. After a save that was refused because some have left, this is the new squad. */
export function useSquad({ picks, saving }: Pick<TeamPicking, 'picks' | 'saving'>): MatchSquad {
  const { dispatch, getState } = useAppStore();
  const isSaving = useIsSaving(saving);
  const renew = useCallback(() => {
    const squad = isSaving ? undefined : saving.takeNewSquad();
    if (!squad) return;
    dispatch(setMatchSquadData(squad));
    const { data } = getState().matchSquad;
    if (data) picks.takeSquad(data);
  }, [dispatch, getState, isSaving, picks, saving]);
  useOwnSquad(renew);
  return usePicks(({ squad }) => squad);
}
