import { DEFAULT_CRASH_REPORT_URL } from '@/core/constants/buildSettings';
import { Config } from '@/core/constants/Config';
import type { ZkData } from '@/core/records/configuration';
import type { CheckLoginResponse } from '@/core/records/login';

type Reply = { headers?: object | null } | null | undefined;

function headerOf(reply: Reply, name: string): unknown {
  return (reply?.headers as Record<string, unknown> | null | undefined)?.[name];
}

function firstCookieHeader(reply: Reply): string | undefined {
  const value = headerOf(reply, 'set-cookie');
  const first: unknown = Array.isArray(value) ? value[0] : value;
  return typeof first === 'string' ? first : undefined;
}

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

export const isDowntime = (reply: Reply) => String(headerOf(reply, 'downtime') ?? '').includes('true');

/** A header may carry several cookies. A comma inside an expiry date is followed by no name. */
export const getCookieHeader = (reply: Reply): string[] | null =>
  firstCookieHeader(reply)?.split(/,\s*(?=[^;,=\s]+=)/) ?? null;

function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

export function extractSSIDFromResponse(reply: Reply): string {
  const pairs = getCookieHeader(reply)?.flatMap((cookie) => cookie.split(';')) ?? [];
  const ssid = pairs.findLast((pair) => /^\s*SSID\s*=/.test(pair));
  return ssid ? decoded(ssid.slice(ssid.indexOf('=') + 1)) : '';
}

type LoginApi<Login, Hms> = {
  checkLogin: () => Promise<Login>;
  getHMSData: (feature: string) => Promise<Hms>;
};

export const checkLoginAndHMSCall = <Login, Hms>(api: LoginApi<Login, Hms>): Promise<[Login, Hms]> =>
  Promise.all([api.checkLogin(), api.getHMSData('lobby')]);

export const isSentryEnabled = (zkData: Pick<ZkData, 'sentryConfigs'> | null | undefined) =>
  !!zkData?.sentryConfigs && !zkData.sentryConfigs.disabled;

export const getSentryUrl = (configuration: ZkData['sentryConfigs'] | null) =>
  configuration?.url || DEFAULT_CRASH_REPORT_URL;
