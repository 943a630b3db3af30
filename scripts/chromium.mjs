/*
 * Finds an executable Chromium or Chrome, tries to install one through apt-get if there is none,
 * and gives up if that brings nothing.
 */
import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import path from 'node:path';
import { giveUp } from './install.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function onPath() {
  // Folders go before names: the first folder on the PATH with any of the names wins.
  for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
    for (const name of names) {
      const file = path.join(folder, name);
      try {
        // Throws if the file is missing or may not be run; the empty catch then moves on to the
        // next name.
        accessSync(file, constants.X_OK);
        return file;
      } catch {}
    }
  }
  return null;
}

function installDebians() {
  const isRoot = process.getuid?.() === 0;
  if (!isRoot || spawnSync('apt-get', ['--version']).status !== 0) return;
  console.log('Installing Chromium …');
  spawnSync('apt-get', ['update'], { stdio: 'ignore' });
  // The outcome is not looked at here; findChromium searches the PATH again instead.
  spawnSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
}

/** The browser for the journeys: CHROMIUM_PATH, else one on the PATH, else Debian's, where it may be installed. */
export function findChromium() {
  const found = process.env.CHROMIUM_PATH || onPath();
  if (found) return found;
  installDebians();
  const installed = onPath();
  return installed ?? giveUp('No Chromium found: install one, or name it in CHROMIUM_PATH.');
}
