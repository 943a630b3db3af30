import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');

/** Ends a command with what its user can do about it. */
export function giveUp(message) {
  console.error(message);
  process.exit(1);
}

const packagesIn = (file) => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;

/** npm notes in node_modules what it has installed; packages for other machines are left out there. */
function isInstalled() {
  const note = 'node_modules/.package-lock.json';
  if (!existsSync(path.join(root, note))) return false;
  const installed = packagesIn(note);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([place, { version, optional, peer }]) =>
      place === '' || optional || (peer && !installed[place]) || installed[place]?.version === version,
  );
}

/** Installs the packages when they are not those that the lock file names. */
export function installPackages() {
  if (isInstalled()) return;
  console.log('Installing packages …');
  const done = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (done.status !== 0) giveUp('The packages could not be installed: see above.');
}
