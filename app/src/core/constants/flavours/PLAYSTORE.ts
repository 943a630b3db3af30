/**
 * The flavour `buildFlavour` exports unless replaced; makes `isPlaystoreBuild` true.
 */
export const flavour: string = 'PLAYSTORE';
