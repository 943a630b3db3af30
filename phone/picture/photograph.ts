import path from 'node:path';
import type { Browser } from '@playwright/test';
import { root } from '../root';
import type { Phone } from '../startPhone';
import { paint, webPage } from './paint';

/** A picture of what a phone shows, as PNG; a browser draws it. */
export async function photograph(browser: Browser, phone: Phone, file?: string) {
  const { views, device, serviceUrl } = phone;
  // An address of the service's own, so that its pictures may be shown; nothing there is asked for.
  const page = `${serviceUrl}/phone-picture/`;
  const sheet = await browser.newPage({ viewport: device.window, deviceScaleFactor: 2 });
  const answer = async (asked: string) => {
    if (!asked) return { contentType: 'text/html', body: paint(views, device, serviceUrl) };
    const [, webView] = asked.split(webPage);
    return webView ? { body: await phone.photographPage(Number(webView)) } : { path: path.join(root, asked) };
  };
  await sheet.route(`${page}**`, async (route) => {
    const asked = decodeURIComponent(route.request().url().slice(page.length));
    await route.fulfill(await answer(asked));
  });
  await sheet.goto(page, { waitUntil: 'load' });
  await sheet.evaluate(() => document.fonts.ready.then(() => {}));
  const picture = await sheet.screenshot({ path: file });
  await sheet.close();
  return picture;
}
