/**
 * With this flavour, `isPlaystoreBuild` and `isHVBuild` are both false.
 */
export const flavour: string = 'ORIGINAL';
