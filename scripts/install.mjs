import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

export const root = path.resolve(
  import.meta.dirname ?? path.dirname(new URL(import.meta.url).pathname),
  '..',
);
const cache = path.join(root, '.cache');
const stamp = path.join(cache, 'installed');

/** Installs the packages when the lock file has changed since they were last installed. */
export function installPackages() {
  const lock = readFileSync(path.join(root, 'package-lock.json'));
  const wanted = createHash('sha256').update(lock).digest('hex');
  const present = existsSync(path.join(root, 'node_modules')) && existsSync(stamp);
  if (present && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages …');
  const done = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (done.status !== 0) throw new Error('npm ci failed');
  mkdirSync(cache, { recursive: true });
  writeFileSync(stamp, wanted);
}
