import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import { isIOS } from '@/core/platformName';
import type { HostModules } from './modules';

/** The general channel arrives on iOS through a module of its own, everything else as a device event. */
export const hostModules: HostModules = {
  NativeCommunication: NativeModules.NativeCommunication,
  ZudNativeCommunication: NativeModules.ZudNativeCommunication,
  CarromReactNativeBridge: NativeModules.CarromReactNativeBridge,
  subscribe(channel, handler) {
    const emitter =
      isIOS() && channel === 'NativeToJSHandler'
        ? new NativeEventEmitter(NativeModules.EventEmitter)
        : DeviceEventEmitter;
    const subscription = emitter.addListener(channel, handler);
    return () => subscription.remove();
  },
};
