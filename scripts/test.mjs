import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { build } from './build.mjs';
import { findChromium } from './chromium.mjs';
import { installPackages, root } from './install.mjs';

installPackages();
const chromium = findChromium();

const results = path.join(root, '.cache', 'results');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });
const counts = { passed: 0, failed: 0, skipped: 0 };

/** Runs one check; its output is shown when it fails. */
function run(title, script, args = [], env = {}) {
  const started = Date.now();
  return new Promise((resolve) => {
    const output = [];
    const child = spawn(process.execPath, [path.join(root, script), ...args], {
      cwd: root,
      env: { ...process.env, ...env },
    });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('close', (status) => {
      report(title, status === 0, started, Buffer.concat(output).toString());
      resolve(status === 0);
    });
  });
}

function report(title, isFine, started, output) {
  console.log(`${isFine ? '✓' : '✗'} ${title} (${((Date.now() - started) / 1000).toFixed(1)} s)`);
  if (isFine) return;
  process.exitCode = 1;
  console.log(output);
}

async function bundles() {
  const started = Date.now();
  try {
    const web = await build(['web']);
    await build(['android', 'ios']);
    report('bundles for the web, Android and iOS', true, started, '');
    return web;
  } catch (error) {
    report('bundles for the web, Android and iOS', false, started, error.message);
    return null;
  }
}

function count(name, read) {
  try {
    const { passed, failed, skipped } = read(JSON.parse(readFileSync(path.join(results, name), 'utf8')));
    counts.passed += passed;
    counts.failed += failed;
    counts.skipped += skipped;
  } catch {
    console.log(`No results in ${name}`);
    process.exitCode = 1;
  }
}

const checks = Promise.all([
  run('types', 'node_modules/typescript/bin/tsc', ['--noEmit', '--incremental', 'false']),
  run('format and lint', 'node_modules/@biomejs/biome/bin/biome', ['check', '--error-on-warnings', '.']),
  run('borders between layers', 'scripts/checkBorders.mjs'),
]);
const web = await bundles();
await checks;

await run('unit tests', 'node_modules/jest/bin/jest.js', [
  '--ci',
  '--json',
  `--outputFile=${path.join(results, 'unit.json')}`,
]);
count('unit.json', (unit) => ({
  passed: unit.numPassedTests,
  failed: unit.numFailedTests + unit.numRuntimeErrorTestSuites,
  skipped: unit.numPendingTests,
}));

if (web) {
  await run('journeys in Chromium', 'node_modules/@playwright/test/cli.js', ['test'], {
    CHROMIUM_PATH: chromium,
    CLIENT_FOLDER: web,
    PLAYWRIGHT_JSON_OUTPUT_NAME: path.join(results, 'journeys.json'),
  });
  count('journeys.json', ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    skipped: stats.skipped,
  }));
}

console.log(`${counts.passed} passed, ${counts.failed} failed, ${counts.skipped} skipped`);
