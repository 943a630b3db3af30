import { spawn } from 'node:child_process';
import path from 'node:path';
import { installPackages, root } from './install.mjs';

installPackages();

const servicePort = process.env.PORT || '8080';
const node = (script, args, env = {}) =>
  spawn(process.execPath, [path.join(root, 'node_modules', script), ...args], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });

const children = [
  node('tsx/dist/cli.mjs', ['watch', 'service/main.ts', '--port', servicePort]),
  node('expo/bin/cli', ['start', '--web'], {
    EXPO_PUBLIC_SERVICE_URL: `http://localhost:${servicePort}`,
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
  }),
];
for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => {
    for (const child of children) child.kill(signal);
  });
}
