import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { LocalStorage } from '@/core/constants/LocalStorage';
import type { Sport } from '@/core/records/matches';

const asSport = (value: unknown): Sport | null => {
  const sport = Number(value);
  return sport === 1 || sport === 2 || sport === 3 ? sport : null;
};

/** The sport that a series leaderboard has left for the lobby; it is read once. */
export async function takeHandedOverSport(): Promise<Sport | null> {
  const stored = await keyValueStore.getItem(LocalStorage.SERIES_LB_SPORTS_TYPE);
  if (!stored) return null;
  await keyValueStore.removeItem(LocalStorage.SERIES_LB_SPORTS_TYPE);
  return asSport(stored);
}
