import type { Frame } from './views/View';

export type PlatformName = 'android' | 'ios';

/** What the system's own bars cover, from each side. */
export type Insets = { top: number; right: number; bottom: number; left: number };

export type Device = {
  platform: PlatformName;
  window: Pick<Frame, 'width' | 'height'>;
  insets: Insets;
  /** Pixels to a point. */
  scale: number;
};

/** One phone of each kind: a small Android one with the three buttons, and an iPhone with the home line. */
export const devices: Record<PlatformName, Device> = {
  android: {
    platform: 'android',
    window: { width: 360, height: 740 },
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
    scale: 2,
  },
  ios: {
    platform: 'ios',
    window: { width: 390, height: 844 },
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
    scale: 3,
  },
};
