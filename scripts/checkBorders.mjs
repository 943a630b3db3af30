/*
 * Searches the product's TypeScript sources for imports that cross a border between layers,
 * packages, the simulated host and the development folders. Each target is turned into a path from
 * the root and judged by how that path begins. Findings are printed, and a single one makes the
 * exit code 1.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './install.mjs';

/** Each layer may use the ones before it. Type imports may cross; what a bundle loads later may not. */
const layers = [
  ['kestrinauth/', 'floating-action-bar/'],
  ['app/src/core/'],
  ['app/src/analytics-events/'],
  ['app/src/shell/services/'],
  ['app/src/ui/'],
  [
    'app/src/appModals/',
    'app/src/components/',
    'app/src/modules/',
    'app/src/wallet/',
    'app/src/web/',
    'app/src/carrom/',
  ],
  ['app/src/shell/', 'app/index'],
];
const packages = ['kestrinauth/', 'floating-action-bar/'];
const aliases = {
  '@/': 'app/src/',
  '@assets/': 'app/assets/',
  '@kestrinauth/': 'kestrinauth/',
  '@floating-action-bar': 'floating-action-bar/index',
  '@host/': 'host/',
  '@service/': 'service/',
};

const startsWithAny = (file, folders) => folders.some((folder) => file.startsWith(folder));
/**
 * The first match wins, so a file in 'app/src/shell/services/' is in layer 3, although
 * 'app/src/shell/' in layer 6 fits it too. A file in no layer gives -1.
 */
const layerOf = (file) => layers.findIndex((folders) => startsWithAny(file, folders));

function* sourceFiles(folder) {
  for (const entry of readdirSync(path.join(root, folder), { withFileTypes: true })) {
    const file = `${folder}${entry.name}`;
    if (entry.isDirectory()) yield* sourceFiles(`${file}/`);
    else if (/\.tsx?$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name)) yield file;
  }
}

/**
 * From 'app/src/ui/a.ts', '@/core/x' becomes 'app/src/core/x' and './b' becomes 'app/src/ui/b'.
 * Other names, such as those of npm packages, give null and are passed over.
 */
function resolved(file, target) {
  const alias = Object.keys(aliases).find((start) => target.startsWith(start));
  if (alias) return aliases[alias] + target.slice(alias.length);
  return target.startsWith('.') ? path.posix.join(path.posix.dirname(file), target) : null;
}

/**
 * Catches imports and re-exports, also over several lines, then import() and require(), each in a
 * group of its own. Statements that begin with `import type` or `export type` do not match.
 */
const importLine =
  /^(?:import|export)\s+(?!type\b)(?:[^'"]*?\sfrom\s+)?['"]([^'"]+)['"]|\bimport\(\s*['"]([^'"]+)['"]\s*\)|\brequire\(\s*['"]([^'"]+)['"]\s*\)/gm;

/**
 * Gives the reason against an import, or null. Folders outside `layers` come first: with -1 as
 * their layer, the last comparison would let them pass.
 */
function complaint(file, target) {
  if (startsWithAny(target, ['service/', 'phone/', 'journeys/', 'scripts/']))
    return 'the product never loads it';
  if (target.startsWith('host/')) {
    return /\.web\.tsx?$/.test(file) ? null : 'only browser twins reach the simulated host';
  }
  const own = packages.find((folder) => file.startsWith(folder));
  if (own) return target.startsWith(own) ? null : 'a package stands alone';
  return layerOf(target) > layerOf(file) ? 'a layer uses only those before it' : null;
}

const faults = [];
for (const folder of ['app/', 'kestrinauth/', 'floating-action-bar/']) {
  if (!existsSync(path.join(root, folder))) continue;
  for (const file of sourceFiles(folder)) {
    const text = readFileSync(path.join(root, file), 'utf8');
    for (const [, plain, lazy, required] of text.matchAll(importLine)) {
      const target = resolved(file, plain ?? lazy ?? required);
      const why = target && complaint(file, target);
      if (why) faults.push(`${file} → ${target}: ${why}`);
    }
  }
}

for (const fault of faults) console.log(fault);
process.exitCode = faults.length ? 1 : 0;
