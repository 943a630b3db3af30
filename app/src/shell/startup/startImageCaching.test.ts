/*
 * Checks `startImageCaching` against a mocked `saveImage`, with the remembered address read back
 * from `keyValueStore`.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { startImageCaching } from './startImageCaching';

const mockSave = jest.fn(async (_url: string) => true);
jest.mock('./saveImage', () => ({ saveImage: (url: string) => mockSave(url) }));

test('a picture is fetched once for each address, and again after a failure', async () => {
  const cache = (url?: string) => startImageCaching(url, 'LOGO', 'logo.png');
  await cache('first');
  await cache('first');
  await cache(undefined);
  expect(mockSave.mock.calls).toEqual([['first']]);

  // After the failure the store has to hold 'first' again, or the repeated 'second' would count as
  // known. One call for 'first' and two for 'second' make three.
  mockSave.mockResolvedValueOnce(false);
  await cache('second');
  expect(await keyValueStore.getItem('LOGO')).toBe('first');
  await cache('second');
  expect([await keyValueStore.getItem('LOGO'), mockSave.mock.calls.length]).toEqual(['second', 3]);
});
