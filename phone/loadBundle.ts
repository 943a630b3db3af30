import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { PlatformName } from './devices';

/** As phones get it, but as text: Node can't run their bytecode. */
const asBuilt = new URLSearchParams({
  dev: 'false',
  minify: 'false',
  'transform.engine': 'hermes',
  'transform.liveBindings': 'false',
  'transform.routerRoot': 'app',
  'transform.reactCompiler': 'true',
  unstable_transformProfile: 'hermes-stable',
});

/** The app's script from a bundler that runs: a change of the sources is in it at once. */
async function fetchBundle(bundler: string, platform: PlatformName) {
  const reply = await fetch(`${bundler}/app/index.ts.bundle?platform=${platform}&${asBuilt}`);
  const text = await reply.text();
  if (!reply.ok) throw new Error(`The bundler can't make the ${platform} bundle:\n${text}`);
  return text;
}

/** The app's script, from a running bundler's address or from the folder of a build. */
export async function loadBundle(client: string, platform: PlatformName) {
  if (client.startsWith('http')) return fetchBundle(client, platform);
  const scripts = path.join(client, '_expo', 'static', 'js', platform);
  const [file] = readdirSync(scripts).filter((name) => name.endsWith('.js'));
  if (!file) throw new Error(`There is no ${platform} bundle in ${client}`);
  return readFileSync(path.join(scripts, file), 'utf8');
}
