/*
 * Checks which buttons the footer gets, and with which index, for each flavour and platform, and
 * then what makes single buttons disappear. `shown` turns each button into its title and index.
 */
import { footerButtons } from './footerButtons';

jest.mock('@/core/constants/flavour', () => ({ isPlaystoreBuild: false }));
/**
 * The very object the code under test reads from, so setting `isPlaystoreBuild` on it takes effect
 * at the next call.
 */
const flavour = jest.requireMock('@/core/constants/flavour');
/**
 * Jest lets a mock factory use an outside variable only if its name begins with "mock".
 */
const mockPlatform = { isIOS: false };
jest.mock('@/core/platformName', () => ({ isIOS: () => mockPlatform.isIOS }));

const routeNames = ['MatchCenter', 'VideoLibraryWebView', 'BAF', 'CarromLobby', 'PromotionsWebView', 'More'];
const attributes = { carromButton: true, pokerButton: true };
const shown = (situation: Partial<Parameters<typeof footerButtons>[0]> = {}) =>
  footerButtons({ routeNames, attributes, tabbarParams: {}, ...situation }).map(
    ({ title, index }) => `${title} ${index}`,
  );

test.each([
  ['the store', true, false, ['Home 0', 'More 4']],
  ['the store', true, true, ['Home 0', 'More 5']],
  ['another', false, false, ['Home 0', 'Carrom 2', 'Poker 3', 'Refer & Earn 1', 'More 4']],
  ['another', false, true, ['Home 0', 'Refer & Earn 2', 'More 5']],
])('in %s flavour (%s) on an iPhone (%s): %j', (_, isStore, isIOS, buttons) => {
  flavour.isPlaystoreBuild = isStore;
  mockPlatform.isIOS = isIOS;
  expect(shown()).toEqual(buttons);
});

test('a button needs its page, its attribute or its setting', () => {
  flavour.isPlaystoreBuild = false;
  mockPlatform.isIOS = false;
  expect(shown({ attributes: undefined })).toEqual(['Home 0', 'Refer & Earn 1', 'More 4']);
  // Poker stays because it has no page that could be missing.
  expect(shown({ routeNames: ['MatchCenter'] })).toEqual(['Home 0', 'Poker 3']);
  mockPlatform.isIOS = true;
  expect(shown({ tabbarParams: { showLeagueIconInBottomBar: true } })).toContain('League 1');
});
