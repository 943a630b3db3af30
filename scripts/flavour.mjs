import { parseArgs } from 'node:util';
import { giveUp } from './install.mjs';

const args = process.argv.slice(2);
const options = { flavour: { type: 'string' } };
const { tokens } = parseArgs({ args, options, strict: false, tokens: true });
const given = tokens.find(({ name }) => name === 'flavour');

/** What is built when nobody asks for another one. */
export const usualFlavour = given?.value || process.env.BUILD_BUNDLE_TYPE || 'PLAYSTORE';

/** The rest of the command line is the service's. */
export function serviceArgs() {
  const rest = given ? args.toSpliced(given.index, given.inlineValue ? 1 : 2) : args;
  // PowerShell takes the bare dashes away, and an older npm then keeps the names of the options for itself.
  if (rest[0] && !rest[0].startsWith('-'))
    giveUp(`"${rest[0]}" has no name. In PowerShell write: npm start '--' --flavour ORIGINAL`);
  return rest;
}
