import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import type { PlatformName } from './phone/devices';

// Where the users are, for browsers, phones and the stand-in alike; no clock changes there.
process.env.TZ = 'Asia/Kolkata';

type Options = { flavour: string; platform?: PlatformName };

const walk = (platform: PlatformName, flavour: string, folders = `{,${flavour.toLowerCase()}/}`) => ({
  name: `${platform} ${flavour}`,
  testMatch: `journeys/phone/${folders}*.walk.ts`,
  use: { flavour, platform, screenshot: 'off' as const },
  timeout: 240_000,
});

/** The client in a browser and on phones. `--project ORIGINAL` runs one of them. */
export default defineConfig<Options>({
  testDir: 'journeys',
  outputDir: 'test-results',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  fullyParallel: true,
  workers: Math.min(8, availableParallelism()),
  // Once in a long while a browser loses a click. `npm test` names the journeys that needed a second try.
  retries: 1,
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['line'], ['json']] : 'line',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: { executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium' },
    screenshot: 'only-on-failure',
  },
  projects: [
    { name: 'PLAYSTORE', testMatch: 'journeys/*.journey.ts', use: { flavour: 'PLAYSTORE' } },
    { name: 'ORIGINAL', testMatch: 'journeys/{,original/}*.journey.ts', use: { flavour: 'ORIGINAL' } },
    { name: 'HALVORO', testMatch: 'journeys/halvoro/*.journey.ts', use: { flavour: 'HALVORO' } },
    walk('android', 'PLAYSTORE'),
    walk('ios', 'PLAYSTORE'),
    walk('android', 'ORIGINAL'),
    walk('ios', 'ORIGINAL'),
    walk('android', 'HALVORO', 'halvoro/'),
    walk('ios', 'HALVORO', 'halvoro/'),
  ],
});
