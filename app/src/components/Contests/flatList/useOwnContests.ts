import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { useLostContests } from '../sectionedLobby/useLostContests';
import { loadContests } from './loadContests';

type Loading = { isLoading: boolean; error: string | null };

/**
 * The screen opens with its match's contests in the store. Another match, opened over it, takes their place there: they
 * are asked for again when the user is back.
 */
export function useOwnContests(matchId: number) {
  const store = useAppStore();
  const navigation = useNavigation();
  const [loading, setLoading] = useState<Loading>({ isLoading: false, error: null });
  const load = async () => {
    setLoading({ isLoading: true, error: null });
    const error = await loadContests(store, matchId, () => navigation.isFocused());
    setLoading({ isLoading: false, error });
  };
  const isLost = useLostContests(matchId, loading, () => void load());
  return { isLoading: loading.isLoading || isLost, error: loading.error, retry: () => void load() };
}
