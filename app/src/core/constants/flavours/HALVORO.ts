/**
 * Put in place of `buildFlavour`, it makes `isHVBuild` true.
 */
export const flavour: string = 'HALVORO';
