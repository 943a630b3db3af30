import { NativeModules, Platform } from 'react-native';

type Operation = 'getOtp' | 'getHash' | 'registerReceiver' | 'unregisterReceiver';

/** Only Android lets an app listen for the message with the code; elsewhere the keyboard offers it. */
const onAndroid = (operation: Operation) => () => {
  if (Platform.OS === 'android') NativeModules.RNOtpVerify?.[operation]?.();
};

export const OtpVerify = {
  getOtp: onAndroid('getOtp'),
  getHash: onAndroid('getHash'),
  registerReceiver: onAndroid('registerReceiver'),
  unregisterReceiver: onAndroid('unregisterReceiver'),
};
