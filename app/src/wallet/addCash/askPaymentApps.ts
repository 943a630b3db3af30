/*
 * Asks the native host which payment apps can serve the gateway of the first UPI_INTENT entry, and
 * turns its callback into a promise with a time limit. The result starts out empty and is replaced
 * when the host answers. A missing gateway, an unwanted platform and a silent host therefore all
 * give the caller the same empty list.
 */
import { Screen } from '@/core/constants/Screen';
import { withinTime } from '@/core/helpers/withinTime';
import { isAndroid } from '@/core/platformName';
import type { AddCashDetails } from '@/core/records/addCash';
import type { ZkData } from '@/core/records/configuration';
import { ZudNativeCommunication } from '@/shell/services/native/NativeCommunication';

export type PaymentApps = {
  userInstalledAppsList: unknown[];
  shouldShowNewUpi: boolean;
  upiIntentFTConfig?: unknown;
};

const PATIENCE = 4_000;

function parseApps(text: unknown): unknown[] {
  try {
    // A missing answer becomes the text "undefined", which is no JSON and ends in the catch;
    // "null" parses but is no array, so it gives an empty list too.
    const apps: unknown = JSON.parse(String(text));
    return Array.isArray(apps) ? apps : [];
  } catch {
    return [];
  }
}

/** The payment apps on this phone that the first gateway can open; none when the host does not say. */
export async function askPaymentApps(
  paymentModes: AddCashDetails['paymentModes'],
  zkData: ZkData | undefined,
): Promise<PaymentApps> {
  const gateway = paymentModes?.UPI_INTENT?.[0]?.info?.gateway;
  const isWanted = isAndroid() || paymentModes?.path === Screen.ADDCASH_JOURNEY.TEST;
  let found: PaymentApps = { userInstalledAppsList: [], shouldShowNewUpi: false };
  if (!gateway || !isWanted) return found;
  const asking = new Promise<void>((resolve) => {
    ZudNativeCommunication.createUpiPresenters();
    ZudNativeCommunication.getSDKSupportedApps(gateway, (apps, shouldShowNewUpi) => {
      // The variable gets a new object, so an answer after the time limit cannot change the one
      // already returned.
      found = {
        userInstalledAppsList: parseApps(apps),
        shouldShowNewUpi: !!shouldShowNewUpi,
        upiIntentFTConfig: zkData?.addCashFTConfig?.upiIntentFTConfig,
      };
      resolve();
    });
  });
  await withinTime(asking, PATIENCE);
  return found;
}
