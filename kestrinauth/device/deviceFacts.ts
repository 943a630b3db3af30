import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { deviceId } from './deviceId';

/** The installed app's. A browser has none, and shows the version that it was built from. */
export const appVersion = () => nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** What the service asks about the phone with each login. */
export const deviceFacts = () => ({ deviceId: deviceId(), deviceName: Device.modelName ?? '' });
