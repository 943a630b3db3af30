import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { deviceId } from './deviceId';

export const appVersion = () => Constants.expoConfig?.version ?? '';

/** What the service asks about the phone with each login. */
export const deviceFacts = () => ({ deviceId: deviceId(), deviceName: Device.modelName ?? '' });
