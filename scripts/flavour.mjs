import { readdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { giveUp, root } from './install.mjs';

const args = process.argv.slice(2);
const options = { flavour: { type: 'string' } };
const { tokens } = parseArgs({ args, options, strict: false, tokens: true });
const given = tokens.find(({ name }) => name === 'flavour');

/** What is built when nobody asks for another one. */
export const usualFlavour = given?.value || process.env.BUILD_BUNDLE_TYPE || 'PLAYSTORE';

const flavours = readdirSync(path.join(root, 'app', 'src', 'core', 'constants', 'flavours')).map(
  (file) => path.parse(file).name,
);
if (!flavours.includes(usualFlavour))
  giveUp(`There is no flavour "${usualFlavour}". Choose one of ${flavours.join(', ')}.`);

/** The rest of the command line is the service's. */
export function serviceArgs() {
  const rest = given ? args.toSpliced(given.index, given.inlineValue ? 1 : 2) : args;
  // PowerShell takes the bare dashes away, and an older npm then keeps the names of the options for itself.
  if (rest[0] && !rest[0].startsWith('-'))
    giveUp(`"${rest[0]}" has no name. In PowerShell write: npm start '--' --flavour ORIGINAL`);
  return rest;
}
