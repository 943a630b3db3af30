import { File, Paths } from 'expo-file-system';
import { Share } from 'react-native';
import { isIOS } from '@/core/platformName';

/** A path may come from an address: only its last piece names the file. */
const fileAt = (path: string) => new File(Paths.document, path.split('/').pop() || 'download');

/** Files that the user keeps. */
export const downloads = {
  pathOf: (fileName: string): string => fileAt(fileName).uri,

  exists: async (path: string): Promise<boolean> => fileAt(path).exists,

  /** Stores the file as it came and gives its place; an iPhone then offers to open it. */
  async save(url: string, path: string): Promise<string> {
    const file = fileAt(path);
    await File.downloadFileAsync(url, file, { idempotent: true });
    if (isIOS()) void Share.share({ url: file.uri });
    return file.uri;
  },
};
