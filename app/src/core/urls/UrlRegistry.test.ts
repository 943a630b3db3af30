/*
 * Checks that setting the addresses is all or nothing: a complete map takes the place of the
 * former one, while an incomplete one throws and changes nothing.
 */
import { REQUIRED_URL_KEYS, UrlRegistry } from './UrlRegistry';

const complete = (prefix: string) =>
  Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, `${prefix}/${key}`]));

test('a complete map replaces the former one, optional pages included', () => {
  UrlRegistry.setUrls({ ...complete('a'), alternateApis: 'https://alternate' });
  expect(UrlRegistry.urls.alternateApis).toBe('https://alternate');
  UrlRegistry.setUrls(complete('b'));
  expect(UrlRegistry.urls.ws).toBe('b/ws');
  // The second map has no such key, so merging it into the first would leave the old address here.
  expect(UrlRegistry.urls.alternateApis).toBeUndefined();
});

test('a map without a required address is refused whole', () => {
  UrlRegistry.setUrls(complete('a'));
  expect(() => UrlRegistry.setUrls({ ...complete('b'), tncWV: '' })).toThrow(
    'URL_NOT_FOUND_IN_CONFIG_EXCEPTION',
  );
  expect(UrlRegistry.urls.ws).toBe('a/ws');
});
