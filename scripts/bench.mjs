/*
 * Builds the web client, the native client and an empty app, then runs each benchmark program
 * against them and prints the figures as one table. The programs find the builds through
 * environment variables, so the builds have to be finished first. Each hands its figures back as
 * JSON on the last line of its output. The sizes of the Android bytecode are worked out here, from
 * the files themselves.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { buildEmptyApp } from './bench/buildEmptyApp.mjs';
import { build } from './build.mjs';
import { findChromium } from './chromium.mjs';
import { installPackages, root } from './install.mjs';

installPackages();
const chromium = findChromium();
const client = await build('web');
const native = await build('native');
const empty = buildEmptyApp(['web', 'android']);

const PATIENCE = 10 * 60_000;

/** Runs one program by itself, so that none slows another down; gives its figures. */
function measure(name) {
  console.log(`Measuring: ${name} …`);
  const tsx = path.join(root, 'node_modules', 'tsx', 'dist', 'cli.mjs');
  const program = path.join(root, 'scripts', 'bench', `${name}.ts`);
  const { status, stdout } = spawnSync(process.execPath, [tsx, program], {
    cwd: root,
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
    timeout: PATIENCE,
    env: { ...process.env, CHROMIUM_PATH: chromium, CLIENT_FOLDER: client, EMPTY_FOLDER: empty },
  });
  // Earlier lines may hold other output, as only the last is parsed. A program that runs out of
  // time has the status null, so it takes the path below: one NOT OK row, exit code 1, and the
  // next program still runs.
  if (status === 0) return JSON.parse(stdout.trim().split('\n').at(-1));
  process.exitCode = 1;
  return [{ figure: `${name} could not be measured`, value: '', isOk: false }];
}

/**
 * Paths are relative to the folder, so "android" has to occur inside the build; bytecode for
 * another platform is left out of the sum.
 */
function bytecode(folder) {
  const files = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.hbc'));
  const android = files.filter((file) => file.includes('android'));
  return android.reduce((sum, file) => sum + statSync(path.join(folder, file)).size, 0);
}

const kilobytes = (bytes) => `${Math.round(bytes / 1000)} kB`;
const [whole, least] = [bytecode(native), bytecode(empty)];
const figures = [
  ...measure('start'),
  ...measure('liveList'),
  ...measure('store'),
  ...measure('sockets'),
  {
    figure: 'Bytecode for Android, whole',
    value: kilobytes(whole),
    floor: `${kilobytes(least)} (empty app)`,
    ratio: whole / least,
  },
];

/**
 * Looked up with isOk as the key: a figure that only informs has undefined there, finds nothing
 * and gets an empty cell.
 */
const verdict = { true: 'ok', false: 'NOT OK' };
const rows = [
  ['', 'figure', 'floor', 'ratio', 'aim', ''],
  ...figures.map(({ figure, value, floor = '', ratio, aim = '', isOk }) => [
    figure,
    value,
    floor,
    ratio === undefined ? '' : ratio.toFixed(2),
    aim,
    verdict[isOk] ?? '',
  ]),
];
const widths = rows[0].map((_, column) => Math.max(...rows.map((row) => row[column].length)));
console.log();
for (const row of rows) {
  console.log(
    row
      .map((cell, column) => cell.padEnd(widths[column]))
      .join('  ')
      .trimEnd(),
  );
}
