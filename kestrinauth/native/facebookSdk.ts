import { NativeModules } from 'react-native';
import type { FacebookSdk } from './FacebookSdkTypes';

/** The phone's Facebook login, as the host app offers it. */
export const facebookSdk: FacebookSdk = {
  logOut: () => NativeModules.RNFacebookLogin.logOut(),
  logIn: (permissions) => NativeModules.RNFacebookLogin.logIn(permissions),
  currentAccessToken: () => NativeModules.RNFacebookLogin.currentAccessToken(),
  graphRequest: (path) => NativeModules.RNFacebookLogin.graphRequest(path),
};
