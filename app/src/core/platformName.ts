import { Platform } from 'react-native';

export type PlatformName = 'android' | 'ios';

/** A browser plays an Android phone, or an iPhone when its address says `?platform=ios`. */
function browserPlatform(): PlatformName {
  const query = typeof window === 'undefined' ? '' : (window.location?.search ?? '');
  return new URLSearchParams(query).get('platform') === 'ios' ? 'ios' : 'android';
}

export function platformName(): PlatformName {
  if (Platform.OS === 'web') return browserPlatform();
  return Platform.OS === 'ios' ? 'ios' : 'android';
}

export const isIOS = () => platformName() === 'ios';
export const isAndroid = () => platformName() === 'android';
