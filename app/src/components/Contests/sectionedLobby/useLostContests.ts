import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';

type Shown = { isLoading: boolean; error: string | null };

/**
 * The store holds the contests of one match only. True when another match's have replaced them, until the
 * user is back on this screen and it has asked for its own again.
 */
export function useLostContests(matchId: number, { isLoading, error }: Shown, reload: () => void): boolean {
  const isFocused = useIsFocused();
  const isGone = useAppSelector(
    ({ contests: { list } }) => !list.contests || (list.matchId ?? matchId) !== matchId,
  );
  const [isLost, setLost] = useState(false);
  const look = () => {
    if (isGone && !isLoading && error === null) setLost(true);
  };
  useEffect(look, [isGone]);
  // An answer that came while another match was open has been dropped.
  useEffect(() => {
    if (!isFocused) look();
  }, [isLoading]);
  useEffect(() => {
    if (!isLost || !isFocused) return;
    setLost(false);
    reload();
  }, [isLost, isFocused]);
  return isLost;
}
