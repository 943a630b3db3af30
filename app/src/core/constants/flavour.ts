import { flavour } from './buildFlavour';

export const PLAYSTORE_BUNDLE = 'PLAYSTORE';
export const ORIGINAL_BUNDLE = 'ORIGINAL';
export const HALVORO_BUNDLE = 'HALVORO';

/** Fixed when the bundle is built; the store flavour when nothing else is asked for. */
export const BUILD_BUNDLE_TYPE: string = flavour;

export const isPlaystoreBuild = BUILD_BUNDLE_TYPE === PLAYSTORE_BUNDLE;
export const isHVBuild = BUILD_BUNDLE_TYPE === HALVORO_BUNDLE;
