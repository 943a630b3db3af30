import { readdirSync } from 'node:fs';
import path from 'node:path';
import { root } from '../root';

/** The pictures and fonts that the client brings along, from the project's folder. */
export const assets = readdirSync(path.join(root, 'app', 'assets'), { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.\w+$/.test(file))
  .map((file) => path.posix.join('app', 'assets', file.split(path.sep).join('/')));

const lettersOf = (text: string) =>
  text
    .replace(/\.\w+$/, '')
    .replace(/[^a-z0-9]/gi, '')
    .toLowerCase();

/** Where a browser finds the picture of an image: on the service, or in the client's own assets. */
export function addressOf(source: unknown, serviceUrl: string) {
  const uri = ([source].flat()[0] as { uri?: unknown } | undefined)?.uri ?? source;
  if (typeof uri !== 'string' || uri.startsWith('data:')) return uri;
  // A bundler that runs names the client's own pictures in a way of its own, slashes escaped.
  const [, ofBundler] = /unstable_path=?([^?&]+)/.exec(uri) ?? [];
  if (/^https?:/.test(uri) && !ofBundler) return new URL(new URL(uri).pathname, serviceUrl).href;
  const letters = lettersOf((ofBundler ?? uri).replace(/%?2f/gi, ''));
  return assets.find((file) => letters.endsWith(lettersOf(file)));
}
