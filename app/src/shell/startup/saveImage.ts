import { File, Paths } from 'expo-file-system';

/** Downloads beside the kept picture first, so that a broken download never replaces it. */
export async function saveImage(url: string, fileName: string): Promise<boolean> {
  const arriving = new File(Paths.cache, fileName);
  const kept = new File(Paths.document, fileName);
  try {
    if (arriving.exists) arriving.delete();
    await File.downloadFileAsync(url, arriving);
    if (kept.exists) kept.delete();
    await arriving.move(kept);
    return true;
  } catch {
    return false;
  }
}
