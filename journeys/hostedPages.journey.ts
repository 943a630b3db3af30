/*
 * Covers what opens by a notification and not by a press: hosted pages, the scratch card and a
 * form for feedback. `notify` posts the message to the service, and the journey then waits for
 * what the client makes of it. Hosted pages live in an iframe, so they are reached through
 * `hosted`, and having no iframe left shows that they are closed.
 */
import type { Page } from '@playwright/test';
import { type Client, expect, test } from './client';

/**
 * `message` is always text, so callers with structured content turn it into JSON first.
 */
const notify = ({ page, service }: Client, zone: string, id: number, message: string) =>
  page.request.post(`${service.url}/dev/notify`, {
    data: { zoneDataList: [{ zone, dataList: [{ id, message }] }] },
  });

const hosted = (page: Page) => page.frameLocator('iframe[title=page]');

test('the identity page opens once, and the scratch card pays and closes itself', async ({ client }) => {
  const { page, service } = client;
  await client.openLobby();
  await notify(client, '101', 7, 'Please show who you are');
  await hosted(page).getByLabel('Close').click();
  await expect(page.locator('iframe')).toHaveCount(0);

  const { ledger } = service.world;
  // Read from the world's ledger before the card arrives, so that the comparison at the end sees
  // only what came after.
  const before = ledger.balance(5001).coins;
  const bar = { primaryText: 'For you', secondaryText: 'Open it', ctaText: 'Scratch' };
  await notify(client, '4000', 9, JSON.stringify(bar));
  await page.getByText('Scratch', { exact: true }).click();
  const card = hosted(page).getByLabel('Scratch card');
  // It slides in.
  await expect.poll(async () => (await card.boundingBox())?.y).toBeLessThan(700);
  // The box has to be measured at rest, or the strokes below would miss the card.
  await page.waitForTimeout(600);
  const { x = 0, y = 0, width = 0, height = 0 } = (await card.boundingBox()) ?? {};
  await page.mouse.move(x + 5, y + 5);
  await page.mouse.down();
  // Strokes from left to right, 22 pixels apart: a card 100 high is crossed at 10, 32, 54, 76 and
  // 98.
  for (let line = 10; line < height; line += 22) {
    await page.mouse.move(x + 5, y + line);
    // The steps send moves along the way; without them the pointer would jump across in one.
    await page.mouse.move(x + width - 5, y + line, { steps: 6 });
  }
  await page.mouse.up();
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(ledger.balance(5001).coins).toBeGreaterThan(before);
});

test('a foreign page gets no answer, and the user gets a way out of it', async ({ client }) => {
  const { page, service } = client;
  await client.openLobby();
  await notify(client, '101', 8, 'Please show who you are');
  await hosted(page).getByText('Take a photo').waitFor();
  // The same server under another host name: browsers compare origins by name, so its pages count
  // as foreign.
  const elsewhere = service.url.replace('localhost', '127.0.0.1');
  const frame = page.frames().find((each) => each.url().includes('/kyc/'));
  await frame?.evaluate((url) => window.location.assign(url), `${elsewhere}/pages/help.html`);
  await page.getByTestId('close-overlay').waitFor();
  const answer = await page
    .frames()
    .find((each) => each.url().startsWith(elsewhere))
    ?.evaluate(
      () =>
        new Promise((resolve) => {
          window.addEventListener('message', ({ data }) => resolve(data));
          // With '*' the browser delivers the message whatever the parent's origin, so silence
          // comes from the client.
          window.parent.postMessage('{"type":1}', '*');
          // The third argument is passed to `resolve`. A promise settles once, so an answer within
          // 500 ms would win over 'nothing'.
          setTimeout(resolve, 500, 'nothing');
        }),
    );
  expect(answer).toBe('nothing');
  await page.getByTestId('close-overlay').click();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('who is asked on an iPhone what could be better can write it down', async ({ client }) => {
  const { page } = client;
  await client.openLobby('?platform=ios');
  const overlayConfiguration = { title: 'What could be better?', tfPlaceholder: 'Tell us' };
  const overlays = [{ overlayType: 'WriteReview', overlayConfiguration }];
  const data = { initialOverlayToBeShown: 'WriteReview', overlays };
  await notify(client, '1008', 3, JSON.stringify({ data }));
  const field = page.getByPlaceholder('Tell us');
  await field.click();
  // Typed into whatever has the focus, so the check below also fails if the field loses it midway.
  await page.keyboard.type('More kabaddi');
  await expect(field).toHaveValue('More kabaddi');
  await page.getByText('What could be better?').click();
  await expect(field).not.toBeFocused();
});
