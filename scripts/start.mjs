/*
 * Builds the web client, then runs the service as a child process and ends with its exit code. The
 * build has to finish first, because its result is handed to the service as --client.
 */
import { spawn } from 'node:child_process';
import path from 'node:path';
import { build } from './build.mjs';
import { serviceArgs } from './flavour.mjs';
import { giveUp, installPackages, root } from './install.mjs';

const args = serviceArgs();
installPackages();
const client = await build('web').catch((error) => giveUp(error.message));

const tsx = path.join(root, 'node_modules', 'tsx', 'dist', 'cli.mjs');
const service = spawn(
  process.execPath,
  [tsx, path.join(root, 'service', 'main.ts'), '--client', client, ...args],
  { cwd: root, stdio: 'inherit' },
);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.kill(signal));
// A child that a signal has ended reports null, which becomes 0 here.
service.on('close', (status) => process.exit(status ?? 0));
