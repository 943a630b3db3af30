import { isPlaystoreBuild } from '@/core/constants/flavour';
import { useAppSelector } from '@/core/store/hooks';

/** The leaderboards that the badges advertise; nothing when there are none, and in the store flavour. */
export function useLobbyLeaderboards() {
  const entries = useAppSelector(({ root }) => root.leaderboardGifList);
  return isPlaystoreBuild || !entries?.length ? null : entries;
}
