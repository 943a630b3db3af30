/*
 * Runs the service in watch mode and the bundler side by side as child processes that share this
 * terminal. The packages are installed first, because both commands are started from node_modules.
 * When either child closes, the other is killed too.
 */
import { spawn } from 'node:child_process';
import path from 'node:path';
import { serviceArgs, usualFlavour } from './flavour.mjs';
import { installPackages, root } from './install.mjs';

const args = serviceArgs();
installPackages();

/**
 * An empty PORT falls back to 8080 just as a missing one does.
 */
const servicePort = process.env.PORT || '8080';
const bundlerPort = process.env.METRO_PORT || '8081';

const node = (script, ...args) =>
  spawn(process.execPath, [path.join(root, 'node_modules', script), ...args], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      CI: '',
      BUILD_BUNDLE_TYPE: usualFlavour,
    },
  });

const bundler = `http://localhost:${bundlerPort}`;
const children = [
  node('tsx/dist/cli.mjs', 'watch', 'service/main.ts', '--port', servicePort, '--client', bundler, ...args),
  node('expo/bin/cli', 'start', '--port', bundlerPort),
];
const stop = () => {
  for (const child of children) child.kill();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
// The bundler reads the keys itself, Ctrl-C too.
for (const child of children) child.on('close', stop);
