import { RuntimePermissionEnum } from '../../constants/RuntimePermissionEnum';
import { Screen } from '../../constants/Screen';
import { defineOperation } from '../defineOperation';
import { JOURNEYS } from '../journeys';
import { unread } from '../readReply';
import { addCashDetails, addCashSource } from './money';

const { CARROM_ADD_CASH, VALIDATE_VPA, VPX_ADD_CASH } = RuntimePermissionEnum.ORIGIN_IDS;

/** Operations that a phone sends in another way than a browser, or that only a phone has. */
export const nativeOperations = {
  getAddCashDetails: defineOperation({
    path: 'api/addCashApi/v1/getAddCashDetails',
    body: (_origin?: string) => ({
      ...addCashSource,
      isIntentSupported: true as const,
      isPhonepeSupported: true as const,
    }),
    reply: addCashDetails,
    journey: JOURNEYS.ADD_CASH,
    location: ([origin]) => (origin === Screen.CARROM_LOBBY ? CARROM_ADD_CASH : VPX_ADD_CASH),
  }),
  validateVpa: defineOperation({
    path: 'api/fl/addCashApi/v1/validateUpiVpa',
    body: (vpa: Record<string, unknown>) => ({ ...addCashSource, ...vpa }),
    reply: unread,
    location: () => VALIDATE_VPA,
  }),
};
