import { existsSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { loginHints } from './client/loginHints';
import { startService } from './startService';
import { isScenario, type ScenarioName, scenarios } from './world/scenarios';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: process.env.PORT || '8080' },
    scenario: { type: 'string', default: 'usual' },
    seed: { type: 'string', default: '1' },
    client: { type: 'string' },
  },
});

function builtClient() {
  const web = path.join(__dirname, '..', 'dist', 'web');
  const flavoured = path.join(web, process.env.BUILD_BUNDLE_TYPE || 'PLAYSTORE');
  return existsSync(flavoured) ? flavoured : web;
}

const { scenario, port, seed, client = builtClient() } = values;
if (!isScenario(scenario)) {
  console.error(`There is no scenario "${scenario}". Choose one of ${Object.keys(scenarios).join(', ')}.`);
  process.exit(1);
}

const log = (line: string) => console.log(`${new Date().toTimeString().slice(0, 8)}  ${line}`);

async function main(scenario: ScenarioName) {
  const service = await startService({ port: Number(port), seed: Number(seed), scenario, client, log });
  const hints = loginHints(service.world).map(([about, fact]) => `  ${about}: ${fact}`);
  console.log(`\n  ${service.url}\n\n${hints.join('\n')}\n`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.on(signal, () => void service.stop().then(() => process.exit(0)));
  }
}

main(scenario).catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${port} is in use. Choose another one: PORT=8090 npm start` : error);
  process.exit(1);
});
