import { applicationId, applicationName } from 'expo-application';
import * as Device from 'expo-device';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { getSentryUrl, isSentryEnabled } from '@/core/helpers/LoginReg';
import type { ZkData } from '@/core/records/configuration';
import { DeviceInfo } from './device/DeviceInfo';

const SAMPLE_RATE = 0.5;

type Configuration = {
  zkData?: ZkData;
  useragent?: string;
  userParams?: { userId?: number | string; loginId?: string; phoneNo?: string };
};
/** Where reports go, and what each says about the app, the phone and its user. */
type Reports = { url: string; records: object };

let reports: Reports | null = null;

function describePhone(userAgent?: string) {
  const { model, vendor, uniqueId, osVersion } = DeviceInfo.getInfo();
  return {
    appName: applicationName,
    bundleId: applicationId,
    deviceId: uniqueId,
    model,
    system: Device.osName,
    brand: Device.brand,
    memory: Device.totalMemory,
    carrier: Device.isDevice && model ? model : 'some',
    manufacturer: vendor,
    userAgent,
    systemName: Device.osName,
    systemVersion: osVersion,
    deviceName: Device.deviceName,
  };
}

/** Takes the settings from the user's configuration. Until then, and in the store flavour, errors go nowhere. */
export function startCrashReports({ zkData, useragent, userParams }: Configuration) {
  reports = null;
  if (isPlaystoreBuild || !isSentryEnabled(zkData)) return;
  const { appVersion, bundleVersion } = DeviceInfo.getInfo();
  const { userId = '', loginId = 'NA', phoneNo = '' } = userParams ?? {};
  reports = {
    url: getSentryUrl(zkData?.sentryConfigs ?? null),
    records: {
      release: appVersion,
      dist: bundleVersion,
      environment: zkData?.sentryConfigs?.environment,
      contexts: { 'App and Device Info': describePhone(useragent) },
      user: { id: userId, username: loginId, phone: phoneNo },
    },
  };
}

/** What goes wrong from now on is no longer this user's. */
export function stopCrashReports() {
  reports = null;
}

/** An address may carry the project's key before its host, where a request may not. */
const ADDRESS = /^(https?:\/\/)(?:([^/@]+)@)?(.+)$/;

export function reportCrash(error: unknown, isFatal: boolean) {
  const [, scheme, key, rest] = ADDRESS.exec(reports?.url ?? '') ?? [];
  if (!scheme || Math.random() >= SAMPLE_RATE) return;
  const { message, stack } = error instanceof Error ? error : { message: String(error), stack: undefined };
  fetch(`${scheme}${rest}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(key && { 'X-Report-Key': key }) },
    body: JSON.stringify({ message, stack, isFatal, ...reports?.records }),
  }).catch(() => {});
}
