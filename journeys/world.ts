import path from 'node:path';
import { test as base } from '@playwright/test';
import { startService } from '../service/startService';
import type { ScenarioName } from '../service/world/scenarios';

export type Service = Awaited<ReturnType<typeof startService>>;
export type Flavour = 'PLAYSTORE' | 'ORIGINAL' | 'HALVORO';

export type WorldOptions = {
  /** Of the client: its build. */
  flavour: Flavour;
  scenario: ScenarioName;
  /** Which form of the contest screens everybody gets, from "1" to "5". */
  arm: string;
};

/** The client in one flavour: where it has been built, or a bundler that CLIENT_FOLDER names. */
export const clientOf = (kind: 'web' | 'phone', flavour: Flavour) =>
  process.env.CLIENT_FOLDER || path.join('dist', kind, flavour);

/** Each journey has a world of its own. */
export const test = base.extend<WorldOptions & { service: Service }>({
  flavour: ['PLAYSTORE', { option: true }],
  scenario: ['usual', { option: true }],
  arm: ['1', { option: true }],
  service: async ({ flavour, scenario, arm }, use) => {
    const service = await startService({ scenario, arm, client: clientOf('web', flavour) });
    await use(service);
    await service.stop();
  },
});
