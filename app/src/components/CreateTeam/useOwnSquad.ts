import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { setMatchSquadData, setSelectedTeam } from '@/core/actions/matchSquadActions';
import { useAppStore } from '@/core/store/hooks';

/**
 * The store holds one squad, and one team in the making. A link may open another match's over this one: whoever
 * comes back from there finds what they had left. `onBack` follows, and may change it.
 */
export function useOwnSquad(onBack?: () => void) {
  const store = useAppStore();
  const own = useRef(store.getState().matchSquad);
  useFocusEffect(
    useCallback(() => {
      const { data, selectedTeam } = own.current;
      if (data && store.getState().matchSquad.data !== data) {
        store.dispatch(setMatchSquadData(data));
        store.dispatch(setSelectedTeam(selectedTeam));
      }
      onBack?.();
      return () => {
        own.current = store.getState().matchSquad;
      };
    }, [store, onBack]),
  );
}
