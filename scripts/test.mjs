/*
 * Runs the checks of the project in three stages: static checks beside the builds, then unit tests
 * and the bytecode, then the journeys in a browser. A step that fails adds its title to a shared
 * list instead of throwing, so the later stages still run. The reports that the runners write into
 * the results folder are read back for the totals, and the list of failures decides the exit code.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { build } from './build.mjs';
import { findChromium } from './chromium.mjs';
import { compileForHermes } from './hermes.mjs';
import { installPackages, root } from './install.mjs';

installPackages();
const chromium = findChromium();

const results = path.join(root, '.cache', 'results');
// Reports of the last run go first: if a runner crashed before writing its own, the old numbers
// would be counted as new.
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });
const counts = { passed: 0, failed: 0, skipped: 0 };
const failures = [];
const secondTries = [];

/** Does one step, tells how it went, and shows why it failed. Gives what it resolves to, or null. */
async function step(title, action) {
  const started = Date.now();
  const seconds = () => `(${((Date.now() - started) / 1000).toFixed(1)} s)`;
  try {
    const result = await action();
    console.log(`✓ ${title} ${seconds()}`);
    return result;
  } catch (error) {
    failures.push(title);
    console.log(`✗ ${title} ${seconds()}\n${error.message}`);
    // The error stops here, so steps that run beside this one in a Promise.all go on; buildKind
    // takes the null as "not built".
    return null;
  }
}

/** Runs one check; what it says is the reason when it fails. */
const run = (title, script, args = [], env = {}) =>
  step(
    title,
    () =>
      new Promise((resolve, reject) => {
        const output = [];
        const child = spawn(process.execPath, [path.join(root, script), ...args], {
          cwd: root,
          env: { ...process.env, ...env },
        });
        child.stdout.on('data', (text) => output.push(text));
        child.stderr.on('data', (text) => output.push(text));
        // A child that a signal has killed closes with null instead of 0, so it counts as failed
        // too.
        child.on('close', (status) =>
          status === 0 ? resolve(true) : reject(new Error(Buffer.concat(output).toString())),
        );
      }),
  );

function count(name, read) {
  try {
    const { passed, failed, skipped } = read(JSON.parse(readFileSync(path.join(results, name), 'utf8')));
    counts.passed += passed;
    counts.failed += failed;
    counts.skipped += skipped;
  } catch {
    // A report that is missing or can't be parsed is a failure in itself, even if no test is known
    // to have failed.
    failures.push(`No results in ${name}`);
  }
}

/** The journeys of a report that have failed once. */
const retried = ({ specs = [], suites = [] }) => [
  ...specs.flatMap(({ title, tests }) =>
    tests.filter(({ status }) => status === 'flaky').map(({ projectName }) => `${title} (${projectName})`),
  ),
  ...suites.flatMap(retried),
];

/**
 * The journeys of playwright.config.ts that each build carries. Flavours share what the bundler makes of the sources for
 * the first one.
 */
const flavours = {
  web: { PLAYSTORE: ['PLAYSTORE'], ORIGINAL: ['ORIGINAL'], HALVORO: ['HALVORO'] },
  phone: {
    PLAYSTORE: ['android PLAYSTORE', 'ios PLAYSTORE'],
    ORIGINAL: ['android ORIGINAL', 'ios ORIGINAL'],
    HALVORO: ['android HALVORO', 'ios HALVORO'],
  },
};
const projects = [];
async function buildKind([kind, carried]) {
  const make = async (flavour) => {
    const isBuilt = await step(`build: ${kind}, ${flavour}`, () => build(kind, flavour));
    // A build that failed adds no projects, so no journeys are started against it.
    if (isBuilt) projects.push(...carried[flavour]);
  };
  const [first, ...others] = Object.keys(carried);
  // The first flavour is built alone, so that what it leaves for sharing is there before the
  // others start together: PLAYSTORE, then ORIGINAL and HALVORO at once.
  await make(first);
  await Promise.all(others.map(make));
}

await Promise.all([
  run('types', 'node_modules/typescript/bin/tsc', ['--noEmit', '--incremental', 'false']),
  run('format and lint', 'node_modules/@biomejs/biome/bin/biome', ['check', '--error-on-warnings', '.']),
  run('borders between layers', 'scripts/checkBorders.mjs'),
  ...Object.entries(flavours).map(buildKind),
]);

const unitTests = ['--ci', '--json', `--outputFile=${path.join(results, 'unit.json')}`];
await Promise.all([
  run('unit tests', 'node_modules/jest/bin/jest.js', unitTests),
  step('bytecode for phones', async () => compileForHermes(await build('phone', 'PLAYSTORE'))),
]);
// A suite that crashes before its tests run has no failed tests to show, so it is added: two
// failed tests and one such suite give 3.
count('unit.json', (unit) => ({
  passed: unit.numPassedTests,
  failed: unit.numFailedTests + unit.numRuntimeErrorTestSuites,
  skipped: unit.numPendingTests,
}));

// Without any --project Playwright would run all of them, also those whose build has failed.
if (projects.length) {
  const named = projects.flatMap((name) => ['--project', name]);
  await run(
    'journeys in Chromium and on phones',
    'node_modules/@playwright/test/cli.js',
    ['test', ...named],
    {
      CHROMIUM_PATH: chromium,
      CLIENT_FOLDER: '',
      PLAYWRIGHT_JSON_OUTPUT_NAME: path.join(results, 'journeys.json'),
    },
  );
  count('journeys.json', ({ stats, suites }) => {
    secondTries.push(...retried({ suites }));
    // Flaky journeys did pass in the end: 10 expected and 2 flaky give 12 passed, and the 2 are
    // listed apart without failing the run.
    return { passed: stats.expected + stats.flaky, failed: stats.unexpected, skipped: stats.skipped };
  });
}

console.log(`${counts.passed} passed, ${counts.failed} failed, ${counts.skipped} skipped`);
for (const title of secondTries) console.log(`! only at the second try: ${title}`);
for (const title of failures) console.log(`✗ ${title}`);
process.exitCode = failures.length ? 1 : 0;
