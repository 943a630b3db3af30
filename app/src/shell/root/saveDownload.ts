import { File, Paths } from 'expo-file-system';
import { Share } from 'react-native';
import { isIOS } from '@/core/platformName';

const lastSegment = (text: string) => text.split(/[?#]/)[0]?.split('/').pop() || 'download';

/** Stores the file as it came and gives its place; an iPhone then offers to open it. */
export async function saveDownload(url: string, path?: string): Promise<string> {
  const file = new File(Paths.document, lastSegment(path ?? url));
  if (file.exists) file.delete();
  await File.downloadFileAsync(url, file);
  if (isIOS()) void Share.share({ url: file.uri });
  return file.uri;
}
