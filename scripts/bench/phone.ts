import path from 'node:path';
import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test';
import { Client } from '../../journeys/client';
import { startService } from '../../service/startService';

const SLOWED = 4;
const HOLD = 30;

export type Point = { x: number; y: number };
/** In ms: when, since the page began to load, and how long after the finger. */
type Answer = { at: number; took: number };
export type Service = Awaited<ReturnType<typeof startService>>;

/** A slow phone in Chromium: a page with the measuring script, touches, and a processor that can be slowed. */
export class Phone {
  private constructor(
    private readonly browser: Browser,
    readonly page: Page,
    readonly devtools: CDPSession,
  ) {}

  static async start() {
    const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      hasTouch: true,
      isMobile: true,
    });
    const page = await context.newPage();
    page.on('pageerror', (error) => console.error(error));
    await page.addInitScript({ path: path.join(__dirname, 'inPage.js') });
    return new Phone(browser, page, await context.newCDPSession(page));
  }

  slowDown = () => this.devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });

  /** Each answer of the network comes that much later, in ms. */
  async delayAnswers(latency: number) {
    const unlimited = { downloadThroughput: -1, uploadThroughput: -1 };
    await this.devtools.send('Network.enable');
    await this.devtools.send('Network.emulateNetworkConditions', { offline: false, latency, ...unlimited });
  }

  /** Asks the measuring script; the question is source text, since it runs in the page. */
  ask = <Answer>(question: string) => this.page.evaluate<Answer>(`bench.${question}`);

  async openLobby(service: Service) {
    await new Client(this.page, service).openLobby();
  }

  async centreOf(testId: string): Promise<Point> {
    const { x, y, width, height } = (await this.page.getByTestId(testId).boundingBox()) ?? {
      x: 0,
      y: 0,
      width: 0,
      height: 0,
    };
    return { x: x + width / 2, y: y + height / 2 };
  }

  touch = (type: 'touchStart' | 'touchEnd' | 'touchCancel', ...touchPoints: Point[]) =>
    this.devtools.send('Input.dispatchTouchEvent', { type, touchPoints });

  /** Puts a finger on a tile until that shows, and takes it away without opening anything. */
  async pressTile(testId: string, at: Point) {
    await this.ask(`awaitTilePressed('${testId}')`);
    await this.touch('touchStart', at);
    const { took } = await this.ask<Answer>('awaited()');
    await this.touch('touchCancel');
    return took;
  }

  /** Puts a finger on the first row as soon as it is painted. Tells when that was, and when the finger showed. */
  async pressFirstRow(selector: string) {
    const { at: row, place } = await this.ask<{ at: number; place: Point }>(`firstRow('${selector}')`);
    await this.touch('touchStart', place);
    const { at: answered } = await this.ask<Answer>('awaited()');
    await this.touch('touchCancel');
    return { row, answered };
  }

  /** Until other rows of that kind stand where the former ones stood. */
  async tapTab(at: Point, rows = 'match-entry') {
    await this.ask(`awaitList('${rows}')`);
    await this.touch('touchStart', at);
    await this.page.waitForTimeout(HOLD);
    await this.touch('touchEnd');
    return (await this.ask<Answer>('awaited()')).took;
  }

  stop = () => this.browser.close();
}

export const serve = (client?: string) => startService({ client });
