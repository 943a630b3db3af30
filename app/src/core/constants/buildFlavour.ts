/**
 * The build's flavour. The bundler replaces this file by one from `flavours/`, so that it transforms all
 * other files only once for all flavours.
 */
export { flavour } from './flavours/PLAYSTORE';
