import { isHVBuild, isPlaystoreBuild } from '@/core/constants/flavour';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { AppConfigs } from '@/core/records/configuration';

/** Store and hub builds take their updates from where they were installed. */
export const isCodePushEnabled = (configuration: AppConfigs['codePush'] | null): boolean =>
  !isHVBuild && !isPlaystoreBuild && !!configuration?.codePushEnabled && SplitTest.getCodePushAB() === true;
