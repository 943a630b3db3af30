/*
 * Runs switchOffer through a table in which each row changes part of one base situation and names
 * the expected offer.
 */
import { switchOffer } from './switchOffer';

/**
 * Unchanged, this base gives 'afterQuestion'.
 */
const lobby = {
  appFlavor: 'lumbrel_primary',
  currentRoute: 'MatchCenter',
  attributes: { goToRummy: 1, appToggleCount: 0 },
  isLibraryThere: true,
};

test.each([
  ['the first time', {}, 'afterQuestion'],
  ['later', { attributes: { goToRummy: 1, appToggleCount: 2 } }, 'atOnce'],
  ['without the app', { attributes: { goToRummy: 2 } }, 'download'],
  ['for others', { attributes: { goToRummy: 0 } }, null],
  ['before the user is known', { attributes: undefined }, null],
  ['before the library has come', { isLibraryThere: false }, null],
  ['on another page', { currentRoute: 'Contests' }, null],
  [
    'inside the rummy app',
    { appFlavor: 'tq_primary', attributes: undefined, isLibraryThere: false },
    'atOnce',
  ],
] as const)('the way to rummy %s', (_, change, offer) => {
  // The spread is shallow: a row's `attributes` replaces the whole object, so 'without the app'
  // has no appToggleCount at all.
  expect(switchOffer({ ...lobby, ...change })).toBe(offer);
});
