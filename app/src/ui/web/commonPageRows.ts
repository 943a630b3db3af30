import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { createZoneData } from '@/core/helpers/PexoWebViewHelper';
import { parseRecord } from '@/core/helpers/parseRecord';
import { hostRequest } from '@/shell/services/native/hostRequest';
import { isPermitted } from '@/shell/services/native/isPermitted';
import { ASK, type PageRows, pageAnswer, TELL } from './pageBridge';

const { VPX_KYC_CAMERA, VPX_KYC_STORAGE } = RuntimePermissionEnum.ORIGIN_IDS;

/** The identity pages use numbers of their own to say who asks. */
const hostOriginId = (pageOriginId: unknown) =>
  ({ 101: VPX_KYC_CAMERA, 102: VPX_KYC_STORAGE })[Number(pageOriginId)];

type PageOwner = {
  /** Drops what comes after the page is gone. */
  post: (text: string) => void;
  /** The whole answer to `GET_INIT_DATA`. */
  initData: () => object;
  zones: () => Readonly<Record<string, unknown>>;
  /** The owner waits for the address that the page saves. */
  onAddressSaved?: (() => void) | null;
  mapOriginId?: (pageOriginId: unknown) => unknown;
};

/** The rows that mean the same to every owner. Each adds its own, and replaces what it does otherwise. */
export function commonPageRows({
  post,
  initData,
  zones,
  onAddressSaved,
  mapOriginId = hostOriginId,
}: PageOwner): PageRows {
  const answer = (type: number, data?: unknown) => post(pageAnswer(type, data));
  return {
    [ASK.GET_INIT_DATA]: () => post(JSON.stringify(initData())),
    [ASK.GET_ZONE_DATA]: () => answer(TELL.ZONE_DATA, createZoneData(zones())),
    [ASK.PAGE_BACK]: () => answer(TELL.NATIVE_HW_BACK_CLICKED, {}),
    async [ASK.REQUEST_PERMISSION]({ fields }) {
      if (!fields) return;
      const { permission } = fields;
      const originId = mapOriginId(fields.originId);
      // A refusal has no answer: the page goes on when the user lets it.
      if (await isPermitted(permission, originId)) {
        answer(TELL.PERMISSION_RESULT, { success: true, permission, originId });
      }
    },
    async [ASK.GET_ADDRESS_FORM_DATA]() {
      const cachedData = await keyValueStore.getItem(AsyncKeys.ADDRESS_FORM_CACHE_DATA);
      const place = await hostRequest('GET_LAT_LONG');
      const pinCode = (place.ok && parseRecord(place.values[0])?.pinCode) || null;
      answer(TELL.ADDRESS_FORM_DATA, { cachedData, pinCode });
    },
    async [ASK.SAVE_ADDRESS_FORM_CACHE]({ fields }) {
      if (typeof fields?.cachedData !== 'string') return;
      if (await keyValueStore.setItem(AsyncKeys.ADDRESS_FORM_CACHE_DATA, fields.cachedData)) {
        answer(TELL.ADDRESS_FORM_CACHE_SAVED);
      }
    },
    [ASK.ADDRESS_FORM_SUBMITTED]() {
      if (!onAddressSaved) return;
      onAddressSaved();
      answer(TELL.ADDRESS_FORM_SUBMIT_ACK, '');
    },
  };
}
