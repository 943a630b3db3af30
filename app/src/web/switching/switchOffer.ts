import { Config } from '@/core/constants/Config';
import { Screen } from '@/core/constants/Screen';
import type { HmsData } from '@/core/featureData/hmsData';

/** How the rummy app can be reached: at once, after a question, or not at all any more but by a download. */
export type SwitchOffer = 'atOnce' | 'afterQuestion' | 'download' | null;

type Situation = {
  appFlavor: string | undefined;
  currentRoute: string;
  attributes: HmsData['attributes'];
  /** An Android phone fetches the native rummy library first. */
  isLibraryThere: boolean;
};

const placesOfIt: readonly string[] = [Screen.MATCH_CENTER, Screen.More];

export function switchOffer({ appFlavor, currentRoute, attributes, isLibraryThere }: Situation): SwitchOffer {
  // Inside the rummy app it is the way back.
  if (appFlavor === Config.TQ_PRIMARY) return 'atOnce';
  if (!isLibraryThere || !attributes || !placesOfIt.includes(currentRoute)) return null;
  if (attributes.goToRummy === 1) return Number(attributes.appToggleCount) > 0 ? 'atOnce' : 'afterQuestion';
  return attributes.goToRummy === 2 ? 'download' : null;
}
