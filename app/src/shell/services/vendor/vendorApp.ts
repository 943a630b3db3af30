import { setPokerModals } from '@/core/actions/rootActions';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { isAndroid } from '@/core/platformName';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { checkLocationPermission } from '../native/checkLocationPermission';
import { hostRequest, tellHost } from '../native/hostRequest';
import { parseEvent } from '../native/parseEvent';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;

const GAME_ID = 'poker';
export const ACCOUNT_STATUS = {
  BLOCKED: 'USER_BLOCKED',
  FAILURE: 'TOKEN_FAILURE',
  VENDOR_CRASH_ALERT: 'VENDOR_CRASH_ALERT',
  ANDROID_OS_INCOMPATIBLE: 'ANDROID_OS_INCOMPATIBLE',
};

type VendorLaunchResult = { status?: string; showAlert?: boolean };

const asLaunchResult = (reply: unknown) => (parseEvent(reply) ?? undefined) as VendorLaunchResult | undefined;

/** Channels under which the poker sibling sends its users here. */
const POKER_CHANNELS = ['1003004'];
const isPokerVPXAndroidProduct = (channelId: unknown) =>
  isAndroid() && POKER_CHANNELS.includes(String(channelId));

/** Launches the poker sibling once the user may play where they are; a refusal ends it without a word. */
export async function launchVendorApp(data: object, callback: (result?: VendorLaunchResult) => void) {
  try {
    await checkLocationPermission({
      permissionType: PEMISSION_TYPE.LOCATION,
      originId: ORIGIN_IDS.POKER_LAUNCH,
    });
  } catch {
    return;
  }
  const answer = await hostRequest('LAUNCH_VENDOR_APP', { ...data, gameId: GAME_ID });
  if (answer.ok) callback(asLaunchResult(answer.values[0]));
}

/** Opens the poker game; what it answers is shown to the user who asked. */
export function openPoker({ dispatch, getState }: StoreAccess, data: object) {
  const hasLeft = watchUser(getState);
  return launchVendorApp(data, (result) => {
    if (result && !hasLeft()) dispatch(setPokerModals(result));
  });
}

/** Tells the vendor's app that the page it asked for is open. */
export function sendVendorAckToNative({ channelId }: { channelId?: unknown }) {
  if (isPokerVPXAndroidProduct(channelId)) tellHost('VENDOR_JOURNEY_ACK', {});
}
