import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { usualFlavour } from './flavour.mjs';
import { root } from './install.mjs';

/** What can be built, and how the bundler is asked for it. */
const kinds = {
  web: ['--platform', 'web'],
  /** As it ships: bytecode, with what a crash report is read by. */
  native: ['--platform', 'android', '--platform', 'ios', '--source-maps'],
  /** The same for the phones of `phone/`, which run text. */
  phone: ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'],
};

const sources = ['public', 'app', 'kestrinauth', 'floating-action-bar', 'host'];
const settings = [
  'app.json',
  'package.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
];

function* filesBelow(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true }).sort((a, b) =>
    a.name < b.name ? -1 : 1,
  )) {
    const full = path.join(folder, entry.name);
    if (entry.isDirectory()) yield* filesBelow(full);
    else if (!/\.test\.tsx?$/.test(entry.name)) yield full;
  }
}

/** All of the sources and of the settings that are written into a bundle. */
function fingerprint() {
  const inlined = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify(inlined.sort()));
  const folders = sources.map((name) => path.join(root, name)).filter((folder) => existsSync(folder));
  const files = [
    ...settings.map((name) => path.join(root, name)),
    ...folders.flatMap((folder) => [...filesBelow(folder)]),
  ];
  for (const file of files) hash.update(path.relative(root, file)).update(readFileSync(file));
  return hash.digest('hex');
}

const packed = {
  br: (bytes) => promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gz: promisify(gzip),
};

/** Lays compressed copies beside scripts and fonts, for the service to send where the browser takes them. */
async function compress(folder) {
  const files = [...filesBelow(folder)].filter((file) => /\.(js|ttf|svg)$/.test(file));
  await Promise.all(
    files.map(async (file) => {
      const bytes = readFileSync(file);
      for (const [ending, pack] of Object.entries(packed))
        writeFileSync(`${file}.${ending}`, await pack(bytes));
    }),
  );
}

/** Builds the client, unless nothing has changed since; gives the folder. */
export async function build(kind, flavour = usualFlavour) {
  const wanted = fingerprint();
  const folder = path.join(root, 'dist', kind, flavour);
  const stamp = path.join(root, '.cache', `built-${kind}-${flavour}`);
  const isFresh = existsSync(folder) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted;
  if (isFresh) return folder;

  console.log(`Building the client: ${kind}, ${flavour} …`);
  const expo = path.join(root, 'node_modules', 'expo', 'bin', 'cli');
  const output = [];
  const status = await new Promise((resolve) => {
    const child = spawn(
      process.execPath,
      [expo, 'export', ...kinds[kind], '--output-dir', path.relative(root, folder)],
      {
        cwd: root,
        env: {
          ...process.env,
          CI: '1',
          EXPO_NO_TELEMETRY: '1',
          EXPO_OFFLINE: '1',
          BUILD_BUNDLE_TYPE: flavour,
        },
      },
    );
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('close', resolve);
  });
  if (status !== 0)
    throw new Error(`The client does not build: ${kind}, ${flavour}\n${Buffer.concat(output)}`);
  if (kind === 'web') await compress(folder);
  mkdirSync(path.dirname(stamp), { recursive: true });
  writeFileSync(stamp, wanted);
  return folder;
}
