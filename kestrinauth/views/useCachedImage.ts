import { useEffect, useState } from 'react';
import { cachedFileUri } from '../native/phone';
import { RNKestrinAuth } from '../native/RNKestrinAuth';

/** A picture that the host has cached from the remote configuration; null leaves the package's own in place. */
export function useCachedImage(fileName: string): string | null {
  const [uri, setUri] = useState<string | null>(null);
  useEffect(() => {
    let isShown = true;
    const keepOwn = () => {};
    RNKestrinAuth.isFileExist(fileName).then((exists) => {
      if (exists && isShown) setUri(cachedFileUri(fileName));
    }, keepOwn);
    return () => {
      isShown = false;
    };
  }, [fileName]);
  return uri;
}
