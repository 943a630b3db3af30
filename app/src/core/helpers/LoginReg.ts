/*
 * Handles the data around a login: it asks for the login check and the lobby's feature data
 * together, writes such replies into the text that the root starts from, and reads from the
 * configuration whether and where crash reports go.
 */
import { DEFAULT_CRASH_REPORT_URL } from '@/core/constants/buildSettings';
import { Config } from '@/core/constants/Config';
import type { ZkData } from '@/core/records/configuration';
import type { CheckLoginResponse } from '@/core/records/login';

export { extractSSIDFromResponse, getCookieHeader, isDowntime } from '@kestrinauth/utils/replyHeaders';

/** The text that the logged-in root starts from. */
export function getConfigData(
  checkLogin: CheckLoginResponse,
  hmsData: unknown,
  zkData: ZkData | null | undefined,
  hostFlavour: string | undefined,
  useragent: string | null | undefined,
  deeplinkData: Record<string, unknown> | null | undefined,
): string {
  const { userId, mobile, pathc_unique, ssid, isCashPlayer } = checkLogin;
  // JSON drops undefined values, so a missing ssid has no key, while missing deeplinkData becomes
  // an empty object.
  return JSON.stringify({
    hmsData,
    userParams: { userId, phoneNo: mobile, usernameChanged: pathc_unique },
    zkData,
    appFlavor: hostFlavour === 'ftprimary' ? Config.LUMBREL_PRIMARY : Config.TQ_PRIMARY,
    ssid,
    isCashPlayer,
    deeplinkData: deeplinkData ?? {},
    useragent,
  });
}

type LoginApi<Login, Hms> = {
  checkLogin: () => Promise<Login>;
  getHMSData: (feature: string) => Promise<Hms>;
};

/**
 * Both requests start at once, and a failure of either rejects the pair. The results keep this
 * order whichever arrives first.
 */
export const checkLoginAndHMSCall = <Login, Hms>(api: LoginApi<Login, Hms>): Promise<[Login, Hms]> =>
  Promise.all([api.checkLogin(), api.getHMSData('lobby')]);

export const isSentryEnabled = (zkData: Pick<ZkData, 'sentryConfigs'> | null | undefined) =>
  !!zkData?.sentryConfigs && !zkData.sentryConfigs.disabled;

/**
 * An empty address falls back to the default too.
 */
export const getSentryUrl = (configuration: ZkData['sentryConfigs'] | null) =>
  configuration?.url || DEFAULT_CRASH_REPORT_URL;
