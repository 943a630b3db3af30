import { isPlaystoreBuild } from '@/core/constants/flavour';
import { isAndroid } from '@/core/platformName';
import { useAppSelector } from '@/core/store/hooks';

const REACH = 14;

/** How far the round button in the middle of the footer, where there is one, stands over the lobby's foot. */
export function useLauncherReach() {
  const hasLauncher = useAppSelector(({ allHMSData }) => !!allHMSData.attributes?.pokerButton);
  return hasLauncher && !isPlaystoreBuild && isAndroid() ? REACH : 0;
}
