/** The apps of the family. */
export const ESwitchAppName = {
  /** The rummy app. */
  tq: 'tavrelo',
  /** Fantasy sports. */
  vpx: 'zorvani',
  carrom: 'carrom',
  /** The hub that holds them all. */
  halvoro: 'halvoro',
} as const;
export type ESwitchAppName = (typeof ESwitchAppName)[keyof typeof ESwitchAppName];

/** The part of an app's tile that was pressed. */
export const ESwitchAppClickTarget = { image: 'image', button: 'button' } as const;
export type ESwitchAppClickTarget = (typeof ESwitchAppClickTarget)[keyof typeof ESwitchAppClickTarget];

export const apps = [
  { title: 'ZORVANI', appName: ESwitchAppName.vpx, testID: 'zorvani' },
  { title: 'TAVRELO', appName: ESwitchAppName.tq, testID: 'tavrelo' },
  { title: 'DRELLUM', appName: ESwitchAppName.carrom, testID: 'carrom' },
  { title: 'HALVORO', appName: ESwitchAppName.halvoro, testID: 'halvoro' },
] as const;
