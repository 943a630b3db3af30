import path from 'node:path';
import type { Browser } from '@playwright/test';
import { root } from '../root';
import type { Phone } from '../startPhone';
import { paint } from './paint';

/** A picture of what a phone shows, as PNG; a browser draws it. */
export async function photograph(browser: Browser, { views, device, serviceUrl }: Phone, file?: string) {
  // An address of the service's own, so that its pictures may be shown; nothing there is asked for.
  const page = `${serviceUrl}/phone-picture/`;
  const sheet = await browser.newPage({ viewport: device.window, deviceScaleFactor: 2 });
  await sheet.route(`${page}**`, (route) => {
    const asked = decodeURIComponent(route.request().url().slice(page.length));
    return asked
      ? route.fulfill({ path: path.join(root, asked) })
      : route.fulfill({ contentType: 'text/html', body: paint(views, device, serviceUrl) });
  });
  await sheet.goto(page, { waitUntil: 'load' });
  await sheet.evaluate(() => document.fonts.ready.then(() => {}));
  const picture = await sheet.screenshot({ path: file });
  await sheet.close();
  return picture;
}
