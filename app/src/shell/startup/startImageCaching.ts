import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { saveImage } from './saveImage';

/** Downloads a picture when its address has changed; a failed download leaves the former address in place. */
export async function startImageCaching(url: string | undefined, storageKey: string, fileName: string) {
  const former = await keyValueStore.getItem(storageKey);
  if (!url || url === former) return;
  await keyValueStore.setItem(storageKey, url);
  if (await saveImage(url, fileName)) return;
  if (former) await keyValueStore.setItem(storageKey, former);
  else await keyValueStore.removeItem(storageKey);
}
