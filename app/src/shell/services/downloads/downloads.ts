import { File, Paths } from 'expo-file-system';

/** An iPhone shows nothing new while a dialog goes, and keeps a page that lies under a preview. */
const BEFORE_PREVIEW = 500;

/** A path may come from an address: only its last piece names the file. */
const fileAt = (path: string) => new File(Paths.document, path.split('/').pop() || 'download');

/** Files that the user keeps, in the app's own folder. */
export const downloads = {
  pathOf: (fileName: string): string => fileAt(fileName).uri,

  exists: async (path: string): Promise<boolean> => fileAt(path).exists,

  /** Fetches the file, also while the app is in the background, and shows it; gives its place. */
  async save(url: string, path: string): Promise<string> {
    // Not before a file is wanted: it looks for its native half at once.
    const { default: BlobUtil }: typeof import('react-native-blob-util') = require('react-native-blob-util');
    const { uri } = fileAt(path);
    const place = decodeURIComponent(uri.replace('file://', ''));
    const reply = await BlobUtil.config({ IOSBackgroundTask: true, path: place }).fetch('GET', url);
    const { status } = reply.info();
    if (status !== 200) {
      // What the server said instead has become the file.
      await BlobUtil.fs.unlink(place);
      throw new Error(`download answered ${status}`);
    }
    setTimeout(() => Promise.resolve(BlobUtil.ios.presentPreview(place)).catch(() => {}), BEFORE_PREVIEW);
    return uri;
  },
};
