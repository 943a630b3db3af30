/*
 * Gathers facts about the device and the app into one record. The first getInfo fills it and later
 * calls reuse it, so a change while the app runs goes unnoticed.
 */
import { appVersion } from '@kestrinauth/device/deviceFacts';
import { deviceId } from '@kestrinauth/device/deviceId';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { PixelRatio } from 'react-native';
import { platformName } from '@/core/platformName';

export type DeviceRecord = {
  appVersion: string;
  os: string;
  osVersion: string;
  model: string;
  vendor: string;
  pixelRatio: number;
  uniqueId: string;
  isTablet: boolean;
  isMobile: boolean;
  bundleVersion: string;
};

let record: DeviceRecord | null = null;

function readDevice(): DeviceRecord {
  // Anything that is not reported as a tablet, an unknown type included, counts as mobile.
  const isTablet = Device.deviceType === Device.DeviceType.TABLET;
  return {
    appVersion: appVersion(),
    os: platformName(),
    osVersion: Device.osVersion ?? '',
    model: Device.modelName ?? '',
    vendor: Device.manufacturer ?? '',
    pixelRatio: PixelRatio.get(),
    uniqueId: deviceId(),
    isTablet,
    isMobile: !isTablet,
    bundleVersion: String(Constants.expoConfig?.extra?.bundleVersion ?? '1'),
  };
}

/** The facts about the phone that analytics and the update page show; read once, when first asked. */
export const DeviceInfo = {
  getInfo(): DeviceRecord {
    record ??= readDevice();
    // A copy, so a caller that alters its result does not alter the kept record.
    return { ...record };
  },
  brand: () => (Device.brand ?? '').toLowerCase(),
  renewIp() {},
};
