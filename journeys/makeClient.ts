import { type APIRequest, expect } from '@playwright/test';

/** How long a bundler may take to start, in ms. */
const PATIENCE = 60_000;

/**
 * Has a bundler make the whole client. By itself it makes each part when a browser first asks for it, and the first
 * time that takes longer than a journey waits.
 */
export async function makeClient(request: APIRequest, bundler: string) {
  const client = await request.newContext({ baseURL: bundler, timeout: 0 });
  let page = '';
  await expect(async () => {
    page = await (await client.get('/')).text();
  }).toPass({ timeout: PATIENCE });
  const [, script = '/'] = page.match(/<script src="([^"]+)"/) ?? [];
  await client.get(script.replace('lazy=true', 'lazy=false'));
  await client.dispose();
}
