/*
 * Starts the service from the command line: it reads the options, stops with exit code 1 if the
 * scenario or the arm is unknown, and otherwise prints the address and the login hints of the new
 * world. The service then runs until a signal ends it, and a failed start ends in the catch at the
 * bottom.
 */
import { parseArgs } from 'node:util';
import { loginHints } from './client/loginHints';
import { startService } from './startService';
import { isScenario, scenarios } from './world/scenarios';

const log = (line: string) => console.log(`${new Date().toTimeString().slice(0, 8)}  ${line}`);

async function main() {
  const { scenario, port, seed, arm, client } = parseArgs({
    options: {
      port: { type: 'string', default: process.env.PORT || '8080' },
      scenario: { type: 'string', default: 'usual' },
      seed: { type: 'string', default: '1' },
      arm: { type: 'string', default: '1' },
      client: { type: 'string' },
    },
  }).values;
  if (!isScenario(scenario)) {
    console.error(`There is no scenario "${scenario}". Choose one of ${Object.keys(scenarios).join(', ')}.`);
    process.exit(1);
  }
  if (!/^[1-5]$/.test(arm)) {
    console.error(`There is no arm "${arm}". Choose one from 1 to 5.`);
    process.exit(1);
  }
  // Options arrive as text; the port and the seed become numbers here, while the arm stays text.
  const service = await startService({ port: Number(port), seed: Number(seed), scenario, arm, client, log });
  const hints = loginHints(service.world).map(([about, fact]) => `  ${about}: ${fact}`);
  console.log(`\n  ${service.url}\n\n${hints.join('\n')}\n`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.on(signal, () => void service.stop().then(() => process.exit(0)));
  }
}

main().catch((error: NodeJS.ErrnoException & { port?: number }) => {
  const { code, port = 0, message } = error;
  const isTaken = code === 'EADDRINUSE';
  const advice = `Port ${port} is in use. Choose another one: npm start -- --port ${port + 1}`;
  // An error with a code is told by its message alone; one without is printed whole, with its
  // stack.
  console.error(isTaken ? advice : code ? message : error);
  process.exit(1);
});
