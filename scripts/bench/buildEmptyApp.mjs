import { spawnSync } from 'node:child_process';
import path from 'node:path';
import { root } from '../install.mjs';

/** The floor for start and size: an app of the same stack that has nothing to show. Gives its folder. */
export function buildEmptyApp(platforms) {
  const folder = path.join(root, '.cache', 'bench', 'empty');
  const expo = path.join(root, 'node_modules', 'expo', 'bin', 'cli');
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [expo, 'export', ...targets, '--output-dir', folder, path.join(root, 'scripts', 'bench', 'empty')],
    {
      cwd: root,
      encoding: 'utf8',
      env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
    },
  );
  if (status !== 0) throw new Error(`The empty app does not build:\n${stdout}${stderr}`);
  return folder;
}
