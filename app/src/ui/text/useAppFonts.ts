import { useFonts } from 'expo-font';
import { appFonts } from './appFonts';

/** True once text can be drawn: with the app's fonts, or without them when they can't be read. */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(appFonts);
  return isLoaded || error !== null;
}
