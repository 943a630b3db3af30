/*
 * Runs the iPhone's downloads against a fake native module that records the files written and the
 * previews shown.
 */
import { NativeModules } from 'react-native';
import { downloads } from './downloads';

const files = new Set<string>();
const presentPreview = jest.fn(async () => {});
let status = 200;
/** An iPhone's native half: whatever the server answers becomes the file, a refusal as well. */
NativeModules.ReactNativeBlobUtil = {
  getConstants: () => ({}),
  addListener() {},
  removeListeners() {},
  fetchBlobForm() {},
  async fetchBlob({ path }: { path: string }, ...others: unknown[]) {
    files.add(path);
    // Puts the answer off by a turn, so that the callback does not run inside the call itself.
    await null;
    (others.at(-1) as (...reply: unknown[]) => void)(null, 'path', path, { status });
  },
  unlink: (path: string, callback: (error: string | null) => void) =>
    callback(files.delete(path) ? null : 'There is no such file'),
  presentPreview,
};

test('an iPhone keeps and shows the file that it was sent, and nothing of a refusal', async () => {
  jest.useFakeTimers();
  const place = downloads.pathOf('teams.zip');
  status = 403;
  await expect(downloads.save('https://files/7', place)).rejects.toThrow('403');
  // The preview is started by a timer; without running it, one wrongly planned after a refusal
  // would go unseen.
  jest.runAllTimers();
  expect([...files, ...presentPreview.mock.calls]).toEqual([]);

  status = 200;
  await downloads.save('https://files/7', place);
  jest.runAllTimers();
  // The set holds a single path here, because the refused file was removed before.
  const [path] = files;
  expect(path).toMatch(/^\/.*\/teams\.zip$/);
  expect(presentPreview).toHaveBeenCalledWith(`file://${path}`, undefined);
});
