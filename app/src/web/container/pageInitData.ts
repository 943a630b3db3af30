import { isPlaystoreBuild } from '@/core/constants/flavour';
import { getHmsFeatureData, initDataResponse } from '@/core/helpers/PexoWebViewHelper';
import { parseRecord } from '@/core/helpers/parseRecord';
import type { AppState } from '@/core/store/appStore';
import { ZudNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { windowSize } from '@/ui/theme/windowSize';

function gatewayCapabilities(): unknown[] {
  if (isPlaystoreBuild) return [];
  const list = parseRecord(ZudNativeCommunication.getGatewayCapabilities())?.val;
  return Array.isArray(list) ? list : [];
}

/** What a page in the container is told of the phone and the session when it asks. */
export function pageInitData({ root, notifier, allHMSData }: AppState, appUrl: string) {
  const { type, data } = initDataResponse(
    windowSize.height,
    windowSize.width,
    root.configData,
    notifier.zones,
    gatewayCapabilities(),
    getHmsFeatureData(allHMSData, appUrl),
  );
  const addressForm = root.experimentData.PAJ3_AddressForm?.data;
  return { type, data: { ...data, showNewAddressForm: addressForm?.show2StepAddressForm ?? false } };
}
