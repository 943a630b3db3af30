import BlobUtil from 'react-native-blob-util';

/** Files that the user keeps: in the public Downloads folder, fetched by the phone with a notification. */
export const downloads = {
  pathOf: (fileName: string): string => `${BlobUtil.fs.dirs.LegacyDownloadDir}/${fileName}`,

  exists: (path: string): Promise<boolean> => BlobUtil.fs.exists(path),

  async save(url: string, path: string): Promise<string> {
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      path,
      description: 'downloading file...',
      mime: 'application/zip',
    };
    const reply = await BlobUtil.config({ fileCache: true, addAndroidDownloads }).fetch('GET', url);
    return reply.path();
  },
};
