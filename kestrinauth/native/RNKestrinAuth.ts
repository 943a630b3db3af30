import { NativeModules } from 'react-native';
import type { LoginHostModule } from './LoginHostModule';

/** The part of the host app that serves the login screens alone. */
export const RNKestrinAuth: LoginHostModule = {
  isFileExist: (fileName) => NativeModules.RNKestrinAuth.isFileExist(fileName),
  communicate: (key, payload, onSuccess, onError) =>
    NativeModules.RNKestrinAuth.communicate(key, payload, onSuccess, onError),
};
