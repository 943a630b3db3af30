/*
 * Puts together replies for web-app pages and takes in one kind of message from the quiz. Zones
 * come as a map from name to list and are wrapped either all in one object or each by itself; the
 * initial reply uses the second form. A count reported by the quiz goes to HmsManager, while its
 * feature data is read from the object passed in.
 */
import { WebView } from '@/core/constants/WebView';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { HmsData } from '@/core/featureData/hmsData';
import { LOG_MODULES, Logger } from '@/core/logger';
import type { ConfigData } from '@/core/store/rootTypes';

type ZoneMap = Readonly<Record<string, unknown>>;
type ZoneData = { zoneDataList: { zone: string; dataList: unknown }[] };

/** Types of the replies to a web-app page. */
const INIT_DATA = 2;
const SUPPORTED_APPS = 14;

/**
 * For example, { a: [1] } becomes { zoneDataList: [{ zone: 'a', dataList: [1] }] }.
 */
export const createZoneData = (zones: ZoneMap): ZoneData => ({
  zoneDataList: Object.entries(zones).map(([zone, dataList]) => ({ zone, dataList })),
});

/** Each zone by itself, under its name. */
export const createZoneDataForiOS = (zones: ZoneMap): Record<string, ZoneData> =>
  Object.fromEntries(
    Object.entries(zones).map(([zone, dataList]) => [zone, { zoneDataList: [{ zone, dataList }] }]),
  );

/**
 * The page gets geo, zkData and diagonalscreensize as empty values whatever the caller passes, and
 * userAgent under the name useragent.
 */
export const initDataResponse = (
  deviceHeight: number,
  deviceWidth: number,
  { userAgent, ssid, userParams }: Pick<ConfigData, 'userAgent' | 'ssid' | 'userParams'>,
  zones: ZoneMap,
  gatewayCapabilities: readonly unknown[] = [],
  featureHms?: object,
) => ({
  type: INIT_DATA,
  data: {
    deviceHeight,
    deviceWidth,
    useragent: userAgent,
    edsZoneMap: createZoneDataForiOS(zones),
    geo: {},
    ssid,
    userParams,
    zkData: {},
    diagonalscreensize: '',
    showNewAddressForm: true,
    gatewayCapabilities,
    featureHms,
  },
});

export const getSDKSupportedAppsResponse = (upiApps: unknown, shouldShowNewUpi: boolean) => ({
  type: SUPPORTED_APPS,
  data: { shouldShowNewUpi, upiApps },
});

/** Only the quiz has feature data of its own. */
export const getHmsFeatureData = (hmsData: HmsData | null | undefined, urlKey: string) =>
  (urlKey === WebView.pexoAppUrlKey.QUIZZER && hmsData?.featureData?.quizzer) || {};

export function handleQuizzerMsgs(text: string) {
  try {
    const message: { type?: unknown; count?: unknown } | null = JSON.parse(text);
    // JSON text may hold null, hence the optional chaining. Another type of message, or a count
    // that is not a number, is dropped without a log entry.
    if (message?.type !== 'howToPlayCount' || typeof message.count !== 'number') return;
    HmsManager.setHMSFeatureData('quizzer', 'howToPlayPopup', message.count);
  } catch (error) {
    // Text that is not JSON is logged here instead of throwing into the caller.
    Logger(LOG_MODULES.MISC).log('Err', error);
  }
}
