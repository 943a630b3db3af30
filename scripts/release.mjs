/*
 * Installs the packages, then builds the native bundles and prints their folder; a failed build
 * ends with exit code 1.
 */
import { build } from './build.mjs';
import { giveUp, installPackages } from './install.mjs';

installPackages();
const folder = await build('native').catch((error) => giveUp(error.message));
console.log(`The bundles for Android and iOS, with their source maps: ${folder}`);
