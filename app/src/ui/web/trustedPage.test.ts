/*
 * Checks three decisions about addresses: which page may ask the client, what may be loaded, and
 * what leads into the product. `isTrustedPage` compares with the registry, filled once before the
 * tests, and with the opened address given in the call. The other two don't read the registry:
 * `isWebAddress` looks at the scheme alone, and `isOwnLink` gets its host as an argument.
 */
import { REQUIRED_URL_KEYS, UrlRegistry } from '@/core/urls/UrlRegistry';
import { isOwnLink } from './ownLink';
import { isTrustedPage, isWebAddress } from './trustedPage';

const pages = Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, 'https://www.zorvani.example/page']));
beforeAll(() =>
  UrlRegistry.setUrls({ ...pages, ws: 'wss://ws.zorvani.example', helpWV: 'https://help.zorvani.example/' }),
);

test.each([
  ['https://www.zorvani.example/kyc/step?2', true],
  ['https://www.zorvani.example', true],
  ['https://help.zorvani.example/a', true],
  ['https://opened.example/other', true],
  ['http://www.zorvani.example/page', false],
  ['https://www.zorvani.example:8443/page', false],
  ['https://www.zorvani.example.evil.example/page', false],
  ['https://www.zorvani.example@evil.example/page', false],
  ['https://evil.example/?https://www.zorvani.example/page', false],
  ['https://evil.example/www.zorvani.example', false],
  ['https://ws.zorvani.example/', false],
  ['javascript:"https://www.zorvani.example/"', false],
  ['file:///www.zorvani.example/page', false],
  ['about:blank', false],
  ['null', false],
  ['', false],
  [undefined, false],
])('may %s ask the client: %s', (pageUrl, isTrusted) => {
  expect(isTrustedPage(pageUrl, 'https://opened.example/page')).toBe(isTrusted);
});

test('nothing is trusted by an address that cannot be read, on either side', () => {
  expect(isTrustedPage('', '')).toBe(false);
  // Origins of file addresses can both read as the text `null` and so be equal; the scheme check
  // turns them away before any comparison.
  expect(isTrustedPage('file:///a', 'file:///b')).toBe(false);
});

// The URL parser trims the leading space and lowercases the scheme, so both variants are still
// read as `javascript:`. A bare path has no base and fails to parse.
test.each([
  ['https://a.example/b', true],
  ['http://a.example', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['JaVaScRiPt:alert(1)', false],
  ['file:///data/data/app/databases/x', false],
  ['data:text/html,<script>1</script>', false],
  ['intent://x#Intent;end', false],
  ['/page', false],
  [undefined, false],
])('is %s loaded: %s', (address, isLoaded) => expect(isWebAddress(address)).toBe(isLoaded));

test.each([
  ['https://www.zorvani.example/lobby/', true],
  ['https://m.www.zorvani.example/lobby/', true],
  ['lumbrel://lobby/', true],
  ['https://evil.example/?www.zorvani.example', false],
  ['https://evilwww.zorvani.example/', false],
  ['https://www.zorvani.example.evil.example/', false],
  ['javascript:"zorvani"', false],
  ['zorvani', false],
  [7, false],
])('does %s lead into the product: %s', (address, isOwn) => {
  expect(isOwnLink(address, 'www.zorvani.example')).toBe(isOwn);
});
