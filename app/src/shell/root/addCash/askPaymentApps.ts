/*
 * Asks the native side which payment apps the gateway supports, and turns its callback into a
 * promise. Without a gateway, or where the question isn't wanted, it resolves at once with an
 * empty list and no native call.
 */
import { Screen } from '@/core/constants/Screen';
import { isAndroid } from '@/core/platformName';
import type { AddCashDetails } from '@/core/records/addCash';
import type { ZkData } from '@/core/records/configuration';
import { ZudNativeCommunication } from '@/shell/services/native/NativeCommunication';

export type PaymentApps = {
  userInstalledAppsList: unknown[];
  shouldShowNewUpi: boolean;
  upiIntentFTConfig?: unknown;
};

/**
 * Gives a list whatever comes in: '["x"]' yields one entry, while 'null' and '{}' parse but aren't
 * arrays, and undefined becomes the unparsable text 'undefined'; those three yield [].
 */
function parseApps(text: unknown): unknown[] {
  try {
    const apps: unknown = JSON.parse(String(text));
    return Array.isArray(apps) ? apps : [];
  } catch {
    return [];
  }
}

/** The payment apps on this phone that the first gateway can open. */
export function askPaymentApps(
  paymentModes: AddCashDetails['paymentModes'],
  zkData: ZkData | undefined,
): Promise<PaymentApps> {
  const gateway = paymentModes?.UPI_INTENT?.[0]?.info?.gateway;
  // Off Android the question is asked only when the payment path is the test journey.
  const isWanted = isAndroid() || paymentModes?.path === Screen.ADDCASH_JOURNEY.TEST;
  if (!gateway || !isWanted) return Promise.resolve({ userInstalledAppsList: [], shouldShowNewUpi: false });
  return new Promise((resolve) => {
    ZudNativeCommunication.createUpiPresenters();
    ZudNativeCommunication.getSDKSupportedApps(gateway, (apps, shouldShowNewUpi) =>
      resolve({
        userInstalledAppsList: parseApps(apps),
        shouldShowNewUpi: !!shouldShowNewUpi,
        upiIntentFTConfig: zkData?.addCashFTConfig?.upiIntentFTConfig,
      }),
    );
  });
}
