/**
 * The build's flavour. The bundler puts the file of that name in `flavours/` in the place of this one, so that all
 * flavours share what it makes of every other file.
 */
export { flavour } from './flavours/PLAYSTORE';
