import { Asset } from 'expo-asset';
import { useEffect } from 'react';
import { appFonts } from './appFonts';

/**
 * Phones bring this font along, and use it for text that names no family of the tokens. A browser has to load
 * it.
 */
const platformFont: Record<string, string> = {
  'Roboto-Regular': '400',
  'Roboto-Medium': '500',
  'Roboto-Bold': '700',
};

function addFace(family: string, file: string, weight?: string) {
  const source = appFonts[file];
  if (source === undefined) return;
  // Until a font is there its texts stay empty: the browser's own would shift everything a moment later.
  const face = new FontFace(family, `url(${Asset.fromModule(source).uri})`, { weight, display: 'block' });
  document.fonts.add(face);
  // Without a network the texts stay in the browser's own font.
  face.loaded.catch(() => undefined);
  // Nearly every screen begins with these.
  if (platformFont[file]) face.load().catch(() => undefined);
}

let areAdded = false;

/** The browser fetches a font when a text first asks for it and redraws then: there is nothing to wait for. */
export function useAppFonts(): boolean {
  useEffect(() => {
    if (areAdded) return;
    areAdded = true;
    for (const family of Object.keys(appFonts)) addFace(family, family);
    for (const [file, weight] of Object.entries(platformFont)) addFace('Roboto', file, weight);
  }, []);
  return true;
}
