import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { root } from './install.mjs';

const folders = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };

/** Phones get bytecode: its compiler has to take the scripts of a build for `phone/`, which are the same as text. */
export async function compileForHermes(build) {
  const compiler = path.join(
    root,
    'node_modules/hermes-compiler/hermesc',
    folders[process.platform],
    'hermesc',
  );
  const compile = async (platform) => {
    const scripts = path.join(build, '_expo', 'static', 'js', platform);
    const script = readdirSync(scripts).find((name) => name.endsWith('.js'));
    const output = path.join(root, '.cache', `${platform}.hbc`);
    await promisify(execFile)(compiler, ['-emit-binary', '-w', '-out', output, path.join(scripts, script)]);
  };
  await Promise.all(['android', 'ios'].map(compile));
}
